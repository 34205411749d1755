/*
 * Describes the screens shown while a match is being put together: one for a fight between
 * players, two for a hunt, and the small card that the player list repeats. Helpers take a height,
 * so the same title, list and king stand in a different order on each screen. The looping timeline
 * finds its pictures by name, so each screen must contain a 'shine' and an 'image_title'.
 */
import type { NodeDesc, SceneDesc } from '../../src/engine/ui/description';
import {
  box,
  figure,
  fullScreen,
  image,
  label,
  lightLine,
  list,
  middle,
  part,
  pulse,
  rays,
  scenes,
  timeline,
  town,
  track,
  usualStage,
  whole,
} from './kit';

const cell = { width: 142, height: 190 };
/**
 * Cell and gap give the list its size: 5 * (142 + 4) - 4 = 726 wide, and two rows make 2 * 190 +
 * 14 = 394 high. MatchingItem spreads the same cell, so the two stay in step.
 */
const [columns, gap] = [5, 4];

const title = (y: number) =>
  image('Matching/image_pipeizhong.png', {
    var: 'image_title',
    ...middle,
    x: 375,
    y,
    width: 600,
    height: 150,
    touch: 'off',
  });

const players = (y: number) =>
  list('list_role', 'Matching/MatchingItem', {
    centerX: 0,
    y,
    width: columns * (cell.width + gap) - gap,
    height: 2 * cell.height + 14,
    columns,
    spaceX: gap,
    spaceY: 14,
    touch: 'off',
  });

/** The rays look the same after a twelfth of a turn, so that the loop has no seam. */
const loop = 2400;
/**
 * 'shine' is the name that the rays carry, and the pulse runs over the same loop. A bob ends where
 * it began, so it has no jump either; its first number must equal the y of its figure, as with 744
 * for 'left'.
 */
const search = [track('shine', 'rotation', [0, 0], [loop, 30]), ...pulse('image_title', 1.05, loop)];
const bob = (name: string, from: number, to: number) =>
  track(name, 'y', [0, from], [loop / 2, to, 'sineInOut'], [loop, from, 'sineInOut']);

/** The king has a place of his own, with a throne's light behind it. */
const king = (y: number): NodeDesc[] => [
  rays(560, 375, y + 130, { name: 'shine', alpha: 0.8 }),
  box(
    { centerX: 0, y, width: 300, height: 320, touch: 'off' },
    image('Matching/throne.png', { centerX: 0, y: 0, width: 260, height: 260 }),
    image('Texture/RoleIcon/guiwang.png', {
      var: 'image_GhostKingIcon',
      centerX: 0,
      y: 24,
      width: 204,
      height: 204,
    }),
    image('Matching/name.png', { centerX: 0, y: 240, width: 240, height: 66 }),
    label('', {
      var: 'text_GhostKing_name',
      centerX: 0,
      y: 242,
      width: 210,
      height: 56,
      size: 40,
      ...lightLine,
      stroke: 0,
    }),
  ),
];

const versus = (y: number) =>
  image('Matching2/versus.png', { centerX: 0, y, width: 130, height: 130, touch: 'off' });

/**
 * The rays are not added here: the king among the children brings them. With king(216) his box
 * ends at 536, the sign takes 556 to 686 and the players begin at 712.
 */
const hunt = (...children: NodeDesc[]): SceneDesc =>
  fullScreen(
    {
      back: '',
      behind: [town({ touch: 'on' }), image('Texture/image_zhezhao.png', { ...whole, touch: 'off' })],
      animations: [timeline('ani1', ...search)],
    },
    usualStage(...children),
  );

/** The battle is drawn behind them already: what its first pictures take long for is over when it appears. */
export default scenes('Matching', {
  MatchingPVP: fullScreen(
    {
      opaque: false,
      animations: [timeline('ani1', ...search, bob('left', 744, 718), bob('right', 720, 746))],
    },
    usualStage(
      rays(1100, 375, 560, { name: 'shine', alpha: 0.35 }),
      title(90),
      players(276),
      figure('Warrior_1', 340, { name: 'left', x: 24, y: 744 }),
      figure('Wizard_1', 340, { name: 'right', x: 386, y: 720 }),
      versus(860),
    ),
  ),

  MatchingGhostMini: hunt(title(70), ...king(216), versus(556), players(712)),

  // The player's own side stands below.
  MatchingGhostKing: hunt(title(70), players(236), versus(660), ...king(806)),

  MatchingItem: part(
    { ...cell, touch: 'off' },
    image('Matching/unknown.png', { centerX: 0, y: 0, width: 134, height: 134 }),
    image('Texture/RoleIcon/Warrior_1.png', { var: 'image_icon', centerX: 0, y: 2, width: 126, height: 126 }),
    image('Matching/name.png', { var: 'nameBg_img', centerX: 0, y: 134, width: 140, height: 52 }),
    label('', {
      var: 'text_name',
      centerX: 0,
      y: 136,
      width: 124,
      height: 44,
      size: 31,
      ...lightLine,
      stroke: 0,
    }),
  ),
});
