/** Where the loading screen has its parts, in stage pixels. The page's first picture has them at the same places. */
export const townPlace = { bottom: 0, width: 750, height: 1930 };
export const titlePlace = { top: 190, width: 620, height: 300 };
export const barPlace = { bottom: 210, width: 415, height: 48 };
