/*
 * Describes the screen on which a player learns whether he plays the king or one of the minis. Two
 * cards slide in from the sides towards the word between them; below lie the picture to draw from,
 * the result, the buttons and a whirl that leads on. Many of these share the same area and start
 * hidden, so the code behind the screen decides which of them show at each stage.
 */
import type { NodeDesc } from '../../src/engine/ui/description';
import {
  adIcon,
  box,
  button,
  caption,
  fullScreen,
  image,
  jumpingTitle,
  label,
  middle,
  paint,
  pictureButton,
  popIn,
  pulse,
  scenes,
  timeline,
  track,
  usualStage,
} from './kit';

const card = { width: 300, height: 360 };

/**
 * Centres of the two cards. They add up to 750, so the cards lie symmetrically about x 375, where
 * the VS stands, with 122 between their edges.
 */
const [king, mini] = [164, 586];

/**
 * Builds the names from who: King gives image_ghostKing_name and image_selectGhostKing. The box
 * itself is called just King or Mini, and this is the name the arrive tracks look for. The frame
 * has the card's size and stays hidden until that side is selected.
 */
const side = (who: 'King' | 'Mini', picture: string, x: number): NodeDesc =>
  box(
    { name: who, ...middle, x, y: 290, ...card, touch: 'off' },
    image(`GhostRandom/${picture}_1.png`, { var: `image_ghost${who}_name`, ...card }),
    image('GhostRandom/frame.png', { var: `image_selectGhost${who}`, ...card, visible: false }),
  );

/** The code turns the sheets of the whirl against each other. */
const whirl = (name: string, picture: string): NodeDesc =>
  image(`GhostRandom/${picture}.png`, {
    var: name,
    ...middle,
    x: 130,
    y: 130,
    width: 236,
    height: 236,
    touch: 'off',
  });

/**
 * Overshoots by a twentieth of the way and then settles. The king goes from -170 to 164 + 334 *
 * 0.05 = 180.7 and back to 164; for the mini the difference is negative, so he passes 586 to the
 * left, down to 569.3. At -170 the card's right edge is at -20, outside the stage.
 */
const arrive = (name: string, from: number, to: number) =>
  track(name, 'x', [0, from], [420, to + (to - from) * 0.05, 'quadOut'], [540, to, 'quadInOut']);

/**
 * The glow is shifted by half its size, so its centre lies on the origin of qian_box and stays
 * there when the box is scaled by 1.5. The buttons again_btn and ad_btn share one place and both
 * start hidden; show one at a time. The sheets of the whirl are 236 wide and centred at 130, the
 * middle of their button of 260.
 */
export default scenes('GhostRandom', {
  GhostRandom: fullScreen(
    {
      back: 'Texture/bg2.png',
      animations: [
        timeline('ani1', ...pulse('rd_btn', 1.05, 1200)),
        timeline('ani2', ...pulse('enter', 1.12, 1000)),
        timeline(
          'ani3',
          ...popIn('title'),
          ...popIn('versus', 380),
          arrive('King', -170, king),
          arrive('Mini', 920, mini),
        ),
      ],
    },
    usualStage(
      jumpingTitle(56, 540, { textKey: 'GhostRandom_title' }),
      side('King', 'image_guiwang', king),
      side('Mini', 'image_xiaogui', mini),
      label('VS', {
        name: 'versus',
        ...middle,
        x: 375,
        y: 236,
        width: 130,
        height: 110,
        size: 76,
        color: paint.gold,
        touch: 'off',
      }),
      box(
        { var: 'qian_box', x: 375, y: 760, scaleX: 1.5, scaleY: 1.5, touch: 'off' },
        image('Texture/glow.png', { x: -230, y: -180, width: 460, height: 360 }),
      ),
      pictureButton('', { var: 'btn_qian', centerX: 0, y: 540, width: 400, height: 400 }),
      label('', {
        var: 'result',
        centerX: 0,
        y: 694,
        width: 690,
        height: 56,
        size: 38,
        color: paint.gold,
        touch: 'off',
      }),
      button(
        'yellow',
        { var: 'rd_btn', ...middle, x: 375, y: 1060, width: 380, height: 124 },
        caption({ textKey: 'Duomaomao_select', var: 'rd_txt', size: 50 }),
      ),
      pictureButton(
        'GhostRandom/abyss.png',
        { var: 'xuanwo_btn', centerX: 0, y: 756, width: 260, height: 260, visible: false },
        whirl('xuanwoEff_bgbg', 'whirl_slow'),
        whirl('xuanwoEff_bg', 'whirl'),
        whirl('xuanwoEff_img', 'whirl_fast'),
        label({
          textKey: 'GhostRandom_enter',
          name: 'enter',
          ...middle,
          x: 130,
          y: 130,
          width: 200,
          height: 80,
          size: 52,
          touch: 'off',
        }),
      ),
      box(
        { var: 'btn_group', centerX: 0, y: 1030, width: 420, height: 144, touch: 'through' },
        label('', { var: 'count_txt', x: 0, y: 0, width: 420, height: 40, size: 28, touch: 'off' }),
        button(
          'green',
          { var: 'again_btn', centerX: 0, y: 44, width: 330, height: 100, visible: false },
          caption('', { var: 'text_again', size: 36 }),
        ),
        button(
          'yellow',
          { var: 'ad_btn', centerX: 0, y: 44, width: 360, height: 100, visible: false },
          adIcon({ x: 28, centerY: -6, width: 54, height: 54 }),
          caption('', { var: 'ad_txt', left: 88, size: 36 }),
        ),
      ),
      image('Texture/hand.png', {
        var: 'hand',
        x: 490,
        y: 1066,
        width: 100,
        height: 100,
        visible: false,
      }),
    ),
  ),
});
