import type { Object3D } from 'three';
import type { Updatable } from '../../app/updatable';
import type { GameState } from '../../battle/rules/entity/game-state';
import type { BattleEntity } from '../../battle/rules/fighter/battle-entity';
import { loadModel } from '../../battle/view/world/load-model';
import { WorldSystem } from '../../battle/view/world/world-system';
import type { Vector3 } from '../../engine/core/maths';

const onFloor = 0.1;

/** A scene that plays by itself while everybody watches, and then lets the battle go on. */
export abstract class CutScene extends WorldSystem implements Updatable {
  /** Seconds until it is over. */
  protected abstract time: number;
  private state!: GameState;

  protected get king(): BattleEntity {
    return this.battleData.bossInfo!;
  }

  override doInit(): Promise<void> {
    this.state = this.battleData.state;
    return super.doInit();
  }

  /** Lets its time pass from now on. */
  protected run(): void {
    this.runFrames(this);
  }

  frameUpdate(delta: number): void {
    this.time -= delta;
    if (this.time <= 0) this.stage.removeBean(this);
  }

  /** The battle is still there and waits for this scene. */
  protected get isAwaited(): boolean {
    return this.app.stage?.stageData === this.battleData && this.battleData.isThisState(this.state);
  }

  protected showCamera(index: number): void {
    const { cameraData } = this.battleData.mapInfo;
    cameraData.index = index;
    cameraData.commit();
  }

  /** He neither walks nor strikes until he is let go. */
  protected holdKing(): void {
    const { statusComponent } = this.king;
    statusComponent.prepareState = true;
    statusComponent.isMove = 0;
    statusComponent.commit();
  }

  protected turnKing(direction: Vector3): void {
    const { moveComponent } = this.king;
    moveComponent.rotateDirection = direction;
    moveComponent.forward = direction;
    moveComponent.commit();
  }

  /** The king in one of his poses. */
  protected pose(motion: string): void {
    const { motionComponent } = this.king;
    motionComponent.motion = motion;
    motionComponent.commit();
  }

  /** Puts a model on the floor where the ghost king is; nothing when the scene is over before it comes. */
  protected async placeAtKing(name: string): Promise<Object3D | null> {
    const model = await loadModel(this, name);
    if (!model) return null;
    const { x, z } = this.king.moveComponent.pos;
    model.position.set(x, onFloor, z);
    this.scene.add(model);
    return model;
  }

  /** How far the king floats above the floor, or is below it. */
  protected raiseKing(height: number): void {
    const { modelComponent } = this.king;
    modelComponent.modelPos.setY(height);
    modelComponent.commit();
  }
}
