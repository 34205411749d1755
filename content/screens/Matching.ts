import type { NodeDesc, SceneDesc } from '../../src/engine/ui/description';
import {
  box,
  figure,
  fullScreen,
  image,
  label,
  list,
  type Props,
  paint,
  part,
  pulse,
  scenes,
  timeline,
  track,
  turningRays,
} from './kit';

const cell = { width: 160, height: 196 };

const title = (y: number) =>
  image('Matching/image_pipeizhong.png', {
    var: 'image_title',
    anchorX: 0.5,
    anchorY: 0.5,
    x: 375,
    y,
    width: 600,
    height: 150,
    touch: 'off',
  });

const players = (y: number, height: number, columns: number, gap: number) =>
  list('list_role', 'Matching/MatchingItem', {
    centerX: 0,
    y,
    width: columns * (cell.width + gap) - gap,
    height,
    columns,
    spaceX: gap,
    spaceY: 12,
    touch: 'off',
  });

/** The rays look the same after a twelfth of a turn, so that the loop has no seam. */
const loop = 2400;
const search = [track('shine', 'rotation', [0, 0], [loop, 30]), ...pulse('image_title', 1.05, loop)];
const bob = (name: string, from: number, to: number) =>
  track(name, 'y', [0, from], [loop / 2, to, 'sineInOut'], [loop, from, 'sineInOut']);

/** The king has a place of his own, with a throne's light behind it. */
const king = (y: number): NodeDesc[] => [
  turningRays('', 560, 375, y + 130, { var: undefined, name: 'shine', alpha: 0.8 }),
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
    image('Texture/toast.png', { centerX: 0, y: 240, width: 230, height: 62 }),
    label('', { var: 'text_GhostKing_name', centerX: 0, y: 241, width: 200, height: 56, size: 36 }),
  ),
];

const versus = (y: number, props: Props = {}) =>
  image('Matching2/versus.png', { centerX: 0, y, width: 130, height: 130, touch: 'off', ...props });

const hunt = (...children: NodeDesc[]): SceneDesc =>
  fullScreen(
    {
      back: 'Loading/loading.png',
      behind: [image('Texture/image_zhezhao.png', { left: 0, right: 0, top: 0, bottom: 0, touch: 'off' })],
      animations: [timeline('ani1', ...search)],
    },
    ...children,
  );

export default scenes('Matching', {
  MatchingPVP: fullScreen(
    {
      animations: [timeline('ani1', ...search, bob('left', 930, 908), bob('right', 912, 934))],
    },
    turningRays('', 1100, 375, 560, { var: undefined, name: 'shine', alpha: 0.35 }),
    title(110),
    players(232, 3 * cell.height + 24, 4, 14),
    figure('Warrior_1', 230, { name: 'left', x: 92, y: 930 }),
    figure('Wizard_1', 230, { name: 'right', x: 428, y: 912 }),
    versus(980),
  ),

  MatchingGhostMini: hunt(title(90), ...king(190), versus(520), players(664, 2 * cell.height + 12, 5, -12)),

  // The player's own side stands below.
  MatchingGhostKing: hunt(title(90), players(190, 2 * cell.height + 12, 5, -12), versus(602), ...king(750)),

  MatchingItem: part(
    { ...cell, touch: 'off' },
    image('Matching/unknown.png', { centerX: 0, y: 0, width: 136, height: 136 }),
    image('Texture/RoleIcon/Warrior_1.png', { var: 'image_icon', centerX: 0, y: 2, width: 126, height: 126 }),
    image('Texture/toast.png', { var: 'nameBg_img', centerX: 0, y: 136, width: 148, height: 46 }),
    label('', {
      var: 'text_name',
      centerX: 0,
      y: 136,
      width: 132,
      height: 44,
      size: 28,
      color: paint.white,
    }),
  ),
});
