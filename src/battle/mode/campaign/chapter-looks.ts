/** How a chapter's land looks: its ground, the trees with their colours, and what lies between them. */
interface ChapterLook {
  ground: string;
  tree: string;
  crowns: readonly string[];
  things: readonly string[];
}

const look = (ground: string, tree: string, crowns: string, things: string): ChapterLook => ({
  ground,
  tree,
  crowns: crowns.split(' '),
  things: things.split(' '),
});

/** From the first chapter to the last. */
export const chapterLooks: readonly ChapterLook[] = [
  look('#5341ae', 'fir', '#8f78ee #5fe0c0 #ff8fd0', 'pumpkin toadstool'),
  look('#3f5590', 'bare', '#b9c4ff #9fb0e0', 'grave candle'),
  look('#84408f', 'round', '#ff9fd0 #ffc4e4 #ff7fb8', 'cherry-blossom folding-hand-fan'),
  look('#2a6f76', 'cap', '#ff8a7a #ffc45a #7fe0ff', 'toadstool snail'),
  look('#8a4c40', 'round', '#ffa040 #ffd050 #ff7048', 'maple-leaf chestnut'),
  look('#5c82be', 'fir', '#ffffff #d4ecff', 'snowman grave'),
  look('#33714e', 'bamboo', '#b4f080 #7fe0a0', 'red-paper-lantern teapot'),
  look('#8c6a35', 'cactus', '#ffffff', 'bone amphora'),
  look('#55672f', 'bare', '#c8d890 #a0c080', 'frog crystal-ball'),
  look('#2761a4', 'palm-tree', '#ffffff', 'spiral-shell crab'),
  look('#ac4c82', 'cap', '#ff9fe0 #8ff0e0 #ffe080', 'lollipop cupcake'),
  look('#5f4a4a', 'fir', '#d0a070 #a8b070', 'books owl'),
  look('#862c3a', 'crystal', '#ff9040 #ffc850', 'fire skull'),
  look('#26255e', 'crystal', '#8fe8ff #d0a0ff', 'ringed-planet glowing-star'),
];

/** Into which the road leads at its end. */
export const dawn = '#ff9fb0';
