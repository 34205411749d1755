import { BaseMediator } from '../app/base-mediator';
import type { Updatable } from '../app/updatable';
import type { UIRoleData } from '../battle/view/preview/ui-role-data';
import { UIRoleSystem } from '../battle/view/preview/ui-role-system';
import { Vector3 } from '../engine/core/maths';
import type { ImageNode, Touch } from '../engine/ui';

/** Milliseconds after which a hero that was turned goes back. */
const patience = 2000;
/** Degrees in a frame on the way back. */
const step = 30;

/** The hero may reach a little above his place, and grows with it on high screens. */
const overhang = 1.2;
const largest = 680;

/** Shows the hero of the lobby, and lets the player turn him with a finger. */
export class HeroTurning extends BaseMediator implements Updatable {
  /** Of the game's time; none while the player holds the hero, or since he went back. */
  private lastRotateTime: number | undefined;
  private readonly rotateOffset = new Vector3();
  private lastX = 0;

  constructor(private readonly image: ImageNode) {
    super();
  }

  private get hero(): UIRoleData {
    return this.stage.getBean(UIRoleSystem)!.systemData;
  }

  override doStart(): Promise<void> {
    const { image, hero } = this;
    hero.inLobby = true;
    image.texture = hero.renderTexture.texture;
    image.parent!.on('resize', this, this.fit);
    this.fit();
    image.on('down', this, this.take).on('out', this, this.release).on('up', this, this.release);
    this.app.updateSystem.regist(this);
    return super.doStart();
  }

  override doStop(): Promise<void> {
    this.app.updateSystem.unregist(this);
    return super.doStop();
  }

  private fit(): void {
    const size = Math.min(this.image.parent!.height * overhang, largest);
    this.image.resize(size, size);
  }

  private take({ x }: Touch): void {
    this.lastX = x;
    this.lastRotateTime = undefined;
    this.image.on('move', this, this.turn);
  }

  private turn({ x }: Touch): void {
    const { hero } = this;
    const { localEulerAngles: angles } = hero;
    hero.localEulerAngles = new Vector3(angles.x, angles.y + x - this.lastX, angles.z);
    hero.RotateResetEnable = false;
    hero.commit();
    this.lastX = x;
  }

  private release(): void {
    this.image.off('move', this, this.turn);
    this.rotateOffset.copy(this.hero.localEulerAngles);
    this.lastRotateTime = this.app.updateSystem.localTime;
  }

  secondUpdate(): void {
    if (this.lastRotateTime === undefined) return;
    if (this.app.updateSystem.localTime - this.lastRotateTime < patience) return;
    this.lastRotateTime = undefined;
    this.hero.RotateResetEnable = true;
  }

  frameUpdate(): void {
    const { hero, rotateOffset } = this;
    if (!hero.inLobby || !hero.RotateResetEnable || hero.localEulerAngles.y === 0) return;
    rotateOffset.y -= Math.sign(rotateOffset.y) * step;
    const isBack = Math.abs(rotateOffset.y) < step;
    hero.localEulerAngles = isBack ? hero.DefaultEulerAngles : rotateOffset;
    if (isBack) hero.RotateResetEnable = false;
    hero.commit();
  }
}
