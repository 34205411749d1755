import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';

/** What somebody is to be heard doing. Each assignment plays, the same sound again, too. */
export class SoundComponent extends LogicData {
  static readonly PLAY_SOUND = notice<[sound: string]>('play-sound');

  private _soundId = '';

  get soundId(): string {
    return this._soundId;
  }

  set soundId(sound: string) {
    this._soundId = sound;
    this.changeProperty(SoundComponent.PLAY_SOUND, sound);
  }
}
