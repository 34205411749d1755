/*
 * Draws the portal to a boss and its sign.
 */
import { portal } from '../art/houses';
import { icon, pictures } from '../kit';

export default pictures({ lair: portal(320), boss: icon('skull-and-crossbones', 96, 4) });
