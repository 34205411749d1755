/** Worth of one level of a passive skill in combat power; skills that aren't listed are worth 1. */
const worth: Record<string, number> = {
  10003: 0,
  10005: 0,
  10007: 5,
  10009: 2,
  10011: 40,
  10016: 0,
  10017: 0,
  10018: 0,
};

/** Ids below this are the basic skills of weapons, which say nothing about strength. */
const firstPassiveSkill = 10000;

export function skillPower(id: string, level: number): number {
  return Number(id) < firstPassiveSkill ? 0 : (worth[id] ?? 1) * level;
}
