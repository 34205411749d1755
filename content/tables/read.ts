/** Reads the built tables for those who must make what they name. */
import type { Output } from '../job';

/** The names of one kind of asset, each with who asks for it. */
export const askedFor = (out: Output, kind: string): Record<string, string> =>
  JSON.parse(out.read(`meta/needs/${kind}.json`).toString());

export const rowsOf = <T>(out: Output, table: string): T[] =>
  JSON.parse(out.read(`config/${table}.json`).toString())[table];
