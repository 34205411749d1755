import { DoubleSide, MeshBasicMaterial } from 'three';
import type { Program } from './veil';

/** Lies behind everything. Its corners are directions from the camera, wherever that goes. */
export class SkyMaterial extends MeshBasicMaterial {
  constructor() {
    super({ vertexColors: true, side: DoubleSide, fog: false });
  }

  override onBeforeCompile(program: Program): void {
    program.vertexShader = program.vertexShader.replace('#include <project_vertex>', aroundCamera);
  }
}

// At the far plane, where shorter directions still cover longer ones.
const aroundCamera = `
  vec3 direction = (modelMatrix * vec4(transformed, 1.0)).xyz;
  vec4 mvPosition = vec4(mat3(viewMatrix) * direction, 1.0);
  gl_Position = projectionMatrix * mvPosition;
  gl_Position.z = gl_Position.w * (0.9996 + 0.0002 * length(direction));`;
