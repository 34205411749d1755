/** Width of the stage in its own pixels, whatever the screen. */
export const stageWidth = 750;
