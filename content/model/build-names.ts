/** Lists all models and motions, so that whoever names one can check that it exists. */
import type { Build } from '../job';
import { motions } from './motion';

const build: Build = ({ models }: { models: string[] }, out) => {
  const names = Object.values(motions).flatMap((set) => set.clips().map((clip) => clip.name));
  out.write('meta/model/names.json', JSON.stringify({ models, motions: [...new Set(names)].sort() }));
};
export default build;
