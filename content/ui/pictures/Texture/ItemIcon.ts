import { gearIcons } from '../../art/gear';
import { pictures } from '../../kit';

const size = 96;

export default pictures({ ...gearIcons(size) });
