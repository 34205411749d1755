import { engine } from '../../engine';
import type { Progress } from '../../engine/assets';

/** Nothing when the file can't be had. */
type Content = ArrayBuffer | null;

/** Files that are kept once they are read. Requests for one that is on its way share its load. */
export class SharedFiles {
  private readonly loadInfos = new Map<string, ((content: Content) => void)[]>();
  private readonly loadedInfos = new Map<string, ArrayBuffer>();

  /** What is known already is answered before the call returns. */
  request(url: string, receive: (content: Content) => void, progress?: Progress): void {
    const known = this.loadedInfos.get(url);
    const waiting = this.loadInfos.get(url);
    if (known) receive(known);
    else if (waiting) waiting.push(receive);
    else {
      this.loadInfos.set(url, [receive]);
      void engine.assets.bytes(url, progress).then((content) => this.completeLoaded(url, content));
    }
  }

  /** The next request reads the file anew. */
  forget(url: string): void {
    this.loadedInfos.delete(url);
  }

  /** A file that failed is not kept, so that the next request tries again. */
  private completeLoaded(url: string, content: Content): void {
    const waiting = this.loadInfos.get(url)!;
    this.loadInfos.delete(url);
    if (content) this.loadedInfos.set(url, content);
    for (const receive of waiting) receive(content);
  }
}
