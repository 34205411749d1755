/** One chapter of the campaign's map: its picture draws the way on which the screen sets the levels. */
export const land = { width: 750, height: 2265 };
/** All lies this much higher, so that the first level's house stands on its feet above the foot of the screen. */
export const lift = 120;
/** The middle of each level's place, from the foot to the head; the way leads on into the next chapter's first. */
export const bends = [375, 232, 128, 214, 384, 548, 622, 520, 356, 206, 128, 226, 392, 556, 622, 506];
