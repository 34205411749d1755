import type { Updatable } from '../../../../app/updatable';
import { GuideStep } from '../../../../data/guide-step';
import { SaveUserInfoCmd } from '../../../../data/records/save-cmds';
import { engine } from '../../../../engine';
import { Euler, Vector2, Vector3 } from '../../../../engine/core/maths';
import type { Touch } from '../../../../engine/ui';
import { GameState } from '../../../rules/entity/game-state';
import { FightMediator } from '../fight/fight-mediator';

const nobody = -1;
/** Stage pixels that a thumb rolls and trembles while it rests. */
const still = 10;

/**
 * The pad comes to the thumb that presses anywhere in its corner. A thumb that stays there rests; beyond that only its
 * direction counts, not how far it goes.
 */
export class JoystickMediator extends FightMediator implements Updatable {
  private fingerId = nobody;
  private readonly joystickOriginPoint = new Vector2();
  private readonly handerOriginPoint = new Vector2();
  private readonly rangeVec = new Vector2();
  /** Of length 1, or 0 while nobody steers or the thumb rests. */
  private readonly dir = new Vector2();
  private readonly heading = new Vector3();
  private readonly cameraTurn = new Euler();

  override doInit(): Promise<void> {
    const { Joystick, Handler } = this.view;
    Joystick.answersDown = true;
    Joystick.on('down', this, this.OnPointerDown);
    Handler.on('move', this, this.OnPointerMove);
    Handler.on('up', this, this.OnPointerUp);
    // the system took the touch away
    Handler.on('out', this, this.OnPointerUp);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { Background, Handler } = this.view;
    this.joystickOriginPoint.copy(Background);
    this.handerOriginPoint.copy(Handler);
    this.runFrames(this);
    return super.doStart();
  }

  /** The latest finger steers. */
  private OnPointerDown(touch: Touch): void {
    if (!this.isStarted()) return;
    this.fingerId = touch.id;
    touch.catch(this.view.Handler);
    this.follow(touch);
  }

  private OnPointerMove(touch: Touch): void {
    if (touch.id !== this.fingerId) return;
    this.follow(touch);
    // the lesson asks for a press, but this thumb was here before it
    if (this.isLearning && this.app.guideSystem.isShow) this.app.guideSystem.guideNext();
    this.frameUpdate(); // before the battle's next frame, not after it
  }

  private follow(touch: Touch): void {
    const { Joystick, Background, Handler } = this.view;
    const from = Joystick.globalToLocal(touch.from.x, touch.from.y);
    Background.pos(from.x, from.y);
    this.rangeVec.copy(Joystick.globalToLocal(touch.x, touch.y)).sub(from);
    if (this.rangeVec.length() < still) this.dir.set(0, 0);
    else this.dir.copy(this.rangeVec).normalize();
    const { x, y } = this.handerOriginPoint;
    Handler.pos(x + this.rangeVec.x, y + this.rangeVec.y);
  }

  private OnPointerUp(touch: Touch): void {
    if (touch.id === this.fingerId) this.reset();
  }

  private reset(): void {
    this.fingerId = nobody;
    this.view.Background.pos(this.joystickOriginPoint.x, this.joystickOriginPoint.y);
    this.view.Handler.pos(this.handerOriginPoint.x, this.handerOriginPoint.y);
    this.dir.set(0, 0);
    this.setMoving(0);
  }

  private setMoving(isMove: 0 | 1): void {
    const { statusComponent } = this.player;
    statusComponent.isMove = isMove;
    statusComponent.commit();
  }

  /** Whatever keeps the player from walking, the thumb on the pad goes on steering after it. */
  frameUpdate(): void {
    if (this.fingerId === nobody) this.findThumb();
    const isSteered = this.dir.x !== 0 || this.dir.y !== 0;
    if (isSteered && this.canSteer()) this.refreshDirection(this.dir);
    else this.setMoving(0);
  }

  /** One may have come down while the pad was hidden or lay under a window, or before the finger that was lifted. */
  private findThumb(): void {
    const thumb = engine.stage.touches.waitingFor(this.view.Joystick);
    if (thumb) this.OnPointerDown(thumb);
  }

  /** The tutorial is about to say what the pad is for. */
  private get isLearning(): boolean {
    return this.app.appData.guideData.isInStep(GuideStep.MoveToHide);
  }

  private canSteer(): boolean {
    const { battleData, player, app } = this;
    const isTime = battleData.isThisState(GameState.Fight) || battleData.isThisState(GameState.GhostPrepare);
    const isTaught = this.isLearning || app.guideSystem.isShow;
    return isTime && !isTaught && player.currentAttribute.IsAlive && player.statusComponent.isCanMove;
  }

  /** What is up on the pad is ahead for the camera. */
  private refreshDirection({ x, y }: Vector2): void {
    const { moveComponent, cameraComponent } = this.player;
    this.cameraTurn.set(cameraComponent.rotationX, cameraComponent.rotationY, 0);
    moveComponent.rotateDirection = this.heading.set(-x, 0, -y).applyEuler(this.cameraTurn);
    moveComponent.commit();
    this.setMoving(1);
    if (!this.app.appData.userInfo.IsMoved) this.rememberFirstMove();
  }

  private rememberFirstMove(): void {
    this.app.appData.userInfo.IsMoved = true;
    void new SaveUserInfoCmd(this.app).send();
    this.app.platformSystem.reportEvent('1stmove');
  }
}
