/** Under which keys the game's code asks for ads. */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const source = join(import.meta.dirname, '../../src');

export function findAdKeys(): string[] {
  const code = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .map((file) => readFileSync(join(source, file), 'utf8'))
    .join('\n');
  const all = (text: RegExp) => [...code.matchAll(text)].map(([, found]) => found!);
  const whole = all(/'([A-Z]\w+\.\w+)'/g);
  const numbered = all(/`([A-Z]\w+\.\w*)\$\{\w+\}`/g); // `SelectSkill.${card}`
  const scenes = all(/scene(?: =|:) '(\w+)'/g);
  const actions = all(/`\$\{scene\}(\.\w+)`/g); // `${scene}.close`
  const putTogether = [
    ...numbered.flatMap((key) => [0, 1, 2].map((card) => key + card)),
    ...scenes.flatMap((scene) => actions.map((action) => scene + action)),
  ];
  return [...new Set([...whole, ...putTogether])].sort();
}
