import { BaseMediator } from '../../../app/base-mediator';
import type { Updatable } from '../../../app/updatable';
import { Vector3 } from '../../../engine/core/maths';
import type { Touch, UINode } from '../../../engine/ui';
import type { UIRoleData } from './ui-role-data';
import { UIRoleSystem } from './ui-role-system';

/** Milliseconds after which a hero that was turned goes back. */
const patience = 2000;
/** Degrees in a frame on the way back. */
const step = 30;

/** Lets the player turn the stage's hero with a finger. The lobby and the hero window over it each have their own. */
export class HeroTurning extends BaseMediator implements Updatable {
  protected hero!: UIRoleData;
  /** Of the game's time; none while the player holds the hero, or since he went back. */
  private lastRotateTime: number | undefined;
  private readonly turned = new Vector3();
  private lastX = 0;

  constructor(
    /** Where the finger turns him. */
    protected readonly area: UINode,
    private readonly inLobby = true,
  ) {
    super();
  }

  override doStart(): Promise<void> {
    this.hero = this.stage.getBean(UIRoleSystem)!.systemData;
    this.hero.inLobby = this.inLobby;
    this.area.on('down', this, this.take).on('out', this, this.release).on('up', this, this.release);
    this.runFrames(this);
    return super.doStart();
  }

  override doStop(): Promise<void> {
    if (!this.inLobby && this.hero) this.hero.inLobby = this.hero.RotateResetEnable = true;
    return super.doStop();
  }

  private turnTo(y: number): void {
    const { hero, turned } = this;
    hero.localEulerAngles = turned.set(hero.localEulerAngles.x, y, hero.localEulerAngles.z);
    hero.commit();
  }

  private take({ x }: Touch): void {
    this.lastX = x;
    this.lastRotateTime = undefined;
    this.area.on('move', this, this.turn);
  }

  private turn({ x }: Touch): void {
    this.hero.RotateResetEnable = false;
    this.turnTo(this.hero.localEulerAngles.y + x - this.lastX);
    this.lastX = x;
  }

  private release(): void {
    this.area.off('move', this, this.turn);
    this.lastRotateTime = this.app.updateSystem.localTime;
  }

  secondUpdate(): void {
    if (this.lastRotateTime === undefined) return;
    if (this.app.updateSystem.localTime - this.lastRotateTime < patience) return;
    this.lastRotateTime = undefined;
    this.hero.RotateResetEnable = true;
  }

  frameUpdate(): void {
    const { hero } = this;
    const { y } = hero.localEulerAngles;
    if (hero.inLobby !== this.inLobby || !hero.RotateResetEnable || y === 0) return;
    const next = y - Math.sign(y) * step;
    const isBack = Math.abs(next) < step;
    if (isBack) hero.RotateResetEnable = false;
    this.turnTo(isBack ? hero.DefaultEulerAngles.y : next);
  }
}
