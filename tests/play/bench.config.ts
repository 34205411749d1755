import journeys from './vitest.config.ts';

/** What is measured on the way of a player. */
export default {
  ...journeys,
  test: { ...journeys.test, include: ['*.bench.ts'], disableConsoleIntercept: true, maxWorkers: 1 },
};
