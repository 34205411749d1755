import { CallList } from './call-list';

/**
 * What happens in a frame, in this order: the game's logic; contacts of colliders; scripts on nodes, first `update`,
 * then `lateUpdate`; animators, particles and tweens; drawing.
 */
export const phases = ['logic', 'contacts', 'update', 'lateUpdate', 'animate', 'draw'] as const;
export type Phase = (typeof phases)[number];

/** Calls whoever registered for a phase, once a frame, in order of registration. */
export class FrameLoop {
  private readonly calls = new Map(phases.map((phase) => [phase, new CallList<[delta: number]>()]));

  /** `delta` is the frame's time in milliseconds. */
  add(phase: Phase, call: (delta: number) => void, owner?: unknown): void {
    this.calls.get(phase)!.add(call, owner);
  }

  remove(phase: Phase, call: (delta: number) => void, owner?: unknown): void {
    this.calls.get(phase)!.remove(call, owner);
  }

  /** After a fault in one phase the others still run, so that the picture does not freeze. */
  run(delta: number): void {
    let fault: { error: unknown } | undefined;
    for (const phase of phases) {
      try {
        this.calls.get(phase)!.run(delta);
      } catch (error) {
        fault ??= { error };
      }
    }
    if (fault) throw fault.error;
  }
}
