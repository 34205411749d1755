/*
 * Fills the campaign map and its parts: whole map, single chapter, level place, realm, reward and
 * story dialog. The map's list calls fillChapter for each chapter, which dresses the land and then
 * hands its sixteen places to fillLevel and its four realms to fillRealm. The samples for single
 * parts call the same functions with a fixed place, so a part looks alike alone and on the map.
 * Progress comes from current, whichever chapter is drawn.
 */
import { writeInQuality } from '../../src/app/utils/write-in-quality';
import { dressChapter } from '../../src/battle/mode/campaign/dress-chapter';
import { shade } from '../../src/battle/mode/campaign/way-line';
import type { ViewMap } from '../../src/engine/ui';
import { samples, type Text } from '../samples';

/** How far the player has come: houses stand at every fourth place, with flowers between them. */
const current = 9;
const houses = ['house_1', 'house_2', 'house_3', 'castle'];
const prizes = [
  ['999', 2],
  ['666', 2],
  ['888', 4],
  ['1002', 3],
  ['clothe_1_2', 3],
  ['head_2_2', 4],
] as const;

function fillLevel(cell: ViewMap['Rebirth/LevelItem'], place: number, text: Text) {
  // Places 1, 5, 9 and 13 are houses.
  const isHouse = place % 4 === 1;
  const [isDone, isCurrent] = [place < current, place === current];
  // Whole only for houses: place 5 gives 1, hence house_2. Other places give fractions, so each
  // use is guarded by isHouse.
  const house = (place - 1) / 4;
  // Every fourth place is hidden, which leaves two flowers between one house and the next.
  cell.visible = place % 4 !== 0;
  cell.image_nameBg.visible = isHouse;
  cell.image_nameBg.skin = `Texture/${isCurrent ? 'tag' : 'badge'}.png`;
  cell.html_name.text = isHouse ? text(`house_${house + 1}_Name`) : '';
  cell.btn_dan.visible = isHouse;
  // The flag is true for places still ahead, such as the castle at 13.
  shade(cell.btn_dan, !isDone && !isCurrent);
  if (isHouse) cell.btn_dan.skin = `Rebirth/${houses[house]}.png`;
  cell.btn_flowers.visible = !isHouse;
  cell.btn_flowers.skin = `Rebirth/${isDone || isCurrent ? 'flowers' : 'hui'}.png`;
  cell.image_light.visible = cell.finish_dan.visible = cell.finish_flowers.visible = isDone;
  cell.image_beam.visible = cell.image_current.visible = cell.image_hander.visible = isCurrent;
}

function fillRealm(cell: ViewMap['Rebirth/MiJingItem'], place: number, text: Text) {
  cell.btn_mijing.skin = `Rebirth/Boss_${place}.png`;
  cell.text_freeCount.text = text('Rebirth_freeCount', 2);
}

/** `?chapter=3` shows the third one's land. */
const chapter = Number(new URLSearchParams(location.search).get('chapter') ?? 1);

function fillChapter(cell: ViewMap['Rebirth/Chapter'], text: Text, number = chapter) {
  dressChapter(cell, number);
  for (let place = 1; place <= 16; place++)
    fillLevel(cell[`levelItem_${place}` as 'levelItem_1'], place, text);
  for (const place of [1, 2, 3, 4] as const) fillRealm(cell[`MiJing_${place}`], place, text);
}

function fillPrize(cell: ViewMap['Rebirth/RewardItem'], place: number, text: Text) {
  const [icon, quality] = prizes[place]!;
  // Gear is told by position: the last two prizes are the equipment, so new entries must keep gear
  // after index 3.
  const isGear = place > 3;
  cell.icon.skin = `Texture/ItemIcon/${icon}.png`;
  cell.bg.skin = `Texture/ItemIcon/bg${quality}.png`;
  writeInQuality(cell.career_txt, isGear ? text('Warrior') : '', quality);
  cell.text_lv.text = isGear ? text('lv', 12) : '';
}

export default samples({
  'Rebirth/Rebirth': (view, text) => {
    // The chapter is worked out from the index and must agree with the array below: with
    // ?chapter=3, index 0 draws 4 and index 1 draws 3.
    view.List.renderHandler = (cell, index) => fillChapter(cell, text, chapter + 1 - index);
    view.List.array = [chapter + 1, chapter];
  },
  'Rebirth/Chapter': (view, text) => fillChapter(view, text),
  'Rebirth/LevelItem': (view, text) => fillLevel(view, 5, text),
  'Rebirth/MiJingItem': (view, text) => fillRealm(view, 1, text),
  'Rebirth/RewardItem': (view, text) => fillPrize(view, 4, text),
  'Rebirth/StoryDialog': (view, text) => {
    view.title_txt.text = text('chapter_1_Title');
    view.text_name.text = text('house_5_RName');
    view.text_docs.text = text('house_5_Decs');
    view.text_target.text = text('house_mini_Target');
    view.text_tips.text = text('house_mini_Tips_6');
    for (const star of [4, 5] as const) view[`image_star_${star}`].skin = 'Rebirth/star_2.png';
    view.rewardList.renderHandler = (cell, index) => fillPrize(cell, index, text);
    view.rewardList.array = [...prizes];
  },
});
