/*
 * Describes a winged chest in two sizes: a small one that flutters, and a large one in a popup
 * with a list of rewards and a button to get them. Both take their wings from the same helper.
 * Tracks find their nodes by name, so whoever renames a wing or the chest has to rename its track
 * as well.
 */
import {
  image,
  itemFrame,
  label,
  list,
  part,
  popup,
  rays,
  scenes,
  timeline,
  track,
  videoButton,
} from './kit';

/**
 * The anchor lies on the edge that joins the chest, so turning and mirroring both happen about
 * that joint. With side -1 the left wing at x 104 reaches out to -6, and with side 1 the right one
 * at 216 reaches to 326.
 */
const wing = (name: string, x: number, side: 1 | -1, y = 130, size = 110) =>
  image('FlyBox/wing.png', {
    name,
    anchorX: 0,
    anchorY: 0.8,
    x,
    y,
    width: size,
    height: size,
    scaleX: side,
    touch: 'off',
  });

/**
 * The first and last keys of ani1 agree, so it can repeat without a jump, and the rotations have
 * opposite signs because the wings mirror each other. In the popup, three cells of 146 with two
 * gaps of 39 fill the list's 516 exactly.
 */
export default scenes('FlyBox', {
  // A chest that flutters through the air until somebody taps it.
  FlyBox: {
    ...part(
      { width: 320, height: 240, touch: 'on' },
      rays(320, 160, 120, { alpha: 0.7 }),
      wing('left', 104, -1),
      wing('right', 216, 1),
      image('FlyBox/box.png', { name: 'chest', x: 80, y: 46, width: 160, height: 160, touch: 'off' }),
    ),
    animations: [
      timeline(
        'ani1',
        track('left', 'rotation', [0, 24], [180, -20, 'sineInOut'], [360, 24, 'sineInOut']),
        track('right', 'rotation', [0, -24], [180, 20, 'sineInOut'], [360, -24, 'sineInOut']),
        track('chest', 'y', [0, 46], [180, 38, 'sineInOut'], [360, 46, 'sineInOut']),
      ),
    ],
  },

  FlyBoxView: popup(
    {
      width: 640,
      height: 800,
      paper: 'violet',
      title: { textKey: 'FlyBox_title' },
      ribbon: '_yellow',
      close: 'btn_close',
    },
    rays(600, 320, 220),
    wing('left', 236, -1, 216, 170),
    wing('right', 404, 1, 216, 170),
    image('FlyBox/box.png', { name: 'chest', x: 200, y: 92, width: 240, height: 240, touch: 'off' }),
    label({
      textKey: 'FlyBox_words',
      x: 40,
      y: 346,
      width: 560,
      height: 46,
      size: 32,
    }),
    image('Texture/well_dark.png', { x: 40, y: 408, width: 560, height: 182, touch: 'off' }),
    list('rewardList', 'FlyBox/FlyBoxItem', {
      x: 62,
      y: 426,
      width: 516,
      height: 146,
      direction: 'horizontal',
      spaceX: 39,
    }),
    videoButton(
      { var: 'btn_get', centerX: 0, bottom: 50, width: 380, height: 116 },
      { textKey: 'Reward_get', size: 46 },
    ),
  ),

  FlyBoxItem: part(
    { width: 146, height: 146 },
    itemFrame(
      146,
      { frame: 'bg', icon: 'icon' },
      {},
      label('', {
        var: 'count_txt',
        x: 8,
        y: 100,
        width: 126,
        height: 40,
        size: 32,
        align: 'right',
        touch: 'off',
      }),
    ),
  ),
});
