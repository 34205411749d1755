/** What whoever writes the content has to mend: the message tells what and where, so no place in the code is shown. */
export class Fault extends Error {}

/** Names that somebody asks for, each with who asks or what it shows. */
export type Wanted = Readonly<Record<string, string>>;

/** A line for each name that nobody has made, after one that tells where to add it. */
export function findMissing(wanted: Wanted, isMade: (name: string) => boolean, where: string): string[] {
  const missing = Object.entries(wanted).filter(([name]) => !isMade(name));
  return missing.length > 0 ? [`add to ${where}:`, ...missing.map(([name, by]) => `  ${name} (${by})`)] : [];
}

/** Stops the build unless the list is empty. */
export function report(faults: readonly string[]): void {
  if (faults.length > 0) throw new Fault(faults.join('\n'));
}
