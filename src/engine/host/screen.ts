import { stageWidth as width } from '../ui/stage-size';
import type { Screen } from '.';

/** The stage is never lower or higher than this. What a wider or longer page has left stays empty. */
const usualLowest = 1060;
const highest = 1930;

/** The largest stage that fits a page of this size. */
export function fitScreen(pageWidth: number, pageHeight: number, lowest = usualLowest): Screen {
  const height = Math.max(lowest, Math.min(highest, Math.floor((width * pageHeight) / pageWidth)));
  const size = Math.min(pageWidth / width, pageHeight / height);
  return {
    width,
    height,
    clientWidth: width * size,
    clientHeight: height * size,
  };
}
