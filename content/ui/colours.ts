/** The game's one palette. */
export interface Skin {
  top: string;
  low: string;
  /** The lower edge, as if the shape were thick. */
  lip: string;
}

/** The colour of all outlines. */
export const ink = '#2b1a4a';

export const skins = {
  green: { top: '#9cf25e', low: '#3fbf3a', lip: '#1f8036' },
  yellow: { top: '#ffe566', low: '#ffad1f', lip: '#c96a10' },
  blue: { top: '#7ad8ff', low: '#2f8ff0', lip: '#1f5cb8' },
  pink: { top: '#ff9fc9', low: '#f2508f', lip: '#a82a66' },
  violet: { top: '#b79bff', low: '#7a4fe0', lip: '#4a2aa0' },
  red: { top: '#ff9a8a', low: '#ec3f45', lip: '#9c1c35' },
  grey: { top: '#d9d6e6', low: '#a39fb8', lip: '#6e6a85' },
  cream: { top: '#fffaf0', low: '#ffe9cc', lip: '#d9b38c' },
  night: { top: '#5a4a9e', low: '#3a2d78', lip: '#241a52' },
} satisfies Record<string, Skin>;
export type Colour = keyof typeof skins;

/** Frames of the five item qualities, the plainest first. */
export const qualities: readonly Skin[] = [
  { top: '#d3e6ee', low: '#5b98a9', lip: '#3d6b7a' },
  { top: '#a8f78a', low: '#21b81a', lip: '#12750f' },
  { top: '#8fd4ff', low: '#1f7fd6', lip: '#0f4f94' },
  { top: '#e0a0ff', low: '#9b2fd6', lip: '#5f1490' },
  { top: '#ffb27a', low: '#e2511f', lip: '#962c0a' },
];
