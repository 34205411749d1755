/*
 * Runs the pop-up in which two merged weapons turn into the next one. The system waits for the
 * burst and its own loading; its mediator then works out the new weapon from the slot, hides the
 * result until the first animation has ended, and pays out on the player's answer. Both ways of
 * answering end in accept, which credits the diamonds, saves, and hands the weapon to the
 * inherited grant. Closing without an answer goes straight to doStop, which puts both old weapons
 * back.
 */
import { Constants } from '../../app/constants';
import { GetLangStr } from '../../app/language';
import { ScreenAdapter } from '../../app/screen-adapter';
import { getEffPos } from '../../app/utils/buttons';
import { GetRandomInt } from '../../app/utils/random';
import { turnForEver } from '../../app/utils/turn-for-ever';
import { UIWeaponSystem } from '../../battle/view/preview/ui-weapon-system';
import { KnownItem } from '../../data/config/known-items';
import { GuideStep } from '../../data/guide-step';
import { CreateItem } from '../../data/records/create-item';
import { careerNameOfWeapon, careerOfWeapon, type ItemInfo } from '../../data/records/item-info';
import { isLastWeapon, weaponIds } from '../../data/records/merge-data';
import { RewardInfo } from '../../data/records/reward-data';
import type { RoleInfo } from '../../data/records/role-info';
import { SaveUserInfoCmd } from '../../data/records/save-cmds';
import type { PropItemInfo, SlotInfo } from '../../data/records/slot-info';
import { AttributeComponent } from '../../data/stats/attributes';
import { engine } from '../../engine';
import { createView, type Label, type UINode } from '../../engine/ui';
import { SoundDefine } from '../../services/audio/sound-define';
import { openLateBonus } from '../../services/navigation/open-reward';
import { nextWeapon } from '../board/board-cmds';
import { WeaponPopUpMediator, WeaponPopUpSystem } from './weapon-pop-up';

/** Event codes of a new weapon that is taken as it is, or multiplied by an ad; its level is added. */
const plainCode = 7299;
/**
 * The level is added to the code, so level 3 sends 7302 when taken plainly and 7402 when
 * multiplied. The two ranges stay apart up to level 100, where the plain one reaches 7399, just
 * below the other's first code.
 */
const multipliedCode = 7399;
const lastReportedLevel = 5;
/** Weapons of the same kind lie so many levels apart. */
const kinds = 3;
/** Milliseconds for which the burst of the merge can be seen before the pop-up covers it. */
const burstTime = 350;

/** Presents the best weapon so far. It is given the slot in which two weapons met, and built with the other one's. */
export class NewWeaponRewardSystem extends WeaponPopUpSystem {
  constructor(
    private readonly source: SlotInfo,
    private readonly diamondCounter: UINode,
  ) {
    super();
  }

  protected createMediator(): NewWeaponRewardMediator {
    return new NewWeaponRewardMediator(this.diamondCounter);
  }

  override async doInit(): Promise<void> {
    // The timer and the loading run side by side, so the wait is the longer of the two, not their
    // sum: loading of 100 ms still takes 350, loading of 500 takes 500.
    const burst = new Promise<void>((resolve) => engine.timers.once(burstTime, this, resolve));
    await Promise.all([burst, super.doInit()]);
  }

  override get waiting(): readonly SlotInfo[] {
    // Both slots have to be listed. The inherited grant clears `before` on each, so that doStop
    // has nothing to put back; were the source left out, its old weapon would return to the board
    // although it was merged away.
    return [this.systemData, this.source];
  }

  override doStop(): Promise<void> {
    this.app.appData.mergeData.isInNewWeaponShow = false;
    return super.doStop();
  }
}

export class NewWeaponRewardMediator extends WeaponPopUpMediator {
  readonly view = createView('Reward/NewWeaponReward');
  private readonly _rate = GetRandomInt(3, 6);
  private made!: PropItemInfo;

  constructor(private readonly diamondCounter: UINode) {
    super();
  }

  override async doInit(): Promise<void> {
    await super.doInit();
    const { view, app } = this;
    // Taken while the slot still holds one of the merged weapons, and kept, since accept and
    // addDiamonds need the result later.
    this.made = nextWeapon(this.slot.propItemInfo!)!;
    ScreenAdapter.fit(view.adapter);
    this.offer(view.btnDouble, 'NewWeaponReward.Ad', this.acceptMore, { giveLate: this.addDiamonds });
    app.touchSystem.Regist(this, view.btnContinue, () => this.accept(1), 'NewWeaponReward.get');
    view.ImgWeapon.visible = view.result.visible = false;
    view.ImgWeapon.texture = this.stage.getBean(UIWeaponSystem)?.renderTexture.texture ?? null;
    view.ani1.on('complete', this, this.present);
  }

