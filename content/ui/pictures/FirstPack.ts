import { layers, pictures, rect } from '../kit';

/** The sheet of one day, open at its left side for the caption. */
const day = (from: string) => ({
  ...layers(
    120,
    100,
    rect(0, 0, 120, 100, 26, '#2b1a4a', 'opacity=".35"'),
    rect(4, 4, 112, 88, 22, from),
    rect(8, 8, 104, 80, 18, 'none', 'stroke="#fff" stroke-opacity=".35" stroke-width="3"'),
  ),
  slice: [34, 34, 34, 34] as [number, number, number, number],
});

export default pictures({ day_1: day('#ff9f43'), day_2: day('#5b9bff'), day_3: day('#b06bff') });
