import { Vector4, type WebGLProgramParametersWithUniforms } from 'three';

export type Program = WebGLProgramParametersWithUniforms;

/** What nothing that is veiled may hide: its place as the camera sees it, and its radius; 0 when there is nothing such. */
export const subject = { value: new Vector4() };

/** Opens a hole with a soft, dotted edge in whatever stands between the camera and its subject. */
export function addVeil(program: Program): void {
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
      if (open > grain) discard;
    #endif`;
