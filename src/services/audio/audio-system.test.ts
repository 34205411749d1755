/*
 * Checks the player's switches, the lobby's track, the path, volume and pitch of effects, and how
 * sounds fade with distance. Each test starts the services anew and looks at what reaches the
 * engine's audio and storage. A shell has to be set before that start, because the ending of the
 * effect files is chosen then.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Vector3 } from '../../engine/core/maths';
import { StandInShell } from '../bridge/stand-in-shell';
import { startServices } from '../fixtures';

afterEach(() => {
  vi.restoreAllMocks();
  // A shell left behind would give the next test `.ogg` paths.
  globalThis.gameShell = undefined;
});

// The missing Music entry alone marks a first start. In the second row it is there, so the absent
// Sound and Shake read as off.
test.each([
  ['at the first start', {}, ['1', '1', '1'], 'Sounds/Music/BGM.mp3'],
  ['without music', { Music: '0' }, ['0', '0', '0'], undefined],
  ['without effects', { Music: '1', Sound: '0', Shake: '1' }, ['1', '0', '1'], 'Sounds/Music/BGM.mp3'],
])('the switches %s', async (_, stored, expected, track) => {
  const { app, host } = await startServices(stored as Record<string, string>);
  const { audio, storage } = host.engine;
  expect(['Music', 'Sound', 'Shake'].map((key) => storage.get(key))).toEqual(expected);
  expect([audio.musicMuted, audio.effectsMuted]).toEqual([expected[0] === '0', expected[1] === '0']);
  expect(app.audioSystem.ShakeOn).toBe(expected[2] === '1');
  expect(audio.track?.path).toBe(track);
});

test('switching music on again brings back the first track', async () => {
  const { app, host } = await startServices();
  // Another track plays first, so the expected one can only come from the setter.
  app.audioSystem.playMusic('battle');
  app.audioSystem.MusicOn = true;
  expect(host.engine.audio.track?.path).toBe('Sounds/Music/BGM.mp3');
});

test.each([
  [undefined, 0.46, 'Sounds/Sfx/click.mp3', 0.5],
  ['android', 0.44, 'Sounds/Sfx/click.ogg', 0.4],
])('an effect in the shell "%s", %d loud', async (system, asked, path, volume) => {
  if (system) globalThis.gameShell = new StandInShell(system);
  const { app, host } = await startServices();
  // Gives the pitch 0.95 + 0.5 * 0.1 = 1.
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  const play = vi.spyOn(host.engine.audio, 'playEffect');
  app.audioSystem.playSound('click', undefined, asked);
  expect(play).toHaveBeenCalledExactlyOnceWith(path, { times: 1, volume, pitch: 1 });
});

test('noises vary a little in pitch, melodies never', async () => {
  const { app, host } = await startServices();
  vi.spyOn(Math, 'random').mockReturnValue(0.9);
  const play = vi.spyOn(host.engine.audio, 'playEffect');
  for (const name of ['Skill/hit', 'reward']) app.audioSystem.playSound(name);
  expect(play.mock.calls.map(([, options]) => options!.pitch!.toFixed(2))).toEqual(['1.04', '1.00']);
});

// Halfway, 1 - (10 / 20) ** 2 = 0.75. Past 20 the formula would turn negative.
test.each([
  [0, 1],
  [10, 0.75],
  [20, 0],
  [20.01, 0],
])('at a distance of %d, a sound has the volume %d', async (distance, volume) => {
  const { app } = await startServices();
  expect(app.audioSystem.weakenSound(new Vector3(distance, 0, 0), new Vector3())).toBeCloseTo(volume);
});
