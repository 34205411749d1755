/**
 * What the residents of the haunted houses wear and hold on their photos, one for each night. All is drawn over the little
 * ghost: his head begins at 80, 22, his face lies around 67, 76, and his hands are at 36, 113 and 114, 114.
 */
import { ink } from '../colours';
import { layers, type Picture } from '../picture';
import { circle, outlined, rect } from '../shapes';
import { flat, stroke } from './paint';

/** A tall hat rises above the photo. */
export const [width, height, above] = [156, 172, 12];

/**
 * Puts a drawing at a spot that was chosen before; the turn is in degrees.
 */
type Place = (svg: string, turn?: number, scale?: number) => string;
/**
 * Fixes the spot first and takes the drawing later. SVG applies the list from right to left, so a
 * drawing is scaled and turned around its own 0, 0 and then moved; neither shifts the spot itself.
 */
const at =
  (x: number, y: number): Place =>
  (svg, turn = 0, scale = 1) =>
    `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${svg}</g>`;
/**
 * These spots are measured on the ghost's picture, before `residents` moves everything down by
 * `above`: the 26 here ends up at 38.
 */
const top = at(80, 26);
const face = at(67, 72);
const left = at(34, 112);
const right = at(116, 112);
const corner = at(28, 132);
const sky = at(132, 34);

const oval = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;
/**
 * The baseline is lowered by about a third of the size to centre the letters on 0, because
 * `text-anchor` centres them sideways only. Size 34 gives 12.24.
 */
const word = (text: string, size: number, fill = ink) =>
  `<text font-family="GhostRound" font-size="${size}" text-anchor="middle" y="${size * 0.36}" fill="${fill}">${text}</text>`;

// ---- on the head; 0, 0 is its top

const cap = (colour: string, side: 1 | -1) =>
  `<g transform="scale(${side} 1)">${flat('M-40 18 Q-38 -10 0 -11 Q38 -10 40 18 Q0 8 -40 18Z', colour)}${flat('M-40 18 Q-66 16 -66 26 Q-40 28 -8 15Z', colour)}${circle(0, -11, 4, '#fff')}</g>`;
/**
 * The white trim runs along the cap's own lower edge; if one curve changes, the other has to
 * follow.
 */
const nightcap = (colour: string) =>
  flat('M-38 18 Q-30 -12 4 -14 Q48 -14 58 26 Q44 14 38 18 Q0 6 -38 18Z', colour) +
  stroke('M-38 18 Q0 6 38 18', '#fff', 9) +
  circle(58, 30, 8, '#fff');
/**
 * The brim comes last and overlaps the band by 1, so no gap shows between them.
 */
const topHat = (colour: string, band: string) =>
  rect(-24, -24, 48, 36, 4, colour) + rect(-24, 0, 48, 9, 0, band) + rect(-40, 8, 80, 9, 4, colour);
const bun = (colour: string) =>
  circle(4, -12, 13, colour) + flat('M-43 30 Q-40 -6 0 -6 Q40 -6 43 30 Q22 4 -8 8 Q-30 12 -43 30Z', colour);
/**
 * Draws the right ear and flips it for the left. `high` moves the tip both up and outwards: 22
 * puts it at 36, -22, while 14 gives a low ear with its tip at 28, -14.
 */
const ears = (colour: string, inner: string, high = 22) =>
  [-1, 1]
    .map(
      (side) =>
        `<g transform="scale(${side} 1)">${flat(`M14 2 L${high + 14} ${-high} L40 22Z`, colour)}${flat(`M22 2 L${high + 10} ${-high * 0.55} L36 14Z`, inner)}</g>`,
    )
    .join('');
/**
 * Also the middle part of `horns`, so a change of shape here shows there too.
 */
const crown = (colour: string, gem: string) =>
  flat('M-30 14 L-36 -18 L-16 -4 L0 -24 L16 -4 L36 -18 L30 14 Q0 6 -30 14Z', colour) + circle(0, 0, 5, gem);
const headband = (colour: string) =>
  flat('M-43 20 Q0 2 42 20 L44 32 Q0 14 -45 32Z', colour) +
  flat('M40 22 L66 10 L62 24 L70 36 L42 32Z', colour);
/**
 * The tallest part ends at -33. Worn at scale 0.9 on the head it reaches 26 - 29.7 = -3.7, which
 * is above the photo and needs the room that `above` gives.
 */
