import type { Job } from '../job';
import { previewJobs } from './preview';

const maps: Job[] = ['Battle_1', 'Battle_3', 'Battle_5'].map((name) => ({
  name: `map/scene/${name}`,
  module: 'map/build-map.ts',
  input: { name },
}));

/** Ghosts draw one of these. */
const disguises: Job[] = [
  'CiQi',
  'GuanZi',
  'LaZhuTai',
  'LianPen',
  'QingTongQi',
  'SaoZou',
  'YiZi',
  'ZhiZha',
  'ZhuoZi',
].map((name) => ({ name: `map/disguise/${name}`, module: 'map/build-disguise.ts', input: { name } }));

export const jobs = [...previewJobs, ...maps, ...disguises];
