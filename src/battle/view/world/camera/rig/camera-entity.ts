import type { Object3D } from 'three';
import { Matrix4, Vector3 } from '../../../../../engine/core/maths';
import { GameState } from '../../../../rules/entity/game-state';
import { TransformEntity } from '../../../../rules/entity/transform-entity';
import type { BattleEntity } from '../../../../rules/fighter/battle-entity';
import { CameraBehaviorTreeFactory, CameraType } from './camera-tree';
import { CameraEntityWorkingData } from './working-data';

/**
 * Where the camera of hide-and-seek stands: behind and above whom the player watches. It turns with the player's finger
 * and a little by itself, and the player never walks through it.
 */
export class CameraEntity extends TransformEntity {
  /** From the watched figure: the usual place, and the one straight above. */
  readonly max = new Vector3(0, 5.6, -5.58);
  readonly min = new Vector3(0, 5.6, 0);
  readonly current = this.max.clone();
  /** The player has gone through a gate, which turns the camera along its way. */
  Trigger = false;
  TriggerObj: Object3D | null = null;
  readonly workingData = new CameraEntityWorkingData(this);
  readonly behaviorTree = CameraBehaviorTreeFactory.GetBehaviorTree(CameraType.SelfAuto);
  private readonly _matrix = new Matrix4();
  private readonly _minPos = new Vector3();

  constructor(readonly source: BattleEntity) {
    super();
  }

  get matrix(): Matrix4 {
    return this._matrix.clone();
  }

  set matrix(turn: Matrix4) {
    this._matrix.copy(turn);
  }

  /** Whom the player watches. */
  get watched(): BattleEntity {
    return this.source.lookCompnent.lookEntity;
  }

  get minPos(): Vector3 {
    return this._minPos.addVectors(this.watched.moveComponent.pos, this.min);
  }

  override frameUpdate(delta: number): void {
    super.frameUpdate(delta);
    const { behaviorTree, workingData } = this;
    if (this.source.battleData.state >= GameState.Settlement) return;
    workingData.delta = delta;
    if (behaviorTree.Evaluate(workingData)) behaviorTree.Update(workingData);
    else behaviorTree.Transition(workingData);
  }
}
