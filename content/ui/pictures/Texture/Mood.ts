/** The little ghost in every mood: he feels with the player. */
import { gesture, type Mood } from '../../art/moods';
import { drawnIcons } from '../../drawn';
import { pictures } from '../../kit';

export default pictures((files) =>
  Object.fromEntries(
    Object.entries(drawnIcons(files, 'mood', 300)).map(([mood, ghost]) => [
      mood,
      gesture(mood as Mood, ghost),
    ]),
  ),
);
