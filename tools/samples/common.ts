/*
 * Fills four small shared views with short messages.
 */
import { samples } from '../samples';

export default samples({
  'common/AlertView': ({ content }, text) => {
    content.text = text('NetError');
  },
  'common/BackTips': ({ text_tips, text_yes, text_no }, text) => {
    text_tips.text = text('BackTips_tips');
    text_yes.text = text('BackTips_yes');
    text_no.text = text('BackTips_no');
  },
  'common/LoadingView': ({ tips, pro, tipsTxt }) => {
    tips.visible = false;
    pro.x = -150;
    tipsTxt.text = '正在加载数据文件...';
  },
  'common/ToastItem': (view, text) => {
    view.y = 520;
    view.tips.text = text('ad_countTip');
    // Needs the text set first. Ten characters give 370; from 22 on the width stays at 710.
    view.back.width = Math.min(view.tips.text.length * 30 + 70, 710);
  },
});
