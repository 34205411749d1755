/*
 * Fills the real battle tables by importing ./index and expects checkEffects to find nothing in
 * them, then plants bad rows that must be reported.
 */
import { expect, test } from 'vitest';
import './index';
import { EffectType } from '../../../src/data/config/skill-codes';
import { checkEffects } from './effects';
import { passive } from './skill';
import { Buff, Effect } from './tables';

test('what a battle would pass over in silence is found', () => {
  expect(checkEffects()).toEqual([]);
  // These rows stay in the shared tables, so the empty result has to be asked for first.
  Effect.add({ ID: 'typo', Type: 4711 }, { ID: 'shot', Type: EffectType.Direct_Bullet });
  Buff.add({ ID: 'armed', Effect: ['shot'] });
  expect(checkEffects()).toEqual([
    'EffectConfig typo Type: there is no EffectType 4711',
    'EffectConfig shot: Direct_Bullet does nothing in a buff, only as part of a skill',
  ]);
});

test('two skills never share a number', () => {
  // The spell 17 in learned.ts already has it.
  expect(() => passive('17', [])).toThrow('Two skills have the number 17');
});
