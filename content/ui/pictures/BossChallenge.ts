import { rowPlate } from '../art/signs';
import { icon, pictures } from '../kit';

export default pictures({ row: rowPlate(false, 120), boss: icon('skull-and-crossbones', 96, 4) });
