/** All moods of a face share one picture: which quarter each has, from its left and upper edge. */
export const moods = { open: [0, 0], blink: [0.5, 0], hurt: [0, 0.5], happy: [0.5, 0.5] } as const;
export type Mood = keyof typeof moods;
