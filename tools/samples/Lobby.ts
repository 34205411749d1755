/*
 * Fills the lobby with fixed balances and twelve equipment slots of rising level.
 */
import { samples } from '../samples';

export default samples({
  'Lobby/LobbyView': (view) => {
    view.roleImg.skin = 'Texture/Poster/Warrior_1.png';
    view.coinTxt.text = '128.6K';
    view.diamondTxt.text = '2480';
    view.lvTxt.text = '24';
    view.expBar.x = -60;
    view.TotalIncome.text = '1.2K/s';
    view.price.text = '1.07K';
    view.newbieLight.visible = false;
    view.sign.visible = false;
    view.signTips.visible = false;
    // The cast to one slot's name gives the built keys a known type.
    const slots = Array.from({ length: 12 }, (_, i) => view[`Slot_${i}` as 'Slot_0']);
    // ?level sets the first slot's level. Without it the slots run from 13 to 24, with icons 10013
    // to 10024.
    const from = Number(new URLSearchParams(location.search).get('level') ?? 13);
    for (const [i, { Icon, itemLv_txt }] of slots.entries()) {
      Icon.skin = `Texture/ItemIcon/${10000 + from + i}.png`;
      itemLv_txt.text = `${from + i}`;
    }
  },
});
