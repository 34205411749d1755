import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';
import type { ItemConfig } from '../../../data/config/items';
import type { BossMapConfig, GhostMapConfig, MapConfig } from '../../../data/config/maps';
import type { BattleData } from './battle-data';
import { CameraData } from './camera-data';

const usualBossRadius = 25;
const ghostRadius = 200;

/** The map of a battle, and how many enemies still stand on it. */
export class MapInfo extends LogicData {
  static readonly REBIRTH_CHANGE = notice('rebirth-change');

  /** What may lie where a prop was taken. */
  props: ItemConfig[] = [];
  boxes: ItemConfig[] = [];
  /** Enemies at the start. */
  totalEnemyCount = 0;
  private _enemyCount = 0;
  readonly cameraData = new CameraData();
  /** A battle has exactly one of these. */
  pvpConfig: MapConfig | undefined;
  pveConfig: BossMapConfig | undefined;
  ghostConfig: GhostMapConfig | undefined;

  constructor(readonly battleData: BattleData) {
    super();
  }

  /** Enemies still standing. */
  get enemyCount(): number {
    return this._enemyCount;
  }

  set enemyCount(count: number) {
    if (count === this._enemyCount) return;
    this._enemyCount = count;
    this.rebirthChange();
  }

  rebirthChange(): void {
    this.changeProperty(MapInfo.REBIRTH_CHANGE);
  }

  frameUpdate(_delta: number): void {}
  secondUpdate(_delta: number): void {}

  getScene(): string {
    return (this.pvpConfig ?? this.pveConfig ?? this.ghostConfig)?.Scene ?? '';
  }

  /** The scene to draw. */
  getView(): string {
    return this.pveConfig?.Home || this.getScene();
  }

  GetSafeAreaRadius(): number {
    if (this.pvpConfig) return this.pvpConfig.Radius;
    if (this.pveConfig) return this.pveConfig.Radius || usualBossRadius;
    return ghostRadius;
  }
}
