import { LanguageType } from '../../app/config';
import { GetLangStr } from '../../app/language';
import { ScreenAdapter } from '../../app/screen-adapter';
import { StringUtil } from '../../app/utils/string-util';
import { ConfigData } from '../../data/config/config-data';
import { AppData } from '../../data/records/app-data';
import { DanRewardInfo } from '../../data/records/dan-reward-data';
import { heroOf, noteHero, waitingDans, waitingLevels } from '../../data/records/hero-gifts';
import type { LevelRewardInfo } from '../../data/records/level-reward-data';
import type { RewardData } from '../../data/records/reward-data';
import { RoleStatus } from '../../data/records/role-info';
import { createView, type ViewOf } from '../../engine/ui';
import { openReward } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { DanRewardSystem } from '../dan/dan-reward-system';
import { GetLevelRewardCmd } from './get-level-reward-cmd';
import { freeTrack, showTrack, videoTrack } from './level-tracks';

/** Event codes of gifts that are taken; the gift's level is added. */
const freeCode = 7100;
const videoCode = 7200;

export class LevelRewardMediator extends ScreenMediator {
  readonly view = createView('LevelReward/LevelReward');

  override doInit(): Promise<void> {
    const { view, app } = this;
    ScreenAdapter.fit(view.adapter);
    app.cpsSystem.EventRequest('7001');
    app.touchSystem.Regist(this, view.close_btn, this.leave, 'LevelReward.close');
    app.touchSystem.Regist(this, view.dan_btn, this.openDans, 'Lobby.openDan');
    for (const tier of app.appData.danRewardData.list)
      this.listen(tier, DanRewardInfo.STATE_CHANGE, this.showDan);
    view.levelRewardList.renderHandler = (row, index) => {
      row.zOrder = -index;
      this.showLevel(row, row.dataSource as LevelRewardInfo);
    };
    view.levelRewardList.array = app.appData.levelRewardData.list;
    return super.doInit();
  }

  /** The level before the player's own stands first. */
  override doStart(): Promise<void> {
    this.view.levelRewardList.scrollTo(this.app.appData.userInfo.level - 2);
    this.showDan();
    return super.doStart();
  }

  private showLevel(row: ViewOf<'LevelReward/LevelRewardItem'>, level: LevelRewardInfo): void {
    const { app } = this;
    const { LevelReward, LevelRewardNums, VideoRewards, VideoRewardNums } = level.config;
    const own = app.appData.userInfo.level;
    const isReached = level.ID <= own;
    noteHero(app, level);
    showTrack(app, freeTrack(row), LevelReward, LevelRewardNums, isReached, level.state);
    showTrack(app, videoTrack(row), VideoRewards, VideoRewardNums, isReached, level.state2);
    row.levelNode_txt.text = levelText(level.ID);
    row.lineBgF.visible = isReached;
    row.circleLight_img.visible = isReached && !level.state;
    row.circle.visible = !row.circleLight_img.visible;
    row.circle.skin = `LevelReward/lv_bg${isReached ? 3 : 4}.png`;
    row.ad_videoIcon.visible = !app.adSystem.IsAdWipe();
    row.lockIcon.visible = row.ad_lockIcon.visible = false;
    row.allGet_btn.visible = level.ID === own;
    row.allGet_btn.gray = !this.canTakeAll();
    this.registButtons(row, level);
  }

  private registButtons(row: ViewOf<'LevelReward/LevelRewardItem'>, level: LevelRewardInfo): void {
    const { app } = this;
    const takeFree = () => {
      if (!level.state) void this.claim(freeCode + level.ID, (gifts) => gifts.send(level));
    };
    const takeForVideo = () => this.claim(videoCode + level.ID, (gifts) => gifts.send(level, true));
    const takeAll = () => this.claim(7004, (gifts) => gifts.sendOneKey());
    app.touchSystem.Regist(this, row.normal_btn, takeFree, 'LevelReward.get');
    this.offer(row.ad_btn, 'LevelReward.Ad', takeForVideo, { canGive: () => this.canTakeForVideo(level) });
    this.offer(row.allGet_btn, 'LevelReward.allGet', takeAll, { canGive: this.canTakeAll });
  }

  private canTakeAll(): boolean {
    return waitingLevels(this.app).length > 0;
  }

  /** A hero can't join before the free gift has opened the way to him. */
  private canTakeForVideo(level: LevelRewardInfo): boolean {
    const isHeroLocked = heroOf(this.app, level)?.status === RoleStatus.Locked;
    if (!level.state2 && isHeroLocked) this.app.tipsSystem.show(GetLangStr('hero_lockedTip'));
    return !level.state2 && !isHeroLocked;
  }

  /** The badge of the player's dan leads to the gifts of all dans. */
  private showDan(): void {
    const { view, app } = this;
    const { Icon } = ConfigData.danConfigs.get(app.appData.userInfo.Dan)!;
    view.dan_img.skin = app.assetSystem.LoadDanIconAsset(Icon);
    view.dan_red.visible = waitingDans(app).length > 0;
  }

  private openDans(): void {
    this.stage.addSystem(new DanRewardSystem());
  }

  private async claim(
    code: number,
    take: (gifts: GetLevelRewardCmd) => Promise<RewardData | null>,
  ): Promise<void> {
    this.app.cpsSystem.EventRequest(String(code));
    const reward = await take(new GetLevelRewardCmd(this.app));
    if (!reward) return;
    openReward(this.stage, reward);
    if (!this.isStopped()) this.view.levelRewardList.refreshCells();
  }

  private leave(): void {
    this.app.cpsSystem.EventRequest('7002');
    this.close();
  }
}

/** Formal numerals that Taiwan writes in another way. */
const traditional: Record<string, string> = { 贰: '貳', 叁: '參', 陆: '陸' };

/** Chinese numerals where they can be read. */
function levelText(level: number): string {
  const { languageType } = AppData.languageData;
  if (languageType === LanguageType.en) return String(level);
  const numeral = StringUtil.GetChineseNum(String(level));
  return languageType === LanguageType.zh_tw
    ? numeral.replace(/[贰叁陆]/g, (sign) => traditional[sign]!)
    : numeral;
}
