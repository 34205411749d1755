/*
 * Shows the chat view with its list background switched on and eight ready-made lines.
 */
import { overBattle } from '../battle-ground';
import { samples } from '../samples';

export default samples({
  'Chat/Chat': (view, text) => {
    overBattle(view);
    view.image_listBg.visible = true;
    view.list_chat.renderHandler = (cell, index) => {
      // Eight cells use the keys chat_7_Desc to chat_14_Desc.
      cell.text_chat.text = text(`chat_${index + 7}_Desc`);
    };
    view.list_chat.array = [1, 2, 3, 4, 5, 6, 7, 8];
  },
});
