/** Writes where people and things appear on each map, so that a battle can run without its scene. */
import type { PlacesConfig } from '../../src/data/config/maps';
import type { Build } from '../job';
import { plans } from './places';
import { roundOf } from './plan';

/** A centimetre is enough. */
const short = (_key: string, value: unknown) =>
  typeof value === 'number' ? Math.round(value * 100) / 100 : value;

const build: Build = (_input, out) => {
  const rows = Object.entries(plans).map(
    ([name, { spawns, gifts, boxes = [], house }]): PlacesConfig => ({
      ID: name,
      Spawns: spawns,
      Gifts: gifts,
      Boxes: boxes,
      Rooms: roundOf(house?.rooms ?? []),
      Furniture: house?.rooms.map(({ props }) => props.map(({ at }) => at)) ?? [],
    }),
  );
  out.write('config/PlacesConfig.json', JSON.stringify({ PlacesConfig: rows }, short));
};
export default build;
