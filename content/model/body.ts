/** Puts a figure together from its row. */
import { type Face, face } from './face';
import type { Overlay } from './glb';
import { beast, bell, sheet, sheetBones, slime } from './kit/bodies';
import { capes } from './kit/capes';
import { extras } from './kit/extras';
import { hair } from './kit/hair';
import { hats, underHat } from './kit/hats';
import { heads } from './kit/heads';
import { type Cloth, hands, legs, wisp } from './kit/limbs';
import { outfits } from './kit/outfits';
import { onBody, onHead, type Shape } from './kit/shape';
import { run } from './paint';
import { beastRig, type Rig, standard, uprightRig } from './rig';
import type { Figure } from './roster/figure';
import { gradient, type Part, type Pulls, pullsOn } from './skin';
import { cut, type Solid, turn, type V3, v3 } from './solid';
import { BOW } from './string';

/**
 * What bodyOf hands on: the parts and the rig's segments become the skinned mesh, and drapeFace
 * needs the rig and the rest to lay the face.
 */
export interface Body {
  rig: Rig;
  parts: Part[];
  /** What the face is laid on, drawn as a head of radius 1. */
  front: Solid;
  face: Face;
  skin: string;
  /** The bones that carry the face. */
  faceBones: readonly string[];
}

/** How far a weapon's handle leans forward in the hand that hangs down, in degrees. */
export const gripOf = ({ career }: Figure) => ({ Archer: BOW.lean, Wizard: 30 })[career as string] ?? 66;

export function bodyOf(figure: Figure): Body {
  const build = { ...standard, ...figure.build };
  // Only a beast gets a rig of its own; sheet, slime and wisp share the upright one.
  const rig = figure.body === 'beast' ? beastRig(build) : uprightRig(build);
  const [main, second, trim, boot] = figure.cloth;
  const cloth = { main, second, trim, boot, skin: figure.skin };
  const head = heads[figure.head ?? 'child'];
  // A sheet hides the head: no head solid is drawn, the bell becomes the ground for the face, and
  // the face hangs on the sheet's bones instead of Head. Headwear is still added.
  const covered = figure.body === 'sheet';
  return {
    rig,
    front: covered ? asHead(rig, bell(rig)) : head,
    face: figure.face,
    skin: figure.skin,
    faceBones: covered ? sheetBones : ['Head'],
    parts: [
      ...onBody([...trunk(figure, rig, cloth), ...cape(figure, rig)]),
      ...onHead(rig, [
        ...(covered
          ? []
          : [
              {
                solid: head,
                colour: run(figure.skin, 0.08),
                triangles: 700,
                warm: true,
                glow: figure.shine ?? 0,
              },
            ]),
        ...headwear(figure),
      ]),
    ],
  };
}

function trunk(figure: Figure, rig: Rig, cloth: Cloth): Shape[] {
  if (figure.body === 'sheet') return sheet(rig, cloth);
  // A slime wears an outfit only if its row names one, while the upright figures below fall back
  // to the tunic.
  if (figure.body === 'slime')
    return [...slime(rig, cloth), ...(figure.outfit ? outfits[figure.outfit](rig, cloth) : [])];
  if (figure.body === 'beast') return beast(rig, cloth);
  return [
    ...outfits[figure.outfit ?? 'tunic'](rig, cloth),
    ...(figure.body === 'wisp' ? wisp(rig, cloth) : legs(rig, cloth)),
    hands(rig, figure.skin, gripOf(figure)),
  ];
}

function cape({ cape, cloth }: Figure, rig: Rig): Shape[] {
  if (!cape) return [];
  // A cape without a trim of its own takes the third cloth colour.
  const [name, colour, trim = cloth[2]] = cape;
  return capes[name](rig, colour, trim);
}

