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
  },
});
