import { GetLangStr } from '../app/language';
import { ScreenAdapter } from '../app/screen-adapter';
import type { Updatable } from '../app/updatable';
import { fillBar } from '../app/utils/fill-bar';
import { raiseSparks } from '../app/utils/rising-sparks';
import { StringUtil } from '../app/utils/string-util';
import { turnForEver } from '../app/utils/turn-for-ever';
import { JumpType } from '../data/config/jump-type';
import { Tunable, tunable } from '../data/config/tunables';
import { heroOf, reachedLevels, waitingLevels } from '../data/records/hero-gifts';
import { ItemData } from '../data/records/item-data';
import { LevelRewardInfo } from '../data/records/level-reward-data';
import { RoleData } from '../data/records/role-data';
import { EquipInfo, RoleInfo } from '../data/records/role-info';
import { UserInfo } from '../data/records/user-info';
import { WeaponSkinData } from '../data/records/weapon-skin-data';
import { engine } from '../engine';
import { type Button, createView, type UINode } from '../engine/ui';
import { MoneyMediator } from '../services/money/money-mediator';
import { screens } from '../services/navigation/screens';
import { ScreenMediator } from '../services/screen-mediator';
import { WeapCompoundMediator } from './board/weap-compound-mediator';
import { LobbyEntries } from './lobby-entries';
import { LobbyGoals } from './lobby-goals';
import { LobbyHero } from './lobby-hero';
import { SettingSystem } from './settings/setting-system';
import { SignEntry } from './sign-entry';

/** Milliseconds. */
const callInterval = 10000;
const adventureDelay = 100;

/** The lobby's main screen: what the player has, and the ways to everything else. */
export class LobbyMediator extends ScreenMediator implements Updatable {
  readonly view = createView('Lobby/LobbyView');

  override doInit(): Promise<void> {
    const { view, system } = this;
    ScreenAdapter.fit(view.adapter);
    this.registButtons();
    this.followRecords();
    turnForEver(view.entryUnlock_light, 3000);
    turnForEver(view.dial_eff, 12000);
    turnForEver(view.charge_eff, 12000);
    turnForEver(view.newbie_eff, 2000);
    turnForEver(view.suit_eff, 2000);
    system.addMultiMediator([
      new MoneyMediator(view),
      new WeapCompoundMediator(view),
      new LobbyEntries(view),
      new SignEntry(view),
      new LobbyGoals(view),
      new LobbyHero(view.roleImg),
    ]);
    this.runFrames(this);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.OnExpChange();
    this.OnLvRewardChange();
    this.OnItemChange();
    this.onNewbieEquipChange();
    this.OnSelectRoleChange();
    this.app.layerSystem.addToBackLayer(this.view);
    this.app.cpsSystem.EventRequest('1009');
    engine.timers.loop(callInterval, this, () => this.view.ani2.play());
    return super.doStart();
  }

  private registButtons(): void {
    const { view, app } = this;
    const open = (button: Button, scene: string, handler: () => void) =>
      app.touchSystem.Regist(this, button, handler, scene);
    const jump = (button: Button, scene: string, type: JumpType) =>
      open(button, scene, () => app.jumpSystem.JumpByJumpType(type));
    jump(view.equip, 'Lobby.openEquip', JumpType.Equip);
    jump(view.hero, 'Lobby.openHero', JumpType.RoleInfo);
    jump(view.shop, 'Lobby.openShop', JumpType.ShopSystem);
    open(view.newbie, 'Lobby.openNewbie', () => this.stage.addSystem(new screens.NewbieEquipSystem()));
    open(view.suit, 'Lobby.openSuit', () => this.stage.addSystem(new screens.EquipSuitSystem()));
    open(view.btnSet, 'Lobby.openSetting', () => this.stage.addSystem(new SettingSystem()));
    open(view.weaponSkin, 'Lobby.openWeaponSkin', this.OnWeaponSKinClick);
    open(view.btn_rebirth, 'Lobby.rebirth', this.rebirthClick);
    const fight = (button: Button, scene: string, code: string, go: () => void) =>
      open(button, scene, () => {
        if (!this.mayFight()) return;
        app.cpsSystem.EventRequest(code);
        go();
      });
    fight(view.btn_pvp, 'Lobby.PVP', '50001', () => app.battlePrepareSystem.BattelPvP());
    fight(view.btn_ghost, 'Lobby.ghost', '960000', () =>
      this.stage.addSystem(new screens.GhostRandomSystem()),
    );
    const jumpFrom = (node: UINode, type: JumpType, scene?: string) =>
      app.touchSystem.RegistImage(this, node, () => app.jumpSystem.JumpByJumpType(type), scene);
    jumpFrom(view.addCoin, JumpType.BuyCoin, 'Lobby.openCoin');
    jumpFrom(view.addDiamond, JumpType.BuyDiamond, 'Lobby.openDiamond');
    jumpFrom(view.levelReward, JumpType.LevelRewardSystem);
  }

