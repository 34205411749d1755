/** What whoever writes the content has to mend: the message tells what and where, so no place in the code is shown. */
export class Fault extends Error {}

/** The line of the tables that led to an error, or the end of the list that did. */
export const lineIn = ({ stack = '' }: Error): string =>
  stack.match(/content\/tables\/[\w/.-]+:\d+/g)?.at(-1) ?? 'content/tables';

/** Names that somebody asks for, each with who asks or what it shows. */
export type Wanted = Readonly<Record<string, string>>;

/** A line for each name that nobody has made, after one that tells where to add it. */
export function findMissing(wanted: Wanted, isMade: (name: string) => boolean, where: string): string[] {
  const missing = Object.entries(wanted).filter(([name]) => !isMade(name));
  return missing.length > 0 ? [`add to ${where}:`, ...missing.map(([name, by]) => `  ${name} (${by})`)] : [];
}

/** Tells somebody who has misspelt a name which ones there are; of many, those that begin most alike. */
export function findAlike(name: string, names: readonly string[]): string {
  const few = 20;
  if (names.length <= few) return `there are ${names.join(', ')}`;
  const alike = (other: string) => {
    const end = [...other].findIndex((letter, i) => letter !== name[i]);
    return end < 0 ? other.length : end;
  };
  const far = (other: string) => Math.abs(Number(other) - Number(name)) || 0;
  const sorted = [...names].sort((a, b) => alike(b) - alike(a) || far(a) - far(b));
  return `most like it are ${sorted.slice(0, 3).join(', ')}`;
}

/** One of some parts by its name, which `who` asks for. */
export function pick<T>(parts: Readonly<Record<string, T>>, name: string, who: string, what: string): T {
  if (Object.hasOwn(parts, name)) return parts[name]!;
  throw new Fault(`${who}: there is no ${what} "${name}": ${findAlike(name, Object.keys(parts))}`);
}

/** Stops the build unless the list is empty. */
export function report(faults: readonly string[]): void {
  if (faults.length > 0) throw new Fault(faults.join('\n'));
}
