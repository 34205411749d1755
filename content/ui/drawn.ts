/** Finds files that earlier builds left for other jobs. */
import { existsSync, readdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { place } from '../store';

export function filesOf(prefix: string): string[] {
  const folder = prefix.endsWith('/') ? prefix.slice(0, -1) : dirname(prefix);
  if (!existsSync(place(`${folder}/`))) return [];
  return readdirSync(place(`${folder}/`), { recursive: true, encoding: 'utf8' })
    .map((file) => `${folder}/${file}`)
    .filter((path) => path.startsWith(prefix) && /\.\w+$/.test(path))
    .sort();
}
