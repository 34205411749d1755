import { engine } from '../index';
import type { TextStore } from '../storage';
import type { Display } from './display';

/** Loads the page once more. Whoever waits for it waits until this one has ended. */
function beginAnew(): Promise<never> {
  location.reload();
  return new Promise(() => {});
}

export const isWriting = (): boolean => document.activeElement instanceof HTMLInputElement;

/** For a new day. A page that can't be had now would leave the player with nothing. */
export async function beginWhenThere(mayNow: () => boolean): Promise<void> {
  const isThere = location.protocol === 'file:' || (await answers(location.href));
  if (isThere && mayNow() && !isWriting()) await beginAnew();
}

const answers = (address: string): Promise<boolean> =>
  fetch(address, { cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );

/** For a newer release, whose files have taken the place of this one's. */
export async function beginWhenFree(): Promise<null> {
  return engine?.isAtStake ? null : beginAnew();
}

/** Milliseconds that a lost picture has to come back by itself. */
const patience = 5000;

/** A browser that has lost its graphics too often gives none back to this page. Others may only be late. */
export function beginWhenBlack(display: Display): void {
  display.canvas.addEventListener('webglcontextlost', () => {
    setTimeout(async () => {
      if (!display.isLost()) return;
      await askPlayer(engine?.isAtStake ? 'unsaved' : 'picture', display.isBack());
      if (display.isLost()) await beginAnew();
    }, patience);
  });
}

/** A player who turns back to a page behind a newer one goes on from where he is by now. */
export function beginWhenOutdated(storage: TextStore): void {
  const check = () => {
    if (!document.hidden && storage.isOutdated) void beginAnew();
  };
  addEventListener('focus', check);
  document.addEventListener('visibilitychange', check);
}
