/** What a shop's stall is made of. */
import { ink } from '../colours';
import { type Picture, picture, sized } from '../picture';
import { fade, rect } from '../shapes';
import { ghostBody } from './scenery';

/**
 * Made once, when the module loads, so all awnings carry the same two definitions.
 */
const cloths = [fade('#ff8fc0', '#e8407f'), fade('#fffaf0', '#ffdcb8')] as const;
const laps = ['#e8407f', '#ffdcb8'] as const;
/**
 * Only whole stripes are drawn, so a width should be a multiple of 75: 300 gives four, and 320
 * gives four as well, with the cloth ending at 300.
 */
const stripe = 75;

/** The striped cloth over it. */
export function awning(width: number, height: number): Picture {
  // The 46 below the fold hold the laps: an arc that starts 6 lower and is 30 deep, and its shadow
  // 9 further down. At height 200 the fold is at 154, the laps end at 190 and the shadow at 199.
  const fold = height - 46;
  const lap = `V${fold + 6} a${stripe / 2} 30 0 0 1 ${-stripe} 0Z`;
  const stripes = Array.from({ length: width / stripe }, (_, i) => {
    const x = i * stripe;
    const hem = `M${x} ${fold - 8} h${stripe} ${lap}`;
    // The cloth comes last because it reaches down to the fold and hides the lap's upper outline,
    // which lies 8 higher.
    return [
      `<path d="${hem}" transform="translate(0 9)" fill="${ink}" opacity=".35"/>`,
      `<path d="${hem}" fill="${laps[i % 2]}" stroke="${ink}" stroke-width="5"/>`,
      `<path d="M${x} 5 h${stripe} V${fold} h${-stripe}Z" fill="${cloths[i % 2]!.fill}"/>`,
    ].join('');
  });
  const across = (from: number, to: number, fill: string, opacity: number) =>
    `<path d="M0 ${from} H${width} V${to} H0Z" fill="${fill}" opacity="${opacity}"/>`;
  return picture(
    width,
    height,
    [
      ...cloths.map(({ def }) => def),
      ...stripes,
      across(fold - 12, fold, ink, 0.14),
      across(9, 22, '#fff', 0.35),
      across(2, 7, ink, 1),
      across(fold - 2, fold + 3, ink, 1),
    ].join(''),
  );
}

/** The counter's boards, which can be stretched sideways. */
export function counter(width: number, height: number): Picture {
  const [top, front] = [fade('#ffc98a', '#e08f4e'), fade('#b8683c', '#7a3f3a')];
  const edge = 30;
  const seam = (y: number) =>
    rect(0, y, width, 4, 0, ink, 'opacity=".45"') + rect(0, y + 4, width, 3, 0, '#fff', 'opacity=".14"');
  return picture(
    width,
    height,
    [
      top.def,
      front.def,
      rect(0, 0, width, height, 0, ink),
      rect(0, 5, width, edge, 0, top.fill),
      rect(0, 9, width, 5, 0, '#fff', 'opacity=".45"'),
      rect(0, edge + 10, width, height, 0, front.fill),
      rect(0, edge + 10, width, 12, 0, ink, 'opacity=".35"'),
      ...[0.62, 0.94].map((part) => seam(height * part)),
    ].join(''),
    [20, 10, 20, 10],
  );
}

/** A ghost cut into the counter's wood. */
export const carving = (size: number): Picture => {
  const eyes = [36, 64].map((x) => `<ellipse cx="${x}" cy="46" rx="6" ry="9" fill="#b8683c"/>`).join('');
  // The light copy lies 4 lower and under the dark one, so only a thin rim of it shows, like the
  // lit edge of a cut.
  return sized(
    size,
    `<path d="${ghostBody}" transform="translate(0 4)" fill="#d98a55"/><path d="${ghostBody}" fill="#5c2c33"/>${eyes}`,
  );
};
