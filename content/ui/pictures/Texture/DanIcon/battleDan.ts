/*
 * Names the rank pictures of `rankIcons`, drawn here at size 56.
 */
import { rankIcons } from '../../../art/rank';
import { pictures } from '../../../kit';

export default pictures(rankIcons(56));
