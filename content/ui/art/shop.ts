/** The striped cloth over a shop's stall. */
import { ink } from '../colours';
import { type Picture, picture } from '../picture';
import { fade } from '../shapes';

const cloths = [fade('#ff8fc0', '#e8407f'), fade('#fffaf0', '#ffdcb8')] as const;
const laps = ['#e8407f', '#ffdcb8'] as const;
const stripe = 75;

export function awning(width: number, height: number): Picture {
  const fold = height - 46;
  const lap = `V${fold + 6} a${stripe / 2} 30 0 0 1 ${-stripe} 0Z`;
  const stripes = Array.from({ length: width / stripe }, (_, i) => {
    const x = i * stripe;
    const hem = `M${x} ${fold - 8} h${stripe} ${lap}`;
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
