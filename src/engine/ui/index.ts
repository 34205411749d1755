export { Box, Columns, FittedBox, HBox, VBox } from './box';
export { Button } from './button';
export { CheckBox } from './check-box';
export { Circle } from './circle';
export {
  createPrefab,
  createSkeleton,
  createView,
  findView,
  installScenes,
  type ViewOf,
} from './create';
export type { NodeDesc, SceneDesc } from './description';
export { openWindow } from './dialogs';
export type { PictureData, PictureFile } from './file-picture';
export { installTexts, refreshTexts } from './fixed-texts';
export { HtmlLabel } from './html-label';
export { ImageNode } from './image';
export { Label } from './label';
export { List } from './list';
export { freeLeftPictures, freeWhenUnused, leavePicture, usePicture } from './made-pictures';
export { UINode } from './node';
export { Panel } from './panel';
export { type Atlas, type Picture, pictures, previewsInSight } from './pictures';
export { addNodeScript, type NodeScript } from './script';
export { Shade } from './shade';
export { getSharpness, setSharpness } from './sharpness';
export type { Skeleton } from './skeleton';
export { Stage } from './stage';
export { stageWidth, usualHeight } from './stage-size';
export { TabBar } from './tab-bar';
export { parseFont, registerFont } from './text/number-font';
export { TextInput } from './text-input';
export type { TextNode } from './text-node';
export { Timeline } from './timeline';
export type { Touch } from './touches';
export { View } from './view';
export type { ViewMap } from './view-map';
