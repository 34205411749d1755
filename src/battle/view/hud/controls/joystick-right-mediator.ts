import { EMath } from '../../../../app/utils/e-math';
import type { Touch } from '../../../../engine/ui';
import type { CameraComponent } from '../../../rules/entity/components/camera-component';
import { FightMediator } from '../fight/fight-mediator';

const nobody = -1;

/** A finger on the open screen turns the camera of hide-and-seek around whoever is watched. */
export class JoystickRightMediator extends FightMediator {
  /** Degrees for each pixel. */
  private readonly speed = 0.2;
  private fingerId = nobody;
  /** How far the finger has gone; a new size of the screen beneath it adds nothing. */
  private way = 0;
  private turned: CameraComponent | undefined;

  override doInit(): Promise<void> {
    const { JoystickRight } = this.view;
    JoystickRight.answersDown = true;
    JoystickRight.on('down', this, this.OnPointerDown);
    JoystickRight.on('move', this, this.OnPointerMove);
    JoystickRight.on('up', this, this.OnPointerUp);
    JoystickRight.on('out', this, this.OnPointerUp);
    JoystickRight.visible = true;
    return super.doInit();
  }

  override doStop(): Promise<void> {
    this.letGo();
    return super.doStop();
  }

  private OnPointerDown(touch: Touch): void {
    touch.stop();
    if (this.fingerId !== nobody) return;
    this.fingerId = touch.id;
    this.way = 0;
    touch.catch(this.view.JoystickRight);
  }

  private OnPointerMove(touch: Touch): void {
    if (touch.id !== this.fingerId) return;
    const { cameraComponent } = this.player.lookCompnent.lookEntity;
    if (cameraComponent !== this.turned) this.letGo();
    this.turned = cameraComponent;
    cameraComponent.inChange = true;
    const way = touch.x - touch.from.x;
    cameraComponent.rotationY -= (way - this.way) * this.speed * EMath.DegToPi;
    cameraComponent.commit();
    this.way = way;
  }

  private OnPointerUp(touch: Touch): void {
    if (touch.id !== this.fingerId) return;
    this.fingerId = nobody;
    this.letGo();
  }

  /** The camera may turn by itself again. */
  private letGo(): void {
    if (this.turned) this.turned.inChange = false;
    this.turned = undefined;
  }
}
