/** All scenes of the game by their paths. */
import type { Scenes } from './kit';

export const allScenes: Scenes = {};
