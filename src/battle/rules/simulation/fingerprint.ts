/*
 * Boils the state of a battle down to eight hex digits, so that two runs can be compared frame by
 * frame. Values are mixed in one after another, so their order matters as well.
 */
import type { BattleData } from '../match/battle-data';

/**
 * Both arrays share one buffer: a number written here is read back as two 32-bit halves, so even
 * its smallest fraction counts.
 */
const number = new Float64Array(1);
const halves = new Uint32Array(number.buffer);

/** A short text that differs as soon as anything about anybody does. */
export function fingerprint({ entityComponent, frames, state }: BattleData): string {
  let hash = 0x811c9dc5;
  const add = (value: number) => {
    number[0] = value;
    for (const half of halves) hash = Math.imul(hash ^ half, 0x01000193) ^ (hash >>> 15);
  };
  add(frames);
  add(state);
  for (const { moveComponent, currentAttribute, skillComponent, drops } of entityComponent.players) {
    const { pos, forward } = moveComponent;
    const { hp, exp, level, killCount, Rank } = currentAttribute;
    for (const value of [pos.x, pos.z, forward.x, forward.z, hp, exp, level, killCount, Rank, drops.length])
      add(value);
    for (const { level: skillLevel } of skillComponent.skills) add(skillLevel);
  }
  for (const { currentAttribute } of entityComponent.boxes) add(currentAttribute.hp);
  // The shift makes the signed result unsigned; 255 would become 000000ff.
  return (hash >>> 0).toString(16).padStart(8, '0');
}
