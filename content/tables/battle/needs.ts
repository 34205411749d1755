import type { Asset } from '../table';

/** What the battle tables name and others make: name and what it shows or sounds like. */
export const needs: Partial<Record<Asset, Record<string, string>>> = {};
