import { ComponentHolder } from '../../../data/stats/component-holder';

export class TransformEntity extends ComponentHolder {
  frameUpdate(_delta: number): void {}
}
