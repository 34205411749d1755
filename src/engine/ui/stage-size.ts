/** Width of the stage in its own pixels, whatever the screen. */
export const stageWidth = 750;

/** Screens are composed for this height. Most phones show more of the stage, some a little less. */
export const usualHeight = 1334;
