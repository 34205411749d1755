import type { Job } from '../../job';
import type { Preview } from './build';

const view = 24;

export const previews: Record<string, Preview> = {
  // feet just above the lower edge, and room above for a leap of joy with a tall hat
  UIHero: {
    camera: [0, 1.15, 6],
    view,
    places: { UIRoleView: { children: { ModelParent: { scale: 0.62 } } } },
  },
  UIBoss: {
    camera: [0, 1.06, 6],
    view,
    places: { UIRoleView: { children: { ModelParent: { scale: 0.65 } } }, ditai: {} },
  },
  // swords are flat one way and bows the other, so both show on the slant
  UIWeapon: {
    camera: [0, 0, 4],
    view: 26,
    places: {
      UIWeaponView: {
        children: {
          ModelParent: {
            sway: { from: [0, 20, -32], to: [0, 70, -24], seconds: 4 },
            children: { GameObject: {} },
          },
        },
      },
    },
  },
};

export const previewJobs: Job[] = Object.keys(previews).map((name) => ({
  name: `map/preview/${name}`,
  module: 'map/preview/build.ts',
  input: { name },
}));
