/*
 * Keeps a model's tint and its cloaked flag, and raises notices when they are set. Cloaking raises
 * the colour's notice as well as its own, so a listener for colour hears of both. The setters
 * write first and raise afterwards, so listeners find the new value.
 */
import { type ColorFactor, Constants } from '../../../../app/constants';
import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';

/** A model's tint, and whether it is cloaked. */
export class ColorComponent extends LogicData {
  static readonly CLOAKING_CHANGED = notice('cloaking-changed');
  static readonly COLOR_CHANGE = notice('color-change');

  private _Cloaking = false;
  /**
   * Until the first set this is the shared constant itself, so nobody may write to what modelColor
   * returns.
   */
  private _modelColor: ColorFactor = Constants.NOMAL_COLOR;

  get Cloaking(): boolean {
    return this._Cloaking;
  }

  set Cloaking(isCloaked: boolean) {
    if (isCloaked === this._Cloaking) return;
    this._Cloaking = isCloaked;
    this.changeProperty(ColorComponent.CLOAKING_CHANGED);
    this.changeProperty(ColorComponent.COLOR_CHANGE);
  }

  get noChoaking(): boolean {
    return !this._Cloaking;
  }

  get modelColor(): ColorFactor {
    return this._modelColor;
  }

  /** Always news, even if the colour is the same. */
  set modelColor({ r, g, b, a }: ColorFactor) {
    this._modelColor = { r, g, b, a };
    this.changeProperty(ColorComponent.COLOR_CHANGE);
  }

  get Color(): ColorFactor {
    // A copy that the caller may change, unlike the stored object that modelColor hands out.
    return { ...this._modelColor };
  }
}
