import { LogicData } from '../../app/logic-data';
import { JsonProperty, Serializable } from '../../app/serializer';
import { GuideStep } from '../guide-step';

/** How far the player is in the tutorial. */
@Serializable()
export class GuideData extends LogicData {
  /** The last step. */
  static readonly MaxGuide: number = GuideStep.RebirthGame_2;
  /** Seconds of hunt after which it shows how to watch the ghost king. */
  static readonly GUIDE_USE_OBSERVE_TIME = 3;

  @JsonProperty() private _guideIndex = -1;

  get guideIndex(): number {
    return this._guideIndex;
  }

  set guideIndex(step: number) {
    this._guideIndex = step;
  }

  get inGuide(): boolean {
    return this._guideIndex <= GuideData.MaxGuide;
  }

  isInStep(step: number): boolean {
    return this.inGuide && this._guideIndex === step;
  }
}
