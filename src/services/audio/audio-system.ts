import type { BaseApp } from '../../app/base-app';
import { engine } from '../../engine';
import type { EffectOptions } from '../../engine/audio';
import type { ReadonlyVector3 } from '../../engine/core/maths';
import { melodies, SoundDefine } from './sound-define';

/** World units beyond which nothing is heard. */
const farthest = 20;

/** Plays music and sound effects, and keeps the player's switches for music, sound and vibration. */
export class AudioSystem {
  static readonly MUSIC_KEY = 'Music';
  static readonly SOUND_KEY = 'Sound';
  static readonly SHAKE_KEY = 'Shake';
  static readonly Music_url = 'Sounds/Music/';
  static readonly Sounds_url = 'Sounds/Sfx/';

  private readonly switches = new Map<string, boolean>();

  constructor(private readonly app: BaseApp) {
    const { localStorageSystem: storage } = app;
    const isFirstRun = !storage.HaveInt(AudioSystem.MUSIC_KEY);
    const isOn = (key: string) => isFirstRun || storage.GetInt(key) === 1;
    this.MusicOn = isOn(AudioSystem.MUSIC_KEY);
    this.SoundOn = isOn(AudioSystem.SOUND_KEY);
    this.ShakeOn = isOn(AudioSystem.SHAKE_KEY);
  }

  get MusicOn(): boolean {
    return this.switches.get(AudioSystem.MUSIC_KEY) === true;
  }

  /** Switching music on starts the lobby's track anew. */
  set MusicOn(isOn: boolean) {
    this.turn(AudioSystem.MUSIC_KEY, isOn);
    engine.audio.musicMuted = !isOn;
    if (isOn) this.playMusic(SoundDefine.Music_Bg);
  }

  get SoundOn(): boolean {
    return this.switches.get(AudioSystem.SOUND_KEY) === true;
  }

  set SoundOn(isOn: boolean) {
    this.turn(AudioSystem.SOUND_KEY, isOn);
    engine.audio.effectsMuted = !isOn;
  }

  get ShakeOn(): boolean {
    return this.switches.get(AudioSystem.SHAKE_KEY) === true;
  }

  set ShakeOn(isOn: boolean) {
    this.turn(AudioSystem.SHAKE_KEY, isOn);
  }

  private turn(key: string, isOn: boolean): void {
    if (this.switches.get(key) === isOn) return;
    this.switches.set(key, isOn);
    this.app.localStorageSystem.SetInt(key, isOn ? 1 : 0);
  }

  /** Replaces the track that plays. Without a count it loops for ever. */
  playMusic(name: string, times?: number, volume?: number): void {
    engine.audio.playMusic(this.GetMusicPath(name), times, volume);
  }

  playSound(name: string, times = 1, volume = 1, from: Pick<EffectOptions, 'side' | 'inCrowd'> = {}): void {
    const heard = Math.round(volume * 10) / 10;
    const pitch = melodies.has(name) ? 1 : 0.95 + Math.random() * 0.1;
    void engine.audio.playEffect(this.GetSoundPath(name), { ...from, times, volume: heard, pitch });
  }

  /** Effects that may be heard soon: without this, the first time of each comes late. */
  prepare(names: Iterable<string>): Promise<void> {
    return engine.audio.preload([...new Set(names)].map((name) => this.GetSoundPath(name)));
  }

  stopSound(name: string): void {
    engine.audio.stopEffect(this.GetSoundPath(name));
  }

  playClick(): void {
    this.playSound(SoundDefine.SFX_UI_Click);
  }

  /** How loud a sound of the battle is for a listener at some distance: 1 beside it, 0 where it can't be heard. */
  weakenSound(source: ReadonlyVector3, listener: ReadonlyVector3): number {
    const distance = source.distanceTo(listener);
    return distance > farthest ? 0 : 1 - (distance / farthest) ** 2;
  }

  GetSoundPath(name: string): string {
    return AudioSystem.Sounds_url + name + this.app.platformSystem.PlatformInfo.SoundSuffix;
  }

  GetMusicPath(name: string): string {
    return `${AudioSystem.Music_url}${name}.mp3`;
  }
}

declare module '../../app/services' {
  interface Services {
    audioSystem: AudioSystem;
  }
}
