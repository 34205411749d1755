/** The little ghost in every mood: he feels with the player. */
import { ghostMoods } from '../../art/moods';
import { drawnIcons } from '../../drawn';
import { pictures } from '../../kit';

export default pictures((files) => ghostMoods(drawnIcons(files, 'mood', 300)));
