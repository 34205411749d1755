/** Writes the mesh that people walk on, and checks that nothing holds them up. */
import type { Build } from '../job';
import { blocksOfMap } from './blocks';
import { plans } from './places';
import { walkable } from './walkable';
import { checkWays } from './ways';

const build: Build = ({ name }: { name: string }, out) => {
  const plan = plans[name]!;
  const floor = walkable(name, plan.floor, blocksOfMap(plan), plan.house !== undefined);
  checkWays(name, plan, floor);
  out.write(`config/${name}.json`, JSON.stringify(floor));
};
export default build;
