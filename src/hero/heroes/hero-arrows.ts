import { BaseMediator } from '../../app/base-mediator';
import { RoleData } from '../../data/records/role-data';
import type { Button } from '../../engine/ui';
import { nextHero, useHero } from './use-hero';

/** Two arrows that lead through the player's heroes. One that leads nowhere is hidden. */
export class HeroArrows extends BaseMediator {
  constructor(
    private readonly left: Button,
    private readonly right: Button,
    /** How the keys of their ads begin. */
    private readonly scene: string,
  ) {
    super();
  }

  override doInit(): Promise<void> {
    const { touchSystem, appData } = this.app;
    touchSystem.Regist(this, this.left, () => this.go(-1), `${this.scene}.left`);
    touchSystem.Regist(this, this.right, () => this.go(1), `${this.scene}.right`);
    this.listen(appData.roleData, RoleData.SELECT_ROLE_CHANGE, this.mark);
    return super.doInit();
  }

  private mark(): void {
    const { roleData } = this.app.appData;
    this.left.visible = !!nextHero(roleData, -1);
    this.right.visible = !!nextHero(roleData, 1);
  }

  private go(way: -1 | 1): void {
    const role = nextHero(this.app.appData.roleData, way);
    if (role) useHero(this.app, role);
  }
}
