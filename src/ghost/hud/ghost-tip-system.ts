/*
 * Sets up what a player is told during a ghost battle by picture, sound and heartbeat. The system
 * loads the atlas and then adds the mediators; the heartbeat joins only for a mini. Tips and
 * catches reach the tip mediator as events and take two separate ways: tips wait their turn in the
 * battle's queue, while the banner of a catch goes to the parallel queue and needn't wait for
 * them. Both share one view, so each way touches only its own part of it.
 */
import { DelayAction, ExternalCtrlAction } from '../../app/actions';
import { BaseSystem } from '../../app/base-system';
import { GetLangStr } from '../../app/language';
import { ScreenAdapter } from '../../app/screen-adapter';
import { BattleEntityComponent } from '../../battle/rules/entity/registry/battle-entity-component';
import type { TransformEntity } from '../../battle/rules/entity/transform-entity';
import type { BattleEntity } from '../../battle/rules/fighter/battle-entity';
import type { BattleData } from '../../battle/rules/match/battle-data';
import { nameOfFallen } from '../../battle/rules/match/deaths';
import { fearOf } from '../../battle/rules/match/ghost/dread';
import { GhostTipData } from '../../battle/rules/match/ghost/ghost-tip-data';
import { HeartbeatMediator } from '../../battle/view/hud';
import { sideOf } from '../../battle/view/world/sound-at';
import { createView } from '../../engine/ui';
import { SoundDefine } from '../../services/audio/sound-define';
import { ScreenMediator } from '../../services/screen-mediator';
import { AlarmMediator } from './alarm';
import { FootstepsMediator } from './footsteps';

/** Seconds. */
const bannerTime = 2;
/** Announcements are large, between the clock and the player's name. How near the other side is, is told again and again: beside the list, above the way ahead. */
const announced = { x: 0, y: -64, scaleX: 1, scaleY: 1 };
const told = { x: 257, y: 48, scaleX: 0.62, scaleY: 0.62 };
/** The nearer a mini is, the more clearly the king scents it; with nobody around he only sighs. */
const scents: Record<string, [sound: string, volume: number]> = {
  [GhostTipData.NO_GHOST_MINI]: [SoundDefine.SFX_COLD, 0.5],
  [GhostTipData.HAVE_GHOST_MINI]: [SoundDefine.SFX_SCENT, 0.4],
  [GhostTipData.HAVE_GHOST_MINI_NEAR]: [SoundDefine.SFX_SCENT, 0.7],
  [GhostTipData.HAVE_GHOST_MINI_NOW]: [SoundDefine.SFX_SCENT, 1],
};

export class GhostTipSystem extends BaseSystem<undefined, BattleData> {
  override async doInit(): Promise<void> {
    // Awaited before any mediator is built, so that the pictures are loaded by the time a tip asks
    // for its skin.
    await this.app.assetSystem.load('res/atlas/Ghost.atlas');
    this.addMediator(new GhostTipMediator());
    this.addMediator(new AlarmMediator());
    this.addMediator(new FootstepsMediator());
    const { stageData } = this;
    // A function, not a value: the king walks, and a side worked out here once would stay where he
    // stood at the start.
    const sideOfKing = () => sideOf(stageData, stageData.bossInfo!.moveComponent.pos);
    if (stageData.battlePrepareData.isGhostMini) this.addMediator(new HeartbeatMediator(fearOf, sideOfKing));
    await super.doInit();
  }
}

/** Shows the battle's announcements one after another, and who has caught whom. */
export class GhostTipMediator extends ScreenMediator<GhostTipSystem> {
  readonly view = createView('Ghost/GhostTip');
  private battleData!: BattleData;
  /**
   * The banner of the latest catch. It is kept after it has run out, so the next catch may dispose
   * of one that is already over.
   */
  private banner: DelayAction<this> | null = null;

  override doInit(): Promise<void> {
    const { view } = this;
    this.battleData = this.stageData;
    ScreenAdapter.fit(view.adapter);
    view.image_tip.visible = view.kill_tip.visible = false;
    this.app.layerSystem.addToTopLayer(view);
    this.listen(this.battleData.GhostTipData, GhostTipData.ADD_TIP, this.showTip);
    this.listen(this.battleData.entityComponent, BattleEntityComponent.KILL, this.showKillTip);
    return super.doInit();
  }

  /** An announcement that blocks is shown to its end before anything else. */
  private showTip(image: string, isBlocking: boolean): void {
    const { view, battleData } = this;
    // Nothing in here runs until the queue reaches the action. Picture, text and place are
    // therefore set at that moment and can't overwrite a tip that is still blocking.
    const action = new ExternalCtrlAction(this, () => {
      view.image_tip.skin = this.app.assetSystem.LoadGhostAsset(image);
      view.text_tip.text = GetLangStr(`GhostTip_${image}`);
      Object.assign(view.tip_place, isBlocking ? announced : told);
      view.ani1.play();
      // Only the four tips about nearness have an entry; any other image finds none and stays
      // silent.
      const scent = scents[image];
      if (scent) this.app.audioSystem.playSound(scent[0], 1, scent[1]);
      // The queue moves on only at SetComplete. A blocking tip calls it when its animation ends;
      // any other calls it at once, so the next action may start while the picture still plays.
      if (isBlocking) view.ani1.once('complete', this, () => action.SetComplete());
      else action.SetComplete();
    });
    battleData.queue.addAction(action);
  }

  private showKillTip(source: TransformEntity, target: BattleEntity): void {
    const { view, battleData } = this;
    // An earlier banner has to go first, or its end would hide the new one. With catches at 0 and
    // 1.5 seconds the first would end at 2 and leave the second just half a second; this way the
    // second stays until 3.5.
    this.banner?.dispose();
    view.text_name_1.text = (source as BattleEntity).nick;
    view.text_name_2.text = nameOfFallen(target);
    view.kill_tip.visible = true;
    this.banner = new DelayAction(bannerTime, this, () => {
      view.kill_tip.visible = false;
    });
    battleData.parallelQueue.addAction(this.banner);
    this.app.audioSystem.playSound(SoundDefine.SFX_CAUGHT);
  }
}
