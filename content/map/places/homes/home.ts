/** What makes a boss's terrace his own: light, ground, weather and the things that he has brought. */
import type { SceneLight } from '../../../../src/engine/scene/sun';
import { tone } from '../../../model/paint';
import type { V3 } from '../../../model/solid';
import type { Flat } from '../../marks';
import type { Painting, Weather } from '../../plan';
import { realm } from '../../things/realm';
import type { Thing } from '../../things/thing';
import { yard } from '../../things/yard';

/** What stood there before, by how much room it takes. */
export type Ruin = 'landmark' | 'rim' | 'tall' | 'lamps' | 'gems' | 'long' | 'middling' | 'small';

export interface Home {
  ground: {
    grass: readonly [dark: string, middle: string, light: string];
    paving: Painting & { kind: 'stones' | 'slabs' | 'planks' };
    /** How much of the ground is paved: 1 in the middle at least, 0 hardly anywhere. */
    paved?: number;
    light?: V3;
  };
  /** Of the terrace itself and the ruins on it, from its foot to its top. */
  stone: readonly [low: string, high: string];
  /** Colours all things; those that shine keep theirs. */
  night: V3;
  light?: SceneLight;
  fog: string;
  clouds: string;
  /** Painted on the middle of the floor. */
  sign: readonly Flat[];
  weather: readonly Weather[];
  /** They take the places of the temple's ruins; what is left out stays. */
  things: Partial<Record<Ruin, readonly Thing[]>>;
  /** Lies or grows about, and can be walked over. */
  litter: readonly Thing[];
  /** How large that is; 1 is usual. */
  growth?: number;
  /** Here and there on the floor. */
  pools?: readonly Thing[];
}

/** The same shapes in other colours, in the order of the pieces; what is left out stays as it was. */
export const painted = (
  { pieces, ...thing }: Thing,
  colours: readonly (Thing['pieces'][number]['colour'] | undefined)[],
  lamp: Partial<NonNullable<Thing['lamp']>> = {},
): Thing => ({
  ...thing,
  ...(thing.lamp && { lamp: { ...thing.lamp, ...lamp } }),
  pieces: pieces.map((piece, i) => ({ ...piece, colour: colours[i] ?? piece.colour })),
});

const stones: readonly Thing[] = [realm.islet, realm.rubble, realm.stump, realm.fallen, yard.rock];

/** In a home's own stone; other things stay as they are. */
export function hewn(thing: Thing, [low, high]: Home['stone']): Thing {
  const deep = [tone(low, 0.45), low] as const;
  if (thing === realm.kerb) return painted(thing, [[low, high], deep]);
  if (thing === realm.crag) return painted(thing, [deep]);
  if (stones.includes(thing)) return painted(thing, [[low, high]]);
  return thing === realm.column
    ? painted(thing, [
        [low, high],
        [low, high],
      ])
    : thing;
}
