/** Heroes and ghosts from head to foot; they present offers and prizes. */
import { drawnIcons } from '../../drawn';
import { pictures } from '../../kit';

export default pictures((files) => drawnIcons(files, 'poster', 300));
