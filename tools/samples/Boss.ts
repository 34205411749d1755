/*
 * Fills four boss views with fixed sample data, so each can be shown without a running fight. Each
 * entry of the table handed to samples is keyed by a view's name and gets the view, plus a text
 * lookup where it needs one. The players table feeds both the damage board and the result list, so
 * its order is the ranking in both.
 */
import { overBattle } from '../battle-ground';
import { samples } from '../samples';

const players = [
  ['WitchOfTheNorth', '128640'],
  ['南瓜小子', '98220'],
  ['勇士', '87310'],
  ['Princess Boo', '65002'],
  ['夜猫子小分队', '43180'],
  ['Max', '21400'],
  ['糖豆', '9800'],
] as const;

export default samples({
  'Boss/BossUI': (view, text) => {
    overBattle(view);
    view.image_bossIcon.skin = 'Boss/Boss_7.png';
    view.image_hpMask.width = 380;
    view.text_bossHp.text = '128600/200000';
    view.text_boxCD.text = text('BOSS_Box_CD', 42);
    // Six rows are filled although players holds seven; the literal tuple lets the template keys
    // below be type-checked.
    for (const place of [0, 1, 2, 3, 4, 5] as const) {
      const [name, damage] = players[place];
      // Names are cut to six characters, so the first row reads "1. WitchO".
      view[`text_name_${place}`].text = `${place + 1}. ${name.slice(0, 6)}`;
      view[`text_damage_${place}`].text = damage;
    }
    view.text_nameMe.text = '8. WitchOfTheNorth';
    view.text_damageMe.text = '4200';
  },
  'Boss/BossName': (view, text) => {
    overBattle(view);
    // the longest of all
    view.text_name.text = text('role_242_Name');
    view.text_about.text = text('role_221_Desc');
  },
  'Boss/KillBossTip': (view) => {
    overBattle(view);
    view.text_killName.text = 'WitchOfTheNorth';
  },
  'Boss/BossResult': (view) => {
    overBattle(view);
    view.list.renderHandler = (cell, index) => {
      const [name, damage] = players[index]!;
      cell.bg.skin = `Boss/tiao${index === 2 ? 1 : 4}.png`;
      cell.rankIcon.visible = index < 3;
      // Rows past the third hide this icon, and the clamp keeps their path at NO3.
      cell.rankIcon.skin = `Boss/NO${Math.min(index + 1, 3)}.png`;
      cell.rankTxt.text = index < 3 ? '' : String(index + 1);
      cell.name_txt.text = name;
      cell.dmg_txt.text = damage;
    };
    view.list.array = [...players];
    view.rewardList.renderHandler = (cell, index) => {
      cell.itemBG_img.skin = `Texture/ItemIcon/bg${(index % 5) + 1}.png`;
      cell.itemIcon_img.skin = `Texture/ItemIcon/${[1001, 1003, 666, 888, 10031][index]}.png`;
      // The first and last prizes carry no count; the last shows a level instead.
      cell.itemNum_txt.text = ['', '3', '1200', '40', ''][index]!;
      cell.text_level.text = index === 4 ? 'Lv 12' : '';
      cell.career_txt.text = '';
    };
    view.rewardList.array = [1, 2, 3, 4, 5];
  },
});
