/** How the reports count and write. */
export const rounded = (value: number): number => Number(value.toPrecision(3));
export const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);
/**
 * No values give 0 rather than NaN.
 */
export const mean = (values: readonly number[]): number => (values.length ? sum(values) / values.length : 0);
/**
 * Takes a part of one: 0.5 becomes " 50.0 %", padded to align columns.
 */
export const percent = (part: number): string => `${(part * 100).toFixed(1).padStart(5)} %`;
