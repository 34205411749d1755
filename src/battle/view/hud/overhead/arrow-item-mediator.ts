import { EMath } from '../../../../app/utils/e-math';
import { engine } from '../../../../engine';
import { Vector2 } from '../../../../engine/core/maths';
import { createView } from '../../../../engine/ui';
import { isBox } from '../../../rules/entity/guards';
import type { Target } from '../../../rules/entity/registry/distances';
import type { BattleData } from '../../../rules/match/battle-data';
import type { Overhead } from './overhead-mediator';
import { ScreenSpots } from './screen-spots';

const skins = {
  box: { icon: 'Baoxiangzhishi', arrow: 'Lvsezhizhen' },
  boss: { icon: 'BOSSzhishi', arrow: 'Hongsezhizhen' },
  enemy: { icon: 'Direnzhishi', arrow: 'Hongsezhizhen' },
};

/** Who is nearer needs no sign, and only the boss has one when he is further. In units of the world. */
const nearest = 4;
const furthest = 20;
/** Stage pixels between a sign and what it stands for, or the rim of the screen. */
const distance = 50;

/** Whoever can be seen needs less of a sign: it fades from the rim inwards. */
const faintest = 0.25;
const fading = 3;
/** Boxes can wait: among their signs those of enemies stand out. */
const boxStrength = 0.6;

const way = new Vector2();

/** A sign that stands before an enemy or a box, or where the way to it leaves the screen. */
export class ArrowItemMediator implements Overhead<Target> {
  readonly view = createView('Battle/ArrowItem');
  private entity: Target | null = null;

  constructor(private readonly battle: BattleData) {
    Object.assign(this.view, { anchorX: 0.5, anchorY: 1 });
  }

  get target(): Target | null {
    return this.entity;
  }

  set target(target: Target | null) {
    this.entity = target;
    if (!target) return;
    const { icon, arrow } = isBox(target) ? skins.box : this.battle.IsBoss(target) ? skins.boss : skins.enemy;
    this.view.scale(isBox(target) ? 0.8 : 1);
    this.view.Icon.skin = `Battle/${icon}.png`;
    this.view.Arrow.skin = `Battle/${arrow}.png`;
  }

  lateUpdate(): void {
    const { entity } = this;
    if (!entity) return;
    this.view.visible = this.isWanted(entity);
    if (this.view.visible) this.place(entity);
  }

  private isWanted(target: Target): boolean {
    const { playerInfo, entityComponent } = this.battle;
    if (target.currentAttribute.IsDead || playerInfo.campElementComponent.IsSameCamp(target)) return false;
    const squared = entityComponent.GetDistance(playerInfo, target);
    return squared > nearest ** 2 && (this.battle.IsBoss(target) || squared < furthest ** 2);
  }

  private place(target: Target): void {
    const { width, height } = engine.stage;
    const { x, y } = ScreenSpots.of(this.battle).get(target);
    way.set(x - width / 2, y - height / 2);
    // 1 on the rim of the screen
    const outwards = Math.max(Math.abs(way.x) / (width / 2), Math.abs(way.y) / (height / 2));
    const reach = Math.max(outwards, 1);
    const rimX = width / 2 + way.x / reach;
    const rimY = height / 2 + way.y / reach;
    way.normalize();
    this.view.Arrow.rotation = Math.atan2(way.y, way.x) * EMath.PiToDeg + 180;
    const strength = isBox(target) ? boxStrength : 1;
    this.view.alpha = strength * EMath.clamp(1 - (1 - outwards) * fading, faintest, 1);
    this.view.pos(rimX - way.x * distance, rimY - way.y * distance);
  }
}
