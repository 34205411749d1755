import type { Tables } from './table-files';

/**
 * The game's tables: empty until `GetConfigCmd` has read them, and never changed afterwards. `table-files.ts` lists
 * them, and puts them here for rows that look others up.
 */
export const ConfigData = {} as Tables;
