import { GetLangStr } from '../../../app/language';
import { ScreenAdapter } from '../../../app/screen-adapter';
import { StringUtil } from '../../../app/utils/string-util';
import type { RebirthBossConfig } from '../../../data/config/campaign';
import { ConfigData } from '../../../data/config/config-data';
import { KnownItem } from '../../../data/config/known-items';
import type { BossMapConfig } from '../../../data/config/maps';
import { ItemInfo } from '../../../data/records/item-info';
import { RewardInfo } from '../../../data/records/reward-data';
import { UserInfo } from '../../../data/records/user-info';
import { Vector3 } from '../../../engine/core/maths';
import { createView, type Touch } from '../../../engine/ui';
import { AdSystem } from '../../../services/ads/ad-system';
import { openLateBonus, openReward } from '../../../services/navigation/open-reward';
import { ScreenMediator } from '../../../services/screen-mediator';
import { showItem } from '../item-card';
import type { MiJingSystem } from './mi-jing-system';
import {
  type Action,
  actions,
  buttons,
  type PayButton,
  type Payment,
  payButtons,
  payments,
  ticketOf,
} from './payments';
import { SweepCmd } from './sweep-cmd';
import { payVisit } from './visit';

const captions = { start: 'MiJing_challenge', sweeping: 'MiJing_sweeping' };

/** For a visit whose video was answered when nobody stood before the boss any more. */
const aTicket = new RewardInfo(KnownItem.BossTicket, '1');

/** Where the fight's button stands: alone in the middle, or beside the sweep. */
const alone = 375;
const beside = 515;

/** Shows a boss that can be turned, and lets the player fight him or, once he has, take a reward without a fight. */
export class MiJingMediator extends ScreenMediator<MiJingSystem> {
  readonly view = createView('MiJing/MiJing');
  private readonly map: BossMapConfig;
  private lastX = 0;
  /** A reward is on its way, or on the screen. */
  private isBusy = false;

  constructor(private readonly config: RebirthBossConfig) {
    super();
    this.map = ConfigData.bossMapConfigs.get(config.BossMapId)!;
  }

  override doInit(): Promise<void> {
    const { view, app, map } = this;
    app.layerSystem.addToModuleLayer(view);
    ScreenAdapter.fit(view.adapter);
    app.touchSystem.Regist(this, view.btn_close, this.close, 'BossChallenge.close');
    for (const button of payButtons) this.registButtons(button);
    view.rewardList.renderHandler = (cell, index) => {
      const card = { cell, quality: cell.bg, icon: cell.icon, level: cell.text_lv, career: cell.career_txt };
      showItem(this, card, ConfigData.itemConfig.get(map.ShowItems[index]!)!);
    };
    view.rewardList.array = map.ShowItems;
    this.updateUI();
    this.listen(app.appData.userInfo, UserInfo.FREE_BOSS_TICK_CHANGE, this.updateBtn);
    const ticket = ticketOf(app);
    if (ticket) this.listen(ticket, ItemInfo.COUNT_CHANGE, this.updateBtn);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.app.cpsSystem.EventRequest(`Open_Boss_${this.config.ID}`);
    this.showBossModle();
    return super.doStart();
  }

  private updateUI(): void {
    const { view, config, systemData } = this;
    systemData.BossID = config.RoleId;
    systemData.commit();
    view.text_title.text = GetLangStr('MiJing_target');
    const best = this.app.appData.rebirthData.getMaxRank(config.ID);
    view.text_rank.text = StringUtil.Format(GetLangStr('MiJing_maxRank'), best);
    this.updateBtn();
  }

  // ---- the boss

  private showBossModle(): void {
    const { roleImg } = this.view;
    roleImg.texture = this.system.bossPicture?.texture ?? null;
    const release = () => roleImg.off('move', this, this.OnMouseMove);
    roleImg.on('up', this, release).on('out', this, release);
    roleImg.on('down', this, ({ x }) => {
      this.lastX = x;
      roleImg.on('move', this, this.OnMouseMove);
    });
  }

  private OnMouseMove({ x }: Touch): void {
    const { systemData } = this;
    const { localEulerAngles: angles } = systemData;
    systemData.localEulerAngles = new Vector3(angles.x, angles.y + x - this.lastX, angles.z);
    systemData.commit();
    this.lastX = x;
  }

  // ---- fight or sweep, each paid in one of three ways

  private registButtons(name: PayButton): void {
    const { touchSystem } = this.app;
    for (const action of actions) {
      const button = this.view[`btn_${action}${name}`];
      const run = () => this.pay(name, action);
      if (name !== 'Ad') touchSystem.Regist(this, button, run, buttons[name]);
      else {
        const onAdEnd = (result: number) => {
          if (result <= AdSystem.CLOSED) return;
          if (this.isStopped() || this.isBusy) openLateBonus(this.stage, [aTicket]);
          else run();
        };
        touchSystem.Regist(
          this,
          button,
          () => {},
          buttons[name],
          onAdEnd,
          () => !this.isBusy,
          true,
          false,
        );
      }
    }
  }

  private pay(name: PayButton, action: Action): void {
    const { app } = this;
    if (this.isBusy) return;
    const payment = payments.find(({ button, canPay }) => button === name && canPay(app, action));
    if (payment) app.localStorageSystem.together(() => void this[action](payment));
    else this.updateBtn();
  }

  private start(payment: Payment): void {
    this.app.battlePrepareSystem.RebirthMijing(this.config, payVisit(this.app, payment));
  }

  /** Is paid and claimed as one. */
  private async sweeping(payment: Payment): Promise<void> {
    this.isBusy = true;
    payment.take(this.app, 1);
    const reward = await new SweepCmd(this.app).send(this.map, this.config.ID);
    reward.handler = () => {
      this.isBusy = false;
    };
    openReward(this.stage, reward);
  }

  private updateBtn(): void {
    const { view, app, config } = this;
    const canSweep = app.appData.rebirthData.canSweeping(config.ID);
    this.updateCount();
    for (const action of actions) {
      const now = payments.find(({ canPay }) => canPay(app, action))!.button;
      for (const name of payButtons) {
        view[`text_${action}${name}`].text = GetLangStr(captions[action]);
        view[`btn_${action}${name}`].visible = name === now && (action === 'start' || canSweep);
      }
    }
    for (const name of payButtons) view[`btn_start${name}`].x = canSweep ? beside : alone;
    view.image_rankBg.visible = canSweep;
  }

  private updateCount(): void {
    const { userInfo, itemData } = this.app.appData;
    const { FreeBossTick } = userInfo;
    const [key, count] =
      FreeBossTick > 0
        ? ['lobby_freeTick', FreeBossTick]
        : ['lobby_tick', itemData.countOf(KnownItem.BossTicket)];
    this.view.text_count.text = StringUtil.Format(GetLangStr(key), count);
  }
}
