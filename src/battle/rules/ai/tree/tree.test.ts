/*
 * Checks the tree by the story its leaves tell. Told leaves push a line into a shared list as they
 * enter, run and exit; tick clears it, drives the root through one frame and returns what was told
 * as one string. Flags decide whether conditions hold, and some tests switch them between frames.
 * A fighter's progress lies in the BTWorkData, so tests that span frames pass the same one on.
 */
import { describe, expect, test } from 'vitest';
import {
  type BTAction,
  BTActionLeaf,
  BTActionOnce,
  BTActionSequence,
  BTParallel,
  BTPrecondition,
  BTPreconditionAND,
  BTPreconditionNOT,
  BTPreconditionOR,
  BTPrioritizedSelector,
  BTWorkData,
  ECHILDREN_RELATIONSHIP,
} from '.';

let story: string[] = [];

/** Answers these one after another, then the last of them for ever, and tells what happens to it. */
class Told extends BTActionLeaf {
  private readonly answers: number[];

  constructor(name: string, ...answers: number[]) {
    super(name);
    this.answers = answers;
  }

  protected override onEnter(): void {
    story.push(`${this.name} enters`);
  }

  protected override onExecute(): number {
    story.push(this.name);
    // The last answer stays in the list: 0, 1 gives 0 once and then 1 in each further call.
    return this.answers.length > 1 ? this.answers.shift()! : this.answers[0]!;
  }

  protected override onExit(_: BTWorkData, status: number): void {
    story.push(`${this.name} exits ${status}`);
  }
}

class Flag extends BTPrecondition {
  constructor(public isUp: boolean) {
    super();
  }

  override IsTrue(): boolean {
    return this.isUp;
  }
}

function tick(root: BTAction, workData: BTWorkData): string {
  story = [];
  // The root follows the same order as its nodes: evaluate first, update on yes, and Transition on
  // no, so that leaves still running get to exit.
  if (root.Evaluate(workData)) root.Update(workData);
  else root.Transition(workData);
  return story.join(', ');
}

/**
 * The default work data is made once per call, so all its ticks belong to one fighter.
 */
const ticks = (root: BTAction, count: number, workData = new BTWorkData()): string[] =>
  Array.from({ length: count }, () => tick(root, workData));

// Codes that go on (0 and 500) leave the leaf entered; 1, 1234 and -1 make it exit in the same
// frame with that code.
test.each<[string, number, string]>([
  ['runs on', 0, 'a enters, a'],
  ['runs on with a code of its own', 500, 'a enters, a'],
  ['is done', 1, 'a enters, a, a exits 1'],
  ['is done with a code of its own', 1234, 'a enters, a, a exits 1234'],
  ['fails', -1, 'a enters, a, a exits -1'],
])('a leaf %s', (_, answer, first) => {
  expect(tick(new Told('a', answer), new BTWorkData())).toBe(first);
});

test('a leaf that never began has nothing to exit', () => {
  story = [];
  new Told('a', 0).Transition(new BTWorkData());
  expect(story).toEqual([]);
});

// The second fighter's leaf enters although the first one's already runs, for that is kept per
// BTWorkData.
test('fighters share a tree without knowing of each other', () => {
  const root = new BTActionSequence('').AddChild(new Told('a', 0)).AddChild(new Told('b', 0));
  const [first, second] = [new BTWorkData(), new BTWorkData()];
  expect([tick(root, first), tick(root, first), tick(root, second)]).toEqual([
    'a enters, a',
    'a',
    'a enters, a',
  ]);
});

describe('conditions', () => {
  const yes = () => new Flag(true);
  const no = () => new Flag(false);
  // With no children the loops fall through to their last line: true for and, false for or.
  test.each<[string, BTPrecondition, boolean]>([
    ['and of nothing', new BTPreconditionAND(), true],
    ['or of nothing', new BTPreconditionOR(), false],
    ['and', new BTPreconditionAND().AddChild(yes()).AddChild(no()), false],
    ['or', new BTPreconditionOR().AddChild(no()).AddChild(yes()), true],
    ['not', new BTPreconditionNOT().AddChild(no()), true],
  ])('%s', (_, condition, answer) => {
    expect(condition.IsTrue(new BTWorkData())).toBe(answer);
  });
});

