export { type MeshFile, trianglesOf } from './mesh-file';
export { Navigation, navigation, type Route } from './navigation';
export type { Point, Polygon } from './zone';
