/**
 * Shows one screen of the game by itself: /tools/view.html?view=Lobby/LobbyView, or small pictures of all when none is
 * named; `only=Lobby Task` chooses among them. `lang` is zh_cn, zh_tw or en; `size` another screen's, as 360x640; `clip=ani1&at=600` an animation after 600 ms.
 */
import type { Timeline, UINode } from '../src/engine/ui';
import { Showcase } from './showcase';

const query = new URLSearchParams(location.search);
const path = query.get('view');
const lang = query.get('lang') ?? 'zh_cn';
/**
 * A named view fills the window by default, while the gallery draws every screen at one fixed
 * size.
 */
const size = query.get('size') ?? (path ? `${innerWidth}x${innerHeight}` : '375x667');
/**
 * "360x640" gives 360 and 640; the zeros apply only to a missing part, so "360" alone gives height
 * 0, and text that isn't a number gives NaN.
 */
const [width = 0, height = 0] = size.split('x').map(Number);

function add<Kind extends keyof HTMLElementTagNameMap>(
  parent: Element,
  kind: Kind,
  settings: Partial<HTMLElementTagNameMap[Kind]> = {},
): HTMLElementTagNameMap[Kind] {
  const element = Object.assign(document.createElement(kind), settings);
  parent.append(element);
  return element;
}

function addressWith(changes: Record<string, string>): string {
  // Later keys win: on ?lang=en&only=Task, a change of lang to zh_cn keeps only=Task.
  return `?${new URLSearchParams({ ...Object.fromEntries(query), ...changes })}`;
}

function playClip(view: UINode): void {
  const clip = (view as unknown as Record<string, Timeline | undefined>)[query.get('clip') ?? ''];
  clip?.play(true);
  // Without `at`, Number(null) is 0, so the clip advances by nothing.
  clip?.advance(Number(query.get('at')));
}

async function showOne(showcase: Showcase, path: string): Promise<void> {
  document.body.append(showcase.canvas);
  playClip(await showcase.show(path));
  await showcase.settle();
}

async function showAll(showcase: Showcase): Promise<void> {
  document.body.className = 'all';
  const choice = add(document.body, 'nav');
  for (const each of ['zh_cn', 'zh_tw', 'en'])
    add(choice, 'a', { text: each, href: addressWith({ lang: each }) });
  for (const each of ['375x667', '360x800', '768x1024'])
    add(choice, 'a', { text: each, href: addressWith({ size: each }) });
  const sheet = add(document.body, 'main');
  // Without `only` this is [''], and since every path includes the empty string, all are shown.
  const wanted = (query.get('only') ?? '').split(' ');
  for (const path of showcase.paths) {
    if (!wanted.some((part) => path.includes(part))) continue;
    const link = add(sheet, 'a', { href: addressWith({ view: path }), title: path });
    const picture = add(link, 'img', { alt: path });
    add(link, 'span', { textContent: path });
    // Screens take turns because they share one showcase; one that fails is logged and keeps its
    // link, and the loop goes on.
    try {
      await showcase.show(path);
      await showcase.settle();
      picture.src = URL.createObjectURL(await showcase.takePicture());
      // naturalWidth is 0 until the image has loaded, so the width below has to wait for this.
      await picture.decode();
      // A picture as wide as the canvas is shown 250 wide, one half as wide 125, so relative sizes
      // survive.
      picture.width = (picture.naturalWidth * 250) / showcase.canvas.width;
    } catch (error) {
      console.error(`${path}: ${error instanceof Error ? error.message : error}`);
    }
  }
}

const showcase = await Showcase.open({ lang, width, height, back: query.get('back') ?? '#3b3355' });
if (!path) await showAll(showcase);
else if (showcase.paths.includes(path)) await showOne(showcase, path);
else add(document.body, 'pre', { textContent: `There is no screen "${path}".` });
Object.assign(window, { showcase }); // for measurements
// Set last, after every await above; an error thrown by showOne leaves it unset.
document.documentElement.dataset.ready = 'true';
