import type { Loader } from '../assets';

/** Sound files, made ready to be played. */
export class Recordings {
  private readonly kept = new Map<string, Promise<AudioBuffer | null>>();

  constructor(private readonly files: Pick<Loader, 'bytes'>) {}

  /** For short ones, which are kept; null when the file can't be had. */
  async get(path: string): Promise<AudioBuffer | null> {
    const load = this.kept.get(path) ?? this.decode(path);
    this.kept.set(path, load);
    const buffer = await load;
    if (!buffer) this.kept.delete(path); // it may be there the next time
    return buffer;
  }

  /** For long ones: whoever asks keeps the result as long as he needs it. */
  async decode(path: string): Promise<AudioBuffer | null> {
    const bytes = await this.files.bytes(path);
    if (!bytes) return null;
    try {
      // needs no touch, and the result serves every context
      return await new OfflineAudioContext(2, 1, 44100).decodeAudioData(bytes);
    } catch {
      // not every phone knows ".ogg"; each effect is there in both forms
      return path.endsWith('.ogg') ? this.decode(path.replace(/ogg$/, 'mp3')) : null;
    }
  }
}
