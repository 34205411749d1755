/*
 * Fills the two skill choice screens over a battle drawn by `overBattle`. On the first, `ghost` in
 * the address swaps the three skills, the tip and the buttons, while `ticket` brings up the ticket
 * button.
 */
import { overBattle } from '../battle-ground';
import { samples } from '../samples';

const skills = ['40001', '40002', '40003'] as const;

export default samples({
  'SelectSkill/SelectSkill': (view, text) => {
    overBattle(view);
    const query = new URLSearchParams(location.search);
    // Presence is what counts, so even `ghost=0` turns it on.
    const isGhost = query.has('ghost');
    const shown = isGhost ? skills : (['31502', '31501', '31503'] as const);
    for (const [index, skill] of shown.entries()) {
      // The cast holds because both lists have three skills; a fourth would reach for a member
      // that the type doesn't promise.
      const place = index as 0 | 1 | 2;
      view[`skill_icon_${place}`].skin = `Texture/SkillIcon/${skill}.png`;
      view[`text_name_${place}`].text = text(`skill_${skill}_Name`);
      view[`desc_${place}`].text = isGhost ? text(`skill_${skill}_Desc`) : '';
    }
    view.tip_txt.text = text(isGhost ? 'GhostMini_Skillselect' : 'IOChallenge_Skillselect');
    view.btn_free.visible = isGhost;
    view.btn_tick.visible = query.has('ticket');
    // Needs both parameters to be absent.
    view.btn_ad.visible = !isGhost && !query.has('ticket');
    view.hand.visible = isGhost;
  },
  'SelectSkill/AdSelectSkill': (view, text) => {
    overBattle(view);
    view.skill_icon_0.skin = 'Battle/ad_hp.png';
    view.skill_icon_1.skin = 'Texture/SkillIcon/30203.png';
    view.text_name_1.text = text('skill_30203_Name');
    view.skill_icon_2.skin = 'Texture/SkillIcon/57.png';
    view.text_name_2.text = text('skill_57_Name');
  },
});
