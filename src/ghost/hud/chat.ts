/*
 * Offers a list of ready lines and lets the player say one of them. The lines are picked once,
 * when the mediator is created; the button opens and closes the list, and a tap on a cell hands
 * its text to the battle's ShowChat and closes the list. The state of the battle decides whether
 * the view is visible, and the GM switch changes its alpha.
 */
import type { BaseSystem } from '../../app/base-system';
import { GetLangStr } from '../../app/language';
import { ScreenAdapter } from '../../app/screen-adapter';
import { GetRandomItemInList } from '../../app/utils/random';
import { GameState } from '../../battle/rules/entity/game-state';
import { BattleData } from '../../battle/rules/match/battle-data';
import { ConfigData } from '../../data/config/config-data';
import { GMData } from '../../data/records/gm-data';
import { createView, type ViewOf } from '../../engine/ui';
import { feature } from '../../services/feature';
import { ScreenMediator } from '../../services/screen-mediator';

/** Lines to choose from in one battle. */
const choice = 8;
/** Event code of the opened list of lines; for a line that is said its number is added. */
const chatCode = 963000;

export class ChatSystem extends feature({
  files: ['res/atlas/Ghost.atlas'],
  // The class follows below, so it may be named only inside a function that runs later.
  createMediator: () => new ChatMediator(),
}) {}

/** Lets a mini call out to the others; everybody reads it. */
export class ChatMediator extends ScreenMediator<BaseSystem<undefined, BattleData>> {
  readonly view = createView('Chat/Chat');
  private battleData!: BattleData;

  override doInit(): Promise<void> {
    const { view, app } = this;
    this.battleData = this.stageData;
    app.layerSystem.addToModuleLayer(view);
    ScreenAdapter.fit(view.adapter);
    // Set before the array, so that it is in place whenever the list draws its cells.
    view.list_chat.renderHandler = (cell, index) => this.updateItem(cell, index);
    view.list_chat.array = this.chatList;
    app.touchSystem.Regist(this, view.btn_chat, this.OnClickChat);
    this.listen(this.battleData, BattleData.STATE_CHANGE, this.OnStateChange);
    this.listen(app.appData.gmData, GMData.BATTLE_UI_VISIBLE_CHANGE, this.OnGMUIVisibleChange);
    // Called once by hand, since the battle may already be in a state for which no event comes any
    // more.
    this.OnStateChange();
    return super.doInit();
  }

  /**
   * Kept in a field because updateItem looks lines up by index: a fresh pick on each reading would
   * make cells and taps disagree.
   */
  private readonly chatList = GetRandomItemInList(ConfigData.ChatConfigs, choice);

  private OnClickChat(): void {
    const { image_listBg } = this.view;
    image_listBg.visible = !image_listBg.visible;
    // The visibility has been switched by now, so opening is reported and closing is not.
    if (image_listBg.visible) this.app.cpsSystem.EventRequest(String(chatCode));
  }

  private updateItem(cell: ViewOf<'Chat/ChatItem'>, index: number): void {
    const { ID, Desc } = this.chatList[index]!;
    const line = GetLangStr(Desc);
    cell.text_chat.text = line;
    this.app.touchSystem.Regist(this, cell.btn_chat, () => {
      this.battleData.ShowChat(this.battleData.playerInfo.chatComponent!, line);
      // A line with ID 12 is reported as 963012.
      this.app.cpsSystem.EventRequest(String(chatCode + ID));
      this.view.image_listBg.visible = false;
    });
  }

  private OnStateChange(): void {
    const { state } = this.battleData;
    this.view.visible = state === GameState.GhostPrepare || state === GameState.Fight;
  }

  private OnGMUIVisibleChange(): void {
    // Gives 1 or 0. Working on alpha keeps this switch from undoing what OnStateChange has set in
    // visible.
    this.view.alpha = Number(this.app.appData.gmData.isShowBattleUI);
  }
}
