import { MeshLambertMaterial, RepeatWrapping, type Texture } from 'three';
import type { Program } from './veil';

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
