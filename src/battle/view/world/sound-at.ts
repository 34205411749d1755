import type { BaseApp } from '../../../app/base-app';
import type { TransformEntity } from '../../rules/entity/transform-entity';
import type { BattleData } from '../../rules/match/battle-data';

/** Plays a sound of somebody, as loud as the player hears it from where his hero stands. */
export function playSoundAt(
  { moveComponent, battleData }: TransformEntity & { battleData: BattleData },
  sound: string,
  { audioSystem }: BaseApp,
): void {
  const volume = audioSystem.weakenSound(battleData.playerInfo.moveComponent.pos, moveComponent.pos);
  if (volume > 0) audioSystem.playSound(sound, 1, volume);
}
