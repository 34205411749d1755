/** Under which keys the game's code asks for ads. Some it puts together, as `${scene}.close`. */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const source = join(import.meta.dirname, '../../src');
const part = '(?:\\w|\\$\\{[^}]*\\})+';

/** Keys, with "*" for what the code puts in, and the names of screens that it may put there. */
export function findAdKeys(): string[] {
  const code = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.ts$/.test(file))
    .map((file) => readFileSync(join(source, file), 'utf8'))
    .join('\n');
  const found = code.matchAll(new RegExp(`['\`]((?=[A-Z$])${part}(?:\\.${part})?)['\`]`, 'g'));
  return [...new Set([...found].map(([, key]) => key!.replace(/\$\{[^}]*\}/g, '*')))].sort();
}

/** Tells for each key whether it is one of those found. */
export function askedBy(found: readonly string[]): (key: string) => boolean {
  const known = new Set(found);
  return (key) => {
    const [screen = '', action = ''] = key.split('.');
    const isPutTogether =
      known.has(key.replace(/\d$/, '*')) || (known.has(screen) && known.has(`*.${action}`));
    return known.has(key) || isPutTogether;
  };
}
