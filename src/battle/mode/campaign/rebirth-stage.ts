/*
 * Opens the campaign in one of two ways. Usually it waits for the map's pictures and adds
 * RebirthSystem; a player in the tutorial who is still at level 1 gets the story screen instead.
 * Music begins and the transition screen goes when the stage starts.
 */
import { BaseStage } from '../../../app/base-stage';
import { GetLangStr } from '../../../app/language';
import { GuideStep } from '../../../data/guide-step';
import { SoundDefine } from '../../../services/audio/sound-define';
import { screens } from '../../../services/navigation/screens';
import { RebirthSystem } from './rebirth-system';

/** The campaign. A new player hears its story while the map is on its way. */
export class RebirthStage extends BaseStage {
  override async doInit(): Promise<void> {
    const { appData, assetSystem } = this.app;
    // Loading begins before the choice, so that the story needn't wait for the pictures and they
    // still get a head start.
    const pictures = assetSystem.load('res/atlas/Rebirth.atlas');
    const isNew = appData.guideData.inGuide && appData.rebirthData.CurrentLevel === 1;
    if (isNew) this.tellStory();
    else {
      await pictures;
      this.addSystem(new RebirthSystem());
    }
    await super.doInit();
  }

  private tellStory(): void {
    this.app.guideSystem.guideFrom(GuideStep.ShowTextDelay);
    const [text, caption] = [GetLangStr('TextDelayShow_Info'), GetLangStr('TextDelayShow_close')];
    const story = new screens.TextDelayShowData(text, caption, 200, 2000, false);
    this.addSystem(new screens.TextDelayShowSystem(), story);
  }

  override doStart(): Promise<void> {
    this.app.audioSystem.playMusic(SoundDefine.Music_Bg);
    this.app.transitionSystem.hide();
    return super.doStart();
  }
}
