export { Test } from './checks/test';
export { GMSystem } from './panel/gm-system';
