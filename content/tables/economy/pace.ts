/** Plays the merge board as a patient player would, to see how long each weapon level takes. */
import { tuning } from './game';
import { income, price, topLevel } from './weapons';

export interface Habits {
  /** Minutes of play in each of the day's visits. Two thirds of them are spent in battles, away from the board. */
  visits: readonly number[];
  /** Videos watched for the board in one visit. */
  videos: number;
}

/** Merge levels at which the free slots and the slots for a video open. */
const levels = Object.values(tuning.SlotLevels);
const [freeSlots, videoSlots] = [levels.slice(0, 4), levels.slice(4)];

/** Seconds of each six minutes at which a fight is over, and how many weapons two below the best it pays on average. */
const fightEnds = [119, 239];
const fightShare = 1.8;

class Board {
  coins = tuning.Coins;
  weapons = [1];
  best = 1;
  private readonly bought: number[] = [];
  private videosLeft = 0;
  private boxIn = 90;
  private videoBoxIn = 75;

  constructor(private readonly watches: number) {}

  perPayout(): number {
    return this.weapons.reduce((sum, level) => sum + income(level), 0);
  }

  visit(minutes: number): void {
    this.videosLeft = this.watches;
    for (let second = 0; second < minutes * 60; second++) {
      this.coins += this.perPayout() / tuning.IncomeSeconds;
      this.dropBoxes();
      if (fightEnds.includes(second % 360))
        this.coins += fightShare * this.costOf(Math.max(1, this.best - 2));
      const inLobby = second % 360 >= 240;
      if (inLobby && second % 2 === 0) this.act();
    }
  }

  /** A fifth of the income, for a day at most. */
  away(minutes: number): void {
    this.coins += (this.perPayout() * Math.min(minutes, 24 * 60) * 12) / tuning.IncomeSeconds;
  }

  private get slots(): number {
    const open = (levels: readonly number[]) => levels.filter((level) => this.best >= level).length;
    return 4 + open(freeSlots) + (this.watches ? open(videoSlots) : 0);
  }

  private dropBoxes(): void {
    this.boxIn -= 1;
    this.videoBoxIn -= 1;
    const free = this.weapons.length < this.slots;
    if (this.boxIn < 0 && this.best >= 4 && free) {
      this.weapons.push(this.best - 3);
      this.boxIn = 135;
    }
    if (this.videoBoxIn < 0 && this.best >= 6 && free && this.videosLeft > 0) {
      this.videosLeft -= 1;
      this.weapons.push(this.best);
      this.videoBoxIn = 120;
    }
  }

  private act(): void {
    if (this.merge()) return;
    if (this.weapons.length === this.slots) this.weapons.sort((a, b) => b - a).pop();
    const offer = this.offer();
    if (this.coins < this.costOf(offer)) return;
    this.coins -= this.costOf(offer);
    this.bought[offer] = (this.bought[offer] ?? 0) + 1;
    this.weapons.push(offer);
  }

  private merge(): boolean {
    const level = this.weapons.find((one, at) => one < topLevel && this.weapons.indexOf(one) !== at);
    if (!level) return false;
    for (let n = 0; n < 2; n++) this.weapons.splice(this.weapons.indexOf(level), 1);
    this.weapons.push(level + 1);
    this.best = Math.max(this.best, level + 1);
    return true;
  }

  private costOf(level: number): number {
    return price(level) * 1.07 ** ((this.bought[level] ?? 0) + 1);
  }

  /** The cheapest of the weapons that the buy button chooses from. */
  private offer(): number {
    const [from, to] =
      this.best <= 3
        ? [1, 1]
        : this.best <= 5
          ? [1, 3]
          : this.best <= 7
            ? [1, 4]
            : [this.best - 7, this.best - 4];
    let cheapest = to;
    for (let level = from; level < to; level++)
      if (this.costOf(level) <= this.costOf(cheapest)) cheapest = level;
    return cheapest;
  }
}

/** The best weapon at the end of each day. */
export function levelByDay(days: number, { visits, videos }: Habits): number[] {
  const board = new Board(videos);
  const played = visits.reduce((sum, minutes) => sum + minutes, 0);
  return Array.from({ length: days }, () => {
    for (const minutes of visits) {
      board.visit(minutes);
      board.away((24 * 60 - played) / visits.length);
    }
    return board.best;
  });
}
