import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';
import type { BattleEntity } from '../../fighter/battle-entity';

/** Makes doubles of its owner. */
export class CopyComponent extends LogicData {
  static readonly COPY = notice<[clone: BattleEntity]>('copy');
  static readonly COPY_MODEL_CHANGED = notice('copy-model-changed');

  private _copyModel = false;

  /** Doubles are about. */
  get copyModel(): boolean {
    return this._copyModel;
  }

  set copyModel(hasClones: boolean) {
    if (hasClones !== this._copyModel) this.changeProperty(CopyComponent.COPY_MODEL_CHANGED);
    this._copyModel = hasClones;
  }

  /** A fighter like `source` is now, with stats of its own. Whoever asks for it places it and lets it join the battle. */
  copy(source: BattleEntity): BattleEntity {
    const clone = source.twin();
    clone.isBunShin = true;
    clone.currentAttribute.copyFrom(source.currentAttribute);
    source.attributeComponent.attributes.forEach((stat, i) => {
      clone.attributeComponent.attributes[i]!.copyFrom(stat);
    });
    clone.modelComponent.copyFrom(source.modelComponent);
    this.changeProperty(CopyComponent.COPY, clone);
    return clone;
  }
}
