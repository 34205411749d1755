/** What the pictures of skills are made of: a few fat shapes, drawn around 0/0, each about 90 high. */
import { ink } from '../../colours';
import { fade, outlined } from '../../shapes';
import { flat, form } from '../paint';
import { ghostBody } from '../scenery';

/** Moves a piece to its place in a square of 100. */
export const at = (x: number, y: number, svg: string, turn = 0, size = 1, flip = 1): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size * flip} ${size})">${svg}</g>`;

/** A line around each part, so that they stand off from each other and from the ground. */
export const lined = (...parts: string[]): string =>
  parts.map((part) => outlined(flat('M0 0H100V100H0Z', 'none') + part, 3.6)).join('');

/** A shape with soft corners. */
export function plump(path: string, from: string, to = from, round = 6): string {
  const body = fade(from, to);
  return `${body.def}<path d="${path}" fill="${body.fill}" stroke="${body.fill}" stroke-width="${round}" stroke-linejoin="round"/>`;
}

export const ball = (x: number, y: number, r: number, from: string, to = from): string =>
  form(`M${x - r} ${y} a${r} ${r} 0 1 1 ${r * 2} 0 a${r} ${r} 0 1 1 ${-r * 2} 0Z`, from, to);

/** A line of one width with round ends. */
export const band = (path: string, colour: string, width = 8): string =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Points around a middle, far and near by turns. */
export function spikes(count: number, far: number, near: number): string {
  const points = Array.from({ length: count * 2 }, (_, i) => {
    const [angle, reach] = [(i * Math.PI) / count, i % 2 ? near : far];
    return `${(Math.sin(angle) * reach).toFixed(1)} ${(-Math.cos(angle) * reach).toFixed(1)}`;
  });
  return `M${points.join('L')}Z`;
}
/** The same piece several times around a middle. */
export const around = (count: number, svg: string): string =>
  Array.from({ length: count }, (_, i) => at(0, 0, svg, (i * 360) / count)).join('');

export const star = (from = '#fff7a8', to = '#ffb01f'): string => plump(spikes(5, 36, 18), from, to, 10);
export const impact = (from = '#fff7b0', to = '#ffb92e'): string => plump(spikes(9, 45, 27), from, to, 4);

/** Points up, its middle at the guard's height. */
export const sword = (light = '#ffffff', dark = '#a9c0f0', hilt = '#ffc53a'): string =>
  [
    flat('M-13 16 V-32 L0 -48 L13 -32 V16Z', light),
    flat('M0 -48 L13 -32 V16 H0Z', dark),
    flat('M-6 18 H6 V38 H-6Z', '#8a4a3c'),
    plump('M-21 17 H21 V21 H-21Z', hilt),
    ball(0, 40, 8, hilt),
  ].join('');

export const arrow = (head = '#ffffff', shaft = '#c98a4a', feathers = '#ff6a5a'): string =>
  [
    flat('M-5 -20 H5 V34 H-5Z', shaft),
    flat('M-5 16 L-19 28 V46 L0 34 L19 46 V28 L5 16Z', feathers),
    plump('M0 -44 L19 -14 L0 -20 L-19 -14Z', head),
  ].join('');

export const flame = (outer = ['#ffa02e', '#f0401f'], core = ['#fff6a0', '#ffc02e']): string =>
  [
    form(
      'M4 -48 C8 -30 33 -18 33 12 C33 34 18 46 0 46 C-18 46 -33 34 -33 12 C-33 -4 -24 -14 -20 -26 C-12 -22 -10 -14 -9 -8 C-2 -20 -6 -36 4 -48Z',
      outer[0]!,
      outer[1]!,
    ),
    form(
      'M3 -12 C5 0 17 6 17 22 C17 35 9 41 0 41 C-9 41 -17 35 -17 24 C-17 10 0 6 3 -12Z',
      core[0]!,
      core[1]!,
    ),
  ].join('');

export const bolt = (from = '#fffbc0', to = '#ffc01f'): string =>
  plump('M10 -44 L-24 6 H-4 L-12 44 L24 -10 H4Z', from, to, 5);

/** The path of a stroke: thick in its middle, thin at both ends. */
export const sweep = (from = '#ffffff', to = '#a8dcff'): string =>
  form('M-38 30 A46 46 0 0 1 32 -38 A66 66 0 0 0 -38 30Z', from, to);

export const drop = (from: string, to: string): string =>
  form('M0 -44 C8 -22 30 -6 30 14 A30 30 0 0 1 -30 14 C-30 -6 -8 -22 0 -44Z', from, to);

export const heart = (from = '#ff9ab8', to = '#f02f5f'): string =>
  plump('M0 38 C-52 4 -40 -34 -18 -34 C-6 -34 0 -24 0 -18 C0 -24 6 -34 18 -34 C40 -34 52 4 0 38Z', from, to);

