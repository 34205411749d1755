import { icon, pictures } from '../kit';

export default pictures({ versus: icon('crossed-swords', 140, 5) });
