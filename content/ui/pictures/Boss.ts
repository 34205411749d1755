/** Boss battles; the bosses are named as their roles. */
import { swords } from '../art/emblems';
import { medal, rowPlate } from '../art/signs';
import { drawnIcons } from '../drawn';
import { barBack, barFill, circle, icon, ink, layers, pictures, rect, skins } from '../kit';

/**
 * Only roles whose names begin with `Boss_` are taken, under those names; they come first, so a
 * fixed key of the same name would win. In the portrait each smaller disc covers the one before,
 * leaving rings of 5 ink, 6 red and 3 ink around a disc of radius 40. The corners of `mine`, 10
 * round, fit inside its borders.
 */
export default pictures((files) => ({
  ...Object.fromEntries(
    Object.entries(drawnIcons(files, 'role', 112)).filter(([name]) => name.startsWith('Boss_')),
  ),
  NO1: medal(1, 68),
  NO2: medal(2, 68),
  NO3: medal(3, 68),
  tiao1: rowPlate(true),
  tiao4: rowPlate(false),
  hp_back: barBack(46),
  hp: barFill('red', 36),
  damage: swords(52),
  skull: icon('skull', 104, 5),
  portrait: layers(
    116,
    116,
    circle(58, 60, 54, ink, 'opacity=".3"'),
    circle(58, 57, 54, ink),
    circle(58, 57, 49, skins.red.low),
    circle(58, 57, 43, ink),
    circle(58, 57, 40, '#4a2a6e'),
  ),
  ranking: {
    ...layers(
      80,
      80,
      rect(0, 0, 80, 80, 20, ink, 'opacity=".75"'),
      rect(2, 2, 76, 76, 18, 'none', 'stroke="#8f74e0" stroke-width="4"'),
    ),
    slice: [26, 26, 26, 26],
  },
  mine: { ...layers(48, 28, rect(0, 0, 48, 28, 10, skins.violet.low)), slice: [12, 14, 12, 14] },
}));
