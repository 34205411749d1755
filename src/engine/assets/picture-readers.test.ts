/*
 * Plays a screen on fake timers that asks for a missing picture in every frame, sixty times a
 * second.
 */
import { expect, test, vi } from 'vitest';
import { pictures } from '../ui';
import { Loader } from './loader';
import { readPictures } from './picture-readers';

test('a picture that a screen misses comes once the line is back', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
  const read = vi.fn(async (): Promise<ArrayBuffer | null> => null);
  readPictures(new Loader({ read, size: () => 0, url: String, prepare: async () => {} }));
  const drawFrames = async (seconds: number) => {
    for (let frame = 0; frame < seconds * 60; frame++) {
      if (!pictures.get('moon.png')) pictures.onMissing!('moon.png');
      await vi.advanceTimersByTimeAsync(1000 / 60);
    }
  };
  await drawFrames(4);
  expect(read).toHaveBeenCalledTimes(1);
  // The failed request blocks others for 5000 milliseconds. Four seconds have passed, so a frame
  // within the next two asks again and gets these bytes.
  read.mockResolvedValue(new ArrayBuffer(64));
  await drawFrames(2);
  expect(pictures.get('moon.png')).toBeDefined();
  vi.useRealTimers();
});
