import type { BaseApp } from '../../../app/base-app';
import { isFighter } from '../../rules/entity/guards';
import { BattleType, RoleType } from '../../rules/entity/kinds';
import type { TransformEntity } from '../../rules/entity/transform-entity';
import type { BattleData } from '../../rules/match/battle-data';
import type { Actor } from '../../rules/skill/actor';

/** What is heard through the keyhole, where a ghost mini watches the king. */
const keyhole = 0.6;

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
  const { playerInfo, battleType } = entity.battleData;
  const { lookEntity } = playerInfo.lookCompnent;
  const heardBy = ({ moveComponent }: TransformEntity) =>
    audioSystem.weakenSound(moveComponent.pos, entity.moveComponent.pos);
  let volume = heardBy(battleType === BattleType.Boss ? lookEntity : playerInfo);
  if (battleType === BattleType.Ghost) volume = Math.max(volume, keyhole * heardBy(lookEntity));
  if (volume > 0) audioSystem.playSound(sound, 1, volume, isOfCrowd(entity, causer));
}

/** What bosses and the player do, and what happens to him, is to be heard through the blows and spells of all others. */
function isOfCrowd(entity: object, causer: Actor | null): boolean {
  if (!causer || !isFighter(causer)) return false;
  const isHero = causer.IsSameRoleType(RoleType.Hero) || causer.IsSameRoleType(RoleType.GhostMini);
  return isHero && !causer.battleData.IsPlayer(causer) && !causer.battleData.IsPlayer(entity);
}
