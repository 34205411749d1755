export type { MeshFile } from './mesh-file';
export { Navigation, navigation, type Route } from './navigation';
export type { Polygon } from './zone';