const chefsHat =
  flat('M-28 14 L-32 -6 Q-48 -26 -22 -26 Q0 -40 22 -26 Q48 -26 32 -6 L28 14 Q0 6 -28 14Z', '#fff') +
  stroke('M-10 -4 V4 M10 -4 V4', '#c9cfee', 3);
const mushroom =
  flat('M-58 26 Q-56 -24 0 -25 Q56 -24 58 26 Q0 8 -58 26Z', '#f0503c') +
  circle(-30, 4, 8, '#fff') +
  circle(4, -10, 9, '#fff') +
  circle(34, 6, 7, '#fff');
/**
 * The board is painted over the top of the cap, and the tassel starts at the board's centre, 0,
 * -4.
 */
const mortarboard =
  flat('M-34 20 V2 H34 V20 Q0 8 -34 20Z', '#3a2f7a') +
  flat('M0 -20 L56 -4 L0 12 L-56 -4Z', '#4d3fa0') +
  stroke('M0 -4 L42 2 V22', '#ffd23c', 4);
/**
 * The outermost side curls, n 0 and 3, hang 18 lower than the inner ones. The upper row forms an
 * arch: x 28 stays at 4, x 10 rises to -3.2.
 */
const wig = [-42, -36, 36, 42]
  .map((x, n) => circle(x, 34 + (n % 3 ? 0 : 18), 12, '#f3ecdc'))
  .concat([-28, -10, 10, 28].map((x) => circle(x, 4 - (28 - Math.abs(x)) * 0.4, 14, '#f3ecdc')))
  .join('');
const captainsHat =
  flat('M-44 14 Q-50 -18 0 -22 Q50 -18 44 14 Q0 0 -44 14Z', '#fff') +
  flat('M-40 20 Q0 4 40 20 L40 12 Q0 -4 -40 12Z', '#2c3a8c') +
  circle(0, -6, 7, '#ffd23c');
const helmet = (colour: string) =>
  flat('M-47 34 Q-48 -16 0 -16 Q48 -16 47 34 Q0 10 -47 34Z', colour) + stroke('M0 -14 V12', '#fff', 7);
/**
 * One resident wears this in another colour by replacing `#3a2440` in the finished text. If the
 * colour changes here, it must change in that `replaceAll` too, or his hair silently keeps this
 * one.
 */
const quiff = flat('M-44 24 Q-50 -24 10 -26 Q50 -24 44 26 Q30 4 10 8 Q-20 14 -44 24Z', '#3a2440');
const turban =
  flat('M-45 28 Q-48 -22 0 -24 Q48 -22 45 28 Q0 6 -45 28Z', '#9a5cf0') +
  stroke('M-38 18 Q0 -20 36 -6 M-26 -8 Q6 -4 40 18', '#c79bff', 5) +
  circle(0, 2, 7, '#ffd23c');
/**
 * The last two digits of the colour are its opacity, so the ghost shows through the cloth. The
 * flowers sink towards the sides, from 6.25 at x 9 to 10.5 at x 26, to follow the brow.
 */
const veil =
  flat('M-50 110 Q-62 0 0 -10 Q62 0 52 110 Q62 40 30 14 Q0 0 -30 14 Q-58 40 -50 110Z', '#ffffffcc') +
  [-26, -9, 9, 26].map((x) => circle(x, 4 + Math.abs(x) * 0.25, 7, '#ff9fc9')).join('');
/**
 * The middle dot is raised by 8 to follow the dome.
 */
const showerCap =
  flat('M-46 28 Q-54 -20 0 -22 Q54 -20 46 28 Q0 8 -46 28Z', '#8fe0ff') +
  [-26, 0, 26].map((x) => circle(x, 0 - (x ? 0 : 8), 5, '#fff')).join('');
/**
 * Takes its sideways place itself, so that two bows can share one call of `top`.
 */
const bow = (x: number, colour: string) =>
  `<g transform="translate(${x} 26)">${flat('M0 0 L-14 -10 V10Z M0 0 L14 -10 V10Z', colour)}${circle(0, 0, 5, colour)}</g>`;
/**
 * The line runs from -90 to 90 around the head's 80, that is from -10 to 170, so it leaves the
 * photo of 156 on both sides.
 */
