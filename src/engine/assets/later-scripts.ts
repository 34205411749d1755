import { insist, type WaysOn } from './line';

type Bring<T> = () => Promise<T>;

/** Brings scripts that may be needed soon. Answers whether they are here. */
export function bringAhead(bring: Bring<unknown>, waysOn: WaysOn): Promise<boolean> {
  const coming = bring().then(
    () => true,
    () => false,
  );
  return unlessLost(coming, waysOn, async () => false);
}

/** Brings scripts that are needed now: see `Loader.scripts`. */
export function bringScripts<T>(
  bring: Bring<T>,
  waysOn: WaysOn,
  isOutdated: () => Promise<boolean | undefined>,
): Promise<T> {
  const beginAnew = async (): Promise<never> => {
    await waysOn.restart();
    throw new Error('The scripts of this game are out of reach');
  };
  const tryToBring = () =>
    bring().catch(async (error) => {
      // they can also fail by a fault of their own, which the player's message about the line would hide
      console.warn('Scripts could not be brought:', error);
      await waysOn.renewScripts();
      throw error;
    });
  const coming = insist(tryToBring, async (times) => {
    const outdated = await isOutdated();
    // Firefox asks only once for a script; it needs another page, and that needs a line
    if (outdated || (outdated === false && times > 0)) await beginAnew();
    await waysOn.askAgain();
  });
  return unlessLost(coming, waysOn, async (isHere) => {
    await waysOn.askAgain(coming);
    return isHere() ? coming : beginAnew();
  });
}

function unlessLost<T>(
  coming: Promise<T>,
  { scriptsLost }: WaysOn,
  whenLost: (isHere: () => boolean) => Promise<T>,
): Promise<T> {
  let isSettled = false;
  const isHere = () => isSettled;
  const settle = () => {
    isSettled = true;
  };
  coming.then(settle, settle);
  return Promise.race([coming, scriptsLost(isHere).then(() => whenLost(isHere))]);
}
