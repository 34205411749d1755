import { LogicData } from '../../app/logic-data';
import { JsonProperty, Serializable } from '../../app/serializer';
import { Dictionary } from '../../app/utils/dictionary';
import { EMath } from '../../app/utils/e-math';
import { groupBy } from '../../app/utils/group-by';
import type { RebirthBossConfig, RebirthChallengeConfig } from '../config/campaign';
import { ConfigData } from '../config/config-data';

/** The rank of a boss that was never fought. */
const lastRank = 10;

/** The campaign: levels beaten, and ranks reached against the bosses of the secret realm. */
@Serializable()
export class RebirthData extends LogicData {
  @JsonProperty() BeatLevel = 0;
  @JsonProperty({ type: { category: 'Dictionary', subType: Number } })
  MaxRankList = new Dictionary<number, number>();
  /** Levels and bosses by chapter. */
  readonly ChapterConfigs = new Dictionary<number, RebirthChallengeConfig[]>();
  readonly RebirthBossConfigs = new Dictionary<number, RebirthBossConfig[]>();

  constructor() {
    super();
    this.unSerializeList.push('ChapterConfigs', 'RebirthBossConfigs');
  }

  /** Sorts the tables by chapter. */
  init(): void {
    const chapterOf = ({ Chapter }: { Chapter: number }) => Chapter;
    groupBy(ConfigData.RebirthChallengeConfigs.valueList, chapterOf, this.ChapterConfigs);
    groupBy(ConfigData.RebirthBossConfigs.valueList, chapterOf, this.RebirthBossConfigs);
  }

  private get lastRow(): RebirthChallengeConfig {
    return ConfigData.RebirthChallengeConfigs.valueList.at(-1)!;
  }

  private get currentRow(): RebirthChallengeConfig {
    return ConfigData.RebirthChallengeConfigs.get(this.CurrentLevel)!;
  }

  get maxLevel(): number {
    return this.lastRow.ID;
  }

  get maxChapter(): number {
    return this.lastRow.Chapter;
  }

  get CurrentLevel(): number {
    return EMath.clamp(this.BeatLevel + 1, 1, this.maxLevel);
  }

  get maxUnlockChapter(): number {
    return this.currentRow.Chapter;
  }

  /** The levels of the chapters up to the next one, the highest chapter first. */
  get ShowChapterList(): RebirthChallengeConfig[][] {
    const last = Math.min(this.maxUnlockChapter + 1, this.maxChapter);
    return this.ChapterConfigs.filter(([level]) => level!.Chapter <= last).reverse();
  }

  /** Every level is beaten. The last one stays current, so that it can be played again. */
  get isDone(): boolean {
    return this.BeatLevel >= this.maxLevel;
  }

  isCurrentLevel({ ID }: RebirthChallengeConfig): boolean {
    return ID === this.CurrentLevel;
  }

  isLockLevel({ ID }: RebirthChallengeConfig): boolean {
    return ID > this.CurrentLevel;
  }

  isFinishLevel({ ID }: RebirthChallengeConfig): boolean {
    return ID < this.CurrentLevel;
  }

  isLockMiJing({ LevelID }: RebirthBossConfig): boolean {
    return LevelID >= this.CurrentLevel;
  }

  getRebirthConfigsByChapter(chapter: number): RebirthBossConfig[] {
    return this.RebirthBossConfigs.get(chapter) ?? [];
  }

  IsMaxChapter(chapter: number): boolean {
    return chapter === this.maxChapter;
  }

  canSweeping(boss: number): boolean {
    return this.MaxRankList.has(boss);
  }

  getMaxRank(boss: number): number {
    return this.MaxRankList.get(boss) ?? lastRank;
  }

  /** Whether the campaign went on; a level that was beaten before changes nothing. */
  BattleWin(level?: RebirthChallengeConfig): boolean {
    if (level?.ID !== this.BeatLevel + 1) return false;
    this.BeatLevel += 1;
    return true;
  }

  /** Keeps the highest rank number. Sweeps draw theirs up to it. */
  BattleMijingWin(boss: number, rank: number): boolean {
    if ((this.MaxRankList.get(boss) ?? 0) >= rank) return false;
    this.MaxRankList.set(boss, rank);
    return true;
  }
}
