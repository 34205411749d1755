export { BoxSystem } from './box/box-system';
export { CastSystem } from './cast/cast-system';
export { FxSystem } from './cast/fx-system';
export { DropSystem } from './drop/drop-system';
export { MapSystem } from './map/map-system';
export { SafeAreaSystem } from './map/safe-area-system';
export { ShadowData, ShadowSystem } from './map/shadow-system';
export { PropSystem } from './prop/prop-system';
export { RoleSystem } from './role/role-system';
