/** One chapter of the campaign's map: its picture draws the way on which the screen sets the levels. */
export const land = { width: 750, height: 2265 };
/** All lies this much higher, so that the first level's house stands on its feet above the foot of the screen. */
export const lift = 120;
/** The middle of each level's place, from the foot to the head; the way leads on into the next chapter's first. */
export const bends = [375, 232, 128, 214, 384, 548, 622, 520, 356, 206, 128, 226, 392, 556, 622, 506];
/** Where each chapter has its own trees, and smaller things: the middle of the foot, and the size. */
export const treePlaces = [
  [40, 30, 0.8],
  [385, 75, 0.75],
  [700, 380, 1],
  [610, 440, 0.75],
  [36, 710, 0.9],
  [700, 1010, 0.95],
  [44, 1360, 1],
  [690, 1580, 1],
  [630, 1670, 0.75],
  [36, 1870, 0.85],
  [90, 2060, 0.8],
  [690, 2080, 0.9],
] as const;
export const thingPlaces = [
  [690, 210, 1],
  [300, 350, 0.9],
  [440, 670, 1],
  [708, 780, 1],
  [520, 1060, 1],
  [430, 1170, 0.9],
  [560, 1870, 1],
  [380, 1870, 0.9],
  [200, 2080, 1],
] as const;
