import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';
import type { Actor } from '../../skill/actor';

/** What somebody is to be heard doing. Each assignment plays, the same sound again, too. */
export class SoundComponent extends LogicData {
  /** `causer` is whose skill it belongs to, if it belongs to one. */
  static readonly PLAY_SOUND = notice<[sound: string, causer: Actor | null]>('play-sound');

  private _soundId = '';

  get soundId(): string {
    return this._soundId;
  }

  set soundId(sound: string) {
    this.play(sound, null);
  }

  play(sound: string, causer: Actor | null): void {
    this._soundId = sound;
    this.changeProperty(SoundComponent.PLAY_SOUND, sound, causer);
  }
}
