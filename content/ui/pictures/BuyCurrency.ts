/*
 * Piles up coins and gems alike, so both heaps match.
 */
import { heap } from '../art/heap';
import { coin, gem, pictures } from '../kit';

export default pictures({
  coins: heap(coin(112), 380, 4),
  gems: heap(gem(112), 380, 4),
});
