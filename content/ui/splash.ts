/** The loading screen as the page shows it before any script or picture has come: drawn with lines alone. */
import { Resvg } from '@resvg/resvg-js';
import type { Build } from '../job';
import { town } from './art/scenery';
import { ink } from './colours';
import { barPlace, titlePlace } from './loading-places';
import { drawingFont, type Picture } from './picture';
import { title } from './pictures/Loading';
import { rect } from './shapes';

const tag = ({ width, height, svg }: Picture, more = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" ${more}>${svg}</svg>`;

/** Letters as lines, since the page has no font yet. The renderer forgets the names of the letters' gradients. */
function outline(picture: Picture): Picture {
  const font = { loadSystemFonts: false, fontFiles: [drawingFont] };
  const drawn = new Resvg(tag(picture), { font }).toString();
  let [named, used] = [0, 0];
  const svg = drawn
    .replace(/^<svg[^>]*>|<\/svg>\s*$|\n\s*/g, (part) => (part.startsWith('\n') ? ' ' : ''))
    .replace(/id=""/g, () => `id="letters${named++}"`)
    .replace(/url\(#\)/g, () => `url(#letters${used++})`)
    .replace(/\d+\.\d{2,}/g, (number) => String(Number(Number(number).toFixed(1))));
  return { ...picture, svg };
}

/** Empty, as the loading screen's bar begins. */
function bar({ width, height }: typeof barPlace): Picture {
  const svg = [
    rect(0, 0, width, height, 17, ink),
    rect(5, 5, width - 10, height - 10, 12, '#54448a'),
    rect(5, 5, width - 10, 5, 3, ink, 'opacity=".25"'),
  ];
  return { width, height, svg: svg.join('') };
}

const at = (side: 'top' | 'bottom', away: number, width: number) =>
  `style="${side}:calc(${away}*var(--px));width:calc(${width}*var(--px))"`;

const build: Build = (_, out) => {
  const parts = [
    tag(town(), 'class="town" preserveAspectRatio="none"'),
    tag(outline(title()), at('top', titlePlace.top, titlePlace.width)),
    tag(bar(barPlace), at('bottom', barPlace.bottom, barPlace.width)),
  ];
  out.write('meta/splash.html', parts.join('\n'));
};
export default build;
