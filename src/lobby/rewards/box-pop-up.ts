import { turnForEver } from '../../app/utils/turn-for-ever';
import { ConfigData } from '../../data/config/config-data';
import { LanguageData } from '../../data/config/language-data';
import { AppData } from '../../data/records/app-data';
import type { UINode, View } from '../../engine/ui';
import { WeaponPopUpMediator } from './weapon-pop-up';

/** Shows what a box of the merge board holds, in a turning light. */
export abstract class BoxPopUpMediator extends WeaponPopUpMediator {
  abstract override readonly view: View & { light: UINode };

  protected abstract fill(): void;

  /** The large picture of a weapon, which has a file of its own; the pop-up opens when it is there. */
  protected async fetchPicture(weapon: number): Promise<void> {
    const { assetSystem } = this.app;
    await assetSystem.load(assetSystem.LoadPrizeAsset(ConfigData.itemConfig.get(weapon)!.Icon));
  }

  override doInit(): Promise<void> {
    this.listen(AppData.languageData, LanguageData.LANGUAGE_CHANGE, this.fill);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.fill();
    turnForEver(this.view.light, 2000);
    return super.doStart();
  }
}
