/*
 * Moves the selection to the previous or next hero. A press goes through useHero, and the change
 * event of the role data then brings mark back to set both arrows anew.
 */
import { BaseMediator } from '../../app/base-mediator';
import { RoleData } from '../../data/records/role-data';
import type { Button } from '../../engine/ui';
import { nextHero, useHero } from './use-hero';

interface Arrows {
  left: Button;
  right: Button;
  /** How the keys of their ads begin. */
  scene: string;
}

/** Two arrows that lead through the player's heroes. One that leads nowhere is hidden. */
export class HeroArrows extends BaseMediator {
  constructor(private readonly arrows: Arrows) {
    super();
  }

  override doInit(): Promise<void> {
    const { touchSystem, appData } = this.app;
    const { left, right, scene } = this.arrows;
    // The scene is a prefix: with 'RoleInfo' the keys are 'RoleInfo.left' and 'RoleInfo.right'.
    touchSystem.Regist(this, left, () => this.go(-1), `${scene}.left`);
    touchSystem.Regist(this, right, () => this.go(1), `${scene}.right`);
    this.listen(appData.roleData, RoleData.SELECT_ROLE_CHANGE, this.mark);
    return super.doInit();
  }

  private mark(): void {
    const { roleData } = this.app.appData;
    // The same lookup as in go, so an arrow is hidden just when a press on it would find nobody.
    this.arrows.left.visible = !!nextHero(roleData, -1);
    this.arrows.right.visible = !!nextHero(roleData, 1);
  }

  private go(way: -1 | 1): void {
    const role = nextHero(this.app.appData.roleData, way);
    if (role) useHero(this.app, role);
  }
}
