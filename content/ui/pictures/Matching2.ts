import { swords } from '../art/emblems';
import { pictures } from '../kit';

export default pictures({ versus: swords(140) });