  override doStart(): Promise<void> {
    const { view, app } = this;
    const { config } = this.made;
    view.halo.color = view.light.color = Constants.QualityLight(config.Quality);
    view.rate_img.skin = app.assetSystem.LoadRewardSpriteAsset(this._rate);
    view.PropName.text = GetLangStr(config.Name);
    view.RewardNum.text = String(config.RewardDiamond);
    const career = careerNameOfWeapon(config.WeaponType);
    view.career_txt.text = isLastWeapon(config.ID) ? `${career} · ${GetLangStr('weapon_last')}` : career;
    view.wearer_img.skin = app.assetSystem.LoadRoleIconAsset(this.wearer.config.Icon);
    // Two equal weapons were merged, so one icon, that of the old weapon in the slot, serves both
    // pictures.
    view.equip_1.skin = view.equip_2.skin = app.assetSystem.LoadItemIconAsset(
      this.slot.propItemInfo!.config.Icon,
    );
    this.showStats();
    view.ani1.play();
    app.audioSystem.playSound(SoundDefine.SFX_Reward);
    return super.doStart();
  }

  /** One of the heroes who will hold it: the one in use, or the first of the weapon's career. */
  private get wearer(): RoleInfo {
    const { role, roles } = this.app.appData.roleData;
    const career = careerOfWeapon[this.made.config.WeaponType];
    // The role in use is put first, so it wins over others of its career. Some role must have the
    // weapon's career, as doStart reads the config of the result.
    return [role, ...roles].find(({ config }) => config.Career === career)!;
  }

  private present(): void {
    const { view } = this;
    view.ImgWeapon.visible = view.result.visible = true;
    view.ani2.play();
    turnForEver(view.light, 2000);
  }

  /** The weapon's stats, and what they gain over the owned weapon of the same kind below it. */
  private showStats(): void {
    const { itemData } = this.app.appData;
    const { PropId } = this.made;
    const weapon = itemData.GetWeaponById(PropId) ?? CreateItem(PropId, 1);
    const stats = statsOf(weapon)?.GetShowAtrribute() ?? [];
    // Three ids down lies the former weapon of this kind: 10005 is compared with 10002. If that
    // isn't owned, the list is empty and no gain is shown.
    const former = statsOf(itemData.GetWeaponById(PropId - kinds))?.attributes ?? [];
    this.view.zhandouli_num.text = String(weapon.fight);
    this.view.list.renderHandler = (row: UINode, index) => {
      const stat = stats[index]!;
      const before = former.find(({ icon }) => icon === stat.icon);
      const gain = before ? stat.value - before.value : 0;
      (row.childByName('text') as Label).text = stat.GetString();
      // Rounding to four places and back to a number drops floating-point noise and trailing
      // zeros: 0.3 - 0.1 becomes 0.2. A loss or no change leaves the text blank.
      (row.childByName('gain') as Label).text = gain > 0 ? `+(${Number(gain.toFixed(4))})` : '';
    };
    this.view.list.array = stats;
  }

  private acceptMore(): void {
    this.accept(this._rate);
    this.app.cpsSystem.EventRequest('60001');
  }

  private addDiamonds(): void {
    const diamonds = new RewardInfo(KnownItem.Diamonds, String(this.made.config.RewardDiamond));
    // Leaves out the share that accept(1) pays: at a rate of 4 with 20 diamonds, that adds 20, and
    // 3 is passed on here.
    openLateBonus(this.stage, [diamonds], this._rate - 1);
  }

  private accept(rate: number): void {
    const { cpsSystem, platformSystem, appData } = this.app;
    const { userInfo, mergeData } = appData;
    const { PropId, config } = this.made;
    const level = PropId - weaponIds;
    userInfo.diamond += rate * config.RewardDiamond;
    userInfo.ShowDiamondEffect(...getEffPos(this.view.RewardNum, this.diamondCounter));
    // The sum changes at once, but userInfo.commit waits until the save has gone through.
    void new SaveUserInfoCmd(this.app).send().then(() => userInfo.commit());
    mergeData.isInNewWeaponShow = false;
    mergeData.commit();
    this.grant(PropId);
    if (level <= lastReportedLevel) platformSystem.reportEvent(`weapon_lv${level}`);
    cpsSystem.EventRequest(String((rate === 1 ? plainCode : multipliedCode) + level));
  }

  override async doStop(): Promise<void> {
    const { guideData, mergeData } = this.app.appData;
    await super.doStop();
    // The guide goes on after the pop-up's own stop has finished, not while it is still closing.
    if (guideData.isInStep(GuideStep.RebirthGame_2) && mergeData.MergeLevel === 2)
      this.app.guideSystem.guideRun();
  }
}

const statsOf = (item: ItemInfo | null) => item?.GetComponent(AttributeComponent);
