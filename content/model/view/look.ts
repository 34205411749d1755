/** The look of the game: soft three-step shading, violet shade, rim light, coloured outlines. */
import * as THREE from 'three';

/** Light steps: shade, half-tone, light, with soft seams (x is half-lambert, 0 to 1). */
const ramp = (() => {
  const n = 128;
  const data = new Uint8Array(n * 4);
  const step = (a: number, b: number, x: number) => {
    const t = Math.min(1, Math.max(0, (x - a) / (b - a)));
    return t * t * (3 - 2 * t);
  };
  for (let i = 0; i < n; i++) {
    const x = i / (n - 1);
    const v = 0.2 + 0.62 * step(0.4, 0.52, x) + 0.18 * step(0.72, 0.86, x);
    data.set([v * 255, v * 255, v * 255, 255], i * 4);
  }
  const t = new THREE.DataTexture(data, n, 1);
  t.minFilter = t.magFilter = THREE.LinearFilter;
  t.needsUpdate = true;
  return t;
})();

export interface Look {
  rim?: string;
  rimPower?: number;
  gloss?: number;
}

/** Vertex colours carry paint and baked contact shade; their alpha tells how much a place shines by itself (1 = not at all). */
export function toon(
  material: THREE.MeshToonMaterial,
  { rim = '#9fb8ff', rimPower = 0.55, gloss = 0.16 }: Look = {},
): THREE.MeshToonMaterial {
  material.gradientMap = ramp;
  material.onBeforeCompile = (s) => {
    s.uniforms.rimColour = { value: new THREE.Color(rim).multiplyScalar(rimPower) };
    s.uniforms.gloss = { value: gloss };
    s.fragmentShader = s.fragmentShader
      .replace('void main() {', 'uniform vec3 rimColour;\nuniform float gloss;\nvoid main() {')
      .replace(
        '#include <opaque_fragment>',
        `
        float facing = saturate(dot(normal, normalize(vViewPosition)));
        float rimLight = smoothstep(0.6, 0.8, 1.0 - facing) * saturate(normal.y * 0.7 + normal.x * 0.5 + 0.25);
        outgoingLight += rimColour * rimLight * (0.15 + diffuseColor.rgb);
        #if NUM_DIR_LIGHTS > 0
          vec3 halfway = normalize(directionalLights[0].direction + normalize(vViewPosition));
          outgoingLight += gloss * smoothstep(0.955, 0.985, dot(normal, halfway)) * (0.4 + diffuseColor.rgb);
        #endif
        #ifdef USE_COLOR_ALPHA
          outgoingLight = mix(diffuseColor.rgb * 1.15, outgoingLight, vColor.a);
          diffuseColor.a = opacity;
        #endif
        #include <opaque_fragment>`,
      );
  };
  return material;
}

/** A hull pushed out along the normals, inside out, in a dark tone of each place's own colour. Same width at every distance. */
export function outline(width = 2.2): THREE.MeshBasicMaterial {
  const m = new THREE.MeshBasicMaterial({ side: THREE.BackSide, vertexColors: true });
  m.onBeforeCompile = (s) => {
    s.uniforms.width = { value: width };
    s.uniforms.setBack = { value: 0.05 };
    s.vertexShader = s.vertexShader
      .replace('void main() {', 'uniform float width, setBack;\nvoid main() {')
      .replace(
        '#include <project_vertex>',
        `#include <project_vertex>
        vec3 hullNormal = normal;
        #ifdef USE_SKINNING
          hullNormal = objectNormal;
        #endif
        vec2 push = normalize((projectionMatrix * modelViewMatrix * vec4(hullNormal, 0.0)).xy + 1e-5);
        gl_Position.xy += push * width * gl_Position.w / 667.0 * vec2(1334.0 / 750.0, 1.0);
        // Set back a little, so that lines show at silhouettes and overlaps but not in every crease.
        vec4 behind = projectionMatrix * (mvPosition - vec4(0.0, 0.0, setBack, 0.0));
        gl_Position.z = behind.z / behind.w * gl_Position.w;`,
      );
    s.fragmentShader = s.fragmentShader.replace(
      '#include <opaque_fragment>',
      'outgoingLight = diffuseColor.rgb * vec3(0.2, 0.12, 0.24) + vec3(0.02, 0.006, 0.04);\ndiffuseColor.a = 1.0;\n#include <opaque_fragment>',
    );
  };
  return m;
}

/** Dresses a loaded model: shading, face, outlines. */
export function dress(root: THREE.Object3D, look?: Look, width?: number): void {
  const skinned: THREE.Mesh[] = [];
  root.traverse((o) => {
    if ((o as THREE.Mesh).isMesh) skinned.push(o as THREE.Mesh);
  });
  for (const mesh of skinned) {
    const old = mesh.material as THREE.MeshStandardMaterial;
    mesh.frustumCulled = false;
    if (old.map) {
      mesh.material = toon(
        new THREE.MeshToonMaterial({
          map: old.map,
          transparent: true,
          depthWrite: false,
          polygonOffset: true,
          polygonOffsetFactor: -1,
        }),
        { rimPower: 0, gloss: 0 },
      );
      mesh.renderOrder = 1;
      continue;
    }
    mesh.material = toon(new THREE.MeshToonMaterial({ vertexColors: true }), look);
    mesh.castShadow = mesh.receiveShadow = true;
    const hull = mesh.clone() as THREE.Mesh;
    hull.material = outline(width);
    hull.castShadow = hull.receiveShadow = false;
    if ((mesh as THREE.SkinnedMesh).isSkinnedMesh)
      (hull as THREE.SkinnedMesh).bind(
        (mesh as THREE.SkinnedMesh).skeleton,
        (mesh as THREE.SkinnedMesh).bindMatrix,
      );
    mesh.parent!.add(hull);
  }
}

