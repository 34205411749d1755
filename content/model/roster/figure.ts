import type { Face } from '../face';
import type { CapeName } from '../kit/capes';
import type { ExtraName } from '../kit/extras';
import type { HairName } from '../kit/hair';
import type { HatName } from '../kit/hats';
import type { HeadName } from '../kit/heads';
import type { OutfitName } from '../kit/outfits';
import type { Build } from '../rig';

export type Career = 'Warrior' | 'Archer' | 'Wizard' | 'Boss' | 'GhostMini' | 'GhostKing';

/** On what a figure stands, or does not. `sheet`, `slime` and `beast` are whole bodies without an outfit. */
export type Body = 'legs' | 'wisp' | 'sheet' | 'slime' | 'beast';

/** Who somebody is: parts of the kit, colours and proportions. */
export interface Figure {
  id: string;
  career: Career;
  body?: Body;
  build?: Partial<Build>;
  /** Height against a hero. */
  scale?: number;
  head?: HeadName;
  skin: string;
  /** How much the head shines by itself, from 0 to 1. */
  shine?: number;
  /** Main, second, trim, boot. */
  cloth: readonly [string, string, string, string];
  outfit?: OutfitName;
  hair?: readonly [HairName, string, string?];
  hat?: readonly [HatName, string, string];
  /** Degrees that the hat is pushed back, so that a face under a broad brim is seen from above. */
  lean?: number;
  extras?: readonly (readonly [ExtraName, string, string?])[];
  cape?: readonly [CapeName, string, string?];
  face: Face;
}

/** The name of the motion set that fits a figure: bosses move as their bodies do. */
export const motionsOf = ({ career, body = 'legs' }: Figure) =>
  career === 'Boss' && body !== 'legs' ? `Boss_${body}` : career;

/** The kit draws a hero 1.65 units high; on the ground, where the game's circle is 0.6 wide, this size reads best. */
export const sizeOf = ({ scale = 1 }: Figure) => 1.5 * scale;

/** Of the circle on the ground that it fills. */
export const radiusOf = ({ career }: Figure) => (career === 'Boss' ? 2.5 : 0.6);
