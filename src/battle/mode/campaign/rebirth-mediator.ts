/*
 * Draws the campaign as a list of chapter cells, the highest chapter on top, and turns presses
 * into battles, story dialogs or secret realms. What is locked, current or finished comes from
 * rebirthData whenever a cell is filled; the mediator itself keeps just the sword skeleton and the
 * last list height. Cells are used again for other chapters, so a fill has to undo what the one
 * before it left behind. The map is filled once at the start and again when the swords have loaded
 * or the free tickets change.
 */
import { GetLangStr } from '../../../app/language';
import { ScreenAdapter } from '../../../app/screen-adapter';
import type { Updatable } from '../../../app/updatable';
import { raiseSparks } from '../../../app/utils/rising-sparks';
import { StringUtil } from '../../../app/utils/string-util';
import type { RebirthBossConfig, RebirthChallengeConfig } from '../../../data/config/campaign';
import { ConfigData } from '../../../data/config/config-data';
import { GuideStep } from '../../../data/guide-step';
import { UserInfo } from '../../../data/records/user-info';
import { engine } from '../../../engine';
import { createSkeleton, createView, type SceneDesc, type UINode, type ViewOf } from '../../../engine/ui';
import { goToLobby } from '../../../services/navigation/go-to-lobby';
import { ScreenMediator } from '../../../services/screen-mediator';
import { MiJingSystem } from '../realm/mi-jing-system';
import { UIBossData } from '../realm/ui-boss-data';
import { dressChapter } from './dress-chapter';
import { RebirthStoryMediator } from './rebirth-story-mediator';
import { centerOf, createLine, shade } from './way-line';

type Chapter = ViewOf<'Rebirth/Chapter'>;
type LevelItem = ViewOf<'Rebirth/LevelItem'>;
type MiJingItem = ViewOf<'Rebirth/MiJingItem'>;

/**
 * Pixels. scollToLevel reckons with this and levelHeight instead of measuring nodes, so both must
 * agree with the views.
 */
const chapterHeight = 2265;
/** From one level's place to the next. */
const levelHeight = 141;
/**
 * As many as the chapter view has nodes levelItem_1, levelItem_2 and so on; a level's Pos must lie
 * between 1 and 16, a realm's between 1 and 4.
 */
const levelPlaces = 16;
const realmPlaces = 4;
/** Milliseconds. */
const pressDelay = 100;
const guideDelay = 1000;
const handDelay = 3000;

/** Shows the chapters that the player has reached, and starts their levels. */
export class RebirthMediator extends ScreenMediator implements Updatable {
  readonly view = createView('Rebirth/Rebirth');
  /**
   * Null until doInit has loaded it. Until then addSwords does nothing.
   */
  private swords: SceneDesc | null = null;
  /**
   * The list's height at the last resize, from which keepPlace takes the difference.
   */
  private height = 0;

  override async doInit(): Promise<void> {
    const { view, app } = this;
    app.layerSystem.addToModuleLayer(view);
    ScreenAdapter.fit(view.adapter);
    app.touchSystem.Regist(this, view.btn_close, this.onClickClose, 'Rebirth.close');
    // Set before updateList gives the list its array, so that the first fill already finds it.
    view.List.renderHandler = (cell, index) => this.updateChapter(cell, index);
    this.updateList();
    this.height = view.List.height;
    view.List.on('resize', this, this.keepPlace);
    this.listen(app.appData.userInfo, UserInfo.FREE_BOSS_TICK_CHANGE, () => view.List.refreshCells());
    this.runFrames(this);
    this.guide();
    // The map can be seen and pressed while this loads. The refresh afterwards adds the swords
    // that the first fill had to leave out.
    this.swords = await engine.assets.json<SceneDesc>('skeleton/sword.json');
    view.List.refreshCells();
    await super.doInit();
  }

  /** The tutorial goes on with the next battle, however often the player comes back without having fought it. */
  private guide(): void {
    const { app, rebirthData } = this;
    // showHand tests the same step the other way round, so the hand and the tutorial don't both
    // point at a level.
    if (app.appData.guideData.guideIndex >= GuideStep.SkillUp) return;
    if (rebirthData.CurrentLevel === 1) app.guideSystem.guideFrom(GuideStep.StartGame);
    else app.guideSystem.guideFrom(GuideStep.SecondGame, guideDelay);
  }

  private onClickClose(): void {
    goToLobby(this.app);
  }

  // ---- the map

  private updateList(): void {
    const { List } = this.view;
    // The array comes first, because scollToLevel counts its entries.
    List.array = this.rebirthData.ShowChapterList;
    this.scollToLevel();
  }

  /** Brings the current level into the lower half of the screen. */
  private scollToLevel(): void {
    const { List } = this.view;
    const { maxUnlockChapter, CurrentLevel } = this.rebirthData;
    const { Pos } = ConfigData.RebirthChallengeConfigs.get(CurrentLevel)!;
    // Cells from the top of the list to the foot of the current chapter. With chapters 2 and 1
    // shown and chapter 1 current, that is 2 - 1 + 1 = 2, so the foot lies at 4530.
    const below = List.array.length - maxUnlockChapter + 1;
    // Leaves the level 500 pixels above the lower edge. With that foot, Pos 8 and a stage 1334
    // high, the value is 4530 - 1334 - 1128 + 500 = 2568: the lower edge shows 3902, the level
    // stands at 3402.
    List.scrollValue = chapterHeight * below - engine.stage.height - levelHeight * Pos + 500;
  }

