/*
 * Lays out a screen with two lists that share one place, and the rows that fill them. Two tabs
 * stand for the lists; the second list and its button start hidden. The lists name their rows by
 * path, such as 'BattleModel/LevelItem', so a row's key below cannot change alone.
 */
import {
  box,
  button,
  caption,
  closeButton,
  fullScreen,
  html,
  image,
  jumpingTitle,
  label,
  lightLine,
  list,
  type Props,
  paint,
  part,
  pictureButton,
  popIn,
  scenes,
  timeline,
  track,
  usualStage,
  whole,
} from './kit';

/**
 * Both kinds of row take this size and the lists take its width, so a row always fills its list
 * from side to side.
 */
const row = { width: 690, height: 256 };

/**
 * Tabs 290 wide start every 300: the first covers 0 to 290, the second 300 to 590, exactly the
 * width of the tab bar.
 */
const tab = (index: number) => ({
  kind: 'check' as const,
  var: `item${index}`,
  skin: 'Texture/tab_off.png',
  x: index * 300,
  width: 290,
  height: 92,
  size: 36,
  font: 'TitleFont',
  stroke: 7,
  strokeColor: paint.ink,
});

/**
 * Where the lists rest and where their rise ends. They start at 319, overshoot to 243 after 220 ms
 * and settle at 249 after 300 ms; with separate numbers a list would jump.
 */
const top = 249;
/**
 * The props come last, so a caller can override any of the defaults.
 */
const rows = (name: string, cell: string, props: Props = {}) =>
  list(name, cell, { x: 30, width: row.width, top, bottom: 120, spaceY: 11, ...props });

/** The list that is shown rises a little when the tab changes. */
const rise = (name: string) => [
  track(name, 'y', [0, top + 70], [220, top - 6, 'quadOut'], [300, top, 'quadInOut']),
  track(name, 'alpha', [0, 0], [200, 1]),
];

/**
 * In LevelItem the button is only as large as its picture, at 20, 16. The box inside it starts at
 * -20, -16 with the size of the row, and so spreads its touch over the whole row.
 */
export default scenes('BattleModel', {
  BattleModel: fullScreen(
    {
      animations: [
        timeline('ani1', ...rise('LevelList'), ...rise('CareerList')),
        timeline('ani2', ...popIn('title')),
      ],
    },
    usualStage(
      jumpingTitle(62, 480, { textKey: 'BattleModel_title' }, '_yellow'),
      {
        kind: 'tab',
        var: 'tab',
        x: 80,
        y: 144,
        width: 590,
        height: 92,
        children: [tab(0), tab(1)],
      },
      image('Texture/panel_dark.png', { left: 6, right: 6, top: 228, bottom: 96, touch: 'off' }),
      rows('LevelList', 'BattleModel/LevelItem'),
      rows('CareerList', 'BattleModel/CareerItem', { visible: false }),
      // tells something, and leads nowhere
      button(
        'violet',
        { var: 'btn_dan', skin: 'Texture/badge.png', centerX: 0, bottom: 0, width: 560 },
        image('Texture/star.png', { x: 26, centerY: -5, width: 60, height: 60, touch: 'off' }),
        caption({ textKey: 'BattleModel_dan', var: 'text_dan', left: 92, right: 28, size: 32 }),
      ),
      button(
        'blue',
        { var: 'btn_career', centerX: 0, bottom: 0, width: 340, visible: false },
        caption({ textKey: 'BattleModel_career' }),
      ),
      closeButton('btn_close', { right: 12, top: 12 }),
    ),
  ),

  // The whole row belongs to its button.
  LevelItem: part(
    { ...row, touch: 'through' },
    image('Texture/panel_cream.png', { ...whole, touch: 'off' }),
    pictureButton(
      'BattleModel/battle_1.png',
      { var: 'btn', x: 20, y: 16, width: 310, height: 217 },
      box({ x: -20, y: -16, ...row, touch: 'on' }),
    ),
    image('Texture/ribbon.png', { x: 340, y: 26, width: 330, height: 96, touch: 'off' }),
    // Holds its own width, whatever is asked of it.
    html('', {
      var: 'html_tips',
      left: 404,
      right: 82,
      y: 38,
      height: 54,
      size: 32,
      align: 'center',
      touch: 'off',
    }),
    image('Texture/well.png', { x: 352, y: 136, width: 306, height: 80, touch: 'off' }),
    image('BattleModel/people.png', { x: 376, y: 140, width: 72, height: 72, touch: 'off' }),
    label('', {
      var: 'text_num',
      x: 458,
      y: 146,
      width: 188,
      height: 60,
      size: 38,
      ...lightLine,
      align: 'left',
      touch: 'off',
    }),
    image(
      'BattleModel/shade.png',
      { var: 'lock', x: 20, y: 16, width: 310, height: 217, touch: 'off' },
      image('Texture/lock.png', { centerX: 0, centerY: -4, width: 104, height: 104 }),
    ),
  ),

  CareerItem: part(
    { ...row, touch: 'through' },
    pictureButton('BattleModel/career_1.png', { var: 'btn', x: 0, y: 0, ...row }),
  ),
});
