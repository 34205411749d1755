import type { ViewOf } from '../../../engine/ui';
import { chapterLooks, dawn } from './chapter-looks';

const treePlaces = 12;
const thingPlaces = 9;

const lookOf = (chapter: number) => chapterLooks[Math.min(chapter, chapterLooks.length) - 1]!;

/** Gives the land the chapter's own colours and things; at its head begins the next chapter's ground, or the morning. */
export function dressChapter(cell: ViewOf<'Rebirth/Chapter'>, chapter: number): void {
  const { ground, tree, crowns, things } = lookOf(chapter);
  cell.ground.color = ground;
  cell.nextGround.color = chapterLooks[chapter]?.ground ?? dawn;
  for (let place = 1; place <= treePlaces; place++) {
    const node = cell[`tree_${place}` as 'tree_1'];
    node.skin = `Rebirth/${tree}.png`;
    node.color = crowns[place % crowns.length]!;
  }
  for (let place = 1; place <= thingPlaces; place++) {
    cell[`thing_${place}` as 'thing_1'].skin = `Rebirth/${things[place % things.length]}.png`;
  }
}
