/** What flies, falls or lies on the ground to strike somebody. */
import type { Model } from '../thing';
import { flying } from './flying';
import { lying } from './lying';
import { striking } from './striking';

export const shots: Record<string, Model> = { ...flying, ...lying, ...striking };
