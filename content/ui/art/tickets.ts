/** Paper slips that let a player in: their colour and their sign say where. */
import { ink } from '../colours';
import { sign } from '../icons';
import { type Picture, put, sized } from '../picture';
import { flat, form, stroke } from './paint';
import { drawn } from './treasure';
import { smallWheel } from './wheel';

/** A skull as round as all heads of the game. */
export const skull = (size: number): Picture =>
  sized(
    size,
    [
      form(
        'M50 6 Q92 6 92 46 Q92 62 78 68 V84 Q78 94 68 94 H32 Q22 94 22 84 V68 Q8 62 8 46 Q8 6 50 6Z',
        '#ffffff',
        '#e0d8f4',
      ),
      `<ellipse cx="32" cy="47" rx="13" ry="15" fill="${ink}"/><ellipse cx="68" cy="47" rx="13" ry="15" fill="${ink}"/>`,
      flat('M50 60 L42 72 H58Z', ink),
      stroke('M41 82 V94 M59 82 V94', ink, 6),
    ].join(''),
  );

const shape = 'M6 24 H94 V40 A10 10 0 0 0 94 60 V76 H6 V60 A10 10 0 0 0 6 40Z';
const ticket = (above: Picture, from: string, to: string, size: number): Picture =>
  drawn(
    size,
    `<g transform="rotate(-12 50 50)">${form(shape, from, to)}${stroke('M24 30 V70', '#fff', 3.5, 0.75)}${put(above, 60 - above.width / 2, 50 - above.height / 2)}</g>`,
    0.9,
  );

export const bossTicket = (size: number) => ticket(skull(38), '#ff9a7a', '#d92b3a', size);
export const wheelTicket = (size: number) => ticket(smallWheel(42), '#ffb0d4', '#e8407f', size);
export const videoTicket = (size: number) =>
  ticket(sign('play-button', 42, '#fff', 2.6), '#ffe98a', '#f0951a', size);
