import { usualHeight, stageWidth as width } from '../ui/stage-size';
import type { Screen } from '.';

/** The stage fills every phone between these heights. A longer one has empty room above and below it. */
const lowest = 1060;
const highest = 1800;

interface Insets {
  top: number;
  bottom: number;
}

/** The largest stage that fits a page of this size. Insets are the page's pixels that a notch or a home bar cover. */
export function fitScreen(pageWidth: number, pageHeight: number, insets: Insets): Screen {
  const height = stageHeight((width * pageHeight) / pageWidth);
  const size = Math.min(pageWidth / width, pageHeight / height);
  const above = (pageHeight - height * size) / 2;
  return {
    width,
    height,
    clientWidth: width * size,
    clientHeight: height * size,
    top: Math.max(0, insets.top - above) / size,
    bottom: Math.max(0, insets.bottom - above) / size,
  };
}

/** Tablets and desks, which no phone's height would fill, show the usual one in a frame. */
function stageHeight(filling: number): number {
  return filling < lowest ? usualHeight : Math.min(highest, Math.floor(filling));
}
