import { test } from 'vitest';
import { openToolPage } from '../../scripts/tool-page.mjs';
import { GameState } from '../../src/battle/rules/entity/game-state';
import type { BattleData } from '../../src/battle/rules/match/battle-data';
import { measureWork } from './standstills';

declare const battle: BattleData;
declare const film: { begin(): Promise<void> };

/** Frames after which the browser has made fast code of most that a fight needs. */
const warmUp = 1200;
const longest = 30_000;

interface Fight {
  /** Of each frame. */
  calls: number[];
  triangles: number[];
}

/** In the page, for so many frames. The graphics card's work is only counted: here the processor would have to do it, and nobody looks. */
async function playFight([frames, { Revive, GameOver }]: [number, typeof GameState]): Promise<Fight> {
  const drawn = { calls: 0, corners: 0 };
  const count = (corners: number, copies = 1) => {
    drawn.calls += 1;
    drawn.corners += corners * copies;
  };
  Object.assign(WebGL2RenderingContext.prototype, {
    drawArrays: (_kind: number, _first: number, corners: number) => count(corners),
    drawElements: (_kind: number, corners: number) => count(corners),
    drawElementsInstanced: (_kind: number, corners: number, _type: number, _start: number, copies: number) =>
      count(corners, copies),
  });
  delete (engine.host as unknown as { display: { draw?: unknown } }).display.draw; // films leave most drawings out
  const fight: Fight = { calls: [], triangles: [] };
  while (battle.state < GameOver && fight.calls.length < frames) {
    if (battle.state === Revive) battle.flowData.GoNextState();
    Object.assign(drawn, { calls: 0, corners: 0 });
    stepFrames();
    fight.calls.push(drawn.calls);
    fight.triangles.push(drawn.corners / 3);
    await playFrames(0, 0); // files and promises
  }
  return fight;
}

/** The median, and what 99 of 100 frames stay below. */
function usual(values: readonly number[], digits = 0): string {
  const sorted = [...values].sort((a, b) => a - b);
  return [0.5, 0.99].map((part) => sorted[Math.floor(part * sorted.length)]!.toFixed(digits)).join(' / ');
}

test.each([
  ['arena', 'mode=arena'],
  ['boss', 'mode=boss'],
  ['hiding', 'mode=ghost'],
  ['hunting', 'mode=ghost&side=king'],
])('a whole fight: %s', async (name, query) => {
  const { page, close } = await openToolPage(`film.html?step&scale=0.25&tough&seed=7&${query}`, {
    width: 180,
    height: 320,
  });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.startSampling', {
    samplingInterval: 65536, // less than one a frame, so that it takes no time
    includeObjectsCollectedByMajorGC: true,
    includeObjectsCollectedByMinorGC: true,
  });
  const play = (frames: number) =>
    page.evaluate(playFight, [frames, GameState] as [number, typeof GameState]);
  const start = await play(warmUp);
  let rest!: Fight;
  const tasks = await measureWork(page, async () => {
    rest = await play(longest);
  });
  const { profile } = await devTools.send('HeapProfiler.stopSampling');
  await close();
  const [calls, triangles] = [start.calls.concat(rest.calls), start.triangles.concat(rest.triangles)];
  const garbage = profile.samples.reduce((sum, { size }) => sum + size, 0) / calls.length / 1024;
  const told = [
    `${usual(tasks.slice(0, rest.calls.length), 1)} ms of scripts`,
    `${usual(calls)} draw calls`,
    `${usual(triangles)} triangles`,
    `${garbage.toFixed(0)} KB of garbage`,
  ];
  console.log(`\n${name.padEnd(8)} ${told.join(', ')}`);
});