/** What makes something better. */
export const plus = (): string =>
  plump('M-5 -16 H5 V-5 H16 V5 H5 V16 H-5 V5 H-16 V-5 H-5Z', '#d6ff9a', '#5fd03f');

export const cloud = (from = '#ffffff', to = '#c4d6ff'): string =>
  form('M-28 24 A18 18 0 0 1 -30 -11 A20 20 0 0 1 2 -24 A18 18 0 0 1 30 -10 A17 17 0 0 1 28 24Z', from, to);

/** What moves fast leaves lines behind it; these lead to the right. */
export const rush = (colour = '#ffffff'): string =>
  band('M-18 -18 H10', colour) + band('M-30 0 H6', colour) + band('M-16 18 H10', colour);

/** Half of a ring with an arrow's head, clockwise over the top. */
export const turning = (colour = '#ffffff', r = 38): string =>
  band(`M${-r} 4 A${r} ${r} 0 0 1 ${r * 0.8} ${-r * 0.6}`, colour, 9) +
  at(r * 0.86, -r * 0.5, plump('M-13 -3 H13 L0 14Z', colour, colour, 4), -28);

type Mood = 'happy' | 'sly' | 'loud' | 'asleep' | 'none';
const eyes = (dx: number, dy: number, rx: number, ry: number) =>
  [-dx, dx].map((x) => `<ellipse cx="${x}" cy="${dy}" rx="${rx}" ry="${ry}" fill="${ink}"/>`).join('');
const moods: Record<Mood, string> = {
  happy: eyes(14, -5, 6.5, 10) + flat('M-9 12 Q0 24 9 12Z', ink),
  sly: flat('M-25 -14 L-5 -4 Q-8 6 -16 5 Q-25 2 -25 -14Z M25 -14 L5 -4 Q8 6 16 5 Q25 2 25 -14Z', ink),
  loud: `${eyes(15, -12, 6.5, 9)}<ellipse cx="0" cy="15" rx="12" ry="15" fill="${ink}"/>${flat('M-7 22 Q0 14 7 22 Q0 32 -7 22Z', '#ff7a9c')}`,
  asleep: band('M-22 -4 Q-14 4 -7 -4 M7 -4 Q14 4 22 -4', ink, 5),
  none: '',
};
/** The game's ghost, with a face that can be read from afar. */
export const spirit = (mood: Mood = 'happy', from = '#ffffff', to = '#b4c2ff'): string =>
  `<g transform="translate(-50 -50)">${form(ghostBody, from, to)}</g>${moods[mood]}`;

/** A feather that stands on its quill. */
export const plume = (from: string, to: string, tip: string, quill: string): string =>
  [
    band('M0 30 V47', quill, 6),
    form(
      'M0 34 Q-20 26 -18 8 L-11 6 L-20 -2 Q-20 -34 6 -48 Q24 -26 18 2 L10 4 L17 10 Q14 30 0 34Z',
      from,
      to,
    ),
    flat('M6 -48 Q20 -34 20 -15 Q4 -27 -14 -21 Q-9 -41 6 -48Z', tip),
    band('M0 34 Q-3 4 4 -26', quill, 4),
  ].join('');

/** The left wing; its root is in the middle. */
export const wing = (from = '#ffffff', to = '#b8fff0'): string =>
  form(
    'M0 12 Q-4 -10 -14 -16 Q-32 -20 -44 -38 Q-46 -16 -36 -8 Q-42 -6 -42 -4 Q-36 8 -26 8 Q-28 14 -24 16 Q-12 22 0 12Z',
    from,
    to,
  );
export const wings = (from?: string, to?: string): string =>
  wing(from, to) + at(0, 0, wing(from, to), 0, 1, -1);

export const boot = (leather: [string, string], cuff: string) =>
  [
    plump('M-16 -30 H10 V4 Q34 6 34 24 H-16Z', leather[0], leather[1]),
    plump('M-18 -34 H12 V-24 H-18Z', cuff),
    plump('M-18 25 H36 V30 H-18Z', '#5a3350'),
  ].join('');

export const alarm = [
  band('M-20 30 L-28 42 M20 30 L28 42', '#ff7a5a', 9),
  ball(-24, -28, 12, '#ffe27a', '#ffad1f') + ball(24, -28, 12, '#ffe27a', '#ffad1f'),
  ball(0, 4, 34, '#ff9a7a', '#e03a3f') + ball(0, 4, 24, '#ffffff'),
  band('M0 -12 V5 L12 12', ink, 6),
].join('');

export const fangs = [
  plump('M-38 -16 Q-20 -30 0 -20 Q20 -30 38 -16 Q34 24 0 28 Q-34 24 -38 -16Z', '#ff5a6a', '#b8183f'),
  flat('M-30 -11 Q0 -19 30 -11 Q26 16 0 19 Q-26 16 -30 -11Z', '#4a0a2a'),
  flat('M-25 -13 L-7 -15 L-15 16Z M25 -13 L7 -15 L15 16Z', '#ffffff'),
].join('');
