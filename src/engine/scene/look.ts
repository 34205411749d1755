import {
  BackSide,
  Color,
  DataTexture,
  type InstancedMesh,
  LinearFilter,
  type Material,
  type Mesh,
  MeshBasicMaterial,
  MeshLambertMaterial,
  MeshToonMaterial,
  type Object3D,
  RepeatWrapping,
  type SkinnedMesh,
  type Texture,
  Vector2,
  Vector4,
  type WebGLProgramParametersWithUniforms,
} from 'three';
import { lowestStage, stageWidth } from '../ui/stage-size';

/*
 * The look of the game: soft steps of light, violet shade, a rim of light from above, coloured outlines.
 * Vertex colours carry paint and baked contact shade; their alpha tells how little a place shines by itself.
 */

type Program = WebGLProgramParametersWithUniforms;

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
    addVeil(program);
    program.vertexShader = program.vertexShader
      .replace('void main() {', 'uniform vec2 pictureShift;\nvoid main() {')
      .replace('#include <uv_vertex>', `#include <uv_vertex>\n${shiftPicture}`);
    program.fragmentShader = program.fragmentShader
      .replace('void main() {', 'uniform vec3 rimColour;\nuniform float gloss;\nvoid main() {')
      .replace('#include <opaque_fragment>', toonLight);
  }
}

/** What nothing that is veiled may hide: its place as the camera sees it, and its radius; 0 when there is nothing such. */
export const subject = { value: new Vector4() };

/** From now on a mesh gives way to the camera's subject. */
export function giveWay(mesh: Mesh): void {
  const material = mesh.material as ToonMaterial;
  material.defines = { ...material.defines, VEILED: '' };
  if (material.hull) material.hull.material = outlineFor(material.hull, true);
}

/** Opens a hole with a soft, dotted edge in whatever stands between the camera and its subject. */
function addVeil(program: Program): void {
  program.uniforms.subject = subject;
  program.vertexShader = program.vertexShader
    .replace('void main() {', '#ifdef VEILED\nvarying vec3 vSeen;\n#endif\nvoid main() {')
    .replace(
      '#include <project_vertex>',
      '#include <project_vertex>\n#ifdef VEILED\nvSeen = mvPosition.xyz;\n#endif',
    );
  program.fragmentShader = program.fragmentShader.replace('void main() {', veil);
}

const veil = `
  #ifdef VEILED
    varying vec3 vSeen;
    uniform vec4 subject;
  #endif
  void main() {
    #ifdef VEILED
      float aside = distance(vSeen.xy * (subject.z / vSeen.z), subject.xy);
      float open = (1.0 - smoothstep(subject.w * 0.6, subject.w + 0.01, aside))
        * smoothstep(0.6, 1.4, vSeen.z - subject.z);
      float grain = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))));
      if (open * 0.85 > grain) discard;
    #endif`;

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

/** Outlines are drawn for cameras that see this layer. */
export const outlineLayer = 1;

/** Width of an outline in stage pixels, and the size of such a pixel; the painter keeps the latter true. */
export const outlines = {
  width: { value: 1.8 },
  pixel: { value: new Vector2(2 / stageWidth, 2 / lowestStage) },
};

/** A hull pushed out along the normals and drawn inside out, in a dark tone of each place's own colour. */
export class OutlineMaterial extends MeshBasicMaterial {
  constructor() {
    super({ side: BackSide, vertexColors: true });
  }

  /** One serves all. */
  override clone(): this {
    return this;
  }

  override onBeforeCompile(program: Program): void {
    program.uniforms.lineWidth = outlines.width;
    program.uniforms.pixel = outlines.pixel;
    addVeil(program);
    program.vertexShader = program.vertexShader
      .replace('void main() {', 'uniform float lineWidth;\nuniform vec2 pixel;\nvoid main() {')
      .replace('#include <project_vertex>', `#include <project_vertex>\n${outlinePush}`);
    program.fragmentShader = program.fragmentShader.replace(
      '#include <opaque_fragment>',
      `outgoingLight = diffuseColor.rgb * vec3(0.2, 0.12, 0.24) + vec3(0.02, 0.006, 0.04);
      diffuseColor.a = 1.0;
      #include <opaque_fragment>`,
    );
  }
}

