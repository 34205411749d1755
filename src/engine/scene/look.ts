import { Color, DataTexture, LinearFilter, type Mesh, MeshToonMaterial, type Object3D, Vector2 } from 'three';
import { outlineFor } from './outline';
import { addVeil, asScenery, heroes, type Program, type Yielding } from './veil';

/*
 * The look of the game: soft steps of light, violet shade, a rim of light from above, coloured outlines.
 * Vertex colours carry paint and baked contact shade; their alpha tells how little a place shines by itself.
 */

/** Shade, half-tone and light with soft seams, from the darkest to the brightest place. */
const lightSteps = makeLightSteps();

function makeLightSteps(): DataTexture {
  const count = 128;
  const data = new Uint8Array(count * 4);
  for (let i = 0; i < count; i++) {
    const light = i / (count - 1);
    const value = 0.45 + 0.37 * seam(0.4, 0.52, light) + 0.18 * seam(0.72, 0.86, light);
    data.fill(Math.round(value * 255), i * 4, i * 4 + 4);
  }
  const texture = new DataTexture(data, count, 1);
  texture.minFilter = texture.magFilter = LinearFilter;
  texture.needsUpdate = true;
  return texture;
}

function seam(from: number, to: number, light: number): number {
  const part = Math.min(1, Math.max(0, (light - from) / (to - from)));
  return part * part * (3 - 2 * part);
}

export interface Look {
  /** Strength of the rim of light; 0 for none. */
  rim: number;
  /** Strength of the small hard highlight. */
  gloss: number;
}

export const looks = {
  figure: { rim: 0.55, gloss: 0.16 },
  weapon: { rim: 0.55, gloss: 0.35 },
  map: { rim: 0.3, gloss: 0.05 },
  face: { rim: 0, gloss: 0 },
} satisfies Record<string, Look>;

const rimColour = new Color('#9fb8ff');

export class ToonMaterial extends MeshToonMaterial {
  look: Look = looks.figure;
  /** The mesh that draws this one's outline. */
  hull: Mesh | null = null;
  /** Moves the picture on the mesh, for this material only. */
  readonly pictureShift = { value: new Vector2() };
  /** Whom it must not hide. */
  readonly seen = { value: heroes.none };

  constructor(look?: Look) {
    super({ gradientMap: lightSteps });
    if (look) this.look = look;
  }

  override copy(source: this): this {
    super.copy(source);
    this.defines = { ...source.defines };
    this.look = source.look;
    this.hull = source.hull;
    return this;
  }

  override onBeforeCompile(program: Program): void {
    program.uniforms.rimColour = { value: rimColour.clone().multiplyScalar(this.look.rim) };
    program.uniforms.gloss = { value: this.look.gloss };
    program.uniforms.pictureShift = this.pictureShift;
    addVeil(program, this.seen);
    program.vertexShader = program.vertexShader
      .replace('void main() {', 'uniform vec2 pictureShift;\nvoid main() {')
      .replace('#include <uv_vertex>', `#include <uv_vertex>\n${shiftPicture}`);
    program.fragmentShader = program.fragmentShader
      .replace('void main() {', 'uniform vec3 rimColour;\nuniform float gloss;\nvoid main() {')
      .replace('#include <opaque_fragment>', toonLight);
  }
}

/** From now on a figure or thing lets the camera's hero be seen. */
export function giveWay(model: Object3D, as: Yielding): void {
  model.traverse((node) => {
    const { material } = node as Mesh;
    if (!(material instanceof ToonMaterial)) return;
    material.seen.value = heroes[as];
    if (material.hull) material.hull.material = outlineFor(material.hull, as);
  });
}

/** From now on all meshes of a model look like scenery, and give way to the camera's subjects as it does. */
export function joinScenery(model: Object3D): void {
  model.traverse((node) => {
    const { material } = node as Mesh;
    if (!(material instanceof ToonMaterial)) return;
    material.look = looks.map;
    material.defines = { ...material.defines, ...asScenery };
    material.needsUpdate = true;
    if (material.hull) material.hull.material = outlineFor(material.hull, 'scenery');
  });
}

const shiftPicture = `
  #ifdef USE_MAP
    vMapUv += pictureShift;
  #endif`;

// The last line stands for three's own, so that a figure can fade without a new shader.
const toonLight = `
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
  gl_FragColor = vec4(outgoingLight, diffuseColor.a);`;