  private followRecords(): void {
    const { userInfo, roleData, itemData, weaponSkinData } = this.app.appData;
    this.listen(userInfo, UserInfo.LEVEL_CHANGE, this.OnExpChange);
    this.listen(userInfo, UserInfo.EXP_CHANGE, this.OnExpChange);
    this.listen(userInfo, UserInfo.NEWBIT_EQUIP_TIME, this.onNewbieEquipChange);
    this.listen(roleData, RoleData.SELECT_ROLE_CHANGE, this.OnSelectRoleChange);
    this.listen(itemData, ItemData.ITEM_CHANGE, () => {
      this.OnItemChange();
      this.OnSelectRoleChange(); // he may hold a new weapon
    });
    this.listen(weaponSkinData, WeaponSkinData.SKIN_CHANGE, this.OnSelectRoleChange);
    for (const level of reachedLevels(this.app)) {
      this.listen(level, LevelRewardInfo.STATE_CHANGE, this.OnLvRewardChange);
      const hero = heroOf(this.app, level);
      if (hero) this.listen(hero, RoleInfo.STATUS_CHANGE, this.OnLvRewardChange);
    }
  }

  // ---- what the screen tells

  private OnExpChange(): void {
    const { userInfo, levelRewardData } = this.app.appData;
    const needed = levelRewardData.list[userInfo.level - 1]?.config.Exp ?? 0;
    this.view.lvTxt.text = String(userInfo.level);
    fillBar(this.view.expBar, needed > 0 ? userInfo.exp / needed : 1);
    this.view.btn_pvp.gray = this.view.btn_ghost.gray = !this.isGrown;
  }

  private OnLvRewardChange(): void {
    this.view.lv_red.visible = waitingLevels(this.app).length > 0;
  }

  /** Whether the hero has something better to wear. */
  private OnItemChange(): void {
    const { roleData, itemData } = this.app.appData;
    const { equipInfos, config } = roleData.role;
    this.view.equip_red.visible = equipInfos.some(({ pos, itemInfo }) => {
      const choice = itemData.GetEquipByTypeAndCareer(EquipInfo.GetEquipTypeByPos(pos), config.Career);
      return choice.some((item) => !itemInfo || item.fight > itemInfo.fight);
    });
  }

  private onNewbieEquipChange(): void {
    const { view, app } = this;
    const { userInfo } = app.appData;
    const hasGift = userInfo.IsShowNewbieEquip();
    view.newbieLight.visible = hasGift;
    view.suitLight.visible = !hasGift;
    view.newbie.skin = app.assetSystem.LoadLobbySpriteAsset(userInfo.newbieEquipTime % 2 ? 'jiezhi' : 'xstz');
  }

  private OnSelectRoleChange(): void {
    const { roleData, weaponSkinData } = this.app.appData;
    const { Icon } = weaponSkinData.lookOf(roleData.role.weapon)!;
    this.view.WeaponSkinIcon.skin = this.app.assetSystem.LoadItemIconAsset(Icon);
  }

  // ---- ways out

  private OnWeaponSKinClick(): void {
    const { WeaponType } = this.app.appData.roleData.role.weapon!;
    this.app.cpsSystem.EventRequest('70001');
    this.stage.addSystem(new screens.WeaponSkinSystem(), WeaponType);
  }

  /** Battles outside the campaign ask for a level of the player's. */
  private get isGrown(): boolean {
    return this.app.appData.userInfo.level >= tunable(Tunable.BattleLevel);
  }

  private mayFight(): boolean {
    if (this.isGrown) return true;
    const text = GetLangStr('Function_unlock_battle');
    this.app.tipsSystem.show(StringUtil.Format(text, tunable(Tunable.BattleLevel)));
    return false;
  }

  private rebirthClick(): void {
    engine.timers.once(adventureDelay, this, () => this.app.jumpSystem.JumpByJumpType(JumpType.Rebirth));
  }

  frameUpdate(delta: number): void {
    // the other ways into battles join as soon as the tutorial is over
    const { btn_pvp, btn_ghost } = this.view;
    btn_pvp.visible = btn_ghost.visible = !this.app.appData.guideData.inGuide;
    raiseSparks([this.view.particle1, this.view.particle2], delta);
  }
}
