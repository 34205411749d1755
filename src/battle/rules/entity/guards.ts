import type { BattleEntity } from '../fighter/battle-entity';
import type { BoxEntity } from '../fighter/box-entity';
import type { BulletEntity } from '../skill/bullet-entity';
import type { TransformEntity } from './transform-entity';

// Who asks what somebody is imports these, not the classes: those know the skills, which ask it all the time.

const isKind = (entity: object, kind: TransformEntity['kind']) => (entity as TransformEntity).kind === kind;

export function isFighter(entity: object): entity is BattleEntity {
  return isKind(entity, 'fighter');
}

export function isBox(entity: object): entity is BoxEntity {
  return isKind(entity, 'box');
}

export function isBullet(entity: object): entity is BulletEntity {
  return isKind(entity, 'bullet');
}
