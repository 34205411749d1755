import { box, button, caption, friend, image, type Props, paint, popup, scenes, whole, words } from './kit';

const toggle = (name: string, textKey: string, y: number) =>
  box(
    { x: 40, y, width: 540, height: 96, touch: 'through' },
    image('Texture/well.png', { ...whole, touch: 'off' }),
    image(`Setting/${name}.png`, { x: 22, centerY: 0, width: 60, height: 60, touch: 'off' }),
    words({ textKey, var: `text_${name}`, x: 104, centerY: 0, width: 250, height: 60, size: 34 }),
    {
      kind: 'check',
      var: `check_${name}`,
      skin: 'Setting/toggle_off.png',
      right: 12,
      centerY: 0,
      width: 150,
      height: 92,
      touch: 'on',
    },
  );

/** A smaller way out of the window, with its sign before the words. */
const way = (name: string, icon: string, textKey: string, props: Props) =>
  button(
    'violet',
    { var: name, width: 262, height: 92, ...props },
    image(`Setting/${icon}.png`, { x: 18, centerY: -5, width: 50, height: 50, touch: 'off' }),
    caption({ textKey, left: 74, right: 14, size: 28 }),
  );

export default scenes('Setting', {
  Setting: popup(
    {
      width: 620,
      height: 806,
      title: { textKey: 'Setting_title' },
      close: 'btn_close',
      behind: [friend('wave', 230, { x: 195, y: -180 })],
    },
    toggle('music', 'setting_music', 92),
    toggle('sound', 'setting_sound', 202),
    toggle('shake', 'Setting_shake', 312),
    box(
      { var: 'box_exchange', x: 40, y: 436, width: 540, height: 96, touch: 'through' },
      {
        kind: 'input',
        var: 'Input_code',
        skin: 'Texture/well.png',
        x: 0,
        y: 4,
        width: 356,
        height: 88,
        font: 'TitleFont',
        size: 30,
        color: paint.paper,
        maxChars: 20,
      },
      button(
        'yellow',
        { var: 'btn_exchange', right: 0, y: 2, width: 170, height: 92 },
        caption({ textKey: 'Setting_exchange', size: 32 }),
      ),
    ),
    way('btn_privacy', 'privacy', 'Setting_privacy', { x: 40, y: 566 }),
    way('btn_service', 'service', 'Setting_service', { x: 318, y: 566 }),
    words('', {
      var: 'text_deviceID',
      left: 40,
      right: 40,
      bottom: 100,
      height: 36,
      size: 23,
      align: 'center',
      color: paint.quiet,
    }),
    // their licence wants the makers to be named where players can see it; credits.txt says the rest
    words('Icons: Lorc, Delapouite, Guard13007, Lucas, game-icons.net', {
      left: 90,
      right: 90,
      bottom: 38,
      height: 58,
      size: 23,
      align: 'center',
      wrap: true,
      color: paint.quiet,
    }),
  ),

  Service: popup(
    { width: 600, height: 620, title: { textKey: 'Setting_service' }, close: 'btn_close' },
    image('Setting/mail.png', { centerX: 0, y: 84, width: 150, height: 150, touch: 'off' }),
    words({
      textKey: 'Service_emailDes',
      var: 'text_tip',
      left: 40,
      right: 40,
      y: 248,
      height: 46,
      size: 30,
      align: 'center',
    }),
    image('Texture/well.png', { x: 40, y: 306, width: 520, height: 84, touch: 'off' }),
    words('', { var: 'text_email', left: 60, right: 60, y: 314, height: 66, size: 32, align: 'center' }),
    way('btn_privacy', 'privacy', 'Setting_privacy', { x: 40, bottom: 58, width: 252 }),
    button(
      'green',
      { var: 'btn_copy', right: 40, bottom: 58, width: 252 },
      image('Setting/copy.png', { x: 18, centerY: -5, width: 50, height: 50, touch: 'off' }),
      caption({ textKey: 'Service_copy', left: 74, size: 32 }),
    ),
  ),
});
