// Imports run downwards through the house, never back nor in a circle. Type-only imports and tests may do both.

const floors = [
  ['engine'],
  ['app'],
  ['data'],
  ['services'],
  ['battle/rules/entity'],
  ['battle/rules/skill'],
  ['battle/rules/fighter'],
  ['battle/rules/ai'],
  ['battle/rules/match'],
  ['battle/rules/simulation'],
  ['battle/view'],
  ['battle/mode'],
  ['ghost', 'lobby', 'hero', 'shop', 'guide', 'tools'],
  ['start'],
];

const renderers = /^(three|pixi\.js)(\/(?!src\/math\/)|$)/;

const isIn = (folder) => (file) => file.startsWith(`src/${folder}/`);
const floorOf = (file) => floors.findIndex((folders) => folders.some((folder) => isIn(folder)(file)));

/**
 * @param {Record<string, { imports: { path: string, external?: boolean, kind?: string }[] }>} files what each imports
 * @returns {string[]} one line for each import that breaks a rule
 */
export function findFaults(files) {
  const upwards = Object.entries(files).flatMap(([file, { imports }]) =>
    imports
      .filter(({ path, external }) => !external && floorOf(file) >= 0 && floorOf(path) > floorOf(file))
      .map(({ path }) => `${file} imports ${path}, which stands above it`),
  );
  return [...upwards, ...findWaysToRenderers(files), ...findCircles(files)];
}

/** Of files in a circle one runs before what it imports is there; which one, the order of other imports decides. */
function findCircles(files) {
  const faults = [];
  const done = new Set();
  const walk = (file, way) => {
    if (way.includes(file)) {
      const circle = [...way.slice(way.indexOf(file)), file].join(' → ');
      faults.push(
        `${circle} is a circle: import types only, or move what both sides need to a file of its own`,
      );
    } else if (!done.has(file)) {
      for (const { path, external, kind } of files[file]?.imports ?? [])
        if (!external && kind !== 'dynamic-import') walk(path, [...way, file]);
      done.add(file);
    }
  };
  for (const file of Object.keys(files)) walk(file, []);
  return faults;
}

/** The battle's rules run without any picture, so nothing that they import may bring a renderer along. */
function findWaysToRenderers(files) {
  const rules = Object.keys(files).filter(isIn('battle/rules'));
  const ways = new Map(rules.map((file) => [file, file]));
  const faults = [];
  // the map grows while it is walked
  for (const [file, way] of ways)
    for (const { path, external, kind } of files[file]?.imports ?? []) {
      if (kind === 'dynamic-import') continue;
      if (!external) ways.set(path, ways.get(path) ?? `${way} → ${path}`);
      else if (renderers.test(path)) faults.push(`${way} → ${path}, which draws`);
    }
  return faults;
}
