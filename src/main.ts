import { startInBrowser } from './engine/host/browser';

await startInBrowser();
