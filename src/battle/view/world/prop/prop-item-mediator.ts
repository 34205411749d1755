import type { Object3D } from 'three';
import { BaseMediator } from '../../../../app/base-mediator';
import { findChild } from '../../../../engine/scene';
import { PropSpawn } from '../../../rules/match/loot/prop-spawn';
import type { PropSystem } from './prop-system';

/** The models that stand at each place, by the prop that they show. */
const models: Readonly<Record<number, string>> = { 8: 'Buff_Yellow', 9: 'Buff_Red', 10: 'Buff_Green' };

/** Shows what lies at one place: nothing while something new has yet to come, nor outside arenas. */
export class PropItemMediator extends BaseMediator<PropSystem> {
  constructor(
    private readonly currentBuff: Object3D,
    private readonly prop: PropSpawn | undefined,
  ) {
    super();
  }

  override doInit(): Promise<void> {
    if (this.prop) {
      this.listen(this.prop, PropSpawn.SPAWN_ITEM, this.OnSpawnChange);
      this.listen(this.prop, PropSpawn.TIMER_CHANGE, this.OnSpawnChange);
    }
    this.OnSpawnChange();
    return super.doInit();
  }

  private OnSpawnChange(): void {
    const { propInfo, Timer = 0 } = this.prop ?? {};
    const shown = propInfo && Timer === 0 ? models[propInfo.config.ID] : undefined;
    this.currentBuff.visible = shown !== undefined;
    for (const name of Object.values(models)) {
      const model = findChild(this.currentBuff, name);
      if (model) model.visible = name === shown;
    }
  }
}
