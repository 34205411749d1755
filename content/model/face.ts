/** Faces are drawn, not modelled: one picture of all moods, laid over the front of the head. */
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { type Mood, moods } from '../../src/engine/scene/moods';
import { tone } from './paint';

/**
 * What a row can choose about a face. Left out, look becomes bright and mouth becomes smile.
 */
export interface Face {
  eye: string;
  brow?: string;
  look?: 'bright' | 'sharp' | 'sleepy' | 'bead' | 'glow' | 'ghost' | 'socket';
  mouth?: 'smile' | 'grin' | 'fangs' | 'cat' | 'flat' | 'jag' | 'o' | 'teeth' | 'wide' | 'none';
  blush?: string | null;
  /** Of the dark fur around a panda's eyes. */
  patch?: string;
}
/**
 * Side of one mood's square in pixels. The drawing code counts on 256 as well: the viewBox and the
 * middle at 128 are written out.
 */
const CELL = 256;
/** Distance of the eyes from the middle and from the top of a cell. */
const EX = 62;
const EY = 138;

/** `skin` is the colour of the lids that half-closed eyes hide behind. */
function eye(f: Face, side: 1 | -1, mood: Mood, skin: string): string {
  // The eye is drawn around 0, 0, with y pointing down; cell moves it into place. Side 1 is the
  // eye on the right of the picture.
  const look = f.look ?? 'bright';
  const dark = tone(f.eye, 0.28);
  const ink = '#2b1a3a';
  // Glowing eyes keep their own colour even when they are only a line.
  const line = (d: string, w = 9) =>
    `<path d="${d}" fill="none" stroke="${look === 'glow' ? f.eye : ink}" stroke-width="${w}" stroke-linecap="round" stroke-linejoin="round"/>`;
  // These three moods come before the looks, so they replace the eye whatever its look is.
  if (mood === 'blink') return line('M-22 4 Q0 18 22 4');
  // The tips of both angles point at the nose, like > <.
  if (mood === 'hurt') return line(side > 0 ? 'M14 -16 L-14 0 L14 16' : 'M-14 -16 L14 0 L-14 16');
  if (mood === 'happy') return line('M-22 10 Q0 -20 22 10');
  if (look === 'bead')
    return `<ellipse rx="15" ry="20" fill="${ink}"/><circle cx="-5" cy="-8" r="6" fill="#fff"/><circle cx="5" cy="8" r="3" fill="#fff" opacity=".8"/>`;
  if (look === 'ghost')
    return `<ellipse rx="25" ry="35" fill="${dark}"/><ellipse cy="12" rx="17" ry="18" fill="${f.eye}" opacity=".8"/><circle cx="-7" cy="-14" r="10" fill="#fff"/><circle cx="9" cy="12" r="5" fill="#fff"/>`;
  if (look === 'socket')
    return `<ellipse rx="34" ry="37" fill="${ink}"/><circle cy="4" r="17" fill="${f.eye}"/><circle cy="4" r="9" fill="#fff"/>`;
  // Drawn once for the right side and mirrored for the left, so that the slant rises outwards on
  // both.
  if (look === 'glow')
    return `<g transform="scale(${side} 1)"><path d="M-30 -14 Q4 -12 32 -30 Q34 18 2 22 Q-22 20 -30 -14Z" fill="${f.eye}"/><path d="M-20 -7 Q4 -5 24 -16 Q24 10 2 14 Q-14 12 -20 -7Z" fill="#fff6d0"/><ellipse cx="2" cy="0" rx="5" ry="11" fill="${ink}"/></g>`;
  // sharp eyes are half closed, most of all towards the nose
  const [outer, inner] = look === 'sharp' ? [-22, -8] : [-6, -6];
  // All cells write these ids into one picture again. That works because the ellipse behind them
  // is the same in each; one that changed with the mood would need its own id.
  const id = `i${side > 0 ? 'l' : 'r'}`;
  // Painted from back to front: dark ground, iris cut to the eye's outline, highlights, then lash
  // or lid. The highlights stay outside the mirrored group, so light falls from the same side on
  // both eyes. For sharp eyes the lid ends at -8 by the nose and -22 outside, 14 lower on the
  // inner side.
  return `<clipPath id="c${id}"><ellipse rx="25" ry="34"/></clipPath>
    <ellipse rx="25" ry="34" fill="${dark}"/>
    <g clip-path="url(#c${id})"><ellipse cy="16" rx="22" ry="24" fill="${f.eye}"/><ellipse cy="26" rx="15" ry="13" fill="${tone(f.eye, 1.5)}"/><ellipse cy="-2" rx="11" ry="15" fill="${dark}"/></g>
    <ellipse cx="-8" cy="-15" rx="9.5" ry="11" fill="#fff"/><circle cx="10" cy="14" r="5" fill="#fff" opacity=".9"/>
    <g transform="scale(${side} 1)">${
      look === 'bright'
        ? line('M-25 -15 Q-14 -37 6 -36 Q22 -33 29 -16 L35 -21', 8)
        : `<path d="M-30 -44 L36 -44 L34 ${outer} L-28 ${inner}Z" fill="${tone(skin, 0.92)}" clip-path="url(#c${id})"/>${line(`M-28 ${inner} L32 ${outer}`, 9)}`
    }</g>`;
}

/** Most open their mouths when they are hurt, and a smile widens when they are happy. */
function mouthOf({ mouth = 'smile' }: Face, mood: Mood): string {
  // Even a face with mouth none shows an o when hurt; only jag keeps its shape.
  if (mood === 'hurt' && mouth !== 'jag') return 'o';
  return mood === 'happy' && mouth === 'smile' ? 'grin' : mouth;
}

