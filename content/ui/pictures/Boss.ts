/** Boss battles; the bosses are named as their roles. */
import { medal, rowPlate } from '../art/signs';
import { drawnIcons } from '../drawn';
import { barBack, barFill, pictures } from '../kit';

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
}));
