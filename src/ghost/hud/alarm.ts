/*
 * Decides when the alarm is shown and with which text. Each frame, frameUpdate compares whether
 * the king sees the player with how long he had not, while onSecond waits for the tip time; both
 * end in show, which has the last word. The two paths share areMarked: once the marking has been
 * noticed, being seen raises no further alarm.
 */
import { GetLangStr } from '../../app/language';
import { ScreenAdapter } from '../../app/screen-adapter';
import type { Updatable } from '../../app/updatable';
import { GameState } from '../../battle/rules/entity/game-state';
import type { BattleEntity } from '../../battle/rules/fighter/battle-entity';
import { GhostData } from '../../battle/rules/match/ghost/ghost-data';
import { createView } from '../../engine/ui';
import { SoundDefine } from '../../services/audio/sound-define';
import { ScreenMediator } from '../../services/screen-mediator';
import type { GhostTipSystem } from './ghost-tip-system';

/** Seconds for which the king must have lost sight of somebody before he is news again. */
const forgottenAfter = 4;

/** Tells who hides that the king has seen him, and what gave him away; and both sides when all who hide are marked. */
export class AlarmMediator extends ScreenMediator<GhostTipSystem> implements Updatable {
  readonly view = createView('Ghost/GhostAlarm');
  /**
   * Begins at the limit, so that the very first sight counts as news.
   */
  private unseen = forgottenAfter;
  private areMarked = false;

  override doInit(): Promise<void> {
    ScreenAdapter.fit(this.view.adapter);
    this.app.layerSystem.addToTopLayer(this.view);
    this.listen(this.stageData.ghostData!, GhostData.ADD_PLAYER_TIP, this.onSecond);
    this.runFrames(this);
    return super.doInit();
  }

  frameUpdate(delta: number): void {
    const { playerInfo, bossInfo } = this.stageData;
    // the time until he comes back is no calm
    if (playerInfo.currentAttribute.IsDead) {
      // Takes away an alarm that is still running. Leaving here also freezes unseen, so the time
      // spent dead does not add up to the four seconds.
      if (this.view.ani1.isPlaying) this.view.ani1.reset();
      return;
    }
    const isSeen = playerInfo.PriorityGhostMini() && playerInfo.hateComponent.isHate(bossInfo!);
    // Has to be asked before unseen is set anew. Lost for 3 seconds and seen again, he gets no
    // alarm; after 4.5 seconds he does.
    if (isSeen && this.unseen >= forgottenAfter && !this.areMarked) this.show(giveaway(playerInfo));
    this.unseen = isSeen ? 0 : this.unseen + delta;
  }

  private onSecond(): void {
    const { ghostData, battlePrepareData } = this.stageData;
    // The flag keeps later events of the same tip time from sounding the alarm again.
    if (this.areMarked || !ghostData!.isTipTime) return;
    this.areMarked = true;
    this.show(battlePrepareData.isGhostMini ? 'GhostAlarm_marked' : 'GhostAlarm_eyes');
  }

  private show(textKey: string): void {
    const { view, app, stageData } = this;
    // Holds for both callers: outside the fight, or for a dead player, there is neither text nor
    // sound.
    if (stageData.isNotThisState(GameState.Fight) || stageData.playerInfo.currentAttribute.IsDead) return;
    view.text_alarm.text = GetLangStr(textKey);
    view.ani1.play();
    app.audioSystem.playSound(SoundDefine.SFX_NOTICED);
    app.platformSystem.zhendong();
  }
}

function giveaway({ modelComponent, statusComponent }: BattleEntity): string {
  // Asked first, as being stunned outweighs the model he wears at that moment.
  if (statusComponent.isStun) return 'GhostAlarm_stunned';
  return modelComponent.isRoleModel ? 'GhostAlarm_seen' : 'GhostAlarm_moved';
}
