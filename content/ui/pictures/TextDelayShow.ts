import { drawnIcons } from '../drawn';
import { glow, pictures } from '../kit';

/** All that the story shows: a new player waits for it before anything else. */
export default pictures((files) => {
  const { GhostKing, GhostMini } = drawnIcons(files, 'poster', 300);
  return { moonlight: glow(200, '#cfd8ff'), king: GhostKing!, ghost: GhostMini! };
});