  /** The land stays above the lower edge when the phone is turned, or the browser shows its bars. */
  private keepPlace(): void {
    const { List } = this.view;
    // A list that shrinks from 1334 to 1000 scrolls 334 further, which keeps the same land at its
    // lower edge. The new height must be stored afterwards, or the next turn would count this one
    // again.
    List.scrollValue += this.height - List.height;
    this.height = List.height;
  }

  private updateChapter(cell: Chapter, index: number): void {
    const levels = this.view.List.array[index] as RebirthChallengeConfig[];
    const chapter = levels[0]!.Chapter;
    // the way into the next chapter lies over that chapter's land
    cell.zOrder = 1000 - chapter;
    dressChapter(cell, chapter);
    // The cell may come from a chapter with more levels, so all places are hidden before the
    // chapter's own are shown. The realms below need the same.
    for (let place = 1; place <= levelPlaces; place++) levelItem(cell, place).visible = false;
    for (const level of levels) this.updateLevelItem(levelItem(cell, level.Pos), level);
    for (let place = 1; place <= realmPlaces; place++) miJingItem(cell, place).visible = false;
    for (const boss of this.rebirthData.getRebirthConfigsByChapter(chapter)) {
      this.updateMiJingItem(miJingItem(cell, boss.Pos), boss);
    }
    this.createAllLevelLine(cell, levels);
    // Asked first, so that a refill doesn't start a running animation again.
    if (!cell.haunt.isPlaying) cell.haunt.play(true);
  }

  private createAllLevelLine(cell: Chapter, levels: readonly RebirthChallengeConfig[]): void {
    const { rebirthData } = this;
    const chapter = levels[0]!.Chapter;
    const placeOf = ({ Pos }: RebirthChallengeConfig) => centerOf(levelItem(cell, Pos));
    const line = (start: { x: number; y: number }, end: { x: number; y: number }, isLocked: boolean) =>
      createLine(cell.lineBox, start, end, this.app.assetSystem.LoadRebirthAsset('line_point'), isLocked);
    // Without this each refill would lay another set of dots over the old one.
    cell.lineBox.destroyChildren();
    // slice shifts the index by one: levels[i] is the level before this one. The list must
    // therefore be in the order of the road, and a stretch is gray while the level it leads to is
    // locked.
    levels.slice(1).forEach((level, i) => {
      line(placeOf(levels[i]!), placeOf(level), rebirthData.isLockLevel(level));
    });
    if (!rebirthData.IsMaxChapter(chapter)) {
      const last = levels.at(-1)!;
      const { x, y } = placeOf(levels[0]!);
      // Aims at this chapter's first place, one cell higher, where the next chapter is expected to
      // begin. The negative y lets the dots run over the neighbouring cell.
      line(placeOf(last), { x, y: y - cell.height }, !rebirthData.isFinishLevel(last));
    }
    for (const boss of rebirthData.getRebirthConfigsByChapter(chapter)) {
      // The opener's place is looked up in this same cell, so a realm and the level that opens it
      // must belong to one chapter.
      const opener = ConfigData.RebirthChallengeConfigs.get(boss.LevelID)!;
      line(centerOf(miJingItem(cell, boss.Pos)), placeOf(opener), rebirthData.isLockMiJing(boss));
    }
  }

  private updateMiJingItem(item: MiJingItem, boss: RebirthBossConfig): void {
    const { Icon } = ConfigData.roleConfig.get(boss.RoleId)!;
    item.visible = true;
    item.btn_mijing.skin = this.app.assetSystem.LoadRebirthAsset(Icon);
    // The handler holds the boss, so it has to be registered anew whenever the place gets another
    // one.
    this.app.touchSystem.Regist(this, item.btn_mijing, () => this.onClickMijin(boss));
    const { FreeBossTick } = this.app.appData.userInfo;
    item.text_freeCount.text = StringUtil.Format(GetLangStr('Rebirth_freeCount'), FreeBossTick);
  }

  // ---- a level

