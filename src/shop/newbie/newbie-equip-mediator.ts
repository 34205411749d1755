import { turnForEver } from '../../app/utils/turn-for-ever';
import { showItem } from '../../battle/mode/item-card';
import { ConfigData } from '../../data/config/config-data';
import { newbieEquipBoxes } from '../../data/records/user-info';
import { createView } from '../../engine/ui';
import { openReward } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { GetNewbieEquipCmd, nextBox } from './get-newbie-equip-cmd';

export class NewbieEquipMediator extends ScreenMediator {
  readonly view = createView('NewbieEquip/NewbieEquip');

  override doInit(): Promise<void> {
    const { view, app } = this;
    const { userInfo } = app.appData;
    this.offer(view.get_btn, 'NewbieEquip.get', this.claim, { canGive: () => userInfo.IsShowNewbieEquip() });
    app.touchSystem.Regist(this, view.close_btn, this.close, 'NewbieEquip.close');
    view.desc_img.skin = app.assetSystem.LoadNewbieEquipAsset(`desc_${userInfo.newbieEquipTime}`);
    for (const group of nextBox(app).Param) this.addCard(group);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.app.cpsSystem.EventRequest('100012');
    this.fadeIn();
    return super.doStart();
  }

  /** Shows the first of the pieces that a group can give. */
  private addCard(group: string): void {
    const [row] = ConfigData.boxByBoxIdConfigs.get(Number(group)) ?? [];
    const item = row && ConfigData.itemConfig.get(row.ItemId);
    if (!item) return;
    const cell = createView('NewbieEquip/EquipItem');
    const { quality_bg: quality, itemIcon: icon, career_txt: career, light_img: light } = cell;
    showItem(this, { cell, quality, icon, career }, item);
    turnForEver(light, 2000);
    this.view.equip_box.addChild(cell);
  }

  /** A video that comes very late may find all boxes open. */
  private async claim(): Promise<void> {
    if (this.app.appData.userInfo.newbieEquipTime >= newbieEquipBoxes) return;
    this.app.cpsSystem.EventRequest('100013');
    openReward(this.stage, await new GetNewbieEquipCmd(this.app).send(), this.system);
    this.close();
  }
}
