/*
 * Describes the scenes used across the game: the currency counters, a toast, two dialogs and two
 * loading screens. Each entry is data built from kit parts, and the names given as var are how
 * other code fills texts, attaches handlers or moves the loading bar. The places of the loading
 * title and bar come from loading-places, so they are changed there and not here. Only
 * BattleLoading brings its own animation, whose tracks find their targets by name.
 */
import { barPlace, titlePlace } from '../ui/loading-places';
import {
  box,
  button,
  caption,
  closeButton,
  counter,
  friend,
  html,
  image,
  label,
  middle,
  part,
  popup,
  pulse,
  scenes,
  slidingFill,
  timeline,
  town,
  track,
  whole,
  words,
} from './kit';

/** The long way that the loading bar's fill slides; the update loop moves it by this many pixels. */
const loadingBar = 391;

/**
 * Order matters where objects are spread: CurrencyView sets kind after part, so 'scene' wins over
 * a kind from part, and the loading screens put 750 by 1334 after whole for the same reason. In
 * LoadingView the fill is given the offset -loadingBar, so it starts 391 pixels to the left and
 * has that far to slide. In BattleLoading, ani1 refers to 'swords' and 'words', which must equal
 * the name of the picture and the label; the label fades from 1 to 0.55 at 400 and is back at 1 at
 * 800, so a repeat shows no jump.
 */
export default scenes('common', {
  CurrencyView: {
    ...part(
      { width: 500, height: 88, touch: 'through' },
      counter('coinTxt', 'coin', 'buyCoin', { x: 20, y: 18, width: 210 }),
      counter('diamondTxt', 'gem', 'buyDiamond', { x: 270, y: 18, width: 210 }),
    ),
    kind: 'scene',
  },

  ToastItem: part(
    { width: 750, height: 86, touch: 'off' },
    image('Texture/toast.png', { var: 'back', centerX: 0, width: 370, height: 86 }),
    label('', { var: 'tips', left: 50, right: 50, top: 6, bottom: 6, size: 30, wrap: true }),
  ),

  AlertView: popup(
    { kind: 'dialog', width: 620, height: 420, title: { textKey: 'Alert_title' } },
    words('', {
      var: 'content',
      left: 56,
      right: 56,
      top: 90,
      bottom: 150,
      size: 30,
      align: 'center',
      wrap: true,
    }),
    button(
      'green',
      { var: 'btnConfirm', centerX: 0, bottom: 40, width: 260 },
      caption({ textKey: 'Alert_confirm' }),
    ),
    closeButton('btnClose', { right: -22, top: -26 }),
  ),

  BackTips: popup(
    { width: 620, height: 400, behind: [friend('cry', 250, { x: 185, y: -190 })] },
    words({
      textKey: 'BackTips_tips',
      var: 'text_tips',
      left: 56,
      right: 56,
      top: 60,
      bottom: 160,
      size: 34,
      align: 'center',
      wrap: true,
    }),
    button(
      'pink',
      { var: 'btn_yes', left: 56, bottom: 44, width: 236 },
      caption({ textKey: 'BackTips_yes', var: 'text_yes' }),
    ),
    button(
      'green',
      { var: 'btn_no', right: 56, bottom: 44, width: 236 },
      caption({ textKey: 'BackTips_no', var: 'text_no' }),
    ),
  ),

  LoadingView: {
    ...part(
      { ...whole, width: 750, height: 1334, touch: 'on' },
      town(),
      image('Loading/title.png', { var: 'title_img', centerX: 0, ...titlePlace }),
      // Stands on the bar.
      box({ var: 'figure', centerX: 0, bottom: 258, width: 0, height: 0 }),
      // Frames the bar and the text below it.
      box(
        { var: 'tips', centerX: 0, bottom: 74, width: 640, height: 272 },
        image('Texture/panel_dark.png', { ...whole, alpha: 0.8 }),
        label('提示', { var: 'text_tipsTitle', left: 40, right: 40, top: 22, height: 50, size: 38 }),
      ),
      box(
        { var: 'sprite_pro', centerX: 0, ...barPlace },
        image('Texture/bar_back.png', whole),
        slidingFill('pro', 'yellow', { x: 12, y: 9, width: loadingBar, height: 30 }, -loadingBar),
      ),
      html('', {
        var: 'tipsTxt',
        centerX: 0,
        bottom: 120,
        width: 500,
        height: 76,
        size: 28,
        leading: 5,
        wrap: true,
      }),
    ),
  },

  BattleLoading: {
    ...part(
      { ...whole, width: 750, height: 1334, touch: 'on' },
      town(),
      image('Loading/swords.png', {
        name: 'swords',
        ...middle,
        x: 375,
        y: 600,
        width: 260,
        height: 260,
      }),
      image('Texture/ribbon.png', { centerX: 0, y: 768, width: 540, height: 112 }),
      label({
        textKey: 'Loading_battle',
        name: 'words',
        centerX: 0,
        y: 782,
        width: 380,
        height: 66,
        size: 44,
      }),
    ),
    animations: [
      timeline('ani1', ...pulse('swords', 1.12, 800), track('words', 'alpha', [0, 1], [400, 0.55], [800, 1])),
    ],
  },
});
