import type { Loader } from './loader';

/** Lets the loader read TrueType fonts. "font/TitleFont.ttf" serves texts whose font is "TitleFont". */
export function readFonts(loader: Loader): void {
  loader.addReader(
    'font',
    async (path, progress) => {
      const bytes = await loader.bytes(path, progress);
      if (!bytes || typeof FontFace === 'undefined') return bytes && true;
      const family = path.slice(path.lastIndexOf('/') + 1, path.lastIndexOf('.'));
      document.fonts.add(await new FontFace(family, bytes).load());
      return true;
    },
    { keep: true },
  );
}
