import { GameConfig } from './app/config';
import { startInBrowser } from './engine/host/browser';
import { Main } from './start/main';

// until the game itself tells of errors
window.onerror = (message) => alert(message);

/** A function, as Safari is silent about whatever fails at the top of a script that waits. */
async function start(): Promise<void> {
  const { host } = await startInBrowser();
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
