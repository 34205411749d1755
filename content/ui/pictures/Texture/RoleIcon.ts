/** Heads of heroes, bosses and ghosts, by the `Icon` of the role table; heroes also by id, as prizes name them. */
import { drawnIcons, heroIcons } from '../../drawn';
import { pictures } from '../../kit';

/** Names that differ from their model's. */
const others = { guiwang: 'GhostKing', GhostMini_1: 'GhostMini' };

export default pictures((files) => {
  const roles = drawnIcons(files, 'role', 112);
  const renamed = Object.entries(others).flatMap(([name, model]) =>
    roles[model] ? [[name, roles[model]]] : [],
  );
  return { ...roles, ...heroIcons(roles), ...Object.fromEntries(renamed) };
});
