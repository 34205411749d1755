import type { Object3D, Scene } from 'three';
import { AppLog } from '../../../app/app-log';
import { BaseStage } from '../../../app/base-stage';
import { GlobalConfig } from '../../../app/config';
import { GetLangStr } from '../../../app/language';
import { JumpType } from '../../../data/config/jump-type';
import { engine } from '../../../engine';
import { destroyNode, findChild, type Sun } from '../../../engine/scene';
import { createView, type ViewOf } from '../../../engine/ui';
import { SoundDefine } from '../../../services/audio/sound-define';
import { goToLobby } from '../../../services/navigation/go-to-lobby';
import { screens } from '../../../services/navigation/screens';
import { GameState } from '../../rules/entity/game-state';
import type { BattleData } from '../../rules/match/battle-data';
import type { BattleMode } from '../../rules/match/battle-mode';
import { createMode } from '../../rules/match/modes';
import { FightUISystem, HpSystem, IndicateSystem, ReviveSystem, SelectSkillSystem } from '../../view/hud';
import {
  CastSystem,
  DropSystem,
  FxSystem,
  MapSystem,
  PropSystem,
  SafeAreaSystem,
  ShadowData,
  ShadowSystem,
  soundsToCome,
  weaponModelOf,
} from '../../view/world';

type BattleView = ViewOf<'Battle/BattleView'>;

/** Milliseconds from the stage's start to the battle's first state. */
const beginDelay = 1000;

/** The battle waits for the player, who may have put the phone down. */
const waiting: readonly GameState[] = [GameState.Prepare, GameState.Settlement];

/** What all battles have in common: how they load behind the matching screen, begin, and leave nothing behind. */
export abstract class BattleStage extends BaseStage<BattleData> {
  protected readonly music: string = SoundDefine.Battle_Bg;
  private mode!: BattleMode;
  private _view: BattleView | null = null;
  private _scene: Scene | null = null;

  /** `giveBack` returns what the player paid for a battle that can't begin. */
  constructor(private readonly giveBack = () => {}) {
    super();
  }

  /** For the tutorial, which points at its parts. */
  get view(): BattleView {
    return this._view!;
  }

  override isBattleStage(): boolean {
    return true;
  }

  override async doInit(): Promise<void> {
    const { app, stageData: battle } = this;
    const { assetSystem } = app;
    battle.isFirstBattle = app.localStorageSystem.GetInt('isFirstBattle');
    this.mode = createMode(battle);
    this.mode.prepare();
    void app.matchingSystem.show(battle);
    this.fetchFighters();
    const url = assetSystem.getSceneUrl(battle.mapInfo.getView());
    const [scene] = await Promise.all([
      assetSystem.loadScene3D<this, Scene>(url),
      assetSystem.load(['res/atlas/Texture/RoleIcon.atlas', 'res/atlas/Battle.atlas']),
    ]);
    if (app.stage !== this) {
      if (scene) destroyNode(scene);
    } else if (scene) {
      this.open(scene);
      await super.doInit();
    } else {
      AppLog.error(`instantiate : ${url}`);
      this.giveUp();
    }
  }

  /** They come together with the ground they stand on. */
  private fetchFighters(): void {
    const { app, stageData: battle } = this;
    const models = battle.entityComponent.players.flatMap(({ modelComponent }) => [
      modelComponent.RoleRes,
      weaponModelOf(modelComponent),
    ]);
    for (const name of new Set(models))
      if (name) void engine.assets.get('model', app.assetSystem.get3DSpriteUrl(name));
  }

  private open(scene: Scene): void {
    this._scene = this.stageData.scene = scene;
    this._view = createView('Battle/BattleView');
    engine.world.add(scene);
    this.addSystems(scene);
  }

  /** What is seen and heard of every battle, in this order. */
  protected addSystems(scene: Scene): void {
    const { stageData: battle, app } = this;
    this.addSystem(new FightUISystem(this.view));
    for (const System of [MapSystem, DropSystem, SafeAreaSystem, FxSystem, CastSystem])
      this.addSystem(new System(scene));
    this.addSystem(new HpSystem());
    this.addSystem(new IndicateSystem());
    if (!battle.isNotSelectSkill(app.adSystem.IsAdWipe())) this.addSystem(new SelectSkillSystem());
    this.addSystem(new ReviveSystem());
    this.addSystem(new PropSystem(scene));
    if (GlobalConfig.openGm) this.addSystem(new screens.GMSystem());
    const sun = findChild<Object3D>(scene, 'Directional Light') as Sun;
    this.addSystem(new ShadowSystem(new ShadowData([sun])));
  }

  override async doStart(): Promise<void> {
    const { app, stageData: battle } = this;
    engine.isInBattle = true;
    engine.isLively = () => !waiting.includes(battle.state);
    app.layerSystem.addToBackLayer(this.view);
    app.adSystem.showAd(this, 'BattleStage.doStart');
    this.playBGM();
    if (battle.isFirstBattle === 1) app.cpsSystem.EventRequest('100');
    await super.doStart();
    if (!this.isStarted()) return; // another stage took over
    void app.audioSystem.prepare(soundsToCome(battle));
    app.transitionSystem.hide();
    engine.timers.once(beginDelay, this, this.enter);
  }

  protected playBGM(): void {
    this.app.audioSystem.playMusic(this.music);
  }

  /** From here on the battle walks through its states. */
  private enter(): void {
    const { app, stageData: battle } = this;
    app.matchingSystem.hide();
    this.mode.createFlowData(app.adSystem.IsAdWipe());
    battle.InitFinish();
    battle.flowData.GoNextState();
  }

  override async doStop(): Promise<void> {
    engine.isInBattle = false;
    engine.isLively = () => false;
    engine.timers.clearAll(this);
    this.app.matchingSystem.hide();
    this._view?.removeSelf(); // its scripts would look for a battle in this very frame
    await super.doStop();
    this._view?.destroy();
    if (!this._scene) return;
    engine.world.remove(this._scene);
    destroyNode(this._scene);
  }

  /** A battle that can't begin: the player is told, and is back where he came from. */
  override giveUp(): void {
    const { app } = this;
    if (this.isStarted() || app.stage !== this) return;
    const { RebirthConfig, RebirthBossConfig } = this.stageData.battlePrepareData;
    this.giveBack();
    app.transitionSystem.hide();
    app.alertSystem.show(GetLangStr('NetError'));
    if (RebirthConfig || RebirthBossConfig) app.jumpSystem.JumpByJumpType(JumpType.Rebirth);
    else goToLobby(app);
  }
}
