/*
 * Offers weapon skin 30001 for trial, with its name, description, attributes and fragment
 * progress.
 */
import { writeInQuality } from '../../src/app/utils/write-in-quality';
import { listAttributes, samples } from '../samples';

export default samples({
  'WeapSkinTrial/WeapSkinTrial': (view, text) => {
    view.weapon_bg.skin = 'Texture/ItemIcon/bg5.png';
    writeInQuality(view.career_txt, text('Warrior'), 5);
    view.text_name.text = text('weaponSkin_30001_Name');
    view.text_des.text = text('weaponSkin_30001_Desc');
    // 17 of 50, as in the text below; change both together.
    view.pre_mask.width = (view.pre.width * 17) / 50;
    view.html_fragmentCount.text = '17/50(<span style="color:#35f5b3">+1</span>)';
    listAttributes(view.list_attr, text, 2);
  },
});
