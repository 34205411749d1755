/** Something that moves by itself: a timeline, a flicked list, a pressed button, a script. */
interface Moving {
  advance(ms: number): void;
}

const moving = new Set<Moving>();

/** Moves it from the next frame on until `rest`. Hidden nodes keep their time too. */
export function keepMoving(thing: Moving): void {
  moving.add(thing);
}

export function rest(thing: Moving): void {
  moving.delete(thing);
}

/** For a stage that begins: what an earlier one has left, as in tests, moves no more. */
export function restAll(): void {
  moving.clear();
}

export function advanceAll(ms: number): void {
  for (const thing of [...moving]) if (moving.has(thing)) thing.advance(ms);
}