const pegs =
  stroke('M-90 -12 Q0 2 90 -12', '#fff', 3) +
  [-28, 28].map((x) => rect(x - 4, -14, 8, 24, 2, '#ffb04a')).join('');

// ---- over the whole head, with a hole for the face; in the picture's own places

const hood = (colour: string) =>
  `<path fill-rule="evenodd" fill="${colour}" d="M80 12 Q136 16 133 84 L136 106 H26 L27 84 Q24 16 80 12Z M68 44 Q104 46 106 76 Q102 100 68 100 Q38 100 37 76 Q38 46 68 44Z"/>`;
/**
 * Covers the real face and brings its own. Like the hood it uses the picture's coordinates, so it
 * goes into the list without `top` or `face`, which would shift it.
 */
const pumpkin =
  oval(80, 62, 58, 46, '#ff9a2e') +
  stroke('M60 22 Q46 62 60 104 M100 22 Q114 62 100 104', '#d9701a', 4) +
  stroke('M80 18 L86 6', '#4f9a3a', 8) +
  flat('M42 60 L54 42 L64 60Z M80 60 L90 42 L102 60Z M44 74 H98 Q72 100 44 74Z', ink);
/**
 * The visor bar is laid over the hood's hole and closes its upper part; below 58 the face stays
 * visible.
 */
const armour =
  hood('#aab6da') +
  flat('M30 46 H130 V58 H30Z', '#8793bd') +
  stroke('M66 12 Q96 -4 118 16', '#f0503c', 10) +
  stroke('M52 92 V104 M68 94 V106 M84 92 V104', '#6b769f', 4);
/**
 * The even-odd rule turns the second outline into a hole, a strip for the eyes from y 58 to 84.
 */
const mask = `<path fill-rule="evenodd" fill="#3a3560" d="M80 18 Q130 22 128 90 L130 104 H30 L32 90 Q30 22 80 18Z M36 58 H108 Q112 72 106 84 H38 Q32 72 36 58Z"/>`;
/**
 * The inner rectangle is a hole by the even-odd rule, through which the ghost stays visible.
 * Pairing two x with two y gives the four corner knobs.
 */
const frame = `<path fill-rule="evenodd" fill="#ffc93a" d="M2 2 H154 V158 H2Z M16 16 V144 H140 V16Z"/>${[8, 148].flatMap((x) => [8, 152].map((y) => circle(x, y, 6, '#ff8a3c'))).join('')}`;

// ---- on the face; 0, 0 lies between the eyes

const glasses =
  [-16, 16]
    .map((x) => `<circle cx="${x}" cy="0" r="14" fill="none" stroke="#ffc93a" stroke-width="3"/>`)
    .join('') + stroke('M-2 0 H2', '#ffc93a', 3);
/**
 * The ring equals the right lens of `glasses`, and the cord begins on its rim at 28, 8.
 */
const monocle = `<circle cx="16" cy="0" r="14" fill="none" stroke="#ffc93a" stroke-width="3"/>${stroke('M28 8 Q38 30 34 52', '#ffc93a', 2.5)}`;
const moustache = (colour: string) => flat('M0 9 Q-12 4 -26 16 Q-12 22 0 14 Q12 22 26 16 Q12 4 0 9Z', colour);
const whiskers =
  stroke('M-24 10 L-44 6 M-24 15 L-44 18 M24 10 L44 6 M24 15 L44 18', ink, 2.5) + oval(0, 8, 5, 4, '#ff8fb0');
const carrot = flat('M-2 4 L-42 14 L0 14Z', '#ff8a2e');
const beak = flat('M-12 4 Q0 -4 12 4 L-2 24Z', '#ffb52e');
/**
 * The strap goes first, so that the patch over the eye at 16 hides its middle.
 */
const patch = stroke('M-34 -24 L40 8', ink, 3.5) + oval(16, -1, 13, 14, ink);
const singing = oval(0, 16, 9, 12, '#7a1f3c');
const shades = flat('M-32 -8 H34 V-2 Q32 14 16 14 Q4 14 2 0 Q0 14 -16 14 Q-30 14 -32 -2Z', ink);

// ---- in a hand or beside him; 0, 0 is where he holds it

const phone = rect(-10, -20, 20, 36, 4, '#4b3aa0') + rect(-7, -16, 14, 25, 2, '#9be8ff');
const bottle =
  flat('M-9 18 V-4 Q-9 -11 -4 -14 V-24 H4 V-14 Q9 -11 9 -4 V18Z', '#5fd08a') +
  rect(-9, -2, 18, 11, 0, '#fff');