/** Grass and paving on one mesh: the corner alpha says where the paving lies, the stones decide its edge. */
export function ground(grass: THREE.Texture, stone: THREE.Texture): THREE.MeshLambertMaterial {
  for (const t of [grass, stone]) {
    t.wrapS = t.wrapT = THREE.RepeatWrapping;
    t.colorSpace = THREE.SRGBColorSpace;
    t.anisotropy = 4;
  }
  const m = new THREE.MeshLambertMaterial({ vertexColors: true });
  m.onBeforeCompile = (s) => {
    Object.assign(s.uniforms, { grass: { value: grass }, stone: { value: stone } });
    s.vertexShader = s.vertexShader.replace(
      'void main() {',
      'varying vec2 place;\nvoid main() {\nplace = (modelMatrix * vec4(position, 1.0)).xz;',
    );
    s.fragmentShader = s.fragmentShader
      .replace('void main() {', 'uniform sampler2D grass, stone;\nvarying vec2 place;\nvoid main() {')
      .replace(
        '#include <color_fragment>',
        `
        vec3 paving = texture2D(stone, place / 5.0).rgb, lawn = texture2D(grass, place / 6.0).rgb;
        float paved = smoothstep(0.42, 0.58, vColor.a + (dot(paving, vec3(0.4)) - 0.42) * 0.9);
        // The ground stays darker than everybody on it, so that figures and lights stand out.
        diffuseColor.rgb = mix(lawn, paving, paved) * vColor.rgb * vec3(0.6, 0.6, 0.74);`,
      )
      .replace('#include <opaque_fragment>', 'diffuseColor.a = 1.0;\n#include <opaque_fragment>');
  };
  return m;
}

/** A soft round light: as a halo that faces the camera, and as a pool on the ground. */
export function glow(colour: string, size: number, height: number): THREE.Object3D {
  const c = document.createElement('canvas');
  c.width = c.height = 64;
  const g = c.getContext('2d')!;
  const r = g.createRadialGradient(32, 32, 0, 32, 32, 32);
  r.addColorStop(0, 'rgba(255,255,255,1)');
  r.addColorStop(0.35, 'rgba(255,255,255,.38)');
  r.addColorStop(1, 'rgba(255,255,255,0)');
  g.fillStyle = r;
  g.fillRect(0, 0, 64, 64);
  const map = new THREE.CanvasTexture(c);
  const both = {
    map,
    color: colour,
    blending: THREE.AdditiveBlending,
    depthWrite: false,
    fog: false,
  } as const;
  const halo = new THREE.Sprite(new THREE.SpriteMaterial({ ...both, opacity: 0.55 }));
  const pool = new THREE.Mesh(
    new THREE.PlaneGeometry(1, 1).rotateX(-Math.PI / 2),
    new THREE.MeshBasicMaterial({ ...both, transparent: true, opacity: 0.5 }),
  );
  halo.scale.setScalar(size * 0.8);
  pool.scale.setScalar(size * 2.2);
  pool.position.y = 0.03 - height;
  return new THREE.Group().add(halo, pool);
}

/** A flat cloud that hangs over the ground; a few of them drift slowly. */
export function mist(at: [number, number, number], size: number, colour = '#cfc4ff'): THREE.Object3D {
  const c = document.createElement('canvas');
  c.width = c.height = 128;
  const g = c.getContext('2d')!;
  for (let i = 0; i < 14; i++) {
    const a = i * 2.4;
    const d = 6 + (i % 5) * 7;
    const x = 64 + Math.cos(a) * d;
    const y = 64 + Math.sin(a) * d * 0.7;
    const r = 18 + (i % 3) * 8;
    const b = g.createRadialGradient(x, y, 0, x, y, r);
    b.addColorStop(0, 'rgba(255,255,255,.2)');
    b.addColorStop(1, 'rgba(255,255,255,0)');
    g.fillStyle = b;
    g.fillRect(0, 0, 128, 128);
  }
  const m = new THREE.Mesh(
    new THREE.PlaneGeometry(1.8, 1).rotateX(-Math.PI / 2),
    new THREE.MeshBasicMaterial({
      map: new THREE.CanvasTexture(c),
      color: colour,
      transparent: true,
      opacity: 0.75,
      depthWrite: false,
      fog: false,
    }),
  );
  m.position.set(...at);
  m.scale.setScalar(size);
  m.renderOrder = 3;
  return m;
}

/** Warm key light from the upper left, violet sky, cool floor: the same for portraits and battles. */
export function lights(scene: THREE.Scene, span = 6): THREE.DirectionalLight {
  const key = new THREE.DirectionalLight('#fff1dc', 2.9);
  key.position.set(-3.2, 7, 8);
  key.castShadow = true;
  key.name = 'Directional Light';
  key.shadow.mapSize.set(2048, 2048);
  key.shadow.radius = 2.5;
  key.shadow.bias = -0.0004;
  key.shadow.normalBias = 0.03;
  Object.assign(key.shadow.camera, {
    left: -span,
    right: span,
    top: span,
    bottom: -span,
    near: 0.5,
    far: 40,
  });
  scene.add(key, key.target, new THREE.HemisphereLight('#dfe2ff', '#b08cd8', 2.0));
  return key;
}
