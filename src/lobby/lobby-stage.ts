/*
 * Builds the lobby: it loads world and atlases, adds the systems of the main screen, and queues
 * pop-ups before the base class initialises them. The queue depends on the player's records, and
 * the tutorial cuts it short. Once started, the stage turns on the music, uncovers the screen and
 * lets the tutorial go on.
 */
import { BaseStage } from '../app/base-stage';
import type { BaseSystem } from '../app/base-system';
import { GlobalConfig } from '../app/config';
import { UIRoleData } from '../battle/view/preview/ui-role-data';
import { UIRoleSystem } from '../battle/view/preview/ui-role-system';
import { UIWeaponSystem } from '../battle/view/preview/ui-weapon-system';
import { JumpType } from '../data/config/jump-type';
import { GuideStep } from '../data/guide-step';
import { claimPassGifts } from '../data/records/pass-gifts';
import { SaveUserInfoCmd } from '../data/records/save-cmds';
import { engine } from '../engine';
import { lobbySounds, SoundDefine } from '../services/audio/sound-define';
import { queueOwedRewards } from '../services/navigation/open-reward';
import { screens } from '../services/navigation/screens';
import { ways } from '../services/navigation/ways';
import { LobbyEntrySystem } from './lobby-entry-system';
import type { LobbyStageData } from './lobby-stage-data';
import { LobbySystem } from './lobby-system';

/** Pop-ups after which the lobby offers no further panel. */
const enoughPopUps = 2;
/** Milliseconds until the tutorial goes on. */
const guideDelay = { afterBattle: 100, atStart: 2000 };

/** The player's home between battles, with the pop-ups that greet him. */
export class LobbyStage extends BaseStage<LobbyStageData> {
  override async doInit(): Promise<void> {
    const { app } = this;
    await Promise.all([
      engine.loadWorld(),
      app.assetSystem.load([
        'res/atlas/Lobby.atlas',
        'res/atlas/Texture/SkillIcon.atlas',
        'Texture/lobby.png',
      ]),
    ]);
    // Another stage may have taken over during the loading; this one then adds nothing and leaves
    // the records alone.
    if (app.stage !== this) return;
    this.addSystem(new LobbySystem());
    this.addSystem(new UIRoleSystem(), UIRoleData.createLobbyData(app));
    this.addSystem(new UIWeaponSystem());
    if (GlobalConfig.openGm) this.addSystem(new screens.GMSystem());
    this.queuePopUps();
    await super.doInit();
  }

  private queuePopUps(): void {
    const { lobbyEntryData, guideData } = this.app.appData;
    // This comes before the tutorial check, so a newly opened entry is shown even to a player who
    // is still in it.
    if (lobbyEntryData.refreshEntryState()) this.addStackSystem(new LobbyEntrySystem());
    if (guideData.inGuide) return;
    claimPassGifts(this.app);
    queueOwedRewards(this);
    // Only these two count towards the limit. An entry or an owed reward queued above does not
    // keep the panel away.
    const greetings = [this.offlineEarnings(), this.signIn()].filter((system) => system !== null);
    for (const system of greetings) this.addStackSystem(system);
    if (greetings.length < enoughPopUps) this.queuePanel();
  }

  private offlineEarnings(): BaseSystem | null {
    // The coins are text or null. Null gives no pop-up even if there are diamonds, and "0" gives
    // one only with diamonds.
    const { offLineCoin, offLineDiamond } = this.app.appData.userInfo;
    const isWorthIt = Number(offLineCoin) > 0 || offLineDiamond > 0;
    return offLineCoin && isWorthIt ? new screens.OfflineSystem() : null;
  }

  private signIn(): BaseSystem | null {
    return (this.app.appData.signInfo.isDue && ways[JumpType.SignSystem].create?.()) || null;
  }

  /** After some wins the lobby opens one of its own screens. */
  private queuePanel(): void {
    const { userInfo, lobbyEntryData } = this.app.appData;
    if (!userInfo.isShowWinStack) return;
    const entry = userInfo.getNextPanel(lobbyEntryData.entry_states);
    // The comparison with null lets an entry of 0 through. The save below is sent even when no
    // panel is found.
    const panel = entry !== null && this.app.jumpSystem.getEntrySystem(entry);
    if (panel) this.addStackSystem(panel);
    void new SaveUserInfoCmd(this.app).send();
  }

  override async doStart(): Promise<void> {
    const { app } = this;
    app.audioSystem.playMusic(SoundDefine.Music_Bg);
    void app.audioSystem.prepare(lobbySounds);
    app.adSystem.showAd(this, 'LobbyStage.doStart');
    app.transitionSystem.hide();
    await super.doStart();
    const { afterBattle, atStart } = guideDelay;
    // The base class has finished starting by now. Coming from a battle the tutorial waits 100 ms,
    // at the start of the game 2000.
    if (app.appData.guideData.guideIndex > GuideStep.SkillUp)
      app.guideSystem.guideRun(this.stageData.fromBattle ? afterBattle : atStart);
  }
}