/**
 * Rows are x, y and radius. The group is centred near 0, 0 because it is used at several places
 * and inside `tub`.
 */
const bubbles = [
  [0, 0, 7],
  [14, -12, 5],
  [-8, -18, 6],
]
  .map(([x, y, r]) => circle(x!, y!, r!, '#d8f6ff'))
  .join('');
const sheep =
  [-12, 0, 12].map((x) => circle(x, -5, 9, '#fff') + circle(x, 5, 9, '#fff')).join('') +
  oval(-17, -4, 7, 9, '#4a3b66') +
  stroke('M-7 14 V20 M9 14 V20', '#4a3b66', 4);
const plate = circle(0, -4, 20, '#fff') + circle(0, -4, 12, '#cfe0ff');
/**
 * Two arcs of radius 18 make the round edge; the curve between 8, -16 and 17, -6 bends inwards as
 * the bite.
 */
const cookie =
  flat('M-18 0 A18 18 0 0 1 8 -16 Q6 -6 17 -6 A18 18 0 1 1 -18 0Z', '#d9944a') +
  [
    [-7, -6],
    [-4, 7],
    [8, 4],
  ]
    .map(([x, y]) => circle(x!, y!, 3.2, '#6b3a2a'))
    .join('');
const bell =
  flat('M-18 12 Q-12 8 -12 -6 Q-12 -20 0 -20 Q12 -20 12 -6 Q12 8 18 12Z', '#ffc93a') +
  circle(0, 15, 5, '#d98a1e');
const runaway =
  flat('M-16 20 V-4 Q-16 -20 0 -20 Q16 -20 16 -4 V20 L8 14 L0 20 L-8 14Z', '#4a3b80') +
  rect(12, 6, 15, 12, 2, '#a86a3c');
const book = (colour: string) =>
  rect(-17, -19, 34, 36, 3, colour) + rect(-12, -19, 4, 36, 0, '#fff') + rect(-3, -10, 14, 6, 2, '#fff');
/**
 * The rows mix numbers and text, so TypeScript sees either in each column; `Number` and `String`
 * settle the type. A string ends 14 below the balloon's centre, just inside its half height of 15,
 * and all strings meet at the hand.
 */
const balloons = [
  [-12, -34, '#f0503c'],
  [10, -46, '#ffc93a'],
  [24, -26, '#5cc0ff'],
]
  .map(
    ([x, y, colour]) =>
      stroke(`M0 0 L${x} ${Number(y) + 14}`, '#fff', 2) + oval(Number(x), Number(y), 12, 15, String(colour)),
  )
  .join('');
const candle = rect(-6, -8, 12, 26, 3, '#fff') + flat('M0 -30 Q11 -16 0 -9 Q-11 -16 0 -30Z', '#ffb52e');
const note = oval(-6, 10, 7, 5, '#ffe27a') + stroke('M0 10 V-14 L12 -8', '#ffe27a', 4);
/**
 * The thread starts at 14, -24, where the needle ends.
 */
const needle =
  stroke('M-12 18 L14 -24', '#e3e9ff', 5) + stroke('M14 -24 Q34 -10 18 4 Q4 16 24 24', '#f0503c', 3);
const seam = stroke('M-34 -30 L-6 -38 M-28 -38 L-26 -26 M-18 -41 L-16 -29 M-8 -44 L-6 -32', '#7a4bd0', 3.5);
const orb =
  circle(0, -6, 18, '#b58cff') + circle(-6, -12, 5, '#fff') + flat('M-16 18 L-10 8 H10 L16 18Z', '#ffc93a');
/**
 * Stands in the picture's own places. Its rim, from y 106 to 116, passes over both hands, and the
 * bubbles need their own shift because no place is applied to the whole.
 */
const tub =
  flat('M14 112 H146 V132 Q144 158 118 158 H42 Q16 158 14 132Z', '#fff') +
  rect(8, 106, 144, 10, 5, '#dfe6ff') +
  `<g transform="translate(120 100)">${bubbles}</g>`;
const bulb =
  circle(0, -10, 15, '#fff2a0') +
  rect(-7, 4, 14, 13, 3, '#98a4cf') +
  stroke('M-26 -10 H-21 M26 -10 H21 M0 -36 V-31', '#ffe27a', 4);
