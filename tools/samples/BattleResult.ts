import { writeInQuality } from '../../src/app/utils/write-in-quality';
import { createView, type UINode, type ViewMap } from '../../src/engine/ui';
import { overBattle } from '../battle-ground';
import { samples, type Text } from '../samples';

const isLost = () => new URLSearchParams(location.search).has('lost');

type Cell = ViewMap['BattleResult/BattleRsltItem'];
type Loot = readonly [icon: string, quality: number, count?: string, level?: number];

function fill(cell: Cell, [icon, quality, count = '', level]: Loot, text: Text) {
  cell.itemBG_img.skin = `Texture/ItemIcon/bg${quality}.png`;
  cell.itemIcon_img.skin = `Texture/ItemIcon/${icon}.png`;
  cell.itemNum_txt.text = count;
  cell.text_level.text = level ? text('lv', level) : '';
  writeInQuality(cell.career_txt, level ? text('Warrior') : '', quality);
}

function addRewards(box: UINode, text: Text) {
  const rewards: Loot[] = [
    ['666', 1, isLost() ? '1.2K' : '128.6K'],
    ['888', 1, isLost() ? '12' : '4'],
  ];
  for (const reward of rewards) fill(box.addChild(createView('BattleResult/BattleRsltItem')), reward, text);
}

function showOutcome(
  view: ViewMap['BattleResult/BattleRslt'] | ViewMap['BattleResult/BattleRsltRebirth'],
  text: Text,
) {
  view.resTitle_img.skin = `BattleRes/${isLost() ? 'defeat' : 'victory'}.png`;
  view.word_img.skin = text(isLost() ? 'Result_lost' : 'Result_won');
  view.roleView_img.skin = 'Texture/Poster/Wizard_1.png';
  view.rank_img.visible = view.mvpIcon_img.visible = !isLost();
  view.expRate_txt.visible = false;
  view.lvNum_txt.text = '24';
  view.expBarNum_txt.text = '340/620';
  view.expPro_img.x = -160;
  view.expNum_txt.text = isLost() ? '+12' : '+77';
  addRewards(view.normalRes_box, text);
}

function showDan(view: ViewMap['BattleResult/BattleRsltDan'], text: Text) {
  view.danIcon_img.skin = 'Dan/duanwei8.png';
  view.dan_txt.width = 500;
  view.dan_txt.text = text('dan_34_Name');
  view.dan_txt.x = view.danstar_box.x - view.dan_txt.contentWidth / 2;
  for (let i = 0; i < 5; i++) {
    const star = view.danstar_box.addChild(createView('BattleResult/BattleRsltDanStar'));
    star.danStar_img.gray = i > 2;
    star.centerX = (i * 2 - 4) * 20;
  }
}

const loot: Loot[] = [
  ['666', 2, '128.6K'],
  ['888', 4, '20'],
  ['clothe_1_3', 4, '', 12],
  ['10025', 5, '', 25],
  ['rune_3_3', 3, '2'],
  ['ring_2_2', 2, '', 8],
];

const fighters = [
  ['WitchOfTheNorth', 5],
  ['勇士', 3],
  ['Princess Boo', 3],
  ['夜猫子小分队', 2],
  ['南瓜小子', 1],
  ['Max', 1],
  ['糖豆', 0],
  ['阿飘', 0],
  ['Lulu', 0],
  ['小猫咪', 0],
] as const;

export default samples({
  'BattleResult/BattleRslt': (view, text) => {
    showOutcome(view, text);
    showDan(view.danView as ViewMap['BattleResult/BattleRsltDan'], text);
    (view.boxView as ViewMap['BattleResult/BattleRsltBox']).chestPro_img.width = 75;
    const next = view.danRes_box.addChild(createView('Reward/RewardItem'));
    next.itemIcon.skin = 'Texture/ItemIcon/10018.png';
    next.quality_bg.skin = 'Texture/ItemIcon/bg4.png';
    next.num_txt.text = '2';
    next.frag_img.visible = next.lock_img.visible = next.image_quality.visible = false;
    view.danRequire_txt.text = text('BattleResultReward_getDan', text('dan_35_OriName'));
    if (isLost()) {
      view.double_btn.visible = false;
      view.normal_btn.centerX = 0;
    }
  },
  'BattleResult/BattleRsltRebirth': (view, text) => {
    showOutcome(view, text);
    view.text_rule.visible = isLost();
    for (const way of ['continue', 'toLobby', 'again', 'addFighting'] as const) {
      view[`text_${way}`].text = text(`BattleResultRebirth_${way}`);
      view[`btn_${way}`].visible = isLost() === (way === 'again' || way === 'addFighting');
    }
  },
  'BattleResult/BattleRsltRank': (view, text) => {
    overBattle(view);
    view.list.renderHandler = (cell, index) => {
      const [name, kills] = fighters[index]!;
      cell.bg.skin = `BattleRank/tiao${index === 1 ? 1 : 4}.png`;
      cell.rankIcon.visible = index < 3;
      cell.rankIcon.skin = `BattleRank/${Math.min(index + 1, 3)}.png`;
      cell.rankTxt.text = index < 3 ? '' : String(index + 1);
      cell.name_txt.text = name;
      cell.kill_txt.text = String(kills);
    };
    view.list.array = [...fighters];
    const isEmpty = isLost();
    view.rewardList.visible = !isEmpty;
    view.none_txt.visible = isEmpty;
    view.btnGroup.space = isEmpty ? 0 : 50;
    view.double_btn.scaleX = isEmpty ? 0 : 1;
    view.rewardList.renderHandler = (cell, index) => fill(cell, loot[index]!, text);
    view.rewardList.array = loot;
  },
  'BattleResult/DanChange': (view, text) => {
    overBattle(view);
    view.danName.text = text('dan_31_Name');
    view.formerStep.text = 'I';
    view.step.text = 'II';
    view.danIcon_img.skin = 'Dan/duanwei8.png';
    view.large.skin = 'Texture/Prize/duanwei8.png';
  },
  'BattleResult/PlunderView': (view) => overBattle(view),
});
