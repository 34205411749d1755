/** Writes a battle's scene with all the nodes that the game looks for. */
import { Document, type Node } from '@gltf-transform/core';
import { EXTTextureWebP } from '@gltf-transform/extensions';
import type { NodeExtras, SceneExtras } from '../../src/engine/scene/model';
import type { Build } from '../job';
import { ModelFile } from '../model/glb';
import type { Mesh } from '../model/skin';
import type { V3 } from '../model/solid';
import { drops } from '../model/things/drops';
import { quaternion } from '../model/turn';
import { blocksOfMap } from './blocks';
import { groundMesh } from './ground';
import { paintGround } from './ground-pictures';
import { lampLayers, lampsOf } from './lamps';
import { flatMesh } from './marks';
import { scenes } from './places';
import { type Barrier, type Ground, type Plan, roundOf, type Spot } from './plan';
import { darken, modelOf, scatterOf } from './shapes';
import { skyMesh } from './sky';
import { props } from './things/props';
import type { Thing } from './things/thing';

/**
 * Each step adds nodes to the same file, so `bytes()` has to come last. `addGround` is awaited
 * because it attaches its pictures only after they are painted.
 */
const build: Build = async ({ name }: { name: string }, out) => {
  const plan = scenes[name]!;
  const file = new SceneFile(name, plan);
  file.addCamera();
  await file.addGround(plan.ground);
  file.addThings();
  file.addPlaces();
  file.addGifts();
  if (plan.boxes) file.addBoxes(plan.boxes);
  if (plan.house) file.addHouse(plan.house);
  out.write(`3d/Conventional/${name}.scene.glb`, await file.bytes({ normalBits: 8 }));
};
export default build;

/** Everybody starts a hair above the ground, so that feet never sink in. */
const startHeight = 0.05;

/**
 * `pitch` and `view` are in degrees, and `view` is the vertical angle. The battle's line of sight
 * meets the ground about 0.4 units beyond the origin (22.8 / tan 48° - 20.1), that of the hunt
 * about 4.1 units beyond it.
 */
const cameras = {
  battle: { at: [0, 22.8, -20.1], pitch: -48, view: 30, near: 0.2, far: 50 },
  hunt: { at: [0, 5.6, -5.58], pitch: -30, view: 70, near: 2, far: 100 },
} as const;

/**
 * Turns one plan into nodes. A plan with a `house` gets the hunt's camera and the larger square;
 * the rest of the methods share the plan, the document and the two records `gifts` and `shapes`.
 */
class SceneFile extends ModelFile {
  private readonly document: Document;

  constructor(
    name: string,
    private readonly plan: Plan,
  ) {
    super(name);
    // `root` exists only after `super`. The document behind it is needed for what is made here
    // directly: scene extras, camera and textures.
    this.document = Document.fromGraph(this.root.getGraph())!;
    // the battle's camera sees about 10 by 23 units, that of the hunt looks across the whole house
    const { fog, light = {} } = plan;
    const extras: SceneExtras = { fog, light, square: plan.house ? 24 : 14 };
    this.document
      .getRoot()
      .listScenes()[0]!
      .setExtras({ ...extras });
  }

  addCamera() {
    const { at, pitch, view, near, far } = cameras[this.plan.house ? 'hunt' : 'battle'];
    const lens = this.document
      .createCamera('Main Camera')
      .setType('perspective')
      .setYFov((view * Math.PI) / 180)
      .setAspectRatio(750 / 1334)
      .setZNear(near)
      .setZFar(far);
    const camera = this.node('Main Camera', this.root, { at }).setCamera(lens);
    // A glTF camera looks along -z. Half a turn makes it look towards +z, from its place at
    // negative z to the middle of the map.
    camera.setRotation([...quaternion([pitch, 180, 0])]);
  }

  async addGround(ground: Ground) {
    // The textures have no second picture in another format, so a reader that lacks WebP has to
    // refuse the file.
    this.document.createExtension(EXTTextureWebP).setRequired(true);
    const picture = async (kind: 'grass' | 'paving') =>
      this.document
        .createTexture(kind)
        .setImage(await paintGround(ground.pictures[kind]))
        .setMimeType('image/webp');
    // Drawing comes first, since it creates the primitive and the material that the textures are
    // then hung on. One material carries both pictures: grass as base colour, paving in the
    // emissive slot.
    const node = this.node('Ground');
    this.draw(node, groundMesh(ground, blocksOfMap(this.plan), lampsOf(this.plan.things)), 'ground');
    const material = node.getMesh()!.listPrimitives()[0]!.getMaterial()!;
    material.setBaseColorTexture(await picture('grass')).setEmissiveTexture(await picture('paving'));
  }

