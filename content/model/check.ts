/** Stops the build when tables name a model, a map or a motion that nobody has made. */
import type { RoleConfig } from '../../src/data/config/fighters';
import type { SkillConfig } from '../../src/data/config/skills';
import { findMissing, report } from '../faults';
import type { Build, Output } from '../job';
import { askedFor, rowsOf } from '../tables/read';
import { motions } from './motion';
import { figures } from './roster';
import { motionsOf } from './roster/figure';

/** A role's own skills, their further steps, and what they can become. */
function skillsOf({ Skills }: RoleConfig, skills: readonly SkillConfig[]): Set<SkillConfig> {
  // The set grows while the loop below walks it, and a set also visits what is added on the way.
  // If skill 1 leads to 2 and 2 to 3, all three are found; a circle ends because known skills are
  // not added twice.
  const found = new Set(skills.filter(({ ID }) => Skills.includes(ID)));
  for (const { ID, NextStepId } of found)
    for (const skill of skills) if (skill.ID === NextStepId || skill.Original === ID) found.add(skill);
  return found;
}

/**
 * Yields each motion that a role's skills ask for but its figure's clips lack, with the skill and
 * role that ask. Roles whose Res is no figure are passed over.
 */
function* missingMotions(out: Output): Generator<[motion: string, by: string]> {
  const skills = rowsOf<SkillConfig>(out, 'SkillConfig');
  for (const role of rowsOf<RoleConfig>(out, 'RoleConfig')) {
    const figure = figures.find(({ id }) => id === role.Res);
    if (!figure) continue;
    const clips = new Set(motions[motionsOf(figure)]!.clips().map(({ name }) => name));
    for (const { ID, PreCastMotion, CastMotion } of skillsOf(role, skills))
      for (const motion of [PreCastMotion, CastMotion])
        if (motion && !clips.has(`${figure.career}_${motion}`))
          yield [`${figure.career}_${motion}`, `skill ${ID} of role ${role.ID}`];
  }
}

const build: Build = ({ models }: { models: string[] }, out) => {
  const maps = out.list('3d/Conventional/');
  const isMap = (name: string) => maps.includes(`3d/Conventional/${name}.scene.glb`);
  // As keys of an object, motions asked for by several skills appear once, with the last asker.
  // They are known to be missing already, hence the test below that always says no.
  const motions = Object.fromEntries(missingMotions(out));
  report([
    ...findMissing(
      askedFor(out, 'model'),
      (name) => models.includes(name),
      'content/model/roster, weapons or things',
    ),
    ...findMissing(askedFor(out, 'scene'), isMap, 'content/map/places'),
    ...findMissing(motions, () => false, 'content/model/motion'),
  ]);
};
export default build;
