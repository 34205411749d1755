import { GetLangStr } from '../../../../app/language';
import { ScreenAdapter } from '../../../../app/screen-adapter';
import { fillBar } from '../../../../app/utils/fill-bar';
import { StringUtil } from '../../../../app/utils/string-util';
import { GMData } from '../../../../data/records/gm-data';
import { engine } from '../../../../engine';
import { SoundDefine } from '../../../../services/audio/sound-define';
import { CurrentAttributeComponent } from '../../../rules/entity/current-attributes';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType } from '../../../rules/entity/kinds';
import { BattleData } from '../../../rules/match/battle-data';
import { MapInfo } from '../../../rules/match/map-info';
import { FightMediator } from './fight-mediator';

/** Level, experience, kills, and how many are left. Only arenas count them. */
export class FightUIMediator extends FightMediator {
  override doInit(): Promise<void> {
    const { view, battleData } = this;
    ScreenAdapter.fit(view.adapter);
    const isArena = battleData.IsThisBattleType(BattleType.PvP);
    view.Lv_Exp.visible = isArena;
    view.kill_remain.visible = isArena;
    const { currentAttribute } = this.player;
    this.listen(currentAttribute, CurrentAttributeComponent.LEVEL_CHANGE, this.OnLevelChange);
    this.listen(currentAttribute, CurrentAttributeComponent.EXP_CHANGE, this.OnExpChange);
    this.listen(currentAttribute, CurrentAttributeComponent.KILL_COUNT_CHANGE, this.OnKillChange);
    this.listen(battleData.mapInfo, MapInfo.REBIRTH_CHANGE, this.OnRemainChange);
    this.listen(battleData, BattleData.STATE_CHANGE, this.OnStateChange);
    this.listen(this.app.appData.gmData, GMData.BATTLE_UI_VISIBLE_CHANGE, this.OnUIVisibleChange);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.OnLevelChange();
    this.OnExpChange();
    this.OnKillChange();
    this.OnRemainChange();
    return super.doStart();
  }

  private OnLevelChange(): void {
    this.view.Level.text = String(Math.floor(this.player.currentAttribute.level));
  }

  private OnExpChange(): void {
    const { exp, maxExp } = this.player.currentAttribute;
    this.view.Exp.text = `${exp}/${maxExp}`;
    fillBar(this.view.ExpPro, exp / maxExp);
  }

  private OnKillChange(): void {
    const { killCount } = this.player.currentAttribute;
    this.view.Kill.text = StringUtil.Format(GetLangStr('canvas_killNum'), killCount);
  }

  private OnRemainChange(): void {
    const standing = this.battleData.mapInfo.enemyCount + Number(this.player.statusComponent.isAlive);
    this.view.Remain.text = StringUtil.Format(GetLangStr('canvas_residue'), standing);
  }

  /** When it is over, the winner has the picture for himself, and his cheers need no music: that comes with the result. */
  private OnStateChange(): void {
    if (this.battleData.isNotThisState(GameState.GameOver)) return;
    engine.audio.stopMusic();
    if (this.battleData.IsWin()) this.app.audioSystem.playSound(SoundDefine.SFX_Won);
    engine.tweens.to(this.view, { alpha: 0 }, 400);
  }

  private OnUIVisibleChange(): void {
    this.view.alpha = Number(this.app.appData.gmData.isShowBattleUI);
  }
}
