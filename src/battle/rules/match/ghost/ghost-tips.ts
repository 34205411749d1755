import { isFighter } from '../../entity/guards';
import type { BattleData } from '../battle-data';
import { GhostData } from './ghost-data';
import { GhostTipData } from './ghost-tip-data';

/** Metres to walk up to which each tip is given; those of either side follow in this order. */
const bands = [5, 10, 20];
const kingTips = [
  GhostTipData.HAVE_GHOST_KING_NOW,
  GhostTipData.HAVE_GHOST_KING_NEAR,
  GhostTipData.HAVE_GHOST_KING,
];
const miniTips = [
  GhostTipData.HAVE_GHOST_MINI_NOW,
  GhostTipData.HAVE_GHOST_MINI_NEAR,
  GhostTipData.HAVE_GHOST_MINI,
];

const isInSight = (_player: object, mini: object) => isFighter(mini) && mini.CanLookGhostMini();

/** What hide-and-seek gives away as its time passes: how near the other side is, and at last who hides where. */
export class GhostTips {
  /** The minis that are left carry an eye over their heads. */
  private isMarked = false;
  private readonly ghostData: GhostData;

  constructor(private readonly battleData: BattleData) {
    this.ghostData = battleData.ghostData!;
    this.ghostData.regist(GhostData.ADD_PLAYER_TIP, this, this.onSecond);
    this.ghostData.regist(GhostData.ADD_PLAYER_TO_TIP_LIST, this, this.addPlayerToTipList);
  }

  private onSecond(): void {
    this.markMinis();
    const tip = this.battleData.battlePrepareData.isGhostMini
      ? this.AddGhostMiniTip()
      : this.AddGhostKingTip();
    if (tip) this.ghostData.showTip(tip);
  }

  private markMinis(): void {
    if (this.isMarked || !this.ghostData.isTipTime) return;
    this.isMarked = true;
    this.battleData.entityComponent.addGhostMiniTip();
  }

  private AddGhostMiniTip(): string | undefined {
    const { playerInfo, bossInfo, entityComponent } = this.battleData;
    if (playerInfo.currentAttribute.IsDead) return undefined;
    return kingTips[bandOf(entityComponent.GetNavDistance(playerInfo, bossInfo!))];
  }

  private AddGhostKingTip(): string {
    const { playerInfo, entityComponent } = this.battleData;
    const mini = entityComponent.GetClosestEntity(playerInfo, Number.MAX_VALUE, isInSight);
    return miniTips[bandOf(entityComponent.GetNavDistance(playerInfo, mini))] ?? GhostTipData.NO_GHOST_MINI;
  }

  /** From now on the ghost king suspects the player as he does the others. */
  private addPlayerToTipList(): void {
    const { battlePrepareData, entityComponent, playerInfo } = this.battleData;
    if (battlePrepareData.isGhostMini && !entityComponent.isPlayerInTips)
      entityComponent.addTipPlayer(playerInfo);
  }
}

/** Beyond the farthest band there is no tip. */
function bandOf(distance: number): number {
  const band = bands.findIndex((far) => distance <= far);
  return band < 0 ? bands.length : band;
}
