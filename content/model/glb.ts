/** Writes models as compact .glb files: nodes, meshes, skeletons and motions. */
import {
  type Accessor,
  Document,
  Logger,
  type Material,
  type Node,
  NodeIO,
  type Skin,
} from '@gltf-transform/core';
import { EXTMeshoptCompression, EXTTextureWebP, KHRMeshQuantization } from '@gltf-transform/extensions';
import { meshopt, prune, resample } from '@gltf-transform/functions';
import { MeshoptEncoder } from 'meshoptimizer';
import type { NodeExtras } from '../../src/engine/scene/model';
import type { Bone } from './rig';
import type { Mesh, Pulls, SkinnedMesh } from './skin';
import type { V3 } from './solid';
import { type Quaternion, quaternion } from './turn';

/** A picture laid over a part of the mesh, as the face over the head. */
export interface Overlay {
  position: Float32Array<ArrayBuffer>;
  normal: Float32Array<ArrayBuffer>;
  uv: Float32Array<ArrayBuffer>;
  index: Uint32Array<ArrayBuffer>;
  /** PNG. */
  picture: Uint8Array;
}

/** Frames of a motion that takes so many seconds. */
export const framesIn = (seconds: number) => Math.max(2, Math.round(seconds * 30));

/** How one node moves: a value for each frame. */
export interface Track {
  node: string;
  path: 'translation' | 'rotation' | 'scale';
  values: readonly (V3 | Quaternion)[];
}
export interface Motion {
  name: string;
  /** In seconds. */
  length: number;
  /** Else the last pose is held. */
  loop: boolean;
  tracks: readonly Track[];
}

interface Place {
  at?: V3;
  /** Degrees about x, y and z. */
  turn?: V3;
  scale?: number | V3;
  /** What the game reads from the node, as its collider. */
  extras?: NodeExtras;
}

/** A file holds one root node that bears the model's name. */
export class ModelFile {
  readonly root: Node;
  private readonly doc = new Document();
  private readonly buffer = this.doc.createBuffer();
  private readonly materials = new Map<string, Material>();
  private readonly nodes = new Map<string, Node>();
  private skeleton?: { skin: Skin; bones: readonly Bone[] };

  constructor(name: string, extras: NodeExtras = {}) {
    this.doc.setLogger(new Logger(Logger.Verbosity.ERROR));
    this.root = this.doc.createNode(name).setExtras({ ...extras });
    this.doc.createScene(name).addChild(this.root);
  }

  node(name: string, parent: Node = this.root, { at, turn, scale, extras }: Place = {}): Node {
    const node = this.doc.createNode(name);
    if (at) node.setTranslation([...at]);
    if (turn) node.setRotation([...quaternion(turn)]);
    if (scale) node.setScale(typeof scale === 'number' ? [scale, scale, scale] : [...scale]);
    if (extras) node.setExtras({ ...extras });
    parent.addChild(node);
    this.nodes.set(name, node);
    return node;
  }

  /** Bones whose bind pose has no rotation. What is drawn afterwards can hang on them. */
  bones(bones: readonly Bone[], parent: Node) {
    const skin = this.doc.createSkin('Skin');
    const inverse = new Float32Array(bones.length * 16);
    bones.forEach((bone, i) => {
      const above = bones.find((other) => other.name === bone.parent);
      const from = above?.from ?? [0, 0, 0];
      const at: V3 = [bone.from[0] - from[0], bone.from[1] - from[1], bone.from[2] - from[2]];
      const node = this.node(bone.name, above ? this.nodes.get(above.name)! : parent, {
        at,
        scale: bone.scale,
      });
      if (i === 0) skin.setSkeleton(node);
      skin.addJoint(node);
      inverse.set(
        [1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, -bone.from[0], -bone.from[1], -bone.from[2], 1],
        i * 16,
      );
    });
    skin.setInverseBindMatrices(this.accessor('MAT4', inverse));
    this.skeleton = { skin, bones };
  }

  /** Hangs an empty node on a bone, to carry other things. `at` is a place in the bind pose. */
  slot(name: string, bone: string, { at = [0, 0, 0], ...place }: Place) {
    const { from } = this.skeleton!.bones.find((other) => other.name === bone)!;
    this.node(name, this.nodes.get(bone)!, {
      ...place,
      at: [at[0] - from[0], at[1] - from[1], at[2] - from[2]],
    });
  }

