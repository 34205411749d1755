/*
 * Flies icons from the place of a gain to a counter, using a pool that grows when a burst finds it
 * empty. A subclass names the prefab to load and the notice that starts a burst. The notice moves
 * the waiting icons to the list of flying ones and puts them on the top layer; each frame then
 * steers them, and those that arrive go back to the pool. All flying icons share one target.
 */
import { BaseMediator } from '../../app/base-mediator';
import type { Notice } from '../../app/notice';
import type { Updatable } from '../../app/updatable';
import { EMath } from '../../app/utils/e-math';
import { GetRandomInt } from '../../app/utils/random';
import { type FlyIn, UserInfo } from '../../data/records/user-info';
import { engine } from '../../engine';
import { Vector2 } from '../../engine/core/maths';
import { createPrefab, type NodeDesc, type UINode } from '../../engine/ui';

const burst = 10;
/** Pixels in a second: the slowest start, the range above it, and what each second adds. */
const slowest = 80;
const spread = 80;
const acceleration = 2000;
/** How fast an icon turns to its counter. */
const turning = 3;
/** Pixels below the counter from which on an icon draws near to it, so that none misses. */
const approach = 500;

const down = new Vector2(0, 1);
/**
 * Scratch vector, overwritten for each icon in each frame, so nothing may keep it.
 */
const toTarget = new Vector2();

/** An icon on its way. */
export class CoinItemMediator extends BaseMediator {
  speed = 0;
  direction = new Vector2();

  constructor(readonly sprite: UINode) {
    super();
  }
}

/** Lets icons burst out where something was earned and fly to its counter. It is decoration: nothing waits for them. */
abstract class FlyInMediator extends BaseMediator implements Updatable {
  protected abstract readonly file: string;
  protected abstract readonly notice: Notice<FlyIn>;
  /** Called for each icon that arrives. */
  arrived = () => {};
  /**
   * Icons that wait for a burst. An icon is either here or in `used`, and `doStop` relies on the
   * two lists to destroy them all.
   */
  private readonly pool: CoinItemMediator[] = [];
  private readonly used: CoinItemMediator[] = [];
  /**
   * A new burst overwrites it, so icons still in flight turn to the new place too.
   */
  private readonly endPos = new Vector2();
  /**
   * Null until the file has loaded; a burst before that shows nothing.
   */
  private prefab: NodeDesc | null = null;

  override doInit(): Promise<void> {
    // Not awaited, so a slow file doesn't hold up the start of the screen.
    void this.loadPrefab();
    this.listen(this.app.appData.userInfo, this.notice, this.show);
    this.runFrames(this);
    return super.doInit();
  }

  override doStop(): Promise<void> {
    for (const { sprite } of [...this.pool, ...this.used]) sprite.destroy();
    this.pool.length = this.used.length = 0;
    return super.doStop();
  }

  private async loadPrefab(): Promise<void> {
    this.prefab = await engine.assets.json<NodeDesc>(this.file);
    // The mediator may have stopped during the load. Icons made now would miss the clean-up in
    // `doStop`.
    if (!this.isStopped()) this.CreateItem();
  }

  private CreateItem(): void {
    const { prefab } = this;
    if (!prefab) return;
    for (let i = 0; i < burst; i++) this.pool.push(new CoinItemMediator(createPrefab(prefab)));
  }

  private show(startX: number, startY: number, endX: number, endY: number): void {
    if (this.pool.length === 0) this.CreateItem();
    this.endPos.set(endX, endY);
    // Takes all that wait, not just ten: after two overlapping bursts have landed, the next one
    // has 20.
    for (let item = this.pool.pop(); item; item = this.pool.pop()) {
      item.sprite.pos(startX, startY);
      item.speed = slowest + GetRandomInt(0, spread);
      // `frameUpdate` turns this vector in place, so each icon needs its own and must not hold the
      // shared `down`.
      item.direction = EMath.VecRotate(down, GetRandomInt(0, 360));
      this.app.layerSystem.addToTopLayer(item.sprite);
      this.used.push(item);
    }
  }

  frameUpdate(delta: number): void {
    const { used, endPos } = this;
    // Backwards, because an icon that arrives is cut out of the list during the loop.
    for (let i = used.length - 1; i >= 0; i--) {
      const item = used[i]!;
      const { sprite, direction } = item;
      const [stepX, stepY] = [direction.x * item.speed * delta, direction.y * item.speed * delta];
      // At least 1, so that the division below holds when the icon is level with the counter or
      // above it.
      const left = Math.max(1, sprite.y - endPos.y);
      // 0 from 500 pixels below the counter on, 0.5 at 250, and close to 1 just under it.
      const nearness = Math.max(0, 1 - left / approach);
      // The sideways step that would meet the counter exactly: the same share of the way as the
      // rise covers. With 100 left to rise, a rise of 20 and 50 to go sideways, it is 10. A
      // falling icon gets 0.
      const straight = (endPos.x - sprite.x) * Math.min(1, Math.max(0, -stepY / left));
      sprite.pos(sprite.x + stepX + (straight - stepX) * nearness, sprite.y + stepY);
      toTarget.set(endPos.x - sprite.x, endPos.y - sprite.y).normalize();
      direction.lerp(toTarget, turning * delta);
      item.speed += acceleration * delta;
      // Height alone decides: y grows downwards, so an icon has arrived once it is above the
      // counter.
      if (sprite.y >= endPos.y) continue;
      // Taken off the stage but not destroyed, as the pool hands it out again.
      sprite.removeSelf();
      used.splice(i, 1);
      this.pool.push(item);
      this.arrived();
    }
  }
}

export class CoinEffectMediator extends FlyInMediator {
  protected readonly file = 'prefab/coinEff.json';
  protected readonly notice = UserInfo.SHOW_COIN_EFFECT;
}

export class DiamondEffectMediator extends FlyInMediator {
  protected readonly file = 'prefab/gemEff.json';
  protected readonly notice = UserInfo.SHOW_DIAMOND_EFFECT;
}
