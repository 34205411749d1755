import type { BaseApp } from '../../../app/base-app';
import { type Point, Vector3 } from '../../../engine/core/maths';
import { isFighter } from '../../rules/entity/guards';
import { BattleType, RoleType } from '../../rules/entity/kinds';
import type { TransformEntity } from '../../rules/entity/transform-entity';
import type { BattleData } from '../../rules/match/battle-data';
import type { Actor } from '../../rules/skill/actor';

/**
 * Plays a sound of somebody, as loud as the player hears it from where his hero stands. While he watches a boss come or
 * fall, he is there with his ears, too. `causer` is whose skill it belongs to.
 */
export function playSoundAt(
  entity: TransformEntity & { battleData: BattleData },
  sound: string,
  { audioSystem }: BaseApp,
  causer: Actor | null = null,
): void {
  const { playerInfo } = entity.battleData;
  const listener = entity.battleData.IsThisBattleType(BattleType.Boss)
    ? playerInfo.lookCompnent.lookEntity
    : playerInfo;
  const volume = audioSystem.weakenSound(listener.moveComponent.pos, entity.moveComponent.pos);
  const from = {
    side: sideOf(entity.battleData, entity.moveComponent.pos),
    inCrowd: isOfCrowd(entity, causer),
  };
  if (volume > 0) audioSystem.playSound(sound, 1, volume, from);
}

/** No ear is ever left out. */
const mostAside = 0.8;
const way = new Vector3();
const eye = new Vector3();
const right = new Vector3();

/** On which side of the picture somebody makes a noise: below 0 is left, above 0 right. */
export function sideOf({ camera }: Pick<BattleData, 'camera'>, { x, y, z }: Point): number {
  if (!camera) return 0;
  right.setFromMatrixColumn(camera.matrixWorld, 0);
  eye.setFromMatrixPosition(camera.matrixWorld);
  const side = way.set(x, y, z).sub(eye).normalize().dot(right);
  return Math.round(side * mostAside * 10) / 10;
}

/** What bosses and the player do, and what happens to him, is to be heard through the blows and spells of all others. */
function isOfCrowd(entity: object, causer: Actor | null): boolean {
  if (!causer || !isFighter(causer)) return false;
  const isHero = causer.IsSameRoleType(RoleType.Hero) || causer.IsSameRoleType(RoleType.GhostMini);
  return isHero && !causer.battleData.IsPlayer(causer) && !causer.battleData.IsPlayer(entity);
}
