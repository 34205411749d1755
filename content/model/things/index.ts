import { boxes } from './boxes';
import { drops } from './drops';
import type { Model } from './thing';

/** All things by the names of their files. */
export const things: Record<string, Model> = { ...boxes, ...drops };
