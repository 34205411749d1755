import { Vector4, type WebGLProgramParametersWithUniforms } from 'three';

export type Program = WebGLProgramParametersWithUniforms;

/** What no scenery may hide: places as the camera sees them, and their radius; 0 when there is nothing such. */
export const subjects = { value: [new Vector4(), new Vector4()] };
const nobody = new Vector4(0, 0, 0, 0);
/**
 * The same for the camera's hero, whom figures and things may not hide either, by what stands before him: giants open a
 * wider hole. Nothing opens for him in himself (`none`), nor in scenery, which has the subjects.
 */
export const heroes = { none: nobody, figure: new Vector4(), giant: new Vector4(), scenery: nobody };
export type Yielding = keyof typeof heroes;
/** Times as wide as the hole in others. */
export const giantly = 2.1;

/** What the materials of scenery define. */
export const asScenery = { SCENERY: '' };

/**
 * Opens holes with soft, dotted edges: in scenery that stands between the camera and its subjects, and in figures and things
 * before the one whom they let be seen.
 */
export function addVeil(program: Program, seen: { value: Vector4 }): void {
  program.uniforms.subjects = subjects;
  program.uniforms.seen = seen;
  program.vertexShader = program.vertexShader
    .replace('void main() {', 'varying vec3 vSeen;\nvoid main() {')
    .replace('#include <project_vertex>', '#include <project_vertex>\nvSeen = mvPosition.xyz;');
  program.fragmentShader = program.fragmentShader.replace('void main() {', veil);
}

const veil = `
  varying vec3 vSeen;
  float around(vec4 subject) {
    float aside = distance(vSeen.xy * (subject.z / vSeen.z), subject.xy);
    return 1.0 - smoothstep(subject.w * 0.6 - 0.01, subject.w, aside);
  }
  #ifdef SCENERY
    uniform vec4 subjects[2];
    float before(vec4 subject) {
      return around(subject) * smoothstep(0.6, 1.4, vSeen.z - subject.z);
    }
    float opening() {
      return max(before(subjects[0]), before(subjects[1]));
    }
  #else
    uniform vec4 seen;
    // figures stand upright and close together: only what is before or above this one hides it
    float opening() {
      vec3 up = viewMatrix[1].xyz;
      vec3 way = vSeen - seen.xyz;
      float ahead = dot(way, normalize(vec3(0.0, 0.0, 1.0) - up * up.z));
      return around(seen) * max(smoothstep(0.2, 0.5, ahead), smoothstep(0.8, 1.1, dot(way, up)));
    }
  #endif
  void main() {
    float grain = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))));
    if (opening() > grain) discard;`;
