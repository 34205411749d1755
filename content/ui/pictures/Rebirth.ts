/** The campaign map. */
import { halo, houseIcons, lotus, portal } from '../art/houses';
import { wayside } from '../art/wayside';
import { drawnIcons } from '../drawn';
import { circle, fade, freshId, ink, layers, type Picture, picture, pictures, put, rect, star } from '../kit';

const houses = houseIcons(180);

/** Bosses look out of their realms. */
const realm = (boss: Picture) => layers(150, 150, put(portal(150, false), 0, 0), put(boss, 20, 14, 110));

const steel = fade('#ffffff', '#a9b6f0');
/** Stands on its grip. */
const sword = picture(
  48,
  118,
  [
    steel.def,
    `<path d="M24 5 L34 20 V78 H14 V20Z" fill="${steel.fill}" stroke="${ink}" stroke-width="5" stroke-linejoin="round"/>`,
    '<path d="M24 16 V74" stroke="#7d8ad0" stroke-width="3" stroke-linecap="round"/>',
    `<path d="M5 76 H43 V87 H5Z" fill="#ffc93a" stroke="${ink}" stroke-width="5" stroke-linejoin="round"/>`,
    `<path d="M19 88 H29 V104 H19Z" fill="#a8505a" stroke="${ink}" stroke-width="4"/>`,
    circle(24, 108, 6, '#ffc93a', `stroke="${ink}" stroke-width="4"`),
  ].join(''),
);

/** The next chapter's ground, as it begins. */
const dusk = picture(
  8,
  128,
  '<linearGradient id="dusk" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient><rect width="8" height="128" fill="url(#dusk)"/>',
);

/** Where two blades meet. */
const spark = picture(
  96,
  96,
  `<path d="M48 2 L56 36 L82 14 L62 42 L94 48 L62 54 L82 82 L56 60 L48 94 L40 60 L14 82 L34 54 L2 48 L34 42 L14 14 L40 36Z" fill="#fff6c8"/>${circle(48, 48, 13, '#ffffff')}`,
);

/** Light that falls from the sky on the place where the player goes next. */
function beam(width: number, height: number): Picture {
  const [id, edge] = [freshId(), width * 0.3];
  const stops = [
    [0, 0],
    [0.45, 0.22],
    [0.85, 0.42],
    [1, 0],
  ].map(([place, opacity]) => `<stop offset="${place}" stop-color="#fff0a0" stop-opacity="${opacity}"/>`);
  const cone = (inset: number) =>
    `<path d="M${edge + inset} 0 H${width - edge - inset} L${width - inset} ${height * 0.93} Q${width / 2} ${height * 1.04} ${inset} ${height * 0.93}Z" fill="url(#${id})"/>`;
  return picture(
    width,
    height,
    `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops.join('')}</linearGradient>${[0, 0.05, 0.1, 0.16].map((part) => cone(width * part)).join('')}`,
  );
}

/** An instant photo without anybody on it yet, held by a strip of tape. */
const evening = fade('#8f72f2', '#4b37a8');
const photo = layers(
  200,
  244,
  evening.def,
  rect(12, 26, 180, 214, 8, ink, 'opacity=".22"'),
  rect(10, 20, 180, 214, 8, '#fffdf6'),
  rect(22, 32, 156, 160, 5, evening.fill),
  rect(68, 6, 64, 28, 4, '#ffd66a', 'opacity=".9"'),
);

export default pictures((files) => {
  const bosses = Object.entries(drawnIcons(files, 'role', 112)).filter(([name]) => name.startsWith('Boss_'));
  return {
    ...houses,
    level_1: houses.house_1!,
    flowers: lotus(true, 112),
    hui: lotus(false, 112),
    current: halo(170, 84),
    beam: beam(240, 420),
    photo,
    dusk,
    ...wayside,
    line_point: layers(16, 16, circle(8, 8, 7, ink, 'opacity=".35"'), circle(8, 7, 5.5, '#ffd23c')),
    portal: portal(150),
    sword,
    spark,
    star_1: star(52, true),
    star_2: star(52, false),
    ...Object.fromEntries(bosses.map(([name, boss]) => [name, realm(boss)])),
  };
});
