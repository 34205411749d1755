/*
 * Draws two signs with the same size and edge.
 */
import { icon, pictures } from '../kit';

export default pictures({ warning: icon('warning', 96, 4), stars: icon('sparkles', 96, 4) });
