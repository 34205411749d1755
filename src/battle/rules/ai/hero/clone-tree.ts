/*
 * Builds the behaviour of a hero's doubles on the first call and hands the same tree to later
 * callers. Game over ranks before death, and running away needs no condition, so it is what
 * remains.
 */
import { CON_Death, CON_GameOver } from '../conditions';
import { NOD_Death } from '../leaves/death';
import { NOD_Escape } from '../leaves/escape';
import { NOD_Empty } from '../leaves/standing';
import { type BTAction, BTPreconditionNone, firstOf, wish } from '../tree';

let sharedTree: BTAction | null = null;

/** Doubles distract: they only run about. All share one tree. */
export function GetBunshinBehavior(): BTAction {
  sharedTree ??= firstOf(
    '根',
    wish('游戏结束', new CON_GameOver(), new NOD_Empty('游戏结束')),
    wish('死亡', new CON_Death(), new NOD_Death('死亡动作')),
    wish('逃跑', new BTPreconditionNone(), new NOD_Escape('逃跑')),
  );
  return sharedTree;
}
