// `npm start`: installs and builds what is missing, then opens the game and keeps it up to date while you edit.
import { buildContent, installPackages } from './prepare.mjs';

await installPackages();
console.log('Building content…');
const content = await buildContent();
console.log(content.output);

const { createServer } = await import('vite');
const port = Number(process.env.PORT) || 5173;
const hasScreen = process.platform !== 'linux' || Boolean(process.env.DISPLAY || process.env.WAYLAND_DISPLAY);
const server = await createServer({ server: { port, open: hasScreen && process.stdout.isTTY } });
await server.listen();
server.printUrls();
