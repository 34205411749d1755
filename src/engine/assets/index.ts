export { type FileSource, type Progress, WebFiles } from './files';
export { type AssetRequest, Loader, type Reader } from './loader';
