/** A page that shows models for the camera: `window.show(options)` draws one picture. */

import { MeshoptDecoder } from 'meshoptimizer/decoder';
import * as THREE from 'three';
import { GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { dress, glow, ground, type Look, lights, mist } from './look.js';

export interface Item {
  file: string;
  at?: [number, number, number];
  turn?: number;
  clip?: string;
  time?: number;
  mood?: number;
  weapon?: string;
  scale?: number;
  look?: Look;
}
export interface Shot {
  width: number;
  height: number;
  items: Item[];
  camera: [number, number, number];
  target: [number, number, number];
  fov?: number;
  sky?: [string, string];
  floor?: string | null;
  span?: number;
  fog?: [string, number, number];
  clear?: boolean;
  line?: number;
  map?: string;
  decals?: {
    picture: string;
    at: [number, number, number];
    size: number;
    colour: string;
    flat?: boolean;
    turn?: number;
    shine?: boolean;
    alpha?: number;
  }[];
  mist?: [number, number, number, number][];
  sprites?: { at: [number, number, number]; colour: string; size: number }[];
}

const loader = new GLTFLoader().setMeshoptDecoder(MeshoptDecoder);
const load = (file: string) => loader.loadAsync(file);

async function show(o: Shot): Promise<void> {
  document.body.innerHTML = '';
  const gl = new THREE.WebGLRenderer({ antialias: true, alpha: true, preserveDrawingBuffer: true });
  gl.setSize(o.width, o.height);
  gl.shadowMap.enabled = true;
  gl.shadowMap.type = THREE.PCFShadowMap;
  document.body.append(gl.domElement);
  const scene = new THREE.Scene();
  const camera = new THREE.PerspectiveCamera(o.fov ?? 28, o.width / o.height, 0.1, 300);
  camera.position.set(...o.camera);
  camera.lookAt(...o.target);
  const key = lights(scene, o.span ?? 4);
  key.position.add(new THREE.Vector3(...o.target));
  key.target.position.set(...o.target);
  if (o.clear) gl.setClearColor(0, 0);
  else {
    const c = document.createElement('canvas');
    c.width = 4;
    c.height = 256;
    const g = c.getContext('2d')!;
    const grad = g.createLinearGradient(0, 0, 0, 256);
    const [a, b] = o.sky ?? ['#5b4fb8', '#c59af0'];
    grad.addColorStop(0, a);
    grad.addColorStop(1, b);
    g.fillStyle = grad;
    g.fillRect(0, 0, 4, 256);
    const t = new THREE.CanvasTexture(c);
    t.colorSpace = THREE.SRGBColorSpace;
    scene.background = t;
  }
  if (o.fog) scene.fog = new THREE.Fog(o.fog[0], o.fog[1], o.fog[2]);
  if (o.floor !== null) {
    const floor = new THREE.Mesh(
      new THREE.CircleGeometry(60, 48).rotateX(-Math.PI / 2),
      o.floor
        ? new THREE.MeshToonMaterial({ color: o.floor })
        : new THREE.ShadowMaterial({ color: '#2a1650', opacity: 0.38 }),
    );
    floor.receiveShadow = true;
    scene.add(floor);
  }
  if (o.map) {
    const { scene: map } = await load(`${o.map}/Battle_3.glb`);
    const textures = new THREE.TextureLoader();
    const floor = map.getObjectByName('Ground') as THREE.Mesh;
    const [a, b] = await Promise.all([
      textures.loadAsync(`${o.map}/grass.webp`),
      textures.loadAsync(`${o.map}/stone.webp`),
    ]);
    floor.removeFromParent();
    floor.material = ground(a, b);
    floor.receiveShadow = true;
    dress(map, { rimPower: 0.3, gloss: 0.05 }, o.line ?? 1.6);
    for (const mark of map.children.filter((m) => m.name.startsWith('Glow_')))
      mark.add(glow(mark.userData.colour as string, mark.userData.size as number, mark.position.y));
    scene.add(map, floor);
  }
  for (const d of o.decals ?? []) {
    const map = await new THREE.TextureLoader().loadAsync(
      `data:image/svg+xml,${encodeURIComponent(d.picture)}`,
    );
    const m = new THREE.Mesh(
      new THREE.PlaneGeometry(1, 1),
      new THREE.MeshBasicMaterial({
        map,
        color: d.colour,
        transparent: true,
        opacity: d.alpha ?? 1,
        depthWrite: false,
        fog: false,
        side: THREE.DoubleSide,
        blending: d.shine === false ? THREE.NormalBlending : THREE.AdditiveBlending,
      }),
    );
    m.position.set(...d.at);
    m.scale.setScalar(d.size);
    m.renderOrder = 4;
    if (d.flat) m.rotation.set(-Math.PI / 2, 0, ((d.turn ?? 0) * Math.PI) / 180);
    else {
      m.quaternion.copy(camera.quaternion);
      m.rotateZ(((d.turn ?? 0) * Math.PI) / 180);
    }
    scene.add(m);
  }
  for (const [x, y, z, size] of o.mist ?? []) scene.add(mist([x, y, z], size));
  for (const s of o.sprites ?? []) {
    const g = glow(s.colour, s.size, s.at[1]);
    g.position.set(...s.at);
    scene.add(g);
  }
  for (const item of o.items) {
    const gltf = await load(item.file);
    const root = gltf.scene;
    root.position.set(...(item.at ?? [0, 0, 0]));
    root.rotation.y = ((item.turn ?? 0) * Math.PI) / 180;
    root.scale.multiplyScalar(item.scale ?? 1);
    dress(root, item.look, o.line);
    if (item.weapon) {
      const w = (await load(item.weapon)).scene;
      dress(w, { gloss: 0.35 }, o.line);
      root.getObjectByName('Weapon')?.add(w);
    }
    if (item.mood)
      root.traverse((m) => {
        const map = ((m as THREE.Mesh).material as THREE.MeshToonMaterial | undefined)?.map;
        if (map) map.offset.set((item.mood! % 2) * 0.5, (item.mood! >> 1) * 0.5);
      });
    const motions = await load(
      item.file.replace(/[^/]*$/, (name) => `Clips_${name.replace(/_?\d*\.glb$/, '')}.glb`),
    );
    const clip = motions.animations.find((c) => c.name.endsWith(item.clip ?? '_Stand'));
    if (clip) {
      const mixer = new THREE.AnimationMixer(root);
      mixer.clipAction(clip).play();
      mixer.setTime((item.time ?? 0) * clip.duration);
    }
    scene.add(root);
  }
  gl.render(scene, camera);
  gl.render(scene, camera);
}
Object.assign(window, { show });
