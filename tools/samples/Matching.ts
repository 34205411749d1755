/*
 * Fills the three matchmaking views from one table of ten heroes. Each passes through fillList for
 * its role list, and the two ghost views then set the king's name and colour themselves.
 */
import type { ViewMap } from '../../src/engine/ui';
import { samples } from '../samples';

const heroes = [
  ['Warrior_1', '勇士'],
  ['Wizard_1', 'Wit...'],
  ['Archer_4', '小猫咪...'],
  ['Warrior_5', ''],
  ['Warrior_3', 'Boo'],
  ['Archer_1', ''],
  ['Wizard_3', '糖豆'],
  ['Warrior_2', '夜猫子...'],
  ['Archer_2', ''],
  ['Wizard_2', 'Max...'],
] as const;

type Room = ViewMap['Matching/MatchingPVP'];
/**
 * Only list_role is asked for, so views of different types can be passed in.
 */
function fillList({ list_role }: Pick<Room, 'list_role'>, isGhost: boolean) {
  list_role.renderHandler = (cell, index) => {
    const [icon, name] = heroes[index]!;
    cell.image_icon.skin = `Texture/RoleIcon/${isGhost ? 'GhostMini' : icon}.png`;
    cell.text_name.text = name;
    // The first row stands out in red with an outline; the rest are grey without one.
    cell.text_name.color = index ? '#bcbdbd' : '#ff0000';
    cell.text_name.stroke = index ? 0 : 5;
    // An empty name stands for a seat not yet taken: icon, name and background are hidden, which
    // leaves seven of ten visible.
    cell.image_icon.visible = cell.text_name.visible = cell.nameBg_img.visible = name !== '';
  };
  list_role.array = [...heroes];
}

export default samples({
  'Matching/MatchingPVP': (view) => fillList(view, false),
  'Matching/MatchingGhostKing': (view) => {
    fillList(view, true);
    view.image_title.skin = 'Matching/image_pipeichenggong.png';
    view.text_GhostKing_name.text = 'You';
    view.text_GhostKing_name.color = '#ff0000';
    view.text_GhostKing_name.stroke = 5;
  },
  'Matching/MatchingGhostMini': (view) => {
    fillList(view, true);
    view.text_GhostKing_name.text = '鬼王';
    view.text_GhostKing_name.color = '#bcbdbd';
  },
});
