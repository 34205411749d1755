import type { BaseApp } from '../../../app/base-app';
import { BattleType } from '../../rules/entity/kinds';
import type { TransformEntity } from '../../rules/entity/transform-entity';
import type { BattleData } from '../../rules/match/battle-data';

/**
 * Plays a sound of somebody, as loud as the player hears it from where his hero stands. While he watches a boss come or
 * fall, he is there with his ears, too.
 */
export function playSoundAt(
  { moveComponent, battleData }: TransformEntity & { battleData: BattleData },
  sound: string,
  { audioSystem }: BaseApp,
): void {
  const { playerInfo } = battleData;
  const listener = battleData.IsThisBattleType(BattleType.Boss)
    ? playerInfo.lookCompnent.lookEntity
    : playerInfo;
  const volume = audioSystem.weakenSound(listener.moveComponent.pos, moveComponent.pos);
  if (volume > 0) audioSystem.playSound(sound, 1, volume);
}
