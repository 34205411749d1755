import type { Scene } from 'three';
import { BaseStage } from '../src/app/base-stage';
import type { BattleData } from '../src/battle/rules/match/battle-data';
import { BattleLoop } from '../src/battle/rules/match/battle-loop';
import { createMode } from '../src/battle/rules/match/modes';
import {
  BoxSystem,
  CastSystem,
  DropSystem,
  FxSystem,
  MapSystem,
  PropSystem,
  RoleSystem,
  SafeAreaSystem,
  ShadowData,
  ShadowSystem,
} from '../src/battle/view/world';
import { engine } from '../src/engine';
import { destroyNode, findChild, type Sun } from '../src/engine/scene';

const systems = [
  MapSystem,
  DropSystem,
  SafeAreaSystem,
  FxSystem,
  CastSystem,
  PropSystem,
  BoxSystem,
  RoleSystem,
];

/** A battle with nothing but its world. */
export class FilmStage extends BaseStage<BattleData> {
  private loop!: BattleLoop;
  /** Runs before each frame of the battle. */
  direct = () => {};

  override async doInit(): Promise<void> {
    const battle = this.stageData;
    const mode = createMode(battle);
    mode.prepare();
    const { assetSystem } = this.app;
    await assetSystem.load('res/atlas/Battle.atlas');
    const scene = await assetSystem.loadScene3D<this, Scene>(
      assetSystem.getSceneUrl(battle.mapInfo.getScene()),
    );
    battle.scene = scene!;
    engine.world.add(scene!);
    for (const System of systems) this.addSystem(new System(scene!));
    const light = findChild(scene! as never, 'Directional Light') as unknown as Sun;
    this.addSystem(new ShadowSystem(new ShadowData([light])));
    this.loop = new BattleLoop(battle);
    mode.createFlowData(true);
    await super.doInit();
  }

  override async doStart(): Promise<void> {
    await super.doStart();
    this.app.updateSystem.regist(this);
    this.stageData.InitFinish();
    this.stageData.flowData.GoNextState();
  }

  override frameUpdate(): void {
    this.direct();
    this.loop.step();
  }

  override async doStop(): Promise<void> {
    const { scene } = this.stageData;
    this.app.updateSystem.unregist(this);
    await super.doStop();
    engine.world.remove(scene!);
    destroyNode(scene!);
  }
}
