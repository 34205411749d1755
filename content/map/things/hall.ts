/** The hall in which the ghost king is sealed. */
import { run, tone } from '../../model/paint';
import { ball, box, cut, hoop, join, limb, move, plate, turn } from '../../model/solid';
import { gold, piece, roof, stone, type Thing, tile } from './thing';

/** An upright disc or ring. */
const moon = (inner: number, outer: number, half: number) =>
  move(turn(hoop([inner, outer], [-half, half]), [90, 0, 0]), [0, 4.2, 0]);

/**
 * The middle height 4.2 is already part of `moon`, so the moves of the door's disc and ring only
 * shift them in depth. The cutter's half depth of 2 goes right through the wall's 0.7. The glowing
 * disc has radius 3.1 in a hole of 3, which hides its edge in the stone, and the gold ring reaches
 * from z 0.4 to 0.9, so it stands 0.2 out of the wall's front. Change the hole, disc and ring
 * together.
 */
export const hall = {
  /** The moon door behind the king's seal. */
  moonDoor: {
    block: [9, 1],
    lamp: { at: [0, 4.2, 0.9], colour: '#c07aff', size: 8 },
    pieces: [
      piece(
        cut(box([0, 4.2, 0], [9, 4.4, 0.7], 0.1), moon(0, 3, 2)),
        [tone(stone, 0.4), tone(stone, 0.75)],
        420,
        0.22,
      ),
      piece(move(moon(0, 3.1, 0.1), [0, 0, -0.3]), ['#a04ae0', '#ffc8f0'], 130, 0.16, 0.9),
      piece(move(moon(3, 3.4, 0.25), [0, 0, 0.65]), gold, 420, 0.13, 0.25),
      piece(move(roof(9.6, 1.8, 1.4, 0.9), [0, 8.4, 0]), run(tile, 0.5), 700, 0.2),
    ],
  },
  /** One of the posts that hold the king down. */
  seal: {
    block: 0.45,
    pieces: [
      piece(
        join(
          0.05,
          limb([
            [0, 0, 0, 0.42],
            [0, 1.6, 0, 0.34],
            [0, 3.4, 0, 0.28],
          ]),
          ball([0, 3.6, 0], 0.42),
        ),
        [tone(stone, 0.6), stone],
        170,
        0.1,
      ),
      piece(
        plate(
          [
            [-0.17, 1.3],
            [0.17, 1.3],
            [0.17, 2.4],
            [-0.17, 2.4],
          ],
          0.42,
          0.01,
        ),
        '#ffe27a',
        40,
        0.06,
        0.5,
      ),
    ],
  },
} satisfies Record<string, Thing>;
