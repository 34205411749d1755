// A part of the page itself, built so that old browsers understand it: it tells the player when the game's scripts don't
// come or don't run.
import { scriptsLost } from '../engine/assets/lost-scripts';
import { renewScripts, watchScripts } from './broken-scripts';
import { askPlayer } from './questions';

Object.assign(window, { askPlayer, renewScripts });
watchScripts();

// Safari has it since 15.4
for (const { prototype } of [Array, String])
  if (!('at' in prototype))
    Object.defineProperty(prototype, 'at', {
      value(this: ArrayLike<unknown>, index: number) {
        return this[index < 0 ? this.length + index : index];
      },
    });

let areScriptsDone = false;
const scriptsDone = new Promise<void>((resolve) => {
  addEventListener('DOMContentLoaded', () => {
    areScriptsDone = true;
    resolve();
  });
});

const reload = async () => {
  await renewScripts();
  location.reload();
};

addEventListener(
  'error',
  ({ target }) => {
    if (target instanceof HTMLScriptElement) void askPlayer('line').then(reload);
  },
  true,
);

void scriptsLost(() => areScriptsDone)
  .then(() => askPlayer('line', scriptsDone))
  .then(() => (areScriptsDone ? undefined : reload()));

void scriptsDone.then(() => {
  // listening to errors is the first that they do
  if (!window.onerror) void askPlayer('browser').then(reload);
});
