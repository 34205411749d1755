/** What stands for the game in a browser's tab and on a phone's home screen. */
import type { Build } from '../job';
import { ghost, light } from './art/scenery';
import { type Picture, picture, put, render } from './picture';
import { circle, fade, rect } from './shapes';

/** The little ghost before the moon. Phones cut round corners themselves. */
function icon(size: number, corner: number): Picture {
  const air = fade('#2a1f6b', '#5a43c0', '#a678ea');
  return picture(
    size,
    size,
    put(
      picture(
        100,
        100,
        [
          air.def,
          `<clipPath id="tile">${rect(0, 0, 100, 100, corner, '#fff')}</clipPath><g clip-path="url(#tile)">`,
          rect(0, 0, 100, 100, 0, air.fill),
          light(50, 48, 56, '#ffeec2', 0.8),
          circle(50, 48, 39, '#fff3cf'),
          '<path d="M0 84 Q26 74 52 82 Q78 90 100 78 V100 H0Z" fill="#33236f"/></g>',
          put(ghost(72), 14, 14),
        ].join(''),
      ),
      0,
      0,
      size,
    ),
  );
}

const build: Build = async (_, out) => {
  const files = { tab: icon(48, 22), home: icon(192, 22), apple: icon(180, 0) };
  for (const [name, drawing] of Object.entries(files))
    out.write(
      `icon/${name}.png`,
      await render(drawing, 1).png({ palette: true, colours: 128, effort: 9 }).toBuffer(),
    );
};
export default build;
