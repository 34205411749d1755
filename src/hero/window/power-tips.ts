/*
 * Queues a short display for a change of power. A role's FIGHT_V_UP notice becomes an action in
 * the queue, and the queue, run with the frames from doStart on, plays the actions in turn, so two
 * quick changes do not overwrite each other. The animated figure is loaded on the side and joins
 * in once it is there.
 */
import { CallBackDurationUpdateAction, SequenceQueue } from '../../app/actions';
import { BaseMediator } from '../../app/base-mediator';
import { RoleInfo } from '../../data/records/role-info';
import { engine } from '../../engine';
import { createSkeleton, type SceneDesc, type Skeleton, type ViewOf } from '../../engine/ui';

/** Seconds for which a change shows, and in which its number runs. */
const showTime = 1.4;
/**
 * Shorter than showTime, so the final number stands still for the last 0.6 seconds.
 */
const runTime = 0.8;
const looks = {
  up: { color: '#83ff66', strokeColor: '#002112' },
  down: { color: '#f14040', strokeColor: '#000000' },
};

/** Shows how the power of the hero in use changes: one change after the other, each running from its old number. */
export class PowerTips extends BaseMediator {
  private readonly queue = new SequenceQueue();
  private figure: Skeleton | null = null;

  constructor(private readonly view: ViewOf<'RoleAndEquip/RoleAndEquipView'>) {
    super();
  }

  override doInit(): Promise<void> {
    this.view.PowerTips.visible = false;
    for (const role of this.app.appData.roleData.roles)
      this.listen(role, RoleInfo.FIGHT_V_UP, this.ShowPowerUp);
    void this.loadFigure();
    return super.doInit();
  }

  private async loadFigure(): Promise<void> {
    const desc = await engine.assets.json<SceneDesc>('skeleton/zhanli.json');
    // The window may have been closed while the file was loading; then nothing is added to its
    // view.
    if (!desc || this.isStopped()) return;
    const { PowerTips: box, PowerTxt } = this.view;
    this.figure = createSkeleton(desc).pos(box.width / 2, PowerTxt.height / 2 + 4);
    box.addChildAt(this.figure, 0);
  }

  override doStart(): Promise<void> {
    this.runFrames(this.queue);
    return super.doStart();
  }

  private ShowPowerUp([before, increase]: [before: number, increase: number]): void {
    const { view } = this;
    // Belongs to this one change, so the next in the queue starts from 0 again.
    let passed = 0;
    const run = (delta: number) => {
      passed += delta;
      // From 100 with an increase of 50, the text is 125 after 0.4 seconds and 150 from 0.8 on;
      // the minimum keeps it from running past the goal.
      view.PowerTxt.text = String(Math.round(before + increase * Math.min(passed / runTime, 1)));
    };
    const begin = () => {
      const way = increase > 0 ? 'up' : 'down';
      view.powerArrow_img.skin = this.app.assetSystem.LoadRoleAndEquipSpriteAsset(way);
      // The amount goes without a sign; arrow and colours tell the direction.
      Object.assign(view.PowerDiffTxt, looks[way], { text: String(Math.abs(increase)) });
      view.PowerTips.visible = true;
      this.figure?.play(0);
    };
    const end = () => {
      view.PowerTips.visible = false;
    };
    this.queue.addAction(new CallBackDurationUpdateAction(this, showTime, run, end, begin));
  }
}
