import { samples } from '../samples';

const numberColours = ['#6b8820', '#7c42cb', '#972108'];

export default samples({
  'BattleModel/BattleModel': (view, text) => {
    const query = new URLSearchParams(location.search);
    const isCareer = query.has('career');
    const isLocked = (index: number) => index === 2 && !query.has('open');
    if (query.has('open')) view.text_dan.text = text('BattleModel_allOpen');
    view.item0.text = text('BattleModelBattle');
    view.item1.text = text('BattleModelCareerBattle');
    view.tab.selectedIndex = isCareer ? 1 : 0;
    view.LevelList.visible = view.btn_dan.visible = !isCareer;
    view.CareerList.visible = view.btn_career.visible = isCareer;
    view.LevelList.renderHandler = (cell, index) => {
      cell.btn.skin = `BattleModel/battle_${index + 1}.png`;
      cell.lock.visible = isLocked(index);
      cell.text_num.text = text('BattleModel_count', 10);
      cell.text_num.color = numberColours[index]!;
      Object.assign(cell.html_tips, { font: 'TitleFont', size: 30, stroke: 3, width: 40 });
      cell.html_tips.text = text(
        isLocked(index) ? 'IOChallenge_3_UnlockDesc' : `IOChallengeConfig_${index + 1}_Name`,
      );
    };
    view.LevelList.array = [1, 2, 3];
    view.CareerList.renderHandler = (cell, index) => {
      cell.btn.skin = `BattleModel/career_${index + 1}.png`;
    };
    view.CareerList.array = [1, 2, 3];
  },
});
