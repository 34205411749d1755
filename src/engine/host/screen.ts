import { usualHeight, stageWidth as width } from '../ui/stage-size';
import type { Screen } from '.';

/** The stage fills every phone between these heights. A longer one has empty room above and below it. */
const lowest = 1060;
const highest = 1800;

/** The largest stage that fits a page of this size. */
export function fitScreen(pageWidth: number, pageHeight: number): Screen {
  const height = stageHeight((width * pageHeight) / pageWidth);
  const size = Math.min(pageWidth / width, pageHeight / height);
  return {
    width,
    height,
    clientWidth: width * size,
    clientHeight: height * size,
  };
}

/** Tablets and desks, which no phone's height would fill, show the usual one in a frame. */
function stageHeight(filling: number): number {
  return filling < lowest ? usualHeight : Math.min(highest, Math.floor(filling));
}
