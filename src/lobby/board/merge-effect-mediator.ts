import { BaseMediator } from '../../app/base-mediator';
import { GuideStep } from '../../data/guide-step';
import { weaponIds } from '../../data/records/merge-data';
import { engine } from '../../engine';
import { createSkeleton, type SceneDesc, type Skeleton, type UINode, type ViewOf } from '../../engine/ui';
import { NewWeaponRewardSystem } from '../rewards/new-weapon-reward';
import { MergeCmd, nextWeapon, put } from './board-cmds';
import type { SlotMediator } from './slot-mediator';

/** From a slot's corner to where its weapon merges. */
const mergePlace = { x: 85, y: 77 };

/** Lets two equal weapons clash over a slot, then makes one of them. */
export class MergeEffectMediator extends BaseMediator {
  private burst: Skeleton | null = null;
  private pair: Pair | null = null;

  constructor(
    readonly view: ViewOf<'Lobby/MergeEffect'>,
    /** Where the diamonds for new weapons fly. */
    private readonly diamondCounter: UINode,
  ) {
    super();
  }

  override doInit(): Promise<void> {
    this.view.ani1.on('complete', this, this.finish);
    void this.loadBurst();
    // a new weapon is presented right after the effect
    void this.app.assetSystem.load('res/atlas/Reward.atlas');
    return super.doInit();
  }

  private async loadBurst(): Promise<void> {
    const desc = await engine.assets.json<SceneDesc>('skeleton/hecheng.json');
    if (!desc || this.view.destroyed) return;
    this.burst = createSkeleton(desc);
    this.burst.touch = 'off';
    // beside the clash, which may already go on elsewhere while the stars still fly
    this.view.parent!.addChild(this.burst);
  }

  SetData(source: SlotMediator, target: SlotMediator): void {
    this.finish();
    const { view } = this;
    this.pair = { source, target };
    view.equip_1.skin = source.view.Icon.skin;
    view.equip_2.skin = target.view.Icon.skin;
    for (const { slotInfo } of [source, target]) {
      slotInfo.Hide();
      slotInfo.commit();
    }
    view.pos(target.view.x + mergePlace.x, target.view.y + mergePlace.y);
    view.visible = view.equip_1.visible = view.equip_2.visible = true;
    view.ani1.play();
  }

  /** Whether two weapons clash over this slot now. */
  isOver(slot: SlotMediator): boolean {
    return this.pair?.target === slot;
  }

  /** Carries out the merge that is being shown, if there is one. */
  finish(): void {
    const { pair } = this;
    this.pair = null;
    if (!pair) return;
    const { view } = this;
    view.ani1.reset();
    view.equip_1.visible = view.equip_2.visible = false;
    this.burst?.pos(view.x, view.y).play(0);
    const [source, target] = [pair.source.slotInfo, pair.target.slotInfo];
    const { mergeData } = this.app.appData;
    const level = (source.propItemInfo?.PropId ?? 0) - weaponIds;
    if (level < mergeData.MergeLevel) void new MergeCmd(this.app).send(source.index, target.index);
    else if (!mergeData.isInNewWeaponShow) this.presentNewWeapon(pair);
    // a hidden weapon that was not used up can be seen again
    for (const slot of [source, target]) {
      slot.Show();
      slot.commit();
    }
  }

  /** The best weapon so far is made when the player has accepted it. */
  private presentNewWeapon({ source: { slotInfo: source }, target: { slotInfo: target } }: Pair): void {
    const { mergeData, guideData } = this.app.appData;
    if (guideData.isInStep(GuideStep.MergeWeapon)) this.app.guideSystem.guidePause();
    for (const slot of [source, target]) slot.before = slot.propItemInfo;
    put(source, null);
    mergeData.isInNewWeaponShow = true;
    this.stage.addSystem(new NewWeaponRewardSystem(source, this.diamondCounter), target);
    const made = nextWeapon(target.propItemInfo!);
    if (made) mergeData.ShowNewWeapon(made.config);
    mergeData.commit();
  }
}

interface Pair {
  source: SlotMediator;
  target: SlotMediator;
}