  private updateLevelItem(item: LevelItem, level: RebirthChallengeConfig): void {
    const { rebirthData } = this;
    const { isMiniLevel } = level;
    // nothing calls for the last level once it is beaten
    const isCurrent = rebirthData.isCurrentLevel(level) && !rebirthData.isDone;
    const isLocked = rebirthData.isLockLevel(level);
    // Follows from the other two. When the last level is beaten it no longer counts as current and
    // isn't locked, so it gets the marks of a finished one.
    const isFinished = !isCurrent && !isLocked;
    const { assetSystem, touchSystem } = this.app;
    item.visible = true;
    // showHand recognises by this whether the item still shows the level it was called for.
    item.dataSource = level;
    item.image_beam.visible = isCurrent;
    item.image_nameBg.visible = level.Name !== '';
    item.image_nameBg.skin = isCurrent ? 'Texture/tag.png' : 'Texture/badge.png';
    item.html_name.text = GetLangStr(level.Name);
    item.image_light.visible = isFinished;

    item.btn_flowers.visible = isMiniLevel;
    item.btn_flowers.skin = assetSystem.LoadRebirthAsset(isLocked ? 'hui' : 'flowers');
    item.finish_flowers.visible = isFinished;
    item.image_current.visible = isCurrent && isMiniLevel;
    touchSystem.Regist(this, item.btn_flowers, () => this.ClickLevel(level));
    // Must come after image_current has been shown or hidden, since that decides whether swords
    // are needed.
    this.updateFlowersAttack(item);

    item.btn_dan.visible = !isMiniLevel;
    shade(item.btn_dan, isLocked);
    if (level.Icon) item.btn_dan.skin = assetSystem.LoadRebirthAsset(level.Icon);
    item.finish_dan.visible = isFinished;
    touchSystem.Regist(this, item.btn_dan, () => this.ClickShowStory(level));
    this.updateDanAttack(item, isCurrent && !isMiniLevel);

    item.image_hander.visible = false;
    item.image_hander.standsFor = isMiniLevel ? item.btn_flowers : item.btn_dan;
    if (isCurrent) item.call.play(true);
    else item.call.reset();
    if (isCurrent) engine.timers.once(handDelay, this, this.showHand, item, level);
  }

  /** Where the tutorial doesn't point itself. The item may show another level by now. */
  private showHand(item: LevelItem, level: RebirthChallengeConfig): void {
    const { guideIndex } = this.app.appData.guideData;
    // If the item got another level during the three seconds, that fill has already hidden the
    // hand and it stays as it is.
    if (item.dataSource === level) item.image_hander.visible = guideIndex >= GuideStep.SkillUp;
  }

  private updateDanAttack({ btn_dan }: LevelItem, isShown: boolean): void {
    // The button is visible for levels that aren't current too, so its swords must be hidden by
    // themselves. Finding them by name keeps a refill from adding a second pair.
    const known = btn_dan.childByName('attack_dan');
    if (known) known.visible = isShown;
    else if (isShown) this.addSwords(btn_dan, 'attack_dan', 20, 265);
  }

  private updateFlowersAttack({ image_current }: LevelItem): void {
    // These swords hang on image_current and vanish with it, so they only ever need adding.
    const isMissing = !image_current.childByName('attack_flowers');
    if (image_current.visible && isMissing) this.addSwords(image_current, 'attack_flowers', 15, 28);
  }

  private addSwords(parent: UINode, name: string, x: number, y: number): void {
    if (!this.swords) return;
    const swords = createSkeleton(this.swords);
    swords.name = name;
    parent.addChild(swords.pos(x, y));
    swords.play(0, true);
  }

  // ---- presses

  private ClickLevel(level: RebirthChallengeConfig): void {
    this.whenOpen(level, () => this.app.battlePrepareSystem.RebirthBattle(level));
  }

  private ClickShowStory(level: RebirthChallengeConfig): void {
    this.whenOpen(level, () => this.system.addMediator(new RebirthStoryMediator(level)));
  }

  private whenOpen(level: RebirthChallengeConfig, start: () => void): void {
    // The lock is tested when the delay is over, not at the press. The timer belongs to this
    // mediator, so that leaving the map can end it.
    engine.timers.once(pressDelay, this, () => {
      if (this.rebirthData.isLockLevel(level))
        this.app.tipsSystem.show(GetLangStr('RebirthChallenge_unlock'));
      else start();
    });
  }

  private onClickMijin(boss: RebirthBossConfig): void {
    // Answers at once, without the delay that levels have. The realm joins the stage as a system
    // of its own.
    if (this.rebirthData.isLockMiJing(boss)) this.app.tipsSystem.show(GetLangStr('Rebirth_lockMijin'));
    else this.stage.addSystem(new MiJingSystem(boss), new UIBossData());
  }

  // ---- for the tutorial

  get firstLevel(): LevelItem {
    // Counts on the first cell holding chapter 1, as it does when the map opens on one of its
    // early levels.
    return this.view.List.cells[0]!.levelItem_1;
  }

  get secondLevel(): LevelItem {
    return this.view.List.cells[0]!.levelItem_2;
  }

  // ---- the sparks behind the map

  frameUpdate(delta: number): void {
    // Called for each frame since doInit handed this mediator to runFrames.
    const { particle1, particle2, particle3 } = this.view;
    raiseSparks([particle1, particle2, particle3], delta);
  }

  private get rebirthData() {
    return this.app.appData.rebirthData;
  }
}

/**
 * The names are built at run time, so the cast borrows the type of the first node, which stands
 * for all places.
 */
const levelItem = (cell: Chapter, place: number) => cell[`levelItem_${place}` as 'levelItem_1'];
const miJingItem = (cell: Chapter, place: number) => cell[`MiJing_${place}` as 'MiJing_1'];
