import type { Scene } from 'three';
import type { AnySystem } from '../app/base-system';
import { BattleStage } from '../battle/mode/stage/battle-stage';
import { GameState } from '../battle/rules/entity/game-state';
import { BattleData } from '../battle/rules/match/battle-data';
import { RoleSystem } from '../battle/view/world';
import { SoundDefine } from '../services/audio/sound-define';
import { BattleGhostSystem } from './battle-ghost-system';
import { LookHideSystem } from './house/look-hide-system';
import { ObstacleSystem } from './house/obstacle-system';
import { BacklookSystem } from './hud/back-look';
import { ChatSystem } from './hud/chat';
import { GhostMiniListSystem } from './hud/ghost-mini-list';
import { GhostPrePareSystem } from './hud/ghost-prepare';
import { GhostTipSystem } from './hud/ghost-tip-system';
import { endings, GhostUISystem } from './hud/ghost-ui';
import { GhostKingLoseSystem } from './scenes/ghost-king-lose-system';
import { GhostKingStartSystem } from './scenes/ghost-king-start-system';
import { GhostKingUnlockSystem } from './scenes/ghost-king-unlock-system';
import { GhostKingUpSystem } from './scenes/ghost-king-up-system';
import { GhostKingWinSystem } from './scenes/ghost-king-win-system';
import { LookAliveGhostMini } from './scenes/look-alive-ghost-mini';

/** Event codes of a battle that begins, for each side of the player. */
const codes = { king: '961000', mini: '962000' };

/** Quiet enough for the king to hear who giggles. */
const huntersMusic = 0.75;

/** What the player sees as soon as the battle comes to a state. */
const scenes: Partial<Record<GameState, (scene: Scene, isMini: boolean) => AnySystem[]>> = {
  [GameState.GhostKingUp]: (scene, isMini) => (isMini ? [new GhostKingUpSystem(scene)] : []),
  [GameState.GhostPrepare]: (scene, isMini) =>
    isMini ? [new GhostPrePareSystem()] : [new GhostKingStartSystem(scene), new GhostPrePareSystem()],
  [GameState.GhostKingUnLock]: (scene) => [new GhostKingUnlockSystem(scene)],
  [GameState.GhostKingWin]: (scene) => [new GhostKingWinSystem(scene)],
  [GameState.GhostKingLose]: (scene) => [new GhostKingLoseSystem(scene)],
  [GameState.LookGhostMini]: (scene) => [new LookAliveGhostMini(scene)],
};

/** Hide-and-seek in the haunted house. */
export class BattleGhostStage extends BattleStage {
  private get isMini(): boolean {
    return this.stageData.battlePrepareData.isGhostMini;
  }

  override doInit(): Promise<void> {
    this.listen(this.stageData, BattleData.STATE_CHANGE, this.OnStateChanged);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.app.cpsSystem.EventRequest(this.isMini ? codes.mini : codes.king);
    return super.doStart();
  }

  protected override playBGM(): void {
    const { audioSystem } = this.app;
    if (this.isMini) audioSystem.playMusic(SoundDefine.Battle_Mini);
    else audioSystem.playMusic(SoundDefine.Battle_Boss, undefined, huntersMusic);
  }

  protected override addSystems(scene: Scene): void {
    super.addSystems(scene);
    this.addSystem(new RoleSystem(scene));
    this.addSystem(new GhostTipSystem());
    this.addSystem(new GhostMiniListSystem());
    this.addSystem(new ObstacleSystem(scene));
    this.addSystem(new BacklookSystem());
    this.addSystem(new BattleGhostSystem());
    this.addSystem(new LookHideSystem(scene));
    if (this.isMini) this.addSystem(new ChatSystem());
  }

  private OnStateChanged(): void {
    const { state, scene, flowData } = this.stageData;
    for (const system of scenes[state]?.(scene!, this.isMini) ?? []) this.addSystem(system);
    // whoever comes back to the fight finds the clock that he left
    if (state === GameState.Fight && !this.getBean(GhostUISystem)) this.addSystem(new GhostUISystem());
    if (endings.includes(state)) this.view.visible = false;
    // the player who is the king rises while the others hide
    if (state === GameState.GhostKingUp && !this.isMini) flowData.GoNextState();
  }
}

/** The same for a level of the campaign. */
export class BattleGhostRebirthStage extends BattleGhostStage {}
