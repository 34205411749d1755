/*
 * Fills the four revive dialogs with fixed countdowns, prices and texts, each after passing its
 * view to overBattle. The two ghost dialogs fill the same three labels and differ only in their
 * text keys.
 */
import { overBattle } from '../battle-ground';
import { samples } from '../samples';

export default samples({
  'Revive/Revive': (view, text) => {
    overBattle(view);
    view.text_tip.text = text('Revive_fail');
    view.text_time.text = '7';
    view.text_kill.text = text('Revive_enemyKillyou', 'WitchOfTheNorth');
  },
  'Revive/BossRevive': (view, text) => {
    overBattle(view);
    view.text_tip.text = text('BossRevive_fail');
    view.text_time.text = '28';
    view.text_diamend.text = 'x180';
    // Without the ad button, the diamond price is the offer this sample shows.
    view.btn_screenViderAd.visible = false;
  },
  'Revive/GhostKingAddTime': (view, text) => {
    overBattle(view);
    view.text_btn.text = text('GhostKingAddTime_ad');
    view.text_tips.text = text('GhostKingAddTime_tips');
    view.text_skillName.text = text('GhostKingAddTime_skillName');
  },
  'Revive/GhostMiniRevive': (view, text) => {
    overBattle(view);
    view.text_btn.text = text('GhostMiniRevive_ad');
    view.text_tips.text = text('GhostMiniRevive_tips');
    view.text_skillName.text = text('GhostMiniRevive_skillName');
  },
});
