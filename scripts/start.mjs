// `npm start`: installs and builds what is missing, then opens the game and keeps it up to date while you edit.
import { join } from 'node:path';
import { buildContent, installPackages } from './prepare.mjs';

await installPackages();
console.log('Building content…');
console.log((await buildContent()).output);

const { createServer } = await import('vite');
const port = Number(process.env.PORT) || 5173;
const hasScreen = process.platform !== 'linux' || Boolean(process.env.DISPLAY || process.env.WAYLAND_DISPLAY);
const server = await createServer({ server: { port, open: hasScreen && process.stdout.isTTY } });
await server.listen();
server.printUrls();
console.log(`  ➜  In English: ${server.resolvedUrls?.local[0]}?lang=en\n`);

const sources = join(server.config.root, 'content');
let isBuilding = false;
let hasChanged = false;
let wait;

/** One build at a time; what changes meanwhile is built next. */
async function rebuild() {
  if (isBuilding) return;
  isBuilding = true;
  while (hasChanged) {
    hasChanged = false;
    console.log((await buildContent()).output);
  }
  isBuilding = false;
  server.ws.send({ type: 'full-reload' });
}

server.watcher.add(sources);
server.watcher.on('all', (_event, file) => {
  if (!file.startsWith(sources)) return;
  hasChanged = true;
  clearTimeout(wait);
  wait = setTimeout(rebuild, 300);
});
