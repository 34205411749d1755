import { readdirSync } from 'node:fs';
import type { Scenes } from './kit';

/** Files with a capital letter hold screens, and "common" what several of them show. */
const names = readdirSync(import.meta.dirname)
  .filter((file) => /^([A-Z]\w*|common)\.ts$/.test(file))
  .map((file) => file.slice(0, -'.ts'.length));
const modules: { default: Scenes }[] = await Promise.all(
  names.map((name) => import(/* @vite-ignore */ `./${name}.ts`)),
);

/** All scenes of the game by their paths. */
export const allScenes: Scenes = Object.assign({}, ...modules.map((module) => module.default));
