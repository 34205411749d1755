/*
 * Checks which part of a scene receives a finger, using the real scene descriptions rather than
 * made-up ones. The scenes are installed once, then each test builds its own stage and view with
 * show, attaches spies and sends presses by way of tap or the stage's touches. Some tests count
 * the calls that reach a handler, while the table test asks the stage directly what lies under a
 * point. No stage is shared, so a finger left down in one test can't disturb the next.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { createView, installScenes, Stage, type UINode } from '../../src/engine/ui';
import { allScenes } from './index';

// Has to run before the first createView, which looks scenes up by path.
beforeAll(() => installScenes(allScenes));

/**
 * Generic over the view, so callers keep the precise type from createView and can reach fields
 * such as SkillBtn_1 without a cast.
 */
function show<View extends UINode>(view: View) {
  const stage = new Stage(1334);
  stage.addChild(view).resize(750, 1334);
  // Comes last, once the view is on the stage and has its size, so that picks and presses meet a
  // finished layout.
  stage.prepare();
  return { stage, view };
}

/** Presses the stage where a node's part lies, given from the node's top left corner. */
function tap(stage: Stage, node: UINode, x = node.width / 2, y = node.height / 2) {
  // Presses are given in stage coordinates, so the node's own point is converted first. Without x
  // and y the centre is used: a node of 100 by 60 is pressed at 50, 30.
  const at = node.localToGlobal(x, y);
  stage.touches.press(1, at.x, at.y);
  stage.touches.release(1, at.x, at.y);
}

// Each row is a scene path and a point on the 750 by 1334 stage. The "as const" keeps the paths as
// literal types, which createView needs to tell the scenes apart.
test.each([
  ['Battle/BattleView', 375, 600],
  ['Boss/BossUI', 375, 600],
  ['Boss/BossUI', 60, 200],
  ['Ghost/GhostTime', 375, 80],
  ['Ghost/GhostTip', 375, 330],
  ['Ghost/GhostMiniList', 80, 300],
  ['Chat/Chat', 375, 700],
] as const)('%s leaves %i, %i to what lies below', (path, x, y) => {
  // The view is the stage's sole child, so null means that none of its parts claimed the point.
  expect(show(createView(path)).stage.pick(x, y)).toBeNull();
});

test('a skill is cast by a press on its frame, its cool-down or its icon', () => {
  const { stage, view } = show(createView('Battle/BattleView'));
  const cast = vi.fn();
  view.SkillBtn_1.clickHandler = cast;
  // Shows the cool-down cover, so the presses below are made with it in place.
  view.mask_1.visible = true;
  tap(stage, view.SkillBtn_1);
  // Four pixels from the left edge, to test the rim as well as the centre. If either press were
  // swallowed by another part, the count would stay below 2.
  tap(stage, view.SkillBtn_1, 4, 52);
  expect(cast).toHaveBeenCalledTimes(2);
});

test('the knob takes over the finger that presses beside the joystick', () => {
  const { stage, view } = show(createView('Battle/BattleView'));
  const moved = vi.fn();
  // Must be attached before the press. It moves Background to the finger, in the joystick's own
  // coordinates, while the press is still being handled.
  view.Joystick.on('down', null, (touch) => {
    const { x, y } = view.Joystick.globalToLocal(touch.x, touch.y);
    view.Background.pos(x, y);
  });
  view.Handler.on('move', null, moved);
  const at = view.Joystick.localToGlobal(300, 60);
  stage.touches.press(1, at.x, at.y);
  // The same finger, number 1, moves 9 pixels without being lifted. Handler can hear this only if
  // it has taken over the touch that began at 300, 60 in the joystick.
  stage.touches.move(1, at.x + 9, at.y);
  expect(moved).toHaveBeenCalledTimes(1);
});

test('the whole card takes the press for its skill', () => {
  const { stage, view } = show(createView('SelectSkill/SelectSkill'));
  const picked = vi.fn();
  view.skill_icon_1.on('click', null, picked);
  // Aims at the icon's left edge, 220 pixels below its top, rather than at its centre.
  tap(stage, view.skill_icon_1, 0, 220);
  expect(picked).toHaveBeenCalledTimes(1);
});

test('a skill that a new level offers is picked by its icon or its name', () => {
  const { stage, view } = show(createView('Battle/BattleView'));
  const picked = vi.fn();
  // The choice has to be visible before its parts can be pressed.
  view.SkillChoose.visible = true;
  view.SkillIcon_2.on('click', null, picked);
  tap(stage, view.SkillIcon_2);
  tap(stage, view.SkillName_2);
  // A counterexample: the listener sits on the second skill only, so this press must not add to
  // the count. Icon and name of the second give 2; a leak from the third would give 3.
  tap(stage, view.SkillName_3);
  expect(picked).toHaveBeenCalledTimes(2);
});

test('a row of arenas is one large button', () => {
  const { stage, view } = show(createView('BattleModel/LevelItem'));
  const chosen = vi.fn();
  view.btn.clickHandler = chosen;
  // Presses far from the button's top left corner, to show that its area spans the row.
  tap(stage, view.btn, 600, 200);
  expect(chosen).toHaveBeenCalledTimes(1);
});
