import { BaseSystem } from '../app/base-system';
import { SaveLobbyEntryDataCmd } from '../data/records/save-cmds';
import { engine } from '../engine';

/** Milliseconds that the lobby takes to show an entry that was unlocked. */
const showTime = 3000;

/** Unlocks an entry of the lobby; the next pop-up follows when the player has seen it. */
export class LobbyEntrySystem extends BaseSystem {
  override doStart(): Promise<void> {
    const { lobbyEntryData } = this.app.appData;
    lobbyEntryData.trueUnlock();
    lobbyEntryData.commit();
    void new SaveLobbyEntryDataCmd(this.app).send();
    engine.timers.once(showTime, this, () => this.stage.removeBean(this));
    return super.doStart();
  }

  override doStop(): Promise<void> {
    engine.timers.clearAll(this);
    return super.doStop();
  }
}
