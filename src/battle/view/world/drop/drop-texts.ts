import type { Object3D } from 'three';
import { Script2DMediator } from '../../../../app/script-mediators';
import type { ItemInfo } from '../../../../data/records/item-info';
import { BaseLayer } from '../../../../services/stage/layer-system';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType } from '../../../rules/entity/kinds';
import type { DropSystem } from './drop-system';
import { DropTextItemMediator } from './drop-text-item-mediator';

/** Labels that are made before the battle begins. */
const madeAhead = 20;

/** The labels of all drops, above the battle and below the screens. */
export class DropTexts extends Script2DMediator<DropSystem> {
  private readonly idle: DropTextItemMediator[] = [];
  private readonly shown = new Map<Object3D, DropTextItemMediator>();

  override doInit(): Promise<void> {
    // they lie on the ground: the bars of those who fight there come first
    this.attachTo(Object.assign(new BaseLayer(), { zOrder: -1 }));
    this.app.layerSystem.addTo3DSpriteLayer(this.node);
    for (let i = 0; i < madeAhead; i++) this.idle.push(this.create());
    return super.doInit();
  }

  override doStop(): Promise<void> {
    this.node.destroy();
    return super.doStop();
  }

  private create(): DropTextItemMediator {
    const text = new DropTextItemMediator();
    this.node.addChild(text.view);
    return text;
  }

  show(drop: Object3D, item: ItemInfo): void {
    const text = this.idle.pop() ?? this.create();
    text.SetData(drop, item);
    this.shown.set(drop, text);
  }

  hide(drop: Object3D): void {
    const text = this.shown.get(drop);
    if (!text) return;
    text.view.visible = false;
    this.shown.delete(drop);
    this.idle.push(text);
  }

  override lateUpdate(): void {
    const { battleData } = this.system;
    const { camera } = battleData;
    if (!camera) return;
    // what the last rival leaves would lie across the winner's face
    this.node.visible = battleData.IsNotBattleType(BattleType.PvP) || battleData.state < GameState.GameOver;
    const placed: DropTextItemMediator[] = [];
    for (const text of this.shown.values()) {
      text.follow(camera);
      text.makeRoom(placed);
      placed.push(text);
    }
  }
}
