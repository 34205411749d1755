import type { Object3D } from 'three';
import { Script3DMediator } from '../../app/script-mediators';
import { WorldSystem } from '../../battle/view/world/world-system';
import { engine } from '../../engine';
import { findChild } from '../../engine/scene';

const groups = ['ZhuiZi1', 'ZhuZi2', 'GuanCai', 'GuanCaiNode'];

/** Marks pillars and coffins, which step aside when the camera shows who has survived behind them. */
export class LookHideSystem extends WorldSystem {
  override async doInit(): Promise<void> {
    for (const name of groups) {
      const group = findChild<Object3D>(this.scene, name);
      if (!group) continue;
      engine.world.shareShapes(group, this.scene);
      for (const node of group.children) new LookHideItemMediator().attachTo(node);
    }
    await super.doInit();
  }
}

export class LookHideItemMediator extends Script3DMediator {}
