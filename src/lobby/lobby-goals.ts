import { BaseMediator } from '../app/base-mediator';
import { GetLangStr } from '../app/language';
import { fillBar } from '../app/utils/fill-bar';
import { fillStars } from '../app/utils/fill-stars';
import { StringUtil } from '../app/utils/string-util';
import { ConfigData } from '../data/config/config-data';
import { GuideStep } from '../data/guide-step';
import { engine } from '../engine';
import type { ViewOf } from '../engine/ui';

/** Milliseconds until the hand shows a beginner the way. */
const hesitation = 5000;
const firstDays = 2;
const stars = { won: 'Texture/star.png', open: 'Texture/star_off.png', step: 30 };

/** What the ways into battles lead to: the end of the campaign's chapter, and the next rank of the arena. */
export class LobbyGoals extends BaseMediator {
  constructor(private readonly view: ViewOf<'Lobby/LobbyView'>) {
    super();
  }

  override doStart(): Promise<void> {
    this.showChapter();
    this.showStars();
    engine.timers.loop(hesitation, this, this.showWay);
    return super.doStart();
  }

  override doStop(): Promise<void> {
    engine.timers.clearAll(this);
    return super.doStop();
  }

  private showChapter(): void {
    const { view, app } = this;
    const { BeatLevel, maxUnlockChapter, ChapterConfigs } = app.appData.rebirthData;
    const levels = ChapterConfigs.get(maxUnlockChapter)!;
    const beaten = levels.filter(({ ID }) => ID <= BeatLevel).length;
    const text = GetLangStr('Lobby_chapter');
    view.chapterTxt.text = StringUtil.Format(text, maxUnlockChapter, beaten, levels.length);
    fillBar(view.chapterBar, beaten / levels.length);
  }

  private showStars(): void {
    const { Dan, DanStar } = this.app.appData.userInfo;
    const { Star } = ConfigData.danConfigs.get(Dan)!;
    fillStars(this.view.danStars, Star, DanStar, stars);
  }

  /** At first so much beckons that nobody has to know where the game goes on. */
  private showWay(): void {
    const { guideData, rebirthData, userInfo } = this.app.appData;
    // its last lessons are the lobby's own, and may end while it is open
    if (guideData.inGuide && guideData.guideIndex > GuideStep.SkillUp) return;
    engine.timers.clearAll(this);
    if (userInfo.totalLoginDay > firstDays || rebirthData.maxUnlockChapter > 1) return;
    const { image_guide, btn_rebirth, fstAni } = this.view;
    Object.assign(image_guide, { visible: true, standsFor: btn_rebirth });
    fstAni.play(true);
  }
}
