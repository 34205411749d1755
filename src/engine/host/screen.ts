import { lowestStage, stageWidth as width } from '../ui/stage-size';
import type { Screen } from '.';

/** A longer phone shows more of the stage, up to this; a wider window has empty room at its sides. */
const highestStage = 1800;

interface Insets {
  top: number;
  bottom: number;
}

/** The largest stage that fits a page of this size. Insets are the page's pixels that a notch or a home bar cover. */
export function fitScreen(pageWidth: number, pageHeight: number, insets: Insets): Screen {
  const height = Math.min(highestStage, Math.max(lowestStage, Math.round((width * pageHeight) / pageWidth)));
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
