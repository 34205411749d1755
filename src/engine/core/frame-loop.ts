import { CallList } from './call-list';

/**
 * What happens in a frame, in this order: the game's logic; contacts of colliders; scripts on nodes, first `update`,
 * then `lateUpdate`; animators, particles and tweens; drawing.
 */
export const phases = ['logic', 'contacts', 'update', 'lateUpdate', 'animate', 'draw'] as const;
export type Phase = (typeof phases)[number];

const picturePhases = phases.slice(1);

/** Calls whoever registered for a phase, in order of registration. */
export class FrameLoop {
  private readonly calls = new Map(phases.map((phase) => [phase, new CallList<[delta: number]>()]));
  private fault: { error: unknown } | undefined;

  /** `delta` is the time in milliseconds that the call stands for. */
  add(phase: Phase, call: (delta: number) => void, owner?: unknown): void {
    this.calls.get(phase)!.add(call, owner);
  }

  remove(phase: Phase, call: (delta: number) => void, owner?: unknown): void {
    this.calls.get(phase)!.remove(call, owner);
  }

  /** One picture, and before it one frame of the logic, or as many of another length as are due. */
  run(delta: number, frames = 1, length = delta): void {
    this.fault = undefined;
    for (let i = 0; i < frames; i++) this.runPhase('logic', length);
    for (const phase of picturePhases) this.runPhase(phase, delta);
    if (this.fault) throw (this.fault as { error: unknown }).error;
  }

  /** After a fault in one phase the others still run, so that the picture does not freeze. */
  private runPhase(phase: Phase, delta: number): void {
    try {
      this.calls.get(phase)!.run(delta);
    } catch (error) {
      this.fault ??= { error };
    }
  }
}
