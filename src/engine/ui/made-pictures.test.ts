import { beforeEach, expect, test, vi } from 'vitest';
import { ImageNode } from './image';
import { freeLeftPictures, freeWhenUnused, leavePicture, usePicture } from './made-pictures';
import { isInBatch } from './picture-batch';
import { Texture } from './pixi';
import { Stage } from './stage';

vi.mock(import('./picture-batch'), async (original) => ({ ...(await original()), isInBatch: vi.fn() }));

let stage: Stage;
let preview: Texture;
const free = vi.fn();

beforeEach(() => {
  free.mockReset();
  vi.mocked(isInBatch).mockReturnValue(false);
  stage = new Stage();
  preview = new Texture();
  freeWhenUnused(preview.source, free);
  usePicture(preview.source);
});

test('a preview that is closed stays for as long as a screen can show it', () => {
  const screen = stage.addChild(new Stage());
  const image = screen.addChild(new ImageNode());
  image.texture = preview;
  screen.visible = false;
  leavePicture(preview.source);
  stage.prepare();
  expect(free).not.toHaveBeenCalled();
  screen.destroy();
  expect(free).toHaveBeenCalledOnce();
});

test('a picture that the last drawing holds is freed after one that does without it', () => {
  vi.mocked(isInBatch).mockReturnValue(true);
  leavePicture(preview.source);
  freeLeftPictures();
  expect(free).not.toHaveBeenCalled();
  vi.mocked(isInBatch).mockReturnValue(false);
  freeLeftPictures();
  freeLeftPictures();
  expect(free).toHaveBeenCalledOnce();
});

test('a picture that is shown again before it could be freed stays', () => {
  vi.mocked(isInBatch).mockReturnValue(true);
  leavePicture(preview.source);
  const image = stage.addChild(new ImageNode());
  image.texture = preview;
  vi.mocked(isInBatch).mockReturnValue(false);
  freeLeftPictures();
  expect(free).not.toHaveBeenCalled();
  image.texture = null;
  expect(free).toHaveBeenCalledOnce();
});
