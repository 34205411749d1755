/** Single numbers that the game looks up by id. */
import { num, table } from '../table';

const Game = table('GameConfig', { ID: num(), Value: num() });

const values: Record<number, number> = {
  // a new player
  1: 500, // coins
  2: 100, // diamonds
  139: 101, // hero in use

  // merge board
  36: 25, // diamonds that each purchase adds to a weapon's diamond price
  38: 7, // seconds between payouts
  // merge level that opens slots 4 to 11
  124: 3,
  125: 4,
  126: 5,
  127: 6,
  128: 8,
  129: 10,
  130: 15,
  131: 20,

  // shops, dial, gifts
  7: 3600, // seconds between new equipment offers
  10: 30, // diamonds for a video
  37: 1, // free spins a day
  45: 10, // diamonds of the free gift
  46: 100, // diamonds of the gift for a video
  105: 1000, // milliseconds until the plain button follows the one that doubles
  107: 600, // seconds between new prizes on the dial
  109: 3, // purchases until the epic chest

  // battles
  11: 50, // experience for a kill
  12: 50, // experience of the first level
  13: 35, // more for each further level
  39: 10, // fighters
  40: 40, // weights of the career skills that an AI hero starts with: first, second, third, all
  41: 20,
  42: 20,
  43: 20,
  65: 50, // percent chance to try a weapon skin
  79: 2, // day of play from which the kind of arena can be chosen
  106: 0, // percent chance of the video chest
  108: 1, // video chests in a battle
  112: 50, // percent chance to hide rather than to seek
  137: 2, // player level that opens the arena

  // arena results
  27: 1, // diamonds of places 3, 2, 1
  28: 2,
  29: 4,
  30: 12, // experience of places 3, 2, 1
  31: 22,
  32: 70,
  52: 10, // percent more for the best fighter
  56: 1, // points for the result chest
  57: 3, // points that fill result chests 1, 2, 3
  58: 3,
  59: 4,
  60: 1015, // result chests 1, 2, 3
  61: 1016,
  62: 1017,

  // bosses
  75: 3, // free entries a day
  76: 90, // seconds until broken chests return
  77: 6, // chests that return at once
  102: 99, // videos for a ticket a day

  // coming back to life
  44: 1, // free "all skills" a day
  69: 100, // diamonds at the first death, doubled for each further one
  73: 15, // more seconds for each further death
  74: 30, // seconds at the first death
  87: 99, // revivals for a video a day, arena
  88: 99, // the same against bosses
  97: 10, // diamonds that the price falls a second
  98: 3, // deaths after which nothing rises any more
  99: 100, // lowest price at the first death
  100: 50, // more for each further death
};
for (const [id, Value] of Object.entries(values)) Game.add({ ID: Number(id), Value });
