import { findChild } from '../../../../engine/scene';
import { WorldSystem } from '../world-system';
import { PropItemMediator } from './prop-item-mediator';

const places = [0, 1, 2];

/** Shows what lies in an arena to be picked up. */
export class PropSystem extends WorldSystem {
  override async doInit(): Promise<void> {
    const root = this.find('PropRoot');
    const { props } = this.battleData.entityComponent;
    for (const i of places) {
      const place = findChild(root, `PropItem${i}`);
      if (place) this.addMediator(new PropItemMediator(place, props[i]));
    }
    await super.doInit();
  }
}
