/*
 * Fills the task screen: a progress bar with three chests above a list of tasks. The chests get
 * their state from their position, while the list draws `rows`, whose optional fields decide which
 * parts of a cell are visible.
 */
import type { UINode } from '../../src/engine/ui';
import { samples } from '../samples';

/**
 * `points`, `gems` and `rest` may be missing. A row with `rest` shows its countdown in place of
 * the normal box.
 */
const rows = [
  {
    name: 12,
    progress: '7/20',
    look: 'refresh',
    text: 'task_btn_refresh',
    flag: 'limit',
    points: '20',
    gems: '10',
  },
  { name: 22, progress: '', look: 'refresh', text: 'task_btn_refresh', flag: 'limit', rest: '07:59:12' },
  {
    name: 2,
    progress: '1/1',
    look: 'get',
    text: 'task_btn_getReward',
    flag: 'normal',
    points: '20',
    gems: '10',
  },
  { name: 1, progress: '1/1', look: 'get', text: 'task_btn_getAgain', flag: 'normal', gems: '20' },
  {
    name: 3,
    progress: '0/1',
    look: 'disable',
    text: 'task_btn_toBeGet',
    flag: 'normal',
    points: '30',
    gems: '10',
  },
  {
    name: 6,
    progress: '2/5',
    look: 'disable',
    text: 'task_btn_toBeGet',
    flag: 'normal',
    points: '30',
    gems: '10',
  },
  { name: 7, progress: '20/20', look: 'disable', text: 'task_btn_received', flag: 'normal', gems: '30' },
];

export default samples({
  'Task/Task': (view, text) => {
    view.active_txt.text = text('task_active');
    // The bar slides in from the left and is full at x = 0. With 230 of 320 it stands at about
    // -104.9, past the chests at 120 and 210 but short of 300.
    view.progress_img.x = -373 * (1 - 230 / 320);
    view.activeItemBox.children.forEach((chest: UINode, index: number) => {
      const full = index < 2;
      // Names are not checked by the compiler here; a misspelt one gives `undefined`, and the
      // assignment to it throws.
      const part = (name: string) =>
        (chest as unknown as Record<string, UINode & { skin: string; text: string }>)[name]!;
      part('progress_txt').text = String([120, 210, 300][index]);
      part('itemIcon_btn').skin = `Texture/ItemIcon/${[1001, 1002, 1003][index]}.png`;
      part('active_bg').skin = `Task/${full ? 'faguangdikuang' : 'dikuang'}.png`;
      // Chest 0 is finished, chest 1 waits to be opened with a red dot and a turning light, and
      // chest 2 is still covered.
      part('cover_img').visible = index !== 1;
      part('finish_img').visible = index === 0;
      part('redpoint_img').visible = index === 1;
      part('rotate_ani').visible = index === 1;
    });
    view.taskItem_list.renderHandler = (cell, index) => {
      const row = rows[index]!;
      // Decided by the text key, not by `look`: `task_btn_getAgain` has the `get` picture and yet
      // counts as an ad.
      const isAd = ['task_btn_refresh', 'task_btn_getAgain'].includes(row.text);
      cell.taskName_txt.text = text(`task_${row.name}_Name`);
      cell.taskPro_txt.text = row.progress;
      cell.limitFlag_img.skin = `Task/${row.flag}.png`;
      cell.click_btn.skin = `Task/${row.look}.png`;
      cell.btn_txt.text = text(row.text);
      cell.btn_txt.size = isAd ? 26 : 37;
      // A scale of 0 makes the ad sign vanish without touching `visible`.
      cell.adNormal.scaleX = cell.adNormal.scaleY = isAd ? 0.7 : 0;
      cell.lightningIcon_img.visible = cell.activeNum_txt.visible = row.points !== undefined;
      cell.activeNum_txt.text = row.points ?? '';
      cell.diamondNum_txt.text = row.gems ?? '';
      cell.redpoint_img.visible = row.text === 'task_btn_getReward';
      cell.normalBox.visible = !row.rest;
      cell.limitCD_txt.visible = cell.cd_txt.visible = !!row.rest;
      cell.cd_txt.text = row.rest ?? '';
    };
    view.taskItem_list.array = rows;
  },
});
