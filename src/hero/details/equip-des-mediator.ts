import { GetLangStr } from '../../app/language';
import { writeInQuality } from '../../app/utils/write-in-quality';
import { ConfigData } from '../../data/config/config-data';
import { careerNameOfWeapon } from '../../data/records/item-info';
import { isLastWeapon } from '../../data/records/merge-data';
import { createView, type Label } from '../../engine/ui';
import { attributeTexts } from '../attributes-of';
import { EquipOffCmd, EquipOnCmd } from '../commands/equip-cmds';
import { DetailsMediator } from './details-mediator';

/** Names of a set's pieces that the player has had, and of the others: faint, for who can't tell the colours. */
const collected = { color: '#126324', alpha: 1 };
const missing = { color: '#474747', alpha: 0.8 };

/** A piece of equipment in detail, with the suit that it belongs to. */
export class EquipDesMediator extends DetailsMediator {
  readonly view = createView('RoleAndEquip/WinEquipDes');
  protected readonly scene = 'EquipDes';

  /** A weapon never counts as worn, so it is compared with the one that the hero holds. */
  protected override get canPutOn(): boolean {
    const { item, role } = this;
    return super.canPutOn && !(item.config.isWeapon && role.weapon?.ID === item.ID);
  }

  protected override get canTakeOff(): boolean {
    return super.canTakeOff && !this.item.config.isWeapon;
  }

  protected get gain(): number {
    const worn = this.role.GetEquipInfoByType(this.item.config.EquipType)?.itemInfo;
    return this.item.fight - (worn?.fight ?? 0);
  }

  protected putOn(): void {
    void new EquipOnCmd(this.app).send(this.item, this.role.roleId);
  }

  protected takeOff(): void {
    void new EquipOffCmd(this.app).send(this.item);
  }

  protected override show(): void {
    super.show();
    const { view, item } = this;
    writeInQuality(view.career_txt, careerNameOfWeapon(item.config.WeaponType), item.quality);
    const quality = isLastWeapon(item.ID) ? GetLangStr('weapon_last') : item.GetQualityName();
    writeInQuality(view.quality_txt, quality, item.quality);
    this.showSuit();
  }

  private showSuit(): void {
    const { view, item, app } = this;
    const { equipSuitData } = app.appData;
    const suit = equipSuitData.EquipSuit.get(item.config.Suit);
    view.suitBox.visible = !!suit;
    if (!suit) return;
    view.suitAttrValue_txt.text = attributeTexts(suit)[0] ?? '';
    view.suitList.renderHandler = (row, index) => {
      const id = suit.config.Equips[index]!;
      const name = row.childByName('text') as Label;
      name.text = GetLangStr(ConfigData.itemConfig.get(id)!.Name);
      Object.assign(name, equipSuitData.IsHaveEquip(id) ? collected : missing);
    };
    view.suitList.array = suit.config.Equips;
  }
}
