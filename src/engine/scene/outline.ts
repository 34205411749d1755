import { BackSide, type InstancedMesh, type Mesh, MeshBasicMaterial, type SkinnedMesh, Vector2 } from 'three';
import { stageWidth, usualHeight } from '../ui/stage-size';
import { addVeil, asScenery, heroes, type Program, type Yielding } from './veil';

/** Outlines are drawn for cameras that see this layer. */
export const outlineLayer = 1;

/** Width of an outline in stage pixels, and the size of such a pixel; the painter keeps the latter true. */
export const outlines = {
  width: { value: 1.8 },
  pixel: { value: new Vector2(2 / stageWidth, 2 / usualHeight) },
};

/** A hull pushed out along the normals and drawn inside out, in a dark tone of each place's own colour. */
export class OutlineMaterial extends MeshBasicMaterial {
  constructor(readonly yielding: Yielding) {
    super({ side: BackSide, vertexColors: true });
  }

  /** One serves all. */
  override clone(): this {
    return this;
  }

  override onBeforeCompile(program: Program): void {
    program.uniforms.lineWidth = outlines.width;
    program.uniforms.pixel = outlines.pixel;
    addVeil(program, { value: heroes[this.yielding] });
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
export function outlineFor(mesh: Mesh, yielding: Yielding = 'none'): OutlineMaterial {
  const { isSkinnedMesh, isInstancedMesh } = mesh as Partial<SkinnedMesh & InstancedMesh>;
  const kind = [isSkinnedMesh, isInstancedMesh, yielding].join();
  const known = outlineMaterials.get(kind);
  if (known) return known;
  const material = new OutlineMaterial(yielding);
  if (yielding === 'scenery') material.defines = asScenery;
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
