import { DamageType } from '../../../../data/config/skill-codes';
import { engine } from '../../../../engine';
import { Label } from '../../../../engine/ui';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import type { BattleData } from '../../../rules/match/battle-data';
import type { Overhead } from './overhead-mediator';
import { ScreenSpots } from './screen-spots';

interface Look {
  font: string;
  size: number;
  /** Stands before the number. */
  sign?: string;
}

const hurt: Look = { font: 'common', size: 46 };
const healed: Look = { font: 'cure', size: 46, sign: '+' };
const looks: Partial<Record<DamageType, Look>> = {
  [DamageType.CURE]: healed,
  [DamageType.LifeSteal]: healed,
  [DamageType.CRITICAL]: { font: 'crit', size: 60, sign: 'C' },
  [DamageType.GAUARD]: { ...hurt, sign: 'G' },
  [DamageType.Dodge]: { ...hurt, sign: 'D' },
};

/** What the player himself loses is red. Blows at him leave more of him to be seen: they are told beside his head. */
const own = { tint: 0xff8c84, size: 0.8, drift: 65 };
const white = 0xffffff;

/**
 * Who stands close behind the player, up to so far beside him, has his numbers over his head: they would rise across the
 * player's own hit points. Stage pixels.
 */
const behind = { least: 25, most: 185, beside: 130, lift: 205 };

const width = 250;
/** Stage pixels from the fighter's place to the text's upper left corner. */
const offset = { x: -120, y: -70 };
/** Half a fighter, in stage pixels. */
const figure = 80;
/** Seconds. */
const life = 2.5;
/** Seconds for which it can be read; then it leaves the picture to newer ones. */
const fresh = 0.5;
const growing = 0.1;
/** Stage pixels a second, to the right and upwards alike. */
const speed = 100;

/** A number that rises from a fighter, and moves along with him. */
export class DamageItemMediator implements Overhead<BattleEntity> {
  readonly view = Object.assign(new Label(), { width, align: 'center', anchorX: 0.5, anchorY: 0.5 });
  target: BattleEntity | null = null;
  /** How far it has risen. */
  drift = 0;
  private lift = 0;
  private age = 0;

  constructor(
    private readonly battle: BattleData,
    private readonly end: (item: DamageItemMediator) => void,
  ) {}

  get height(): number {
    return this.view.height;
  }

  OnShowDamage(amount: number, type: DamageType): void {
    const { view } = this;
    const { font, size, sign = '' } = looks[type] ?? hurt;
    const isOwn = amount <= 0 && this.target === this.battle.playerInfo;
    Object.assign(view, { font, size: isOwn ? size * own.size : size });
    view.tint = isOwn && amount < 0 ? own.tint : white;
    view.text = type === DamageType.Dodge ? sign : `${sign}${Math.floor(amount)}`;
    this.drift = isOwn ? own.drift : 0;
    this.lift = this.isBehindPlayer() ? behind.lift : 0;
    this.age = 0;
  }

  private isBehindPlayer(): boolean {
    const spots = ScreenSpots.of(this.battle);
    const [his, players] = [spots.get(this.target!), spots.get(this.battle.playerInfo)];
    const way = players.y - his.y;
    return way > behind.least && way < behind.most && Math.abs(players.x - his.x) < behind.beside;
  }

  lateUpdate(seconds: number): void {
    const { view, target } = this;
    if (!target) return;
    this.age += seconds;
    if (this.age >= life) {
      this.end(this);
      return;
    }
    this.drift += speed * seconds;
    const { x, y } = ScreenSpots.of(this.battle).get(target);
    view.scale(this.age < growing ? 1.5 - (0.5 * this.age) / growing : 1);
    const middle = x + offset.x + width / 2 + this.drift;
    view.pos(this.inside(middle, x), y + offset.y + view.height / 2 - this.lift - this.drift);
    view.alpha = Math.min(1, (life - this.age) / (life - fresh)) ** 4;
    view.visible = true;
  }

  /**
   * At the picture's edge a number rises straight up: one that loses its last digit reads as a tenth of the blow. It leaves
   * the picture only together with the fighter.
   */
  private inside(middle: number, fighter: number): number {
    const room = (this.view.textWidth * this.view.scaleX) / 2;
    const left = Math.min(fighter + figure, 0) + room;
    const right = Math.max(fighter - figure, engine.stage.width) - room;
    return Math.max(left, Math.min(middle, right));
  }
}
