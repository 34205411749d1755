import { glow, pictures } from '../kit';

export default pictures({
  moonlight: glow(200, '#cfd8ff'),
});