describe('the first child that can', () => {
  test('ends a later one in the same frame, and lets it begin anew', () => {
    const alarm = new Flag(false);
    const root = new BTPrioritizedSelector('')
      .AddChild(new Told('a', 0).SetPrecondition(alarm))
      .AddChild(new Told('b', 0));
    const workData = new BTWorkData();
    const days = [false, true, false].map((isUp) => {
      alarm.isUp = isUp;
      return tick(root, workData);
    });
    // 2 is BTRunningStatus.TRANSITION: the old leaf exits with it before the new one enters.
    expect(days).toEqual(['b enters, b', 'b exits 2, a enters, a', 'a exits 2, b enters, b']);
  });

  test('is dropped when no child can any more', () => {
    const flag = new Flag(true);
    const root = new BTPrioritizedSelector('').AddChild(new Told('a', 0).SetPrecondition(flag));
    const workData = new BTWorkData();
    tick(root, workData);
    flag.isUp = false;
    // The first refusal makes a exit; by the second one the selector's index is back at -1 and
    // nothing is left to end.
    expect([tick(root, workData), tick(root, workData)]).toEqual(['a exits 2', '']);
  });
});

describe('a sequence', () => {
  const steps = (...answers: number[]) =>
    answers.reduce((root, answer, i) => root.AddChild(new Told('abc'[i]!, answer)), new BTActionSequence(''));

  test('takes a frame for each step and starts over', () => {
    expect(ticks(steps(1, 1), 3)).toEqual([
      'a enters, a, a exits 1',
      'b enters, b, b exits 1',
      'a enters, a, a exits 1',
    ]);
  });

  test.each([
    ['starts over after a failure', false, 'a'],
    ['can go on after a failure', true, 'b'],
  ])('%s', (_, goOn, next) => {
    // After -1 from a, the index either goes back to -1 and a enters again, or moves to 1 and b
    // enters.
    expect(ticks(steps(-1, 0).SetContinueIfErrorOccors(goOn), 2)[1]).toContain(`${next} enters`);
  });

  test('can not run while its step can not', () => {
    const root = new BTActionSequence('')
      .AddChild(new Told('a', 1))
      .AddChild(new Told('b', 1).SetPrecondition(new Flag(false)));
    // Frame 1 finishes a, frame 2 stays silent because b refuses and Transition resets the index,
    // frame 3 begins with a again.
    expect(ticks(root, 3).map((day) => day.length > 0)).toEqual([true, false, true]);
  });
});

describe('children at once', () => {
  const { AND, OR } = ECHILDREN_RELATIONSHIP;

  test('the slow one goes on while the quick one is done again and again', () => {
    const root = new BTParallel('').AddChild(new Told('quick', 1)).AddChild(new Told('slow', 0));
    // The quick one ends the round in each frame, yet slow gets no Transition and goes on without
    // entering again.
    expect(ticks(root, 2)[1]).toBe('quick enters, quick, quick exits 1, slow');
  });

  test('all must be done: the quick one waits for the slow one', () => {
    const root = new BTParallel('')
      .SetRunningStatusRelationship(AND)
      .AddChild(new Told('quick', 1))
      .AddChild(new Told('slow', 0, 1));
    const [, second, third] = ticks(root, 3);
    // Frame 1 leaves the statuses at 1 and 0, so frame 2 updates slow alone; its 1 ends the round,
    // and quick enters anew in frame 3.
    expect([second, third?.split(',')[0]]).toEqual(['slow, slow exits 1', 'quick enters']);
  });

  test.each([
    ['all must be able to', AND, ''],
    ['one is enough', OR, 'b enters, b'],
  ])('%s', (_, relationship, first) => {
    const root = new BTParallel('')
      .SetEvaluationRelationship(relationship)
      .AddChild(new Told('a', 0).SetPrecondition(new Flag(false)))
      .AddChild(new Told('b', 0));
    expect(tick(root, new BTWorkData())).toBe(first);
  });
});

describe('once in a life', () => {
  test.each<[string, boolean, string[]]>([
    ['the child runs for one frame', true, ['a enters, a', '', '']],
    ['a child that could not then never will', false, ['', '', '']],
  ])('%s', (_, isUp, days) => {
    const root = new BTActionOnce('').AddChild(new Told('a', 0).SetPrecondition(new Flag(isUp)));
    // From count 2 on the child is neither asked nor updated, hence the silent frames, whatever it
    // did in the first.
    expect(ticks(root, 3)).toEqual(days);
  });
});
