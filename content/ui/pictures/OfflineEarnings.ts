import { heap } from '../art/heap';
import { coin, count, gem, icon, pictures } from '../kit';

export default pictures({
  ...Object.fromEntries(
    [2, 3, 4, 5, 6].map((times) => [times, count(`x${times}`, 92, times < 5 ? 'yellow' : 'red', 132)]),
  ),
  coins: heap(coin(70), 190, 3),
  gems: heap(gem(70), 190, 2),
  moon: icon('crescent-moon', 120),
});
