export type { MeshFile } from './mesh-file';
export { Navigation, navigation } from './navigation';
export { Route } from './route';
export type { Polygon } from './zone';
