/** What makes a shop: the roof of its stall, seals on its goods. */
import { ink } from '../colours';
import { type Picture, picture } from '../picture';
import { fade } from '../shapes';

const cloths = [
  ['#ff8fc0', '#e8407f'],
  ['#fffaf0', '#ffdcb8'],
] as const;

/** Two stripes of a cloth roof. Pieces side by side make a roof of any length. */
export function awning(width = 150, height = 150): Picture {
  const stripe = width / 2;
  const fold = height - 46;
  const stripes = cloths.map(([light, main], i) => {
    const body = fade(light, main);
    const x = i * stripe;
    const lap = `M${x} ${fold - 8} H${x + stripe} V${fold + 6} A${stripe / 2} 30 0 0 1 ${x} ${fold + 6}Z`;
    return [
      body.def,
      `<path d="${lap}" transform="translate(0 9)" fill="${ink}" opacity=".35"/>`,
      `<path d="${lap}" fill="${main}" stroke="${ink}" stroke-width="5"/>`,
      `<path d="M${x} 5 H${x + stripe} V${fold} H${x}Z" fill="${body.fill}"/>`,
      `<path d="M${x} ${fold - 12} H${x + stripe} V${fold} H${x}Z" fill="${ink}" opacity=".14"/>`,
    ].join('');
  });
  const line = (y: number) => `<path d="M0 ${y} H${width}" stroke="${ink}" stroke-width="5"/>`;
  return picture(
    width,
    height,
    `${stripes.join('')}<path d="M0 9 H${width} V22 H0Z" fill="#fff" opacity=".35"/>${line(4)}${line(fold)}`,
  );
}
