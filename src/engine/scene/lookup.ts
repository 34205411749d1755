interface Named<T> {
  name: string;
  children: readonly T[];
}

/** The node itself when it bears the name, else the first one below it, level by level and in child order. */
export function findChild<T extends Named<T>>(node: T, name: string): T | undefined {
  let level: readonly T[] = [node];
  while (level.length > 0) {
    const next: T[] = [];
    for (const each of level) {
      if (each.name === name) return each;
      for (const child of each.children) next.push(child);
    }
    level = next;
  }
  return undefined;
}

/** The child at the end of a path of names. */
export function childByPath<T extends Named<T>>(node: T, path: string): T | undefined {
  let found: T | undefined = node;
  for (const name of path.split('/')) found = found?.children.find((child) => child.name === name);
  return found;
}
