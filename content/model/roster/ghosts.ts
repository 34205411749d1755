/** The two sides of hide-and-seek. */
import type { Figure } from './figure';

/**
 * `motionsOf` answers with the career for both, so the career also names their motion set. By
 * `sizeOf` the king stands 1.5 * 1.6 = 2.4 high against 1.5 for the small one, yet `radiusOf`
 * gives both 0.6.
 */
export const ghosts: readonly Figure[] = [
  {
    id: 'GhostMini',
    career: 'GhostMini',
    body: 'sheet',
    head: 'round',
    skin: '#ffffff',
    cloth: ['#9fdcff', '#ffffff', '#ffffff', '#9fdcff'],
    build: { head: 1.05, leg: 0.45, arm: 0.8 },
    face: { eye: '#4fb8ff', look: 'ghost', mouth: 'smile' },
  },
  {
    id: 'GhostKing',
    career: 'GhostKing',
    body: 'sheet',
    head: 'round',
    scale: 1.6,
    skin: '#d290ff',
    cloth: ['#160a38', '#d290ff', '#ffffff', '#160a38'],
    build: { head: 1.05, wide: 1.3, arm: 1.4, leg: 0.7 },
    hat: ['crown', '#ffcf4a', '#ff4d6d'],
    extras: [['horns', '#ffe6b0']],
    cape: ['mantle', '#e0303f', '#fff3dc'],
    face: { eye: '#ffe14d', look: 'glow', mouth: 'jag', blush: null },
  },
];
