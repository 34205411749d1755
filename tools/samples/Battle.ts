import { overBattle } from '../battle-ground';
import { showFigure } from '../figure';
import { samples } from '../samples';

export default samples({
  'Battle/BattleView': (view, text) => {
    overBattle(view);
    const query = new URLSearchParams(location.search);
    view.Level.text = '12';
    view.Exp.text = '340/620';
    view.ExpPro.x = -214 * 0.45;
    view.Kill.text = text('canvas_killNum', 7);
    view.Remain.text = text('canvas_residue', 12);
    for (const [slot, skill] of ['1', '30102', '30103', '30201', '40004'].entries()) {
      const place = slot as 0 | 1 | 2 | 3 | 4;
      view[`SkillBtn_${place}`].skin = `Texture/SkillIcon/${skill}.png`;
      view[`skill${place}_name`].text = text(`skill_${skill}_Name`);
    }
    view.SkillBtn_3.gray = true;
    view.mask_1.visible = true;
    view.maskSprite_1.pie(56, 56, 56, -90 + 360 * 0.35, 270);
    const lines = [
      ['Momo', 'Nightowl'],
      ['WitchOfTheNorth', 'PumpkinBoy'],
      ['Max', 'Lulu'],
      ['Princess Boo', 'Max'],
    ];
    view.list_kilMessage.renderHandler = (cell, index) => {
      const [killer, victim] = lines[index]!;
      cell.html_killMes.stroke = 1;
      cell.html_killMes.strokeColor = '#003d5a';
      cell.html_killMes.text = text(
        'BattleKillMsg',
        `<span style='color:#ffe566'>${killer}</span>`,
        `<span style='color:#ff9a8a'>${victim}</span>`,
      );
    };
    view.list_kilMessage.array = lines;
    view.list_task.renderHandler = (cell, index) => {
      cell.image_bg.skin = `Battle/image_zuocerenwu${index ? '1' : ''}.png`;
      cell.text_name.text = text(`task_${[5, 17, 19][index]}_Name`);
      cell.text_progress.text = ['10 / 10 ', '1 / 3 ', '12 / 20 '][index]!;
    };
    view.list_task.array = [0, 1, 2];
    view.SkillChoose.visible = query.has('choose');
    for (const [index, skill] of ['upgrade_mighty_31002', 'skill_53', 'skill_12'].entries()) {
      const place = (index + 1) as 1 | 2 | 3;
      view[`SkillIcon_${place}`].skin = `Texture/SkillIcon/${skill.split('_').at(-1)}.png`;
      view[`SkillName_${place}`].text = text(`${skill}_Name`) + text('SkillChoose_lv', index + 2);
    }
    const start = query.get('start');
    if (start) void showFigure(start, view.drogonBox, 0, Number(query.get('at') ?? 900));
    view.HelpTxt.text = text('SkillChoose.adHp');
    view.HelpTxt.visible = view.HelpBack.visible = query.has('help');
  },
  'Battle/HeroHp': (view, text) => {
    overBattle(view, 240, 560);
    view.HeroName.text = '幽灵女巫';
    view.Level.text = text('lv', 12);
    view.Hp.text = '820/1280';
    view.HpMask.width = 80;
    view.mvp.visible = true;
  },
  'Battle/BoxHp': (view) => overBattle(view, 560, 260),
  'Battle/ArrowItem': (view) => {
    overBattle(view, 300, 300);
    view.Arrow.rotation = 120;
  },
  'Battle/TaskItem': (view, text) => {
    overBattle(view, 20, 300);
    view.text_name.text = text('task_15_Name');
    view.text_progress.text = '2 / 3 ';
  },
  'Battle/killMesageItem': (view, text) => {
    overBattle(view, 340, 300);
    view.html_killMes.text = text('BattleKillMsg', '勇士', '南瓜小子');
  },
  'Battle/DropItemName': (view) => {
    overBattle(view, 200, 500);
    view.html_name.text = '<span style="color:#e0a0ff">幽灵长靴</span>';
  },
});
