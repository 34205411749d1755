/** The page of the frame's benchmark: as much as the fullest battle shows. */
import type { Object3D } from 'three';
import { Scene } from 'three';
import { engine } from '../..';
import { animatorOf, findChild, SceneCamera, setEuler } from '../../scene';
import { lightScene } from '../../scene/sun';
import { ImageNode, Label, parseFont, registerFont, type UINode } from '../../ui';
import { startInBrowser } from '../browser';

const models = ['Warrior_1', 'Archer_2', 'Wizard_3', 'Warrior_4', 'Archer_5'];

async function addFighters(count: number): Promise<void> {
  const world = await engine.loadWorld();
  const scene = new Scene();
  lightScene(scene);
  const camera = Object.assign(new SceneCamera(), { fieldOfView: 30, near: 0.2, far: 50 });
  camera.position.set(0, 22.8, -20.1);
  setEuler(camera, -48, 180, 0);
  scene.add(camera);
  for (let i = 0; i < count; i++) {
    const name = models[i % models.length]!;
    const fighter = await world.load<Object3D>(`3d/Conventional/${name}.glb`);
    if (!fighter) throw new Error(`${name} is missing: build the content first`);
    fighter.position.set((i % 5) * 2 - 4, 0, Math.floor(i / 5) * 3 - 6);
    const career = name.slice(0, name.indexOf('_'));
    animatorOf(findChild(fighter, 'Role')!)!.play(`${career}_${i % 2 ? 'Move' : 'Stand'}`, i / count);
    scene.add(fighter);
  }
  world.add(scene);
}

/** A third are pictures, a third numbers, a third names. */
function addScreenNodes(count: number): void {
  const signs = [...'0123456789'].map((sign, i) => {
    return `<char id="${sign.charCodeAt(0)}" x="${i}" y="0" width="1" height="1" xoffset="0" yoffset="0" xadvance="20"/>`;
  });
  registerFont('numbers', parseFont(`<info size="30"/><common lineHeight="30"/>${signs.join('')}`));
  const nodes: UINode[] = [];
  for (let i = 0; i < count; i++) {
    const node = i % 3 ? new Label() : new ImageNode();
    if (node instanceof Label) {
      if (i % 3 === 1) node.font = 'numbers';
      node.text = String(i * 37);
    } else {
      node.color = '#3fbf3a';
      node.resize(60, 12);
    }
    engine.stage.addChild(node.pos((i * 71) % 700, (i * 131) % 1300));
    nodes.push(node);
  }
  engine.loop.add('lateUpdate', () => move(nodes));
}

/** All move, and every twelfth shows another number, as damage numbers do. */
function move(nodes: readonly UINode[]): void {
  const { frame } = engine.clock;
  for (let i = 0; i < nodes.length; i++) {
    const node = nodes[i]!;
    node.pos(node.x + Math.sin(frame / 20 + i), node.y + Math.cos(frame / 20 + i));
    if (i % 12 === 1) (node as Label).text = String(i * 37 + frame);
  }
}

await startInBrowser();
await addFighters(20);
addScreenNodes(300);
Object.assign(window, { isReady: true });