const outlineMaterials = new Map<string, OutlineMaterial>();

/** Each kind of mesh has one of its own: a material that goes to and fro between them has its shader looked up each time. */
export function outlineFor(mesh: Mesh, isVeiled = false): OutlineMaterial {
  const { isSkinnedMesh, isInstancedMesh } = mesh as Partial<SkinnedMesh & InstancedMesh>;
  const kind = [isSkinnedMesh, isInstancedMesh, isVeiled].join();
  const known = outlineMaterials.get(kind);
  if (known) return known;
  const material = new OutlineMaterial();
  if (isVeiled) material.defines = { VEILED: '' };
  outlineMaterials.set(kind, material);
  return material;
}

// The hull is set back a little, so that lines show at silhouettes and overlaps but not in every crease.
const outlinePush = `
  vec3 hullNormal = normal;
  #ifdef USE_SKINNING
    hullNormal = objectNormal;
  #endif
  #ifdef USE_INSTANCING
    hullNormal = mat3(instanceMatrix) * hullNormal;
  #endif
  vec2 push = normalize((projectionMatrix * modelViewMatrix * vec4(hullNormal, 0.0)).xy + 1e-5);
  gl_Position.xy += push * lineWidth * gl_Position.w * pixel;
  vec4 behind = projectionMatrix * (mvPosition - vec4(0.0, 0.0, 0.05, 0.0));
  gl_Position.z = behind.z / behind.w * gl_Position.w;`;

/** Grass and paving on one mesh: the corners' alpha says where the paving lies, its stones decide the edge. */
export class GroundMaterial extends MeshLambertMaterial {
  constructor(readonly pictures: readonly Texture[] = []) {
    super({ vertexColors: true });
    for (const picture of pictures) picture.wrapS = picture.wrapT = RepeatWrapping;
  }

  override clone(): this {
    return new GroundMaterial(this.pictures) as this;
  }

  override onBeforeCompile(program: Program): void {
    program.uniforms.grass = { value: this.pictures[0] };
    program.uniforms.paving = { value: this.pictures[1] };
    program.vertexShader = program.vertexShader.replace(
      'void main() {',
      'varying vec2 place;\nvoid main() {\nplace = (modelMatrix * vec4(position, 1.0)).xz;',
    );
    program.fragmentShader = program.fragmentShader
      .replace('void main() {', 'uniform sampler2D grass, paving;\nvarying vec2 place;\nvoid main() {')
      .replace('#include <color_fragment>', groundPaint)
      .replace('#include <opaque_fragment>', 'diffuseColor.a = 1.0;\n#include <opaque_fragment>');
  }
}

// The ground stays darker than everybody on it, so that figures and lights stand out.
const groundPaint = `
  vec3 stones = texture2D(paving, place / 5.0).rgb, lawn = texture2D(grass, place / 6.0).rgb;
  float paved = smoothstep(0.42, 0.58, vColor.a + (dot(stones, vec3(0.4)) - 0.42) * 0.9);
  diffuseColor.rgb = mix(lawn, stones, paved) * vColor.rgb * vec3(0.6, 0.6, 0.74);`;

export interface Tint {
  r: number;
  g: number;
  b: number;
  a: number;
}

type Coloured = Material & { color: Color };

/** The colour that a material's own paint is multiplied with. */
export function getTint(material: Material, into: Tint = { r: 1, g: 1, b: 1, a: 1 }): Tint {
  const { r, g, b } = (material as Coloured).color;
  return Object.assign(into, { r, g, b, a: material.opacity });
}

/** A material is drawn see-through when its alpha is below 1, or when asked for. */
export function setTint(material: Material, { r, g, b, a }: Tint, isTransparent = a < 1): void {
  (material as Coloured).color.setRGB(r, g, b);
  material.opacity = a;
  material.visible = a > 0;
  material.transparent = isTransparent;
  if (material instanceof ToonMaterial && material.hull) material.hull.visible = a >= 1;
}

/** The material of a mesh; for the root of a model that of its first mesh. */
export function materialOf(node: Object3D): Material | undefined {
  const mesh = (node as Mesh).isMesh ? node : node.children.find((child) => (child as Mesh).isMesh);
  return (mesh as Mesh | undefined)?.material as Material | undefined;
}
