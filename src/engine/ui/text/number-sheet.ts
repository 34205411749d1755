import { lineHeight } from './layout';
import { type TextStyle, textWidth } from './measure';
import { type Drawing, drawTexture, shareDrawing } from './shared-drawing';
import { marginOf, styleKey, writeLetters, writeOutline } from './text-picture';

const signs = '0123456789+-.,/:%×xKMBTsLv()';
const isNumber = new RegExp(`^[${signs.replace('-', '\\-')} ]+$`);

interface Place {
  x: number;
  width: number;
  /** How far the next sign stands. */
  step: number;
}

/** The signs of numbers in one style, outlines above, letters below. Counters and clocks are put together from them. */
interface NumberSheet extends Drawing {
  places: ReadonlyMap<string, Place>;
  margin: number;
  width: number;
  height: number;
  rowHeight: number;
}

export function canBeCounted(text: string): boolean {
  return isNumber.test(text);
}

export function useNumberSheet(style: TextStyle): NumberSheet {
  return shareDrawing(`numbers ${styleKey(style)}`, () => drawSheet(style));
}

function drawSheet(style: TextStyle): NumberSheet {
  const margin = marginOf(style);
  const rowHeight = Math.ceil(style.size * lineHeight + margin * 2);
  const places = new Map<string, Place>();
  let x = 0;
  for (const sign of signs) {
    const step = textWidth(sign, style);
    const width = Math.ceil(step + margin * 2);
    places.set(sign, { x, width, step });
    x += width;
  }
  const drawing = drawTexture(x, rowHeight * 2, (pen) => {
    for (const [sign, place] of places) {
      writeOutline(pen, sign, style, place.x + margin, rowHeight / 2);
      writeLetters(pen, sign, style, place.x + margin, rowHeight * 1.5);
    }
  });
  return { ...drawing, places, margin, rowHeight };
}

/** Rectangles as `PictureView` takes them: first all outlines, so that none covers the sign before it. */
export function countedShape(
  text: string,
  sheet: NumberSheet,
  style: TextStyle,
  left: number,
  top: number,
): number[] {
  const { places, margin, rowHeight, width, height } = sheet;
  const shape: number[] = [];
  for (const row of style.stroke ? [0, 1] : [1]) {
    let x = left;
    for (const sign of text) {
      const place = places.get(sign);
      if (place) {
        shape.push(x - margin, top - margin, x - margin + place.width, top - margin + rowHeight);
        shape.push(place.x / width, (row * rowHeight) / height);
        shape.push((place.x + place.width) / width, ((row + 1) * rowHeight) / height);
      }
      x += place ? place.step : textWidth(sign, style);
    }
  }
  return shape;
}