/**
 * The filling is a full oval, and the bowl painted after it hides the front half, so only the part
 * above y -6 remains.
 */
const bowl = (colour: string, filling: string) =>
  oval(0, -6, 22, 7, filling) + flat('M-24 -6 H24 Q22 16 8 16 H-8 Q-22 16 -24 -6Z', colour);
/**
 * Meant to be joined behind a bowl within one place: the sticks start at -8, inside the filling's
 * oval.
 */
const sticks = stroke('M4 -8 L20 -36 M10 -8 L28 -32', '#c98a4a', 3.5);
/**
 * The pale point repeats three corners of the body, so both must change together.
 */
const pencil = flat('M-4 16 L-8 4 L8 -28 L18 -23 L2 10Z', '#ffc93a') + flat('M-4 16 L-8 4 L2 10Z', '#ffe9c4');
const coin = circle(0, -2, 17, '#ffc93a') + circle(0, -2, 11, '#ffe27a');
/**
 * The pot comes last and covers the foot of the stem, which reaches 4 below the pot's rim.
 */
const cactus =
  rect(-8, -26, 16, 34, 8, '#4fb85a') +
  stroke('M-8 -4 H-16 V-14 M8 -8 H16 V-18', '#4fb85a', 7) +
  flat('M-14 4 H14 L10 20 H-10Z', '#d9704a');
const clock =
  circle(0, -4, 20, '#fff') + stroke('M0 -4 L-9 -12 M0 -4 V-17', ink, 4) + circle(0, -4, 2.5, '#f0503c');
const mirror =
  oval(0, -14, 14, 17, '#ffc93a') + oval(0, -14, 9, 12, '#bfeaff') + rect(-3, 2, 6, 18, 3, '#ffc93a');
const collar =
  flat('M70 108 L22 62 L24 112 Q44 118 70 112Z M70 108 L136 62 L136 112 Q110 120 70 112Z', '#b3263c') +
  flat('M68 110 L54 100 V120Z M68 110 L82 100 V120Z', '#ffc93a');
const letter =
  rect(-24, -16, 48, 32, 3, '#fff') +
  stroke('M-22 -14 L0 4 L22 -14', '#b9b3dd', 3) +
  circle(0, 4, 6, '#f0503c');
const fist = circle(0, 0, 15, '#f0503c') + stroke('M-7 -6 V2 M0 -8 V2 M7 -6 V2', '#a82a3c', 3);
/**
 * Rows are x, y and size; a row becomes one Z made of a line, a slanted stroke back and a second
 * line.
 */
const snore = [
  [0, 0, 12],
  [14, -20, 16],
]
  .map(([x, y, size]) => stroke(`M${x} ${y} h${size} l${-size!} ${size} h${size}`, '#fff', 4))
  .join('');
/**
 * The boot hangs where the white line ends, at 22, -34. In the right hand the tip of the rod lies
 * at 138, 42.
 */
const rod =
  stroke('M-6 18 L22 -70', '#b8763c', 5) +
  stroke('M22 -70 V-34', '#fff', 2) +
  flat('M16 -34 H28 V-22 H40 V-12 H16Z', '#8a5a3c');
/**
 * Fills the lower edge in the picture's own places. Centres are at most 28 apart with a radius of
 * 24, so the leaves overlap without gaps; every second one is lighter and 10 higher.
 */
const bush =
  [16, 42, 70, 98, 126, 146]
    .map((x, n) => circle(x, 140 - (n % 2) * 10, 24, n % 2 ? '#4fb85a' : '#3c9a4c'))
    .join('') +
  circle(64, 126, 5, '#ff9fc9') +
  circle(120, 140, 5, '#ffe27a');
const drama =
  flat('M-18 -20 Q0 -12 18 -20 Q22 10 0 20 Q-22 10 -18 -20Z', '#fff') +
  stroke('M-10 -6 Q-7 -10 -4 -6 M4 -6 Q7 -10 10 -6 M-8 4 Q0 14 8 4', ink, 3);
const ladle =
  stroke('M0 18 V-24', '#c9d2f0', 5) + flat('M-13 -38 H13 Q12 -22 0 -22 Q-12 -22 -13 -38Z', '#c9d2f0');
