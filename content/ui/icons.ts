/** Icons of two free sets; `icons/README.md` names their authors. */
import fluentEmoji from './icons/fluent-emoji.json';
import gameIcons from './icons/game-icons.json';
import { type Picture, picture } from './picture';
import { freshId, outlined } from './shapes';

/** Coloured, glossy things: coins, gifts, tickets. */
export type IconName = keyof typeof fluentEmoji;
/** One-colour signs for skills and runes. */
export type SignName = keyof typeof gameIcons;

/** Gives the ids inside an icon names of their own, for two icons may use the same. */
function ownIds(body: string): string {
  const id = freshId();
  return body.replace(/(\bid="|url\(#|href="#)/g, `$1${id}`);
}

/** Draws inside a square, with room for a line of the given width. */
const framed = (size: number, line: number, box: number, body: string): Picture => {
  const inner = size - line * 2;
  const svg = `<svg x="${line}" y="${line}" width="${inner}" height="${inner}" viewBox="0 0 ${box} ${box}">${body}</svg>`;
  return picture(size, size, line ? outlined(svg, line) : svg);
};

/** Tells whoever wants another one how to add it. */
function bodyOf<Name extends string>(set: Record<Name, string>, file: string, name: Name): string {
  if (!set[name])
    throw new Error(`no icon "${name}" in ui/icons/${file}.json: the README there says how to add it`);
  return set[name];
}

export const icon = (name: IconName, size: number, line = 3): Picture =>
  framed(size, line, 32, ownIds(bodyOf(fluentEmoji, 'fluent-emoji', name)));

export const sign = (name: SignName, size: number, colour = '#fff', line = 3): Picture =>
  framed(size, line, 512, bodyOf(gameIcons, 'game-icons', name).replaceAll('currentColor', colour));
