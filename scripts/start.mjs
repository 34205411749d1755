// `npm start`: installs and builds what is missing, then opens the game and keeps it up to date while you edit.
import { join, sep } from 'node:path';
import { buildContent, installPackages } from './prepare.mjs';

await installPackages();
console.log((await buildContent()).output);

const { createServer } = await import('vite');
const port = Number(process.env.PORT) || 5173;
const hasScreen = process.platform !== 'linux' || Boolean(process.env.DISPLAY || process.env.WAYLAND_DISPLAY);
const server = await createServer({
  // a plugin, since the server has another watcher after it has restarted for new settings
  plugins: [{ name: 'watch-content', configureServer: watchContent }],
  server: {
    port,
    host: process.argv.includes('--host'), // whoever reaches the server can read the sources
    open: hasScreen && process.stdout.isTTY,
  },
});
await server.listen();
server.printUrls();
console.log(`  ➜  In English: ${server.resolvedUrls?.local[0]}?lang=en\n`);

function watchContent({ config, watcher }) {
  const sources = join(config.root, 'content') + sep;
  let wait;
  watcher.add(sources);
  watcher.on('all', (_event, file) => {
    if (!file.startsWith(sources)) return;
    clearTimeout(wait);
    wait = setTimeout(rebuild, 300);
  });
}

let isBuilding = false;
let hasChanged = false;

/** One build at a time; what changes meanwhile is built next. */
async function rebuild() {
  hasChanged = true;
  if (isBuilding) return;
  isBuilding = true;
  while (hasChanged) {
    hasChanged = false;
    console.log((await buildContent()).output);
  }
  isBuilding = false;
  server.ws.send({ type: 'full-reload' });
}
