import { trophy } from '../art/entries';
import { medal, rowPlate } from '../art/signs';
import { pictures } from '../kit';

export default pictures({
  '1': medal(1, 68),
  '2': medal(2, 68),
  '3': medal(3, 68),
  own: rowPlate(true),
  other: rowPlate(false),
  trophy: trophy(120),
});
