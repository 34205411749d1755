import { GetRandomNumber } from '../../app/utils/random';
import { RoleType } from '../../battle/rules/entity/kinds';
import { Tunable, tunable } from '../../data/config/tunables';

/** Nobody draws the same side so often in a row. */
const mostInARow = 2;

const otherSide = (side: RoleType): RoleType =>
  side === RoleType.GhostMini ? RoleType.GhostKing : RoleType.GhostMini;

/** Draws sides by chance, and sees to it that they change. It begins as if a mini had been drawn before. */
export class SideDraw {
  roleType = RoleType.GhostMini;
  /** How often in a row the side before was drawn again. */
  private sameCount = 0;

  /** The tutorial is for minis only, and a video brings the other side. */
  setGuarantee(isGuided: boolean, isAd: boolean): RoleType {
    if (isGuided) this.roleType = RoleType.GhostMini;
    else this.roleType = isAd ? otherSide(this.roleType) : this.draw();
    return this.roleType;
  }

  private draw(): RoleType {
    const isMini = GetRandomNumber(0, 100) < tunable(Tunable.GhostMiniChance);
    const side = isMini ? RoleType.GhostMini : RoleType.GhostKing;
    this.sameCount = side === this.roleType ? this.sameCount + 1 : 0;
    if (this.sameCount < mostInARow) return side;
    this.sameCount = 0;
    return otherSide(side);
  }
}
