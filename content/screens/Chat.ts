/*
 * Lays out the chat of the run: a round button and, 10 above it, a panel of ready lines that
 * starts hidden until code shows it.
 */
import { fullScreen, image, label, list, paint, part, pictureButton, scenes } from './kit';

/**
 * Size of one line, from which the list is reckoned: two columns and a gap make 674, four rows and
 * three gaps of 6 make 354. With 22 on either side the width fills the panel's 718, so a wider
 * line needs a wider panel.
 */
const line = { width: 334, height: 84 };

export default scenes('Chat', {
  // All eight lines lie open, so that nobody has to scroll on the run.
  Chat: fullScreen(
    { back: '' },
    image(
      'Texture/panel_dark.png',
      { var: 'image_listBg', left: 16, bottom: 556, width: 718, height: 412, touch: 'on', visible: false },
      list('list_chat', 'Chat/ChatItem', {
        x: 22,
        y: 22,
        width: 2 * line.width + 6,
        height: 4 * line.height + 18,
        columns: 2,
        spaceX: 6,
        spaceY: 6,
      }),
    ),
    pictureButton(
      'Texture/round_violet.png',
      { var: 'btn_chat', left: 16, bottom: 446, width: 100, height: 100 },
      image('Ghost/chat.png', { centerX: 0, centerY: -6, width: 66, height: 66, touch: 'off' }),
    ),
  ),

  ChatItem: part(
    { ...line, touch: 'through' },
    pictureButton(
      'Texture/panel_cream.png',
      { var: 'btn_chat', x: 0, y: 0, ...line },
      label('', {
        var: 'text_chat',
        left: 22,
        right: 22,
        top: 10,
        bottom: 20,
        size: 28,
        color: paint.paper,
        stroke: 0,
        wrap: true,
        touch: 'off',
      }),
    ),
  ),
});