  addThings() {
    const { things, marks, safeArea, wayBack, weather, sky } = this.plan;
    if (sky) this.draw(this.node('Heaven'), skyMesh(sky), 'sky');
    // Each entry becomes one node with one mesh; where its copies stand is left in `scatter`
    // instead of being written as further nodes.
    for (const [thing, scatter] of scatterOf(things))
      this.draw(this.node('Thing', this.root, { extras: { scatter } }), this.atNight(thing));
    if (marks.length > 0) this.draw(this.node('Marks'), flatMesh(marks), 'shadow');
    const circle = this.node('SafeArea');
    this.draw(this.node('Ring', circle), flatMesh(safeArea), 'shadow');
    if (wayBack) this.draw(this.node('Arrows', this.node('WayBack', circle)), flatMesh(wayBack), 'shadow');
    this.node('Lights', this.root, { extras: { particles: lampLayers(lampsOf(things)) } });
    for (const { height, flat, layers } of weather)
      this.node('Weather', this.root, {
        at: [0, height, 0],
        scale: [1, flat, 1],
        extras: { particles: [...layers] },
      });
  }

  /**
   * The three roots stay empty here. Spawn numbers follow the order of `plan.spawns`, the same
   * order that `build-places.ts` writes, so an index means the same place in both.
   */
  addPlaces() {
    for (const name of ['FxRoot', 'BulletRoot', 'DropRoot']) this.node(name);
    const roles = this.node('RoleRoot');
    this.plan.spawns.forEach(([x, z], i) => {
      this.node(`Spawn${i}`, roles, { at: [x, startHeight, z] });
    });
  }

  /** Each place holds all three gifts; the game shows one of them. */
  addGifts() {
    const root = this.node('PropRoot');
    const collider = { radius: 0.8, height: 2, trigger: true };
    this.plan.gifts.forEach(([x, z], i) => {
      const place = this.node(`PropItem${i}`, root, { at: [x, 0, z], extras: { collider } });
      for (const gift of ['Buff_Yellow', 'Buff_Red', 'Buff_Green'])
        this.addGift(place, gift, `Gift${i}${gift}`);
    });
    // The first motion of the red gift serves all three colours. Its tracks are repeated for every
    // body, so this must run after the loop that fills `gifts`: 4 places give 12 bodies.
    const { length, loop, tracks } = drops.Buff_Red!.motions![0]!;
    const spinning = this.gifts.flatMap((node) => tracks.map((track) => ({ ...track, node })));
    this.motion({ name: 'Idle', length, loop, tracks: spinning });
  }
  /**
   * Names of the bodies that turn, collected by `addGift`.
   */
  private readonly gifts: string[] = [];

  /**
   * Nests gift, turning node and body. The body needs a name of its own, as "Gift0Buff_Red",
   * because the tracks find their nodes by name, while the gift's name is repeated at each place.
   */
  private addGift(place: Node, name: string, unique: string) {
    const { extras, children } = drops[name]!;
    const gift = this.node(name, place, { extras: { ...extras, hidden: true } });
    const turning = this.node('GameObject', gift, { extras: { animated: true } });
    const model = children!.GameObject!.children!.Body!;
    const body = this.node(unique, turning, { at: model.at });
    // The shape is known by the gift's name, so later places share the first one's mesh. Gifts
    // skip `atNight` and keep their full colours on dark maps.
    this.drawOnce(body, name, () => modelOf(model));
    this.gifts.push(unique);
  }

