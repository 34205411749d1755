/*
 * Registers the WeaponSkin group with an empty set of scenes.
 */
import { scenes } from './kit';

export default scenes('WeaponSkin', {});
