/*
 * Shows the draw for the ghost roles in the state named by ?side: nothing drawn yet, king or mini.
 * The flag decides which buttons, names and selection marks are visible, and lastly which clip of
 * the cup figure is shown.
 */
import { showFigure } from '../figure';
import { samples } from '../samples';

const clips = { shake: 200, king: 1200, mini: 1200 };

export default samples({
  'GhostRandom/GhostRandom': async (view, text) => {
    // The cast checks nothing at run time, so the value has to be a key of clips or be left out.
    const side = new URLSearchParams(location.search).get('side') as keyof typeof clips | null;
    // A side of shake counts as not drawn: the draw button stays, but the cup uses the shake clip.
    const isDrawn = side === 'king' || side === 'mini';
    view.text_again.text = text('Duomaomao_again');
    view.ad_txt.text = text('ad_GhostTime');
    view.count_txt.text = text('GhostTime', 2, 3);
    view.result.text = isDrawn ? text(`GhostRandom.${side === 'king' ? 'King' : 'Mini'}`) : '';
    view.rd_btn.visible = view.hand.visible = !isDrawn;
    view.xuanwo_btn.visible = view.btn_group.visible = isDrawn;
    view.again_btn.visible = side === 'mini';
    view.ad_btn.visible = side === 'king';
    view.xuanwoEff_bg.rotation = 40;
    if (side === 'king') view.image_ghostKing_name.skin = 'GhostRandom/image_guiwang_2.png';
    if (side === 'mini') view.image_ghostMini_name.skin = 'GhostRandom/image_xiaogui_2.png';
    view.image_selectGhostKing.visible = side === 'king';
    view.image_selectGhostMini.visible = side === 'mini';
    // Without a side the cup is shown in its rest clip at 0. The figure has to be awaited before
    // it can be scaled.
    const cup = await showFigure('SuaiQian', view.qian_box, side ?? 'rest', side ? clips[side] : 0);
    cup.scale(0.9);
  },
});