function headwear({ hair: locks, hat, lean = 0, extras: more = [] }: Figure): Shape[] {
  // Falsy without a hat, and also for a hat that has no entry in underHat; the hair then stays
  // whole.
  const pressed = hat && underHat[hat[0]];
  const worn = hat ? hats[hat[0]](hat[1], hat[2]) : [];
  const grown = locks ? hair[locks[0]](locks[1], locks[2]) : [];
  // Only the hat tilts by lean; the hair is cut by the untilted solid.
  return [
    ...grown.map((lock) => (pressed ? { ...lock, solid: cut(lock.solid, pressed, 0.2) } : lock)),
    ...(lean ? worn.map((part) => ({ ...part, solid: turn(part.solid, [-lean, 0, 0]) })) : worn),
    ...more.flatMap(([name, colour, second = colour]) => extras[name](colour, second)),
  ];
}

/**
 * Lets a solid in figure space be asked like a head of radius 1. The point is scaled and moved
 * out, and the distance is divided by the radius to match: at radius 0.5, a distance of 0.1 comes
 * back as 0.2.
 */
const asHead = ({ headCentre: [cx, cy, cz], headRadius: r }: Rig, solid: Solid): Solid => ({
  ...solid,
  d: (x, y, z) => solid.d(x * r + cx, y * r + cy, z * r + cz) / r,
});

/** Squares along each side of the cloth that carries the face. */
const WEAVE = 14;

/** Lays a square cloth over the front of the head. */
export async function drapeFace({ rig, front, face: look, skin, faceBones }: Body): Promise<Overlay & Pulls> {
  const points: V3[] = [];
  const normal: number[] = [];
  // The v part falls from 0.5 in the lowest row to 0 in the highest, because pictures count their
  // rows downwards.
  const uv: number[] = [];
  const index: number[] = [];
  const r = rig.headRadius;
  for (let j = 0; j <= WEAVE; j++)
    for (let i = 0; i <= WEAVE; i++) {
      const x = -0.8 + (1.6 * i) / WEAVE;
      const y = -0.85 + (1.6 * j) / WEAVE;
      const z = depthAt(front, x, y);
      const up = gradient(front, [x, y, z], 0.01);
      const at: V3 = [x, y, z];
      // Back from head units to figure space. The small step along the gradient lifts the cloth
      // off the head; lying in the same surface, the two would flicker.
      points.push(v3((k) => rig.headCentre[k] + (at[k] + up[k] * 0.016) * r));
      normal.push(...up);
      // the first quarter of the picture is the open face; the game moves it to the others
      uv.push((i / WEAVE) * 0.5, (1 - j / WEAVE) * 0.5);
      // The last column and row only close the squares before them and start none.
      if (i === WEAVE || j === WEAVE) continue;
      // Rows hold 15 points, so the point above is 15 further on. For i = 2, j = 1 the corner is
      // 17 and the triangles are 17, 18, 33 and 17, 33, 32, counter-clockwise from the front.
      const corner = j * (WEAVE + 1) + i;
      const above = corner + WEAVE + 1;
      index.push(corner, corner + 1, above + 1, corner, above + 1, above);
    }
  return {
    position: Float32Array.from(points.flat()),
    normal: Float32Array.from(normal),
    uv: Float32Array.from(uv),
    index: Uint32Array.from(index),
    picture: await face(look, skin),
    ...pullsOn(points, faceBones, rig.segments),
  };
}

/** Follows a ray from the front until it meets the head. */
function depthAt(head: Solid, x: number, y: number): number {
  // Starts well outside a head of radius 1. On a unit sphere at x = y = 0 the distance is 0.6, so
  // z goes to 1.12, then to 1.024.
  let z = 1.6;
  // A ray beside the head never meets it, as at the cloth's lower corners on a unit sphere; it
  // stops just below -0.2 or after 60 steps, and that last z is used.
  for (let step = 0; step < 60 && z >= -0.2; step++) {
    const distance = head.d(x, y, z);
    if (distance < 0.001) break;
    z -= distance * 0.8;
  }
  return z;
}
