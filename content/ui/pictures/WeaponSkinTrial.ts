/*
 * Two bar fills for one screen, yellow and blue.
 */
import { barFill, pictures } from '../kit';

export default pictures({ image_manjindu: barFill('yellow'), image_jindutiao1: barFill('blue') });
