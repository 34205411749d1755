import { chests, openChest } from '../art/treasure';
import { pictures } from '../kit';

export default pictures({ box: openChest(chests['1004']!, 220) });
