/*
 * Fills the ghost mode's views: clock, tip, look-back, list of minis, whole screen and result. The
 * clock and list are dressed by fillClock and fillMinis, which serve both their own samples and
 * the whole screen, where the same views appear as children. Flags in the page's query string
 * choose between variants such as a late clock or a lost match; only a flag's presence counts, not
 * its value.
 */
import { writeInQuality } from '../../src/app/utils/write-in-quality';
import { createView, type UINode, type ViewMap } from '../../src/engine/ui';
import { overBattle } from '../battle-ground';
import { samples, type Text } from '../samples';

const minis = [
  'You',
  '小猫咪',
  'WitchOfTheNorth',
  '糖豆',
  'Boo',
  '夜猫子小分队',
  'Max',
  '南瓜',
  'Lulu',
  '阿飘',
];

function fillMinis(view: ViewMap['Ghost/GhostMiniList'], text: Text) {
  view.list_ghostMini.renderHandler = (cell, index) => {
    // Indices 2 and 6 of the ten are shown as caught, the others as alive.
    const isAlive = index % 4 !== 2;
    cell.image_bg.skin = `Ghost/image_di_${isAlive ? 'cunhuo' : 'beizhua'}.png`;
    cell.image_alive.visible = cell.text_alive.visible = isAlive;
    cell.image_die.visible = cell.text_die.visible = !isAlive;
    // Both labels get the name, since only the one matching the state is visible.
    cell.text_alive.text = cell.text_die.text = minis[index]!;
    cell.self_img.visible = index === 0;
    cell.image_chat.visible = index === 1 || index === 5;
    // Each cell gets a line, but only indices 1 and 5 show the bubble, with chat_1_Desc and
    // chat_14_Desc.
    cell.text_chat.text = text(`chat_${index === 1 ? 1 : 14}_Desc`);
  };
  view.list_ghostMini.array = minis;
}

function fillClock(view: ViewMap['Ghost/GhostTime']) {
  // With ?late in the address, dBox replaces mBox; the digits below are set either way.
  const isLate = new URLSearchParams(location.search).has('late');
  view.mBox.visible = !isLate;
  view.dBox.visible = isLate;
  view.m1.skin = 'Ghost/_2.png';
  view.s10.skin = 'Ghost/_4.png';
  view.s1.skin = 'Ghost/_7.png';
}

const rewards = [
  ['666', 2, '1200'],
  ['888', 4, '40'],
  ['clothe_2_3', 3, ''],
  ['20001', 4, '3'],
  ['ring_1_4', 5, ''],
] as const;

export default samples({
  'Ghost/GhostTime': (view) => {
    overBattle(view);
    fillClock(view);
  },
  'Ghost/GhostTip': (view) => {
    overBattle(view);
    view.image_tip.skin = 'Ghost/image_weixian.png';
    view.text_name_1.text = '鬼王';
    view.text_name_2.text = 'WitchOfTheNorth';
  },
  'Ghost/BackLook': (view) => overBattle(view),
  'Ghost/GhostMiniList': (view, text) => {
    overBattle(view);
    fillMinis(view, text);
  },
  // together with the controls that lie below
  'Ghost/GhostUI': (view, text) => {
    const controls = createView('Battle/BattleView');
    const chat = createView('Chat/Chat');
    // The cast relies on the order of the view's children: clock, list, then the look-back part.
    // Reordering them would send the wrong view to the fill functions.
    const [clock, minis, back] = view.children as [
      ViewMap['Ghost/GhostTime'],
      ViewMap['Ghost/GhostMiniList'],
      UINode,
    ];
    // Index 0 puts the controls beneath everything else in the parent, while the chat goes on top.
    // The view must already have a parent here.
    view.parent!.addChildAt(controls, 0);
    view.parent!.addChild(chat);
    for (const part of [controls, chat, ...view.children]) {
      const { adapter } = part as UINode & { adapter: UINode };
      // The margins are added to, not set, so going over the same part twice would shift it twice.
      adapter.top += 60;
      adapter.bottom += 100;
    }
    const { Lv_Exp, kill_remain, image_MessageBg, list_task, BtnAd } = controls;
    for (const part of [Lv_Exp, kill_remain, image_MessageBg, list_task, BtnAd]) part.visible = false;
    for (const [slot, skill] of ['40001', '40002', '40003', '40004'].entries()) {
      // entries() gives a plain number; the cast narrows it so the widget names below type-check.
      const place = slot as 0 | 1 | 2 | 3;
      controls[`SkillBtn_${place}`].skin = `Texture/SkillIcon/${skill}.png`;
      controls[`skill${place}_name`].text = text(`skill_${skill}_Name`);
    }
    controls.SkillBtn_4.visible = false;
    back.visible = new URLSearchParams(location.search).has('looking');
    fillClock(clock);
    fillMinis(minis, text);
    overBattle(view);
  },
  'Ghost/GhostRslt': (view, text) => {
    const isLost = new URLSearchParams(location.search).has('lost');
    view.resTitle_img.skin = `Ghost/open_${isLost ? 'defeat' : 'victory'}.png`;
    // The skin's path comes from the text lookup, so the word image can differ by language.
    view.word_img.skin = text(isLost ? 'Result_lost' : 'Result_won');
    view.roleView_img.skin = 'Texture/Poster/GhostMini.png';
    view.lvNum_txt.text = '24';
    view.expBarNum_txt.text = '340/620';
    view.exp_mask.x = -160;
    view.expNum_txt.text = '+30';
    view.btn_win.visible = !isLost;
    view.btn_lose.visible = isLost;
    view.rewardList.renderHandler = (cell, index) => {
      const [icon, quality, count] = rewards[index]!;
      cell.itemIcon.skin = `Texture/ItemIcon/${icon}.png`;
      cell.quality_bg.skin = `Texture/ItemIcon/bg${quality}.png`;
      cell.num_txt.text = count;
      // An empty count marks gear, which shows a level and a career instead of a number.
      cell.lv_txt.text = count ? '' : 'Lv 12';
      writeInQuality(cell.career_txt, count ? '' : 'All', quality);
      cell.frag_img.visible = index === 3;
    };
    view.rewardList.array = [...rewards];
  },
});
