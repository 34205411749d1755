/** Loaded before all others: the game's name and the few things that the loading screens show. */
import { swords } from '../art/emblems';
import { ghost } from '../art/scenery';
import { ink, layers, pictures, put, skins } from '../kit';
import { fade, freshId } from '../shapes';

/** The name on an arch; its O is a ghost. */
export function title() {
  const curve = freshId();
  const second = freshId();
  const [top, low] = [fade('#ffffff', '#c9b8ff'), fade(skins.yellow.top, '#ff9a1f')];
  const words = (text: string, path: string, size: number, fill: string) => {
    const at = (more: string, dy = 0) =>
      `<text transform="translate(0 ${dy})" font-family="Ghost Round" font-size="${size}" text-anchor="middle" letter-spacing="4" ${more}><textPath href="#${path}" startOffset="50%">${text}</textPath></text>`;
    const line = (width: number, colour: string) =>
      `fill="${colour}" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round"`;
    return (
      at(line(44, ink), 12) +
      at(line(44, ink)) +
      at(line(24, skins.violet.low), 5) +
      at(line(10, ink), 4) +
      at(`fill="${fill}"`)
    );
  };
  return layers(
    620,
    300,
    top.def + low.def,
    `<path id="${curve}" d="M30 166 Q310 86 590 166" fill="none"/><path id="${second}" d="M30 274 Q310 226 590 274" fill="none"/>`,
    words('GHOST', curve, 142, top.fill),
    put(ghost(122), 264, 12),
    words('ARENA', second, 112, low.fill),
  );
}

export default pictures({ title: title(), swords: swords(260), ghost: ghost(104) });