function cell(f: Face, mood: Mood, skin: string): string {
  const ink = '#5a2338';
  const look = f.look ?? 'bright';
  // Each mouth is drawn around 0, 0 and moved to 128, 188 at the end. The keys have to match the
  // names in Face, as a name without an entry would be written out as undefined.
  const lips: Record<string, string> = {
    smile: `<path d="M-13 0 Q0 13 13 0" fill="none" stroke="${ink}" stroke-width="6" stroke-linecap="round"/>`,
    grin: `<path d="M-20 -3 Q0 3 20 -3 Q17 22 0 22 Q-17 22 -20 -3Z" fill="#7a1f3d" stroke="${ink}" stroke-width="5" stroke-linejoin="round"/><path d="M-10 17 Q0 9 10 17 Q0 22 -10 17Z" fill="#ff7d8e"/><path d="M-14 0 Q0 4 14 0 L13 4 Q0 8 -13 4Z" fill="#fff"/>`,
    cat: `<path d="M-17 -2 Q-9 10 0 0 Q9 10 17 -2" fill="none" stroke="${ink}" stroke-width="5.5" stroke-linecap="round"/><path d="M6 5 l4 9 l5 -9z" fill="#fff"/>`,
    flat: `<path d="M-11 3 L11 3" stroke="${ink}" stroke-width="6" stroke-linecap="round"/>`,
    o: `<ellipse cy="4" rx="9" ry="12" fill="#4a1830"/><ellipse cy="10" rx="6" ry="5" fill="#ff7d8e"/>`,
    fangs: `<path d="M-44 -8 Q0 12 44 -8 Q34 30 0 32 Q-34 30 -44 -8Z" fill="#3a0f26" stroke="#2b1a3a" stroke-width="5" stroke-linejoin="round"/><path d="M-34 -3 l8 17 l9 -13z M34 -3 l-8 17 l-9 -13z M-14 29 l7 -13 l7 14z M14 29 l-7 -13 l-7 14z" fill="#fff"/>`,
    jag: `<path d="M-52 -10 L-34 2 L-22 -8 L-8 6 L8 -6 L22 6 L34 -4 L52 -10 Q40 34 0 36 Q-40 34 -52 -10Z" fill="${f.eye}" /><path d="M-42 0 L-32 10 L-22 1 L-8 14 L8 3 L22 14 L34 4 L42 0 Q32 28 0 29 Q-32 28 -42 0Z" fill="#fff1b0"/>`,
    teeth: `<path d="M0 -26 l-7 13 h14z" fill="#2b1a3a"/><path d="M-34 2 Q0 14 34 2 M-22 -4 v16 M-8 0 v16 M8 0 v16 M22 -4 v16" fill="none" stroke="#2b1a3a" stroke-width="5" stroke-linecap="round"/>`,
    wide: `<path d="M-60 -10 Q0 34 60 -10" fill="none" stroke="${ink}" stroke-width="8" stroke-linecap="round"/><path d="M-10 14 Q0 40 14 12Z" fill="#ff7d8e" stroke="${ink}" stroke-width="4" stroke-linejoin="round"/>`,
    none: '',
  };
  // Sits 52 above the eyes, at x 190 and 66. The sharp or hurt stroke drops from -6 outside to 8
  // by the nose, which makes a frown. Happy faces have none.
  const brow =
    f.brow && mood !== 'happy'
      ? [1, -1]
          .map(
            (s) =>
              `<g transform="translate(${128 + s * EX} ${EY - 52}) scale(${s} 1)"><path d="${look === 'sharp' || mood === 'hurt' ? 'M-22 8 Q2 0 24 -6' : 'M-18 2 Q2 -9 22 2'}" fill="none" stroke="${tone(f.brow!, 0.7)}" stroke-width="9" stroke-linecap="round"/></g>`,
          )
          .join('')
      : '';
  // Null means no blush, while leaving it out gives the default pink.
  const blush =
    f.blush === null
      ? ''
      : [1, -1]
          .map(
            (s) =>
              `<ellipse cx="${128 + s * (EX + 26)}" cy="${EY + 44}" rx="19" ry="11" fill="${f.blush ?? '#ff6b7d'}" opacity=".42"/>`,
          )
          .join('');
  // Tilted by 24 degrees, mirrored, so that the lower ends point outwards.
  const patch = (s: number) =>
    f.patch
      ? `<ellipse rx="36" ry="45" fill="${f.patch}" transform="translate(${128 + s * (EX + 3)} ${EY + 5}) rotate(${s * -24})"/>`
      : '';
  // The order is the stacking: patches lie under everything, and eyes cover blush and brows.
  return (
    patch(1) +
    patch(-1) +
    blush +
    brow +
    ([1, -1] as const)
      .map((s) => `<g transform="translate(${128 + s * EX} ${EY})">${eye(f, s, mood, skin)}</g>`)
      .join('') +
    `<g transform="translate(128 ${EY + 50})">${lips[mouthOf(f, mood)]}</g>`
  );
}

export async function face(f: Face, skin: string): Promise<Buffer> {
  // Two cells each way. drapeFace relies on this when it ends its uv at 0.5, so the grid cannot
  // grow here alone.
  const size = CELL * 2;
  const cells = Object.entries(moods).map(
    ([mood, [x, y]]) =>
      `<svg x="${x * size}" y="${y * size}" width="${CELL}" height="${CELL}" viewBox="0 0 256 256">${cell(f, mood as Mood, skin)}</svg>`,
  );
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">${cells.join('')}</svg>`;
  // No fonts are loaded, since the drawing holds no text. The palette of 96 colours keeps the
  // picture small.
  return sharp(new Resvg(svg, { font: { loadSystemFonts: false } }).render().asPng())
    .png({ palette: true, colours: 96, effort: 6 })
    .toBuffer();
}
