import { Vector4, type WebGLProgramParametersWithUniforms } from 'three';

export type Program = WebGLProgramParametersWithUniforms;

/** What nothing that is veiled may hide: places as the camera sees them, and their radius; 0 when there is nothing such. */
export const subjects = { value: [new Vector4(), new Vector4()] };

/** Opens holes with soft, dotted edges in whatever stands between the camera and its subjects. */
export function addVeil(program: Program): void {
  program.uniforms.subjects = subjects;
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
    uniform vec4 subjects[2];
    float opening(vec4 subject) {
      float aside = distance(vSeen.xy * (subject.z / vSeen.z), subject.xy);
      return (1.0 - smoothstep(subject.w * 0.6, subject.w + 0.01, aside))
        * smoothstep(0.6, 1.4, vSeen.z - subject.z);
    }
  #endif
  void main() {
    #ifdef VEILED
      float open = max(opening(subjects[0]), opening(subjects[1]));
      float grain = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))));
      if (open > grain) discard;
    #endif`;