const broom = stroke('M0 24 V-48', '#b8763c', 5) + flat('M-13 44 L-7 18 H7 L13 44Z', '#ffc93a');
const bone =
  stroke('M-12 8 L12 -8', '#fff', 8) +
  [
    [-15, 4],
    [-9, 12],
    [9, -12],
    [15, -4],
  ]
    .map(([x, y]) => circle(x!, y!, 5.5, '#fff'))
    .join('');
const key = `<circle cx="0" cy="-14" r="10" fill="none" stroke="#ffc93a" stroke-width="6"/>${stroke('M0 -4 V22 M0 20 H10 M0 12 H8', '#ffc93a', 6)}`;
/**
 * Lines at steps of 17 divide the width of 136 into eight white keys.
 */
const keys =
  rect(10, 128, 136, 30, 3, '#fff') +
  [27, 44, 78, 95, 112].map((x) => rect(x, 128, 9, 18, 1, ink)).join('') +
  stroke(
    'M27 128 V158 M44 148 V158 M61 128 V158 M78 148 V158 M95 148 V158 M112 148 V158 M129 128 V158',
    '#b9b3dd',
    2,
  );
const drumstick =
  flat('M-14 -22 Q10 -30 12 -8 Q12 6 0 8 Q-20 4 -14 -22Z', '#d9803c') +
  stroke('M4 6 L12 20', '#fff', 6) +
  circle(12, 21, 5, '#fff');
/**
 * Flower n takes colour n, so both lists need the same length; a flower too many would get the
 * fill "undefined".
 */
const bouquet =
  flat('M-8 22 L-16 -4 H16 L8 22Z', '#7ad08a') +
  [
    [-12, -8],
    [0, -16],
    [12, -8],
  ]
    .map(([x, y], n) => circle(x!, y!, 9, ['#ff9fc9', '#fff', '#ffc93a'][n]!))
    .join('');
/**
 * Icicles end at 44 and 58 in turn. The snow on top is added last to hide their flat upper edges
 * at y 20.
 */
const ice =
  [30, 50, 72, 94, 116]
    .map((x, n) => flat(`M${x} 20 H${x + 20} L${x + 10} ${44 + (n % 2) * 14}Z`, '#bff0ff'))
    .join('') + flat('M26 28 Q30 6 80 8 Q132 6 136 28Z', '#e6fbff');
const scissors =
  stroke('M-8 6 L12 -28 M8 6 L-12 -28', '#dfe6ff', 5) +
  [-9, 9]
    .map((x) => `<circle cx="${x}" cy="12" r="7" fill="none" stroke="#f0503c" stroke-width="5"/>`)
    .join('');
const horns =
  flat('M-40 26 Q-58 -6 -40 -26 Q-36 -4 -16 4Z M40 26 Q58 -6 40 -26 Q36 -4 16 4Z', '#3a2a66') +
  crown('#3a2a66', '#f0503c');
/**
 * Worn twice, at both sides, with opposite turns so that the two lean differently.
 */
const pup =
  circle(0, 0, 20, '#b8865a') +
  [-1, 1].map((side) => oval(side * 17, -6, 7, 13, '#7a5236')).join('') +
  circle(-7, -3, 3, ink) +
  circle(7, -3, 3, ink) +
  oval(0, 6, 5, 4, ink);
const lantern =
  rect(-14, -16, 28, 32, 8, '#ffe27a') +
  rect(-10, -24, 20, 8, 3, '#c98a1e') +
  rect(-12, 14, 24, 6, 3, '#c98a1e') +
  flat('M0 -8 Q9 2 0 10 Q-9 2 0 -8Z', '#ff8a2e');
const slipper = oval(0, 0, 20, 8, '#5cc0ff') + flat('M-20 0 Q-18 -14 0 -12 L4 0Z', '#ff9fc9');
/**
 * The second shape is the loose end; it starts at the band and hangs down to 142. Both lie in the
 * picture's own places, below the face.
 */
const scarf =
  flat('M34 96 Q80 118 128 96 L130 110 Q80 132 32 110Z', '#f0503c') +
  flat('M104 108 L122 104 L126 142 L108 142Z', '#f0503c');
/**
 * Rows are the picture's own x and y, near the left and right edges so that the face stays clear.
 * A drop begins 10 above its y and ends 7 below: y 30 covers 20 to 37.
 */
