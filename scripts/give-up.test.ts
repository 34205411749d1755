import { expect, test } from 'vitest';
import { findCure } from './give-up.mjs';

test.each([
  ["Error: EACCES: permission denied, mkdir '/srv/game/node_modules'", 'written to /srv/game/node_modules'],
  ["npm error Error: EROFS: read-only file system, open '/home/a b/.npm/x'", 'written to /home/a b/.npm/x'],
  ['Error: ENOSPC: no space left on device, write', 'disk is full'],
  ['Error: listen EACCES: permission denied 127.0.0.1:80', 'PORT=8080'],
  ['Error: No available ports found between 70000 and 65535', 'PORT=8080'],
])('%s', (error, cure) => {
  expect(findCure(error)).toContain(cure);
});

test.each([
  "ENOSPC: System limit for number of file watchers reached, watch '/srv/game'",
  "TypeError: Cannot read properties of undefined (reading 'ID')",
])('%s: no sentence for what it is not', (error) => {
  expect(findCure(error)).toBeUndefined();
});
