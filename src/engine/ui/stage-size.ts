/** Width of the stage in its own pixels, whatever the screen. */
export const stageWidth = 750;

/** Screens are made for this height, and the stage is never lower. */
export const lowestStage = 1334;