const drops = [
  [14, 30],
  [142, 60],
  [16, 84],
  [136, 20],
]
  .map(([x, y]) => flat(`M${x} ${y! - 10} q9 13 0 17 q-9 -4 0 -17Z`, '#8fe0ff'))
  .join('');

/** In the order of the nights. */
const things: readonly (readonly string[])[] = [
  [right(phone, 12), sky(word('?', 34, '#ffe27a'))],
  [face(moustache('#8a5a3c')), right(bottle, 10), sky(bubbles)],
  [top(nightcap('#8f9cff')), corner(sheep)],
  [right(plate), left(bubbles, 0, 1.2)],
  [hood('#ffd23c'), drops],
  [left(cookie), corner(circle(14, 10, 3, '#d9944a') + circle(24, 16, 2.5, '#d9944a'))],
  [right(bell, 16, 1.1), top(cap('#8a5a3c', 1))],
  [face(shades), at(126, 132)(runaway, 0, 0.8)],
  [top(bun('#b9a3c9')), face(glasses), left(book('#5c8cf0'))],
  [
    top(bow(-40, '#f0503c') + bow(40, '#f0503c')),
    top(stroke('M-40 34 Q-54 52 -46 70 M40 34 Q56 52 48 70', '#8a4a2c', 9)),
  ],
  [top(ears('#5a4a86', '#ff9fc9')), face(whiskers)],
  [pumpkin],
  [right(balloons, -4), top(cap('#8c7bd0', 1))],
  [left(candle), right(candle), top(nightcap('#4b3aa0'))],
  [top(cap('#5c8cf0', 1)), left(coin)],
  [top(cap('#f0503c', -1)), right(coin)],
  [face(singing), sky(note), at(20, 44)(note, -10), top(crown('#ffd9f0', '#f05c9c'))],
  [face(seam), right(needle)],
  [top(turban), left(orb)],
  [top(topHat('#3a3560', '#f0503c')), face(carrot), scarf],
  [top(showerCap), tub],
  [right(bulb, 8, 1.1), top(cap('#ffb52e', 1))],
  [top(helmet('#f0503c')), right(bowl('#fff', '#ffd98a') + sticks)],
  [face(glasses), right(pencil), left(book('#7ad08a'))],
  [frame, face(monocle)],
  [top(captainsHat), face(patch)],
  [mask, corner(slipper), at(122, 146)(slipper)],
  [right(coin, 0, 1.2), left(coin, 0, 0.8), corner(coin, 0, 0.6)],
  [top(bun('#dcd6ea')), right(cactus)],
  [left(clock, 0, 1.1), top(cap('#5fb8a0', -1))],
  [top(quiff, 0, 0.9), right(mirror, 10)],
  [collar, left(bowl('#8c7bd0', '#ff9a5c'))],
  [at(80, 130)(letter, -6, 1.2)],
  [top(headband('#f0503c')), left(fist), right(fist)],
  [top(nightcap('#ff9fc9')), at(122, 40)(snore)],
  [top(pegs)],
  [right(rod), top(cap('#d9b87a', 1))],
  [bush],
  [right(drama, 10, 1.1), top(quiff.replaceAll('#3a2440', '#c9703c'))],
  [top(chefsHat, 0, 0.9), right(ladle, 8)],
  [top(mortarboard), face(beak)],
  [right(broom, 8), left(bone)],
  [left(key, -10, 1.1), top(cap('#3a3560', 1))],
  [top(mushroom)],
  [top(wig), keys],
  [armour],
  [top(ears('#ff8a3c', '#fff', 26)), face(glasses), right(drumstick)],
  [top(veil), left(bouquet)],
  [ice],
  [right(scissors, 10, 1.1), face(moustache('#3a2440'))],
  [top(bun('#8c6bd0')), left(bowl('#5c8cf0', '#fff')), face(glasses)],
  [top(horns)],
  [at(26, 120)(pup, -8), at(130, 120)(pup, 8), top(ears('#7a5236', '#b8865a', 14))],
  [right(lantern, 0, 1.2), sky(circle(0, 0, 4, '#ffe27a') + circle(-90, 10, 3, '#ffe27a'))],
];

/** Pictures by the number of the night. */
export const residents: Readonly<Record<number, Picture>> = Object.fromEntries(
  things.map((worn, n) => [
    n + 1,
    layers(width, height, `<g transform="translate(0 ${above})">${outlined(worn.join(''), 2.5)}</g>`),
  ]),
);
