import { panel, pictures } from '../kit';

export default pictures({ day_1: panel('yellow'), day_2: panel('blue'), day_3: panel('pink') });
