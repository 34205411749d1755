/** What the game wants to be heard. It is written down here in place of being played. */
import { engine } from '../src/engine';
import type { EffectOptions } from '../src/engine/audio';

/** `at` in seconds since `listen` was called. */
export interface Wish {
  at: number;
  path: string;
  options: EffectOptions;
  isMusic: boolean;
}

/** From here on the answered list grows with each sound that is asked for. */
export function listen(): Wish[] {
  const { audio, clock } = engine;
  const begin = clock.now;
  const wishes: Wish[] = [];
  const note = (path: string, options: EffectOptions, isMusic: boolean) =>
    wishes.push({ at: (clock.now - begin) / 1000, path, options, isMusic });
  if (audio.track) note(audio.track.path, { volume: audio.track.volume }, true);
  audio.playMusic = (path, _times, volume) => note(path, { volume }, true);
  audio.playEffect = async (path, options = {}) => {
    if (options.volume !== 0) note(path, options, false);
  };
  return wishes;
}

/** As the tables and the code name it. */
export const nameOf = ({ path }: Wish) => path.replace(/^Sounds\/(Sfx|Music)\/|\.\w+$/g, '');
