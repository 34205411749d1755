export { type MeshFile, trianglesOf } from './mesh-file';
export { Navigation, navigation, type Route } from './navigation';
export type { Polygon } from './zone';
