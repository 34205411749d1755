import type { Screen } from '.';

const width = 750;
/** Screens are made for 1334; a longer phone shows more, a wider window stands at the side of empty room. */
const least = 1334;
const most = 1800;

interface Insets {
  top: number;
  bottom: number;
}

/** The largest stage that fits a page of this size. Insets are the page's pixels that a notch or a home bar cover. */
export function fitScreen(pageWidth: number, pageHeight: number, insets: Insets): Screen {
  const height = Math.min(most, Math.max(least, Math.round((width * pageHeight) / pageWidth)));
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
