import { BaseSystem } from '../../app/base-system';
import { GetLangStr } from '../../app/language';
import { ScreenAdapter } from '../../app/screen-adapter';
import type { Updatable } from '../../app/updatable';
import { GameState } from '../../battle/rules/entity/game-state';
import { RoleType } from '../../battle/rules/entity/kinds';
import type { BattleData } from '../../battle/rules/match/battle-data';
import { GhostData } from '../../battle/rules/match/ghost/ghost-data';
import { GuideStep } from '../../data/guide-step';
import { createView } from '../../engine/ui';
import { SoundDefine } from '../../services/audio/sound-define';
import { ScreenMediator } from '../../services/screen-mediator';
import { ClockFace, lastSeconds } from './clock-face';

/** Seconds before the tutorial speaks. */
const guidePause = 2;
/** Every so many seconds the king tugs at his chains, until the clock is heard. */
const tug = 4;

/** The time in which minis hide and the ghost king waits. */
export class GhostPrePareSystem extends BaseSystem<undefined, BattleData> {
  override doInit(): Promise<void> {
    this.addMediator(new GhostPrePareMediator());
    return super.doInit();
  }
}

/** Counts it down, and then lets the battle go on. */
export class GhostPrePareMediator extends ScreenMediator<GhostPrePareSystem> implements Updatable {
  readonly view = createView('Ghost/GhostTime');
  private battleData!: BattleData;
  private clock!: ClockFace;
  private time = 0;
  private guideDelay = guidePause;

  override doInit(): Promise<void> {
    this.battleData = this.stageData;
    this.clock = new ClockFace(this.app, this.view);
    const isKing = this.battleData.playerInfo.IsSameRoleType(RoleType.GhostKing);
    this.time = isKing ? GhostData.GHOSTKING_PREPARE_TIME : GhostData.GHOSTMINI_PREPARE_TIME;
    this.view.text_title.text = GetLangStr(isKing ? 'GhostPrePareUnlock' : 'GhostPrePareHid');
    ScreenAdapter.fit(this.view.adapter);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.clock.show(this.time);
    this.app.layerSystem.addToModuleLayer(this.view);
    this.runFrames(this);
    return super.doStart();
  }

  override doStop(): Promise<void> {
    const isAwaited =
      this.app.stage?.stageData === this.battleData && this.battleData.isThisState(GameState.GhostPrepare);
    if (isAwaited) this.battleData.flowData.GoNextState();
    return super.doStop();
  }

  secondUpdate(): void {
    if (this.battleData.entityComponent.isPause) return;
    this.guideDelay -= 1;
    if (this.isGuided()) return;
    this.time -= 1;
    if (this.time < 0) this.close();
    else this.clock.show(this.time);
    if (this.time > lastSeconds && this.time % tug === 0)
      this.app.audioSystem.playSound(SoundDefine.SFX_KING_RATTLE);
  }

  /** The tutorial stops the clock until the player knows how to walk. */
  private isGuided(): boolean {
    const { guideData } = this.app.appData;
    if (guideData.inGuide && this.guideDelay > 0) return true;
    if (!guideData.isInStep(GuideStep.MoveToHide)) return false;
    if (this.guideDelay === 0) this.app.guideSystem.guideRun();
    else if (!this.app.guideSystem.isShow) this.app.guideSystem.guidePause(); // nobody has to wait for it
    return true;
  }
}
