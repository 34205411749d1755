/** Each circle of arrows around an arena is as many times as wide as the next one inside it. */
export const circleRatio = 1.09;
