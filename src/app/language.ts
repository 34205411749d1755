import type { LogicData } from './logic-data';
import { notice } from './notice';

/** Raised by the language when the player reads another one. */
export const LANGUAGE_CHANGE = notice('LanguageChange');

/** What texts are taken from. */
export interface Language extends LogicData {
  /** The text of a key; empty when there is none. */
  GetString(key: string): string;
}

/** The record of the player's language. The record's loader puts it here. */
export const language: { current: Language | null } = { current: null };

/** The text of a key in the player's language; empty while the texts are still on their way. */
export function GetLangStr(key: string): string {
  return language.current?.GetString(key) ?? '';
}
