/** Battles are seen from high above: whoever does not raise his head shows nothing but his scalp. */
import { add, type Clip } from './clip';

/** Degrees by kind of motion. */
type Gaze = Partial<Record<'Stand' | 'Move' | 'Atk' | 'Ready' | 'Enter', number>>;

/** Heroes also stand in front of the lobby's camera, which sees them from the side. */
export const gazes = {
  hero: { Move: 14, Atk: 10 },
  boss: { Stand: 22, Move: 24, Atk: 22, Ready: 22, Enter: 22 },
  /** Leans forward as he floats. */
  wisp: { Stand: 22, Move: 40, Atk: 22, Ready: 22, Enter: 22 },
  beast: { Stand: 15, Move: 32, Atk: 15, Ready: 15, Enter: 15 },
} satisfies Record<string, Gaze>;

export const lookingUp = (gaze: Gaze, clips: readonly Clip[]): Clip[] =>
  clips.map((clip) => {
    const [, degrees] = Object.entries(gaze).find(([kind]) => clip.name.includes(kind)) ?? [];
    if (!degrees) return clip;
    return { ...clip, pose: (phase) => ({ ...add(clip.pose(phase), { Head: [-degrees, 0, 0] }) }) };
  });
