/*
 * Names the pictures of one screen: three buttons that differ in colour, two emblems on round
 * grounds, two slots and a bolt.
 */
import { energy } from '../art/emblems';
import { list } from '../art/entries';
import { alarmClock } from '../art/seeking';
import { button, on, pictures, round, slot } from '../kit';

export default pictures({
  get: button('green'),
  refresh: button('blue'),
  disable: button('grey'),
  limit: on(round('pink', 84), alarmClock(58)),
  normal: on(round('violet', 84), list(54)),
  dikuang: slot('night', 100, 100),
  faguangdikuang: slot('yellow', 100, 100),
  bolt: energy(110),
});
