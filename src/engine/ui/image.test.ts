import { expect, test } from 'vitest';
import { Box } from './box';
import { ImageNode } from './image';
import type { PictureView } from './picture-view';
import { pictures, previewsInSight } from './pictures';
import { Texture } from './pixi';
import { Stage } from './stage';

pictures.add('fill.png', { width: 40, height: 20 }, undefined, [10, 10, 10, 10]);

/** The left and right ends of what is drawn, each with its place in the picture. */
function endsOf(image: ImageNode) {
  const { positions, parts } = image.display as PictureView;
  const points = Array.from({ length: positions.length / 2 }, (_, i) => [positions[i * 2]!, parts[i * 2]!]);
  points.sort(([a], [b]) => a! - b!);
  return [points[0], points.at(-1)];
}

test.each([
  [
    'a fill that slides out of its bar keeps both round ends',
    -60,
    100,
    [
      [60, 0],
      [100, 1],
    ],
  ],
  [
    'and so does one whose mask gets narrow',
    0,
    30,
    [
      [0, 0],
      [30, 1],
    ],
  ],
  [
    'a last drop has both ends, too',
    -96,
    100,
    [
      [96, 0],
      [100, 1],
    ],
  ],
])('%s', (_, x, maskWidth, ends) => {
  const stage = new Stage();
  const bar = stage.addChild(new Box()).resize(100, 20);
  const mask = bar.addChild(new ImageNode().resize(maskWidth, 20));
  const fill = bar.addChild(new ImageNode().resize(100, 20));
  fill.skin = 'fill.png';
  fill.x = x;
  bar.mask = mask;
  stage.prepare();
  expect(endsOf(fill)).toEqual(ends);
});

test('a preview is in sight while a visible image shows it', () => {
  const stage = new Stage();
  const screen = stage.addChild(new Box());
  const image = screen.addChild(new ImageNode());
  const texture = new Texture();
  const isInSight = () => {
    stage.prepare();
    return previewsInSight.has(texture);
  };
  image.texture = texture;
  expect(isInSight()).toBe(true);
  screen.visible = false;
  expect(isInSight()).toBe(false);
  screen.visible = true;
  image.texture = null;
  expect(isInSight()).toBe(false);
});
