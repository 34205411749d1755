/** Stops the build when tables name a model, a map or a motion that nobody has made. */
import type { RoleConfig } from '../../src/data/config/fighters';
import type { SkillConfig } from '../../src/data/config/skills';
import type { Build, Output } from '../job';
import { askedFor, rowsOf } from '../tables/read';
import { motions } from './motion';
import { figures } from './roster';
import { motionsOf } from './roster/figure';

/** A role's own skills, their further steps, and what they can become. */
function skillsOf({ Skills }: RoleConfig, skills: readonly SkillConfig[]): Set<SkillConfig> {
  const found = new Set(skills.filter(({ ID }) => Skills.includes(ID)));
  for (const { ID, NextStepId } of found)
    for (const skill of skills) if (skill.ID === NextStepId || skill.Original === ID) found.add(skill);
  return found;
}

function* missingMotions(out: Output): Generator<string> {
  const skills = rowsOf<SkillConfig>(out, 'SkillConfig');
  for (const role of rowsOf<RoleConfig>(out, 'RoleConfig')) {
    const figure = figures.find(({ id }) => id === role.Res);
    if (!figure) continue;
    const clips = new Set(motions[motionsOf(figure)]!.clips().map(({ name }) => name));
    for (const { ID, PreCastMotion, CastMotion } of skillsOf(role, skills))
      for (const motion of [PreCastMotion, CastMotion])
        if (motion && !clips.has(`${figure.career}_${motion}`))
          yield `motion ${figure.career}_${motion} (skill ${ID} of role ${role.ID})`;
  }
}

const build: Build = ({ models }: { models: string[] }, out) => {
  const maps = out.list('3d/Conventional/');
  const missing = [
    ...Object.entries(askedFor(out, 'model'))
      .filter(([name]) => !models.includes(name))
      .map(([name, by]) => `model ${name} (${by})`),
    ...Object.entries(askedFor(out, 'scene'))
      .filter(([name]) => !maps.includes(`3d/Conventional/${name}.scene.glb`))
      .map(([name, by]) => `map ${name} (${by})`),
    ...missingMotions(out),
  ];
  if (missing.length > 0) throw new Error(`nobody has made these:\n${missing.join('\n')}`);
};
export default build;
