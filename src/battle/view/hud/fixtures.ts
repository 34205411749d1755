import { vi } from 'vitest';
import type { BaseApp } from '../../../app/base-app';
import { BaseStage } from '../../../app/base-stage';
import type { AnySystem } from '../../../app/base-system';
import { SkillInfo } from '../../../data/stats/skill-info';
import type { Headless } from '../../../engine/host/headless';
import { SceneCamera } from '../../../engine/scene';
import { createView, type UINode } from '../../../engine/ui';
import { startGame } from '../../../start/fixtures';
import { addFighter, anyAI, emptyBattle } from '../../rules/entity/fixtures';
import { GameState } from '../../rules/entity/game-state';
import { BattleType, RoleType } from '../../rules/entity/kinds';
import type { BattleEntity } from '../../rules/fighter/battle-entity';
import type { BattleData } from '../../rules/match/battle-data';
import { CameraData, CameraInfo } from '../../rules/match/camera-data';
import { FlowData } from '../../rules/match/flow-data';
import { type BattleView, FightUISystem } from './fight/fight-ui-system';

export interface Play {
  host: Headless;
  app: BaseApp;
  battle: BattleData;
  player: BattleEntity;
  enemy: BattleEntity;
  view: BattleView;
  /** Lets so many frames of the battle pass for the player. */
  pass: (frames?: number) => void;
  /** Opens a system as the battle's stage does. */
  add: (system: AnySystem) => Promise<void>;
  /** What the player was told, and which codes were reported. */
  tips: string[];
  reports: string[];
  /** Ads that are on: call one with its result. */
  ads: ((result: number) => void)[];
}

const states = [
  GameState.Prepare,
  GameState.GameStarAction,
  GameState.Fight,
  GameState.GameOver,
  GameState.Settlement,
];

/**
 * For tests: a hero with his own skills and one enemy face each other in the running game. The battle's own time passes
 * only by `pass`.
 */
export async function startFight(
  type = BattleType.PvP,
  role = RoleType.Hero,
  state = GameState.Fight,
): Promise<Play> {
  const { host, app } = await startGame();
  host.step(50, 60); // the loading screen stays for a moment
  app.appData.guideData.guideIndex = 99;
  const battle = emptyBattle(type);
  const player = addFighter(battle, { type: role });
  const enemy = addFighter(battle, { ai: anyAI(), at: [0, 3] });
  // a sword brings a chain of three blows
  const blows = ['1', '2', '3'].map((id) => new SkillInfo(id));
  player.skillComponent.AddSkills([...player.roleConfig.getSkillInfos(), ...blows]);
  player.weaponComponent.initSkillSlot();
  player.attributeComponent.attackSpeed.roleValue = 1;
  battle.playerInfo = player;
  battle.mapInfo.enemyCount = 1;
  battle.flowData = new FlowData(battle);
  for (const each of states) battle.flowData.addState(each);
  const stage = new BaseStage<BattleData>();
  app.runWithStage(stage, battle);
  await host.until(() => stage.isStarted());
  const view = createView('Battle/BattleView');
  app.layerSystem.addToBackLayer(view);
  const play: Play = {
    ...{ host, app, battle, player, enemy, view, tips: [], reports: [], ads: [] },
    pass: (frames = 1) => {
      for (let i = 0; i < frames; i++) player.frameUpdate(1 / 60);
    },
    add: (system) => {
      stage.addSystem(system);
      return host.until(() => system.isStarted());
    },
  };
  vi.spyOn(app.tipsSystem, 'show').mockImplementation((tip) => void play.tips.push(tip));
  vi.spyOn(app.cpsSystem, 'EventRequest').mockImplementation((code) => void play.reports.push(String(code)));
  vi.spyOn(app.adSystem, 'showAd').mockImplementation((target, scene, callback) => {
    if (callback) play.ads.push((result) => callback.call(target, result, scene));
  });
  await play.add(new FightUISystem(view));
  battle.flowData.jumpToState(state);
  return play;
}

/** A camera above the middle of the world: one unit is 100 pixels, x to the right and z upwards. */
export function lookDown({ battle: { mapInfo } }: Play): void {
  const camera = new SceneCamera();
  camera.orthographicSize = 13.34;
  camera.position.set(0, 10, 0);
  camera.rotation.set(-Math.PI / 2, 0, 0);
  camera.scale.set(1, 1, 1);
  const info = new CameraInfo(CameraData.FOLLOW_CAMERA);
  info.camera = camera;
  mapInfo.cameraData.addCamera(info);
  mapInfo.cameraData.index = CameraData.FOLLOW_CAMERA;
}

/** Presses where something lies, whether or not it answers. */
export function pressAt({ host }: Play, node: UINode): void {
  const { x, y } = node.localToGlobal(node.width / 2, node.height / 2);
  host.tap(x, y);
}
