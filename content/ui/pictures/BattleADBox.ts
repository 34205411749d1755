import { chests, openChest } from '../art/treasure';
import { pictures, rays } from '../kit';

export default pictures({ box: openChest(chests['1004']!, 220), light: rays(360) });
