import type { Object3D } from 'three';
import { RoleType } from '../../../rules/entity/kinds';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { BossItemMediator } from './boss-item-mediator';
import { GhostKingItemMediator } from './ghost-king-item-mediator';
import { GhostMiniItemMediator } from './ghost-mini-item-mediator';
import { RoleItemMediator } from './role-item-mediator';

const views: Partial<Record<RoleType, new (owner: Object3D, entity: BattleEntity) => RoleItemMediator>> = {
  [RoleType.Boss]: BossItemMediator,
  [RoleType.GhostKing]: GhostKingItemMediator,
  [RoleType.GhostMini]: GhostMiniItemMediator,
};

export const RoleItemMediatorFactory = {
  /** The view of a fighter, which depends on what he is. */
  create(entity: BattleEntity, owner: Object3D): RoleItemMediator {
    return new (views[entity.roleType] ?? RoleItemMediator)(owner, entity);
  },
};
