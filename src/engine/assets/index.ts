export { commonPath, type FileSource, type Page, type Progress, WebFiles } from './files';
export { readFonts } from './font-reader';
export type { WaysOn } from './line';
export { type AssetRequest, atlas, Loader, type Reader } from './loader';
export { scriptsLost } from './lost-scripts';
export { readPictures } from './picture-readers';
