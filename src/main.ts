import { GameConfig } from './app/config';
import { lowestInApp } from './app/screen-adapter';
import { startInBrowser } from './engine/host/browser';
import { nativeShell } from './services/bridge/shell';
import { Main } from './start/main';

// until the game itself tells of errors
window.onerror = (message) => alert(message);

/**
 * A tab that opens behind the one that is played would take its storage, and all that is earned there would be lost. The
 * native app has no tabs, and may keep the page out of sight until the game is there.
 */
function seen(): Promise<void> {
  return new Promise((resolve) => {
    const check = () => {
      if (!document.hidden || nativeShell()) resolve();
    };
    document.addEventListener('visibilitychange', check);
    check();
  });
}

/** A function, as Safari is silent about whatever fails at the top of a script that waits. */
async function start(): Promise<void> {
  await seen();
  const { host } = await startInBrowser(nativeShell() && lowestInApp);
  if (GameConfig.debug || host.query.get('debug') === 'true') {
    void import('./start/debug-panel').then(({ openDebugPanel }) => openDebugPanel());
  }
  const { loadingShown } = new Main();
  await loadingShown;
  // the page's own picture looks like the loading screen, which now lies beneath it
  const splash = document.getElementById('splash')!;
  splash.ontransitionend = () => splash.remove();
  splash.classList.add('gone');
}

start().catch(async (error) => {
  console.warn(error);
  await askPlayer('browser');
  location.reload();
});