  /** Draws a painted mesh on a node; the bones move it if it has a skin. */
  draw(node: Node, mesh: Mesh | SkinnedMesh, material = 'body') {
    const shape = this.doc
      .createPrimitive()
      .setIndices(this.accessor('SCALAR', mesh.index))
      .setAttribute('POSITION', this.accessor('VEC3', mesh.position))
      .setAttribute('NORMAL', this.accessor('VEC3', mesh.normal))
      .setAttribute('COLOR_0', this.accessor('VEC4', mesh.colour))
      .setMaterial(this.material(material));
    if ('joints' in mesh) {
      shape.setAttribute('JOINTS_0', this.accessor('VEC4', mesh.joints));
      shape.setAttribute('WEIGHTS_0', this.accessor('VEC4', mesh.weights));
      node.setSkin(this.skeleton!.skin);
    }
    node.setMesh(this.doc.createMesh(node.getName()).addPrimitive(shape));
  }

  /** Draws a picture that moves with the bones. */
  drape(node: Node, cloth: Overlay & Pulls) {
    const picture = this.doc.createTexture('face').setImage(cloth.picture).setMimeType('image/png');
    const material = this.material('face').setBaseColorTexture(picture).setAlphaMode('BLEND');
    const shape = this.doc
      .createPrimitive()
      .setIndices(this.accessor('SCALAR', cloth.index))
      .setAttribute('POSITION', this.accessor('VEC3', cloth.position))
      .setAttribute('NORMAL', this.accessor('VEC3', cloth.normal))
      .setAttribute('TEXCOORD_0', this.accessor('VEC2', cloth.uv))
      .setAttribute('JOINTS_0', this.accessor('VEC4', cloth.joints))
      .setAttribute('WEIGHTS_0', this.accessor('VEC4', cloth.weights))
      .setMaterial(material);
    node.setMesh(this.doc.createMesh('Face').addPrimitive(shape)).setSkin(this.skeleton!.skin);
  }

  motion({ name, length, loop, tracks }: Motion) {
    const animation = this.doc.createAnimation(name).setExtras({ loop });
    const frames = tracks[0]!.values.length;
    const times = this.accessor(
      'SCALAR',
      Float32Array.from({ length: frames }, (_, i) => (i / (frames - 1)) * length),
    );
    for (const { node, path, values } of tracks) {
      const target = this.nodes.get(node);
      if (!target) throw new Error(`${name} moves "${node}", which is no node`);
      const sampler = this.doc
        .createAnimationSampler()
        .setInput(times)
        .setOutput(this.accessor(path === 'rotation' ? 'VEC4' : 'VEC3', Float32Array.from(values.flat())))
        .setInterpolation('LINEAR');
      const channel = this.doc
        .createAnimationChannel()
        .setSampler(sampler)
        .setTargetNode(target)
        .setTargetPath(path);
      animation.addSampler(sampler).addChannel(channel);
    }
  }

  /** Large maps do with coarser normals and become a fifth smaller. */
  async bytes({ normalBits = 10 } = {}): Promise<Uint8Array> {
    await MeshoptEncoder.ready;
    await this.doc.transform(
      resample(),
      prune({ keepLeaves: true, keepAttributes: true, keepExtras: true }),
      meshopt({ encoder: MeshoptEncoder, level: 'medium', quantizeNormal: normalBits }),
    );
    const io = new NodeIO()
      .registerExtensions([EXTMeshoptCompression, EXTTextureWebP, KHRMeshQuantization])
      .registerDependencies({ 'meshopt.encoder': MeshoptEncoder });
    return io.writeBinary(this.doc);
  }

  private material(name: string): Material {
    const known = this.materials.get(name);
    if (known) return known;
    const material = this.doc.createMaterial(name).setRoughnessFactor(1).setMetallicFactor(0);
    if (name === 'shadow') material.setAlphaMode('BLEND');
    this.materials.set(name, material);
    return material;
  }

  private accessor(
    type: 'SCALAR' | 'VEC2' | 'VEC3' | 'VEC4' | 'MAT4',
    array: Float32Array<ArrayBuffer> | Uint32Array<ArrayBuffer> | Uint16Array<ArrayBuffer>,
  ): Accessor {
    return this.doc.createAccessor().setType(type).setArray(array).setBuffer(this.buffer);
  }
}