  addBoxes(boxes: readonly Spot[]) {
    const root = this.node('BoxRoot');
    const collider = { radius: 1, height: 1.8 };
    // The glow ends at the size it began with, so its loop shows no jump; the ring grows from 2.2
    // to 3.4 while its alpha falls to 0.
    const glow: NodeExtras = {
      particles: [
        { ...boxLight, size: [3.2, 3.5, 3.2], sprite: 'glow', colour: '#ffcf6a58' },
        { ...boxLight, size: [2.2, 3.4], sprite: 'ring', colour: ['#ffe9a070', '#ffe9a000'] },
      ],
    };
    boxes.forEach(([x, z], i) => {
      const box = this.node(`BoxItem${i}`, root, { at: [x, 0, z], extras: { collider } });
      this.node('Baoxiang1', box, { extras: glow });
    });
  }

  addHouse({ rooms, walls, corridors, hides }: NonNullable<Plan['house']>) {
    const [marks, furniture] = [this.node('RoomRoot'), this.node('DaoJu')];
    // Room numbers follow the order of `roundOf`, but the `Props` groups below follow the plan's
    // own order; `PlacesConfig` keeps the same two orders.
    roundOf(rooms).forEach(([x, z], i) => {
      this.node(`Room${i}`, marks, { at: [x, startHeight, z] });
    });
    rooms.forEach(({ props: standing }, i) => {
      const room = this.node(`Props${i}`, furniture);
      for (const { name, at, turn } of standing) {
        // The same collider that `build-disguise.ts` gives to a ghost in this shape.
        const collider = { radius: 0.6, height: 1.8 };
        const prop = this.node(name, room, {
          at: [at[0], startHeight, at[1]],
          turn: [0, turn, 0],
          extras: { collider },
        });
        this.drawModel(prop, props[name]);
      }
    });
    for (const wall of walls) this.addBarrier('Wall', wall, { wall: true });
    for (const corridor of corridors) this.addBarrier('Trigger', corridor, { trigger: true });
    for (const [name, rows] of Object.entries(hides)) {
      const group = this.node(name);
      rows.forEach(([thing, x, z, turn = 0, size = 1], i) => {
        // Whatever a house hides people in must have a `block`. A radius becomes a square box: 0.5
        // gives one 1 unit wide and 3.8 high.
        const block = thing.block!;
        // columns are tall, coffins are not
        const half: V3 = typeof block === 'number' ? [block, 1.9, block] : [block[0], 0.7, block[1]];
        const collider = { wall: true, half, at: [0, half[1], 0] } as const;
        // The extra half turn faces the model the other way but leaves a box's ground as it was,
        // so it still agrees with `blocksOf`.
        const node = this.node(`${name}${i}`, group, {
          at: [x, 0, z],
          turn: [0, turn + 180, 0],
          scale: size,
          extras: { collider },
        });
        this.drawModel(node, thing);
      });
    }
  }

  private addBarrier(
    name: string,
    { at: [x, z], half, turn = 0 }: Barrier,
    kind: { wall?: true; trigger?: true },
  ) {
    // The centre is raised by half the height, so that the box stands on the ground. No mesh is
    // drawn for it.
    const collider = { half, at: [0, half[1], 0] as const, ...kind };
    this.node(name, this.root, { at: [x, 0, z], turn: [0, turn, 0], extras: { collider } });
  }

  /**
   * The thing itself is the key: rows must refer to the same object to share a mesh, an equal copy
   * would be stored again.
   */
  private drawModel(node: Node, thing: Thing) {
    this.drawOnce(this.node('Body', node), thing, () => this.atNight(thing));
  }

  private atNight(thing: Thing): Mesh {
    const mesh = modelOf(thing);
    return { ...mesh, colour: darken(mesh.colour, this.plan.night) };
  }

  /** The same shape may stand in many places; the file holds it once. */
  private drawOnce(node: Node, shape: unknown, model: () => Mesh) {
    // `model` is called only for a shape that is not yet known, which saves building the mesh
    // again.
    const known = this.shapes.get(shape);
    if (known) node.setMesh(known.getMesh());
    else this.draw(node, model());
    // After a repeat this points to the newer node, which holds the same mesh.
    this.shapes.set(shape, node);
  }
  /**
   * Holds things by identity and gifts by name. It belongs to one file, so a mesh darkened for one
   * map's night is not reused on another.
   */
  private readonly shapes = new Map<unknown, Node>();
}

const boxLight = { count: 1, life: 2.2, loop: true, face: 'ground', at: [0, 0.06, 0], shine: true } as const;
