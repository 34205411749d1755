import { glow, pictures, sign } from '../kit';

export default pictures({
  moonlight: glow(200, '#cfd8ff'),
  quill: sign('feather', 72, '#fff', 4),
});
