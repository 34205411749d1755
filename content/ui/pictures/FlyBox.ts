import { chest, chests } from '../art/treasure';
import { icon, pictures } from '../kit';

export default pictures({
  box: chest(chests[1009]!, 180),
  wing: icon('wing', 110, 4),
});
