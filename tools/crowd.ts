/** The fullest battle that can happen, for measuring: 20 animated fighters below 300 moving 2D nodes. */
import { Color, Scene } from 'three';
import { startInBrowser } from '../src/engine/host/browser';
import { animatorOf, SceneCamera } from '../src/engine/scene';
import { lightScene } from '../src/engine/scene/sun';
import { ImageNode, Label, type Picture, parseFont, registerFont, type UINode } from '../src/engine/ui';

const engine = await startInBrowser();
const { assets, stage } = engine;
await assets.prepare();
const world = await engine.loadWorld();

const scene = new Scene();
scene.background = new Color('#7a6ba8');
lightScene(scene);
for (let i = 0; i < 20; i++) {
  const career = ['Warrior', 'Archer', 'Wizard'][i % 3];
  // Fighter 7 is `Archer_2`, at x = 0 and z = -0.5: five stand in a row, 1.5 apart.
  const fighter = (await world.load(`3d/Conventional/${career}_${1 + (i % 6)}.glb`))!;
  fighter.position.set((i % 5) * 1.5 - 3, 0, Math.floor(i / 5) * 1.5 - 2);
  fighter.traverse((node) => animatorOf(node)?.play(`${career}_Move`, i / 20));
  scene.add(fighter);
}
const camera = new SceneCamera();
camera.fieldOfView = 30;
camera.position.set(0, 20, 18);
camera.lookAt(0, 0, 0);
scene.add(camera);
world.add(scene);

/**
 * The coin is loaded along with the font, though its result isn't kept; the images below name the
 * same path.
 */
const [font, picture] = await Promise.all([
  assets.text('res/font/common.fnt'),
  assets.get<Picture>('image', 'res/font/common.png'),
  assets.get<Picture>('image', 'Texture/coin.png'),
]);
// Must come before the labels that ask for this font by name.
registerFont('common', parseFont(font!, picture!.texture));

const labels: Label[] = [];
/**
 * A hundred each of coins, numbers in the bitmap font and plain texts. Only the numbers go into
 * `labels`: node 4 starts as "148".
 */
const nodes = Array.from({ length: 300 }, (_, i): UINode => {
  if (i % 3 === 0) {
    const image = new ImageNode();
    image.skin = 'Texture/coin.png';
    return stage.addChild(image.resize(40, 40));
  }
  const label = new Label();
  label.size = 24;
  label.text = i % 3 === 1 ? String(i * 37) : `Ghost ${i % 20}`;
  if (i % 3 === 1) {
    label.font = 'common';
    labels.push(label);
  }
  return stage.addChild(label);
});

let frame = 0;
// Each node circles on an ellipse of its own, from 20 to 319 wide of the centre and 1.6 times that
// in height. A quarter of the 100 numbers changes per frame, so each gets a new text every fourth
// frame.
engine.loop.add('logic', () => {
  frame += 1;
  for (let i = 0; i < nodes.length; i++) {
    const angle = i * 2.4 + frame * 0.02;
    nodes[i]!.pos(340 + Math.cos(angle) * (i + 20), 620 + Math.sin(angle) * (i + 20) * 1.6);
  }
  // new damage numbers
  for (let i = frame % 4; i < labels.length; i += 4) labels[i]!.text = String((frame * 7 + i * 31) % 10_000);
});

// Set last, once everything is loaded and placed.
document.documentElement.dataset.ready = 'true';
