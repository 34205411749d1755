import type { Object3D } from 'three';
import { engine } from '../../engine';
import type { Progress } from '../../engine/assets';
import { type Picture, parseFont, registerFont } from '../../engine/ui';
import { nativeShell } from '../bridge/shell';
import { PicturePaths } from './picture-paths';
import { SharedFiles } from './shared-files';

/** Kinds of files for the engine's loader, by their endings. Sounds are only fetched. */
const kinds: Record<string, string> = {
  atlas: 'atlas',
  png: 'image',
  jpg: 'image',
  ttf: 'font',
  json: 'json',
  glb: 'model',
};

const modelFolders: Record<string, string> = { ios: '3d/iOS/', android: '3d/Android/' };

/** Fetches the game's files, and knows where models and pictures lie. */
export class AssetSystem extends PicturePaths {
  private readonly files = new SharedFiles();

  /** Makes a batch of files ready, and completes also when some are missing. */
  async load<Selector>(
    urls: string | readonly string[],
    selector?: Selector,
    callback?: (this: Selector) => void,
    progress?: Progress,
  ): Promise<void> {
    const batch = [urls].flat().map((path) => ({ path, kind: kinds[path.split('.').at(-1)!] ?? 'bytes' }));
    await engine.assets.load(batch, progress);
    callback?.call(selector as Selector);
  }

  /** Makes a new copy of a scene or model; nothing when its file is missing. */
  async loadScene3D<Selector, Node extends Object3D = Object3D>(
    url: string,
    selector?: Selector,
    callback?: (this: Selector, node: Node | null) => void,
    progress?: Progress,
  ): Promise<Node | null> {
    const [world] = await Promise.all([engine.loadWorld(), engine.assets.get('model', url, progress)]);
    const node = await world.load<Node>(url);
    callback?.call(selector as Selector, node);
    return node;
  }

  /** Hands over the text, and behind it the other arguments; null when the file can't be had. */
  loadText<Selector, Args extends unknown[]>(
    url: string,
    selector: Selector,
    callback: (this: Selector, text: string | null, ...args: Args) => void,
    progress?: Progress,
    ...args: Args
  ): void {
    const receive = (content: ArrayBuffer | null) =>
      callback.call(selector, content && new TextDecoder().decode(content), ...args);
    this.files.request(url, receive, progress);
  }

  /** For a file whose content turned out to be damaged: it is read anew the next time. */
  forget(url: string): void {
    this.files.forget(url);
  }

  loadBytes<Selector, Args extends unknown[]>(
    url: string,
    selector: Selector,
    callback: (this: Selector, bytes: ArrayBuffer | null, ...args: Args) => void,
    ...args: Args
  ): void {
    this.files.request(url, (content) => callback.call(selector, content, ...args));
  }

  /** Lets labels write with fonts that are pictures, each under the name at the same place. */
  async loadFont<Selector>(
    urls: readonly string[],
    names: readonly string[],
    selector?: Selector,
    callback?: (this: Selector) => void,
  ): Promise<void> {
    await Promise.all(urls.map((url, i) => this.loadOneFont(url, names[i]!)));
    callback?.call(selector as Selector);
  }

  private async loadOneFont(url: string, name: string): Promise<void> {
    const [font, picture] = await Promise.all([
      engine.assets.text(url),
      engine.assets.get<Picture>('image', url.replace(/fnt$/, 'png')),
    ]);
    if (font && picture) registerFont(name, parseFont(font, picture.texture));
  }

  /** The picture behind an item; a quality below 1 looks like 1. */
  LoadItemQualityBgAsset(quality: number): string {
    return `Texture/ItemIcon/bg${Math.max(quality, 1)}.png`;
  }

  /** A native app carries the 3D files of its own system only. */
  get3DUrl(file: string): string {
    return (modelFolders[nativeShell()?.system ?? ''] ?? '3d/Conventional/') + file;
  }

  get3DSpriteUrl(model: string): string {
    return this.get3DUrl(`${model}.glb`);
  }

  getSceneUrl(scene: string): string {
    return this.get3DUrl(`${scene}.scene.glb`);
  }
}

declare module '../../app/services' {
  interface Services {
    assetSystem: AssetSystem;
  }
}
