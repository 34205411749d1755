import { GetLangStr } from '../../../../app/language';
import { StringUtil } from '../../../../app/utils/string-util';
import { createView } from '../../../../engine/ui';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType, RoleType } from '../../../rules/entity/kinds';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import type { BattleData } from '../../../rules/match/battle-data';
import { fillHitPoints, placeBar } from './hit-points';
import type { Overhead } from './overhead-mediator';
import { ScreenSpots } from './screen-spots';

const ownName = '#a8ff7a';
/** Of the arrow over the player's name: where it hangs, also above a crown, how high it hops, and hops a second. */
const arrow = { y: -42, overCrown: -86, hop: 12, pace: 1.1 };

/** Name, level and hit points over a fighter. Each frame compares them, and draws anew what has changed. */
export class HpItemMediator implements Overhead<BattleEntity> {
  /** Seconds for which the ghost king sees the bar of a mini that was hurt. */
  static readonly Ghost_King_Show_Time = 2;

  readonly view = createView('Battle/HeroHp');
  private _roleEntity: BattleEntity | null = null;
  private ghostKingShowTime = 0;
  private seconds = 0;
  private hp = Number.NaN;
  private maxHp = Number.NaN;
  private level = Number.NaN;

  constructor(private readonly battle: BattleData) {
    Object.assign(this.view, { anchorX: 0.5, anchorY: 1 });
  }

  get target(): BattleEntity | null {
    return this._roleEntity;
  }

  set target(fighter: BattleEntity | null) {
    this._roleEntity = fighter;
    this.ghostKingShowTime = 0;
    this.hp = Number.NaN;
    this.maxHp = Number.NaN;
    this.level = Number.NaN;
    if (!fighter) return;
    const isOwnSide = this.battle.playerInfo.campElementComponent.IsSameCamp(fighter);
    this.view.hp.skin = `Battle/UI_hpBar${isOwnSide ? 1 : 2}.png`;
    this.view.HeroName.text = fighter.nick;
    this.tellApart(fighter === this.battle.playerInfo, isOwnSide);
    this.makeRoom(fighter);
  }

  /** In a crowd the player's own bar lies over all others, and his mates' bars leave the picture to the enemies. */
  private tellApart(isPlayer: boolean, isOwnSide: boolean): void {
    const { view } = this;
    view.zOrder = Number(isPlayer);
    view.me.visible = isPlayer;
    view.scale(isPlayer ? 1.15 : 1);
    view.alpha = isOwnSide && !isPlayer ? 0.7 : 1;
    view.HeroName.color = isPlayer ? ownName : '#ffffff';
  }

  /** Ten heroes stand around a boss: his mates have small bars without a word, and his own life fills the screen's top. */
  private makeRoom(fighter: BattleEntity): void {
    const { view, battle } = this;
    const isOneOfMany = battle.IsThisBattleType(BattleType.Boss) && fighter !== battle.playerInfo;
    view.bar.scale(isOneOfMany ? 0.6 : 1);
    for (const text of [view.HeroName, view.Level, view.Hp]) text.visible = !isOneOfMany;
    if (battle.IsBoss(fighter)) view.alpha = 0;
  }

  lateUpdate(seconds: number): void {
    const { view, battle, _roleEntity: fighter } = this;
    if (!fighter) return;
    this.refreshHp(fighter);
    this.refreshLevel(fighter.currentAttribute.level);
    view.mvp.visible = battle.entityComponent.IsMVP(fighter);
    this.hop(seconds);
    const isWanted = battle.state < GameState.GameOver && this.isWanted(fighter);
    placeBar(view, ScreenSpots.of(battle).get(fighter), isWanted);
    this.ghostKingShowTime -= seconds;
  }

  private hop(seconds: number): void {
    const { me, mvp } = this.view;
    if (!me.visible) return;
    this.seconds += seconds;
    const height = Math.abs(Math.sin(this.seconds * arrow.pace * Math.PI)) * arrow.hop;
    me.y = (mvp.visible ? arrow.overCrown : arrow.y) - height;
  }

  private refreshHp(fighter: BattleEntity): void {
    const { hp } = fighter.currentAttribute;
    const { maxHpValue } = fighter.attributeComponent;
    if (hp === this.hp && maxHpValue === this.maxHp) return;
    if (hp !== this.hp && hp < maxHpValue) this.ghostKingShowTime = HpItemMediator.Ghost_King_Show_Time;
    this.hp = hp;
    this.maxHp = maxHpValue;
    fillHitPoints(this.view, fighter);
    this.view.Hp.text = `${Math.floor(hp)}/${Math.floor(maxHpValue)}`;
  }

  private refreshLevel(level: number): void {
    if (level === this.level) return;
    this.level = level;
    this.view.Level.text = StringUtil.Format(GetLangStr('lv'), level);
  }

  private isWanted(fighter: BattleEntity): boolean {
    const { playerInfo } = this.battle;
    if (this.battle.IsNotBattleType(BattleType.Ghost)) return fighter.currentAttribute.IsAlive;
    const { isRoleModel } = fighter.modelComponent;
    if (playerInfo.IsSameRoleType(RoleType.GhostKing)) {
      const isFound = isRoleModel && fighter.colorComponent.noChoaking && this.ghostKingShowTime > 0;
      return fighter !== playerInfo && isFound;
    }
    return fighter === playerInfo || (isRoleModel && playerInfo.campElementComponent.IsSameCamp(fighter));
  }
}
