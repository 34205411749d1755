import type { Material, Matrix4 } from 'three';
import { engine } from '../../engine';
import { findChild, restart, setTint } from '../../engine/scene';
import { AppLog } from '../app-log';
import type { ColorFactor } from '../constants';

/** Helpers for 3D nodes. They bring the 3D part of the engine with them, so nothing that the start needs may use them. */
export const ModelUtils = {
  /** Finds bones and parts: the node itself, or the nearest below it by that name. */
  findChild,

  /** Plays all particles and the animators' first states from their start. */
  playParticle: restart,

  /** Makes a fresh model ready, so that its first picture does not stall the game. */
  compileShader: (prefab: Parameters<typeof restart>[0]): Promise<void> => engine.world.warmUp(prefab),

  setColor: (material: Material, color: ColorFactor): void => setTint(material, color),

  /** The same, but drawn see-through even when it is opaque. */
  setTranslucenceColor: (material: Material, color: ColorFactor): void => setTint(material, color, true),

  isNomalColor: ({ r, g, b, a }: ColorFactor): boolean => r === 1 && g === 1 && b === 1 && a === 1,

  printM4x4({ elements }: Matrix4): void {
    const rows = [0, 4, 8, 12].map((start) => elements.slice(start, start + 4).join(', '));
    AppLog.log(['{', ...rows, '}'].join('\n'));
  },
};
