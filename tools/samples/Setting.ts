/*
 * Gives the settings screen a device line, a prompt and two ticked boxes, and the service screen
 * an address.
 */
import { samples } from '../samples';

export default samples({
  'Setting/Setting': (view, text) => {
    view.text_deviceID.text = 'deviceID:7f3a-91bc-04de-55a1-c2';
    view.Input_code.prompt = text('Setting_InputTips');
    view.check_music.selected = true;
    view.check_sound.selected = true;
  },
  'Setting/Service': (view) => {
    view.text_email.text = 'hello@ghost.example';
  },
});
