import { BaseMediator } from '../app/base-mediator';
import { Constants } from '../app/constants';
import { JumpType } from '../data/config/jump-type';
import { DialData } from '../data/records/dial-data';
import { ItemData } from '../data/records/item-data';
import { LobbyEntryData } from '../data/records/lobby-entry-data';
import { TaskData } from '../data/records/task-data';
import { engine } from '../engine';
import type { Button, ViewOf } from '../engine/ui';

interface Entry {
  button: Button;
  /** Name of its picture while it is open. */
  picture: string;
  scene: string;
  report: string;
  jump: JumpType;
}

/** Where the sign of an unlocked entry appears, and the milliseconds that it flies to its place. */
const stage = { x: 375, y: 278 };
const flightTime = 500;

/** The dial and the tasks, which may be locked at first, with their red points. */
export class LobbyEntries extends BaseMediator {
  private readonly entries: readonly Entry[];
  private readonly height: number;
  private curIndex = 0;

  constructor(private readonly view: ViewOf<'Lobby/LobbyView'>) {
    super();
    this.height = view.dial.height;
    this.entries = [
      {
        button: view.dial,
        picture: 'lobby_dial',
        scene: 'Lobby.openDial',
        report: '100006',
        jump: JumpType.DialSystem,
      },
      {
        button: view.task,
        picture: 'btn_task',
        scene: 'Lobby.openTask',
        report: '16001',
        jump: JumpType.TaskSystem,
      },
    ];
  }

  override doInit(): Promise<void> {
    const { lobbyEntryData, taskData, dialData, itemData } = this.app.appData;
    this.listen(lobbyEntryData, LobbyEntryData.ENTRY_UNLOCK, this.playEntryAnim);
    this.listen(taskData, TaskData.TASK_LIST_CHANGE, this.OnTaskChange);
    this.listen(dialData, DialData.DIAL_FREE_COUNT, this.OnDialRewardChange);
    this.listen(itemData, ItemData.ITEM_CHANGE, this.OnItemChange);
    this.view.entryAni.on('complete', this, this.flyToEntry);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.setEntryState();
    this.OnItemChange();
    return super.doStart();
  }

  override doStop(): Promise<void> {
    engine.tweens.clear(this.view.entryUnlock_box);
    return super.doStop();
  }

  // ---- red points

  private OnTaskChange(): void {
    this.view.task_red.visible = this.app.appData.taskData.HasCompletedTask();
  }

  /** Tickets count when the lobby opens, and whenever items change. */
  private OnDialRewardChange(): void {
    this.view.dial_red.visible = this.app.appData.dialData.dialFree > 0;
  }

  private OnItemChange(): void {
    const { dialData, itemData } = this.app.appData;
    const tickets = itemData.countOf(Constants.DialTickId);
    this.view.dial_red.visible = dialData.dialFree > 0 || tickets > 0;
  }

  // ---- locked or open

  /** Of several locked entries only the first one shows. */
  private setEntryState(): void {
    const { view, app } = this;
    const { entry_states } = app.appData.lobbyEntryData;
    const firstLocked = entry_states.indexOf(0);
    view.entryUnlock_box.visible = false;
    this.entries.forEach((entry, i) => {
      const isOpen = entry_states[i] !== 0;
      entry.button.height = isOpen || i === firstLocked ? this.height : 0;
      entry.button.visible = entry.button.height > 0;
      for (const child of entry.button.children) child.alpha = isOpen ? 1 : 0;
      const picture = isOpen ? entry.picture : `entryLocked${i}`;
      entry.button.skin = app.assetSystem.LoadLobbySpriteAsset(picture);
      if (isOpen) app.touchSystem.Regist(this, entry.button, () => this.open(entry), entry.scene);
      else app.touchSystem.Regist(this, entry.button, () => app.jumpSystem.JumpLimit(i), 'Lobby.entryLocked');
    });
    const next = this.entries[firstLocked];
    view.entryLocked_tip.visible = next !== undefined;
    if (next) next.button.addChild(view.entryLocked_tip).alpha = 1;
    this.OnDialRewardChange();
    this.OnTaskChange();
  }

  private open({ report, jump }: Entry): void {
    this.app.cpsSystem.EventRequest(report);
    this.app.jumpSystem.JumpByJumpType(jump);
  }

  private playEntryAnim(index: number): void {
    const { entryUnlock_box, entryUnlock_eff, entryAni } = this.view;
    this.curIndex = index;
    entryUnlock_eff.skin = this.app.assetSystem.LoadLobbySpriteAsset(this.entries[index]!.picture);
    entryUnlock_box.pos(stage.x, stage.y).visible = true;
    entryAni.play();
  }

  private async flyToEntry(): Promise<void> {
    const { button } = this.entries[this.curIndex]!;
    const { x, y } = button.localToGlobal(button.width / 2, button.height / 2);
    const goal = this.view.adapter.globalToLocal(x, y);
    await engine.tweens.to(this.view.entryUnlock_box, goal, flightTime).done;
    this.setEntryState();
  }
}
