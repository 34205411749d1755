/** Drawing order of what lies over all layers. */
export const aboveAll = 99999;
