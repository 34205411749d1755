import type { BaseSystem } from '../../../../app/base-system';
import { Script2DMediator } from '../../../../app/script-mediators';
import { engine } from '../../../../engine';
import type { UINode } from '../../../../engine/ui';
import { BaseLayer } from '../../../../services/stage/layer-system';
import { GameState } from '../../../rules/entity/game-state';
import { BattleData } from '../../../rules/match/battle-data';

/** A small view that follows something of the battle, or nothing while it is idle. */
export interface Overhead<Target> {
  readonly view: UINode;
  target: Target | null;
  /** Once a frame while it follows something, after the cameras have moved. */
  lateUpdate(seconds: number): void;
}

/** Keeps the views of one kind. They are made before the fight and used again and again. */
export abstract class OverheadMediator<Item extends Overhead<Target>, Target> extends Script2DMediator<
  BaseSystem<undefined, BattleData>
> {
  protected readonly root = new BaseLayer();
  protected readonly used: Item[] = [];
  private readonly pool: Item[] = [];

  protected abstract create(): Item;
  /** How many will be needed. More are made if that was too few. */
  protected abstract expected(): number;
  /** Listens for what is to be followed, and follows what is there already. */
  protected abstract begin(): void;

  protected get battleData(): BattleData {
    return this.stageData;
  }

  override doInit(): Promise<void> {
    this.attachTo(this.root);
    this.app.layerSystem.addTo3DSpriteLayer(this.root);
    for (let i = this.expected(); i > 0; i--) this.park(this.add());
    this.begin();
    this.listen(this.battleData, BattleData.STATE_CHANGE, this.clearThePicture);
    return super.doInit();
  }

  /** When it is over, the winner has the picture for himself. */
  private clearThePicture(): void {
    if (this.battleData.isThisState(GameState.GameOver)) engine.tweens.to(this.root, { alpha: 0 }, 600);
  }

  override doStop(): Promise<void> {
    for (const { view } of [...this.used.splice(0), ...this.pool.splice(0)]) view.destroy();
    this.root.destroy();
    return super.doStop();
  }

  lateUpdate(ms: number): void {
    // backwards, as some may end here
    for (let i = this.used.length - 1; i >= 0; i--) this.used[i]!.lateUpdate(ms / 1000);
  }

  protected follow(target: Target): Item {
    const item = this.pool.pop() ?? this.add();
    item.target = target;
    this.used.push(item);
    return item;
  }

  protected forget(target: Target): void {
    const item = this.used.find((each) => each.target === target);
    if (item) this.giveBack(item);
  }

  protected giveBack(item: Item): void {
    this.used.splice(this.used.indexOf(item), 1);
    item.target = null;
    this.park(item);
  }

  private add(): Item {
    const item = this.create();
    this.root.addChild(item.view);
    return item;
  }

  private park(item: Item): void {
    item.view.visible = false;
    this.pool.push(item);
  }
}
