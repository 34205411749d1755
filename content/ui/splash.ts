/** The loading screen as a part of the page itself, which shows it before any script or file has come. */
import type { Build } from '../job';
import { town } from './art/scenery';
import { ink } from './colours';
import { barPlace, titlePlace, townPlace } from './loading-places';
import { type Picture, picture, render } from './picture';
import { title } from './pictures/Loading';
import { rect } from './shapes';

/** Small rather than sharp: what it becomes is on its way. As lines it would be smaller still, but slow to draw. */
async function image(drawing: Picture, scale: number, more: string): Promise<string> {
  const file = await render(drawing, scale).webp({ quality: 70, alphaQuality: 80, effort: 6 }).toBuffer();
  return `<img alt="" decoding="sync" ${more} src="data:image/webp;base64,${file.toString('base64')}" />`;
}

/** Empty, as the loading screen's bar begins. */
const bar = ({ width, height }: typeof barPlace): Picture =>
  picture(
    width,
    height,
    rect(0, 0, width, height, 17, ink) +
      rect(5, 5, width - 10, height - 10, 12, '#54448a') +
      rect(5, 5, width - 10, 5, 3, ink, 'opacity=".25"'),
  );

const at = (side: 'top' | 'bottom', away: number, width: number) =>
  `style="${side}:calc(${away}*var(--px));width:calc(${width}*var(--px))"`;

const build: Build = async (_, out) => {
  const parts = [
    image(town(), 0.75, at('bottom', townPlace.bottom, townPlace.width)),
    image(title(), 1, at('top', titlePlace.top, titlePlace.width)),
    image(bar(barPlace), 1, at('bottom', barPlace.bottom, barPlace.width)),
  ];
  out.write('meta/splash.html', (await Promise.all(parts)).join('\n'));
};
export default build;
