import type { BaseSystem } from '../../../app/base-system';
import { GetLangStr } from '../../../app/language';
import { ScreenAdapter } from '../../../app/screen-adapter';
import { TextMediator } from '../../../app/text-mediator';
import { StringUtil } from '../../../app/utils/string-util';
import { CareerType } from '../../../data/config/career-type';
import { ConfigData } from '../../../data/config/config-data';
import { JumpType } from '../../../data/config/jump-type';
import type { CareerChallengeConfig } from '../../../data/config/maps';
import { RoleData } from '../../../data/records/role-data';
import { createView, type ViewOf } from '../../../engine/ui';
import { ScreenMediator } from '../../../services/screen-mediator';
import { BattleType } from '../../rules/entity/kinds';
import type { BattlePrepareData } from '../../rules/match/battle-prepare-data';

const countColours = ['#6b8820', '#7c42cb', '#972108'];
/** Event code of the choice. */
const choiceCode = 900000;

/** Lets the player choose how strong his enemies are, or to meet only his own career. */
export class BattleModelMediator extends ScreenMediator<BaseSystem<BattlePrepareData | null>> {
  readonly view = createView('BattleModel/BattleModel');

  override doInit(): Promise<void> {
    const { view, app } = this;
    const { touchSystem } = app;
    ScreenAdapter.fit(view.adapter);
    touchSystem.Regist(this, view.btn_close, this.close, 'BattleModel.close');
    touchSystem.Regist(this, view.btn_dan, () => {}, 'BattleModel.jump2Dan');
    touchSystem.Regist(this, view.btn_career, this.OnClickChangeCareer, 'BattleModel.jump2Hero');
    this.listen(app.appData.roleData, RoleData.SELECT_ROLE_CHANGE, () => view.CareerList.refreshCells());
    view.tab.selectHandler = (tab) => this.SelectModel(tab);
    view.LevelList.renderHandler = (cell, index) => this.CreateLevelItem(cell, index);
    view.LevelList.array = ConfigData.IOChallengeConfigs;
    view.CareerList.renderHandler = (cell) => this.CreateCareerItem(cell);
    view.CareerList.array = ConfigData.CareerChallengeConfigs;
    view.item0.text = GetLangStr('BattleModelBattle');
    view.item1.text = GetLangStr('BattleModelCareerBattle');
    const { Dan } = app.appData.userInfo;
    if (ConfigData.IOChallengeConfigs.every(({ UnlockDan }) => Dan >= UnlockDan))
      view.text_dan.text = GetLangStr('BattleModel_allOpen');
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.view.tab.selectedIndex = 0;
    this.view.ani2.play();
    return super.doStart();
  }

  private SelectModel(tab: number): void {
    const { view } = this;
    const isCareer = tab === 1;
    view.LevelList.visible = view.btn_dan.visible = !isCareer;
    view.CareerList.visible = view.btn_career.visible = isCareer;
    view.ani1.play();
  }

  private OnClickChangeCareer(): void {
    this.app.jumpSystem.JumpByJumpType(JumpType.RoleInfo);
  }

  private CreateLevelItem(cell: ViewOf<'BattleModel/LevelItem'>, index: number): void {
    const row = cell.dataSource as CareerChallengeConfig;
    const { userInfo } = this.app.appData;
    const isLocked = userInfo.Dan < row.UnlockDan;
    cell.text_num.text = StringUtil.Format(GetLangStr('BattleModel_count'), row.PKRole);
    cell.text_num.color = countColours[index]!;
    TextMediator.setHtmlStyle(cell.html_tips, false, 3);
    cell.html_tips.text = GetLangStr(isLocked ? row.UnlockDesc : row.Name);
    cell.btn.skin = this.app.assetSystem.LoadBattleModelSprite(row.Icon);
    cell.lock.visible = isLocked;
    const choose = () => {
      if (isLocked) {
        const dan = ConfigData.danConfigs.get(row.UnlockDan)!;
        this.refuse('BattleModel_unlockTips', dan.OriName);
        return;
      }
      if (row.ID > 1) this.report(10 * this.career + row.ID);
      this.GoNextStep({ roleCount: row.PKRole, PVPLevel: index + 1 });
    };
    this.app.touchSystem.Regist(this, cell.btn, choose, 'BattleModel.levelClick');
  }

  private CreateCareerItem(cell: ViewOf<'BattleModel/CareerItem'>): void {
    const { PKRole, CareerLimit, Icon } = cell.dataSource as CareerChallengeConfig;
    cell.btn.skin = this.app.assetSystem.LoadBattleModelSprite(Icon);
    const choose = () => {
      if (CareerLimit !== this.career) {
        this.refuse('BattleCareerModel_unlockTips', CareerType[CareerLimit]);
        return;
      }
      this.report(CareerLimit);
      this.GoNextStep({ roleCount: PKRole, careerType: CareerLimit });
    };
    this.app.touchSystem.Regist(this, cell.btn, choose, 'BattleModel.careerClick');
  }

  private get career(): CareerType {
    return this.app.appData.roleData.roleConfig.Career;
  }

  private refuse(key: string, condition: string): void {
    this.app.tipsSystem.show(StringUtil.Format(GetLangStr(key), GetLangStr(condition)));
  }

  private report(choice: number): void {
    this.app.cpsSystem.EventRequest(String(choiceCode + choice));
  }

  private GoNextStep(choice: Partial<BattlePrepareData>): void {
    const { battlePrepareSystem } = this.app;
    const battle = this.systemData ?? battlePrepareSystem.prepareArena();
    Object.assign(battle, { battleType: BattleType.PvP }, choice);
    this.close();
    battlePrepareSystem.CheckWeaponSkinTrail();
  }
}
