import { beforeEach, expect, test } from 'vitest';
import { GuideStep } from '../../../../data/guide-step';
import { UINode } from '../../../../engine/ui';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType, RoleType } from '../../../rules/entity/kinds';
import { type Play, startFight } from '../fixtures';

let play: Play;
beforeEach(async () => {
  play = await startFight();
});

const stage = () => play.host.engine.stage;
const onPad = (x: number, y: number) => play.view.Joystick.localToGlobal(x, y);

function press(finger: number, x: number, y: number): void {
  const at = onPad(x, y);
  play.host.press(at.x, at.y, finger);
}

function drag(finger: number, x: number, y: number): void {
  const at = onPad(x, y);
  play.host.move(at.x, at.y, finger);
  play.host.step();
}

/** Where the player wants to go, as x and z; nowhere while he stands. */
function way(): [number, number] | null {
  const { statusComponent, moveComponent } = play.player;
  const { x, z } = moveComponent.rotateDirection;
  return statusComponent.isMove ? [Math.round(x * 100) / 100 + 0, Math.round(z * 100) / 100 + 0] : null;
}

test.each([
  ['up', [0, -60], [0, 1]],
  ['to the right, however far', [900, 0], [-1, 0]],
  ['a little down and left', [-6, 8], [0.6, -0.8]],
] as const)('a thumb that goes %s steers', (_, [x, y], expected) => {
  play.player.cameraComponent.rotationY = 0;
  press(1, 200, 200);
  drag(1, 200 + x, 200 + y);
  expect(way()).toEqual(expected);
});

test('a thumb that rolls a little while it rests steers nobody, also after it has steered', () => {
  press(1, 200, 200);
  drag(1, 203, 208);
  expect(way()).toBeNull();
  drag(1, 200, 100);
  expect(way()).not.toBeNull();
  drag(1, 195, 202);
  expect(way()).toBeNull();
});

test('a thumb steers on as before when the phone is unfolded or turned beneath it', () => {
  play.player.cameraComponent.rotationY = 0;
  press(1, 200, 200);
  drag(1, 200, 100);
  stage().touches.shift();
  drag(1, 20, 420);
  expect(way()).toEqual([0, 1]);
  drag(1, 120, 520);
  expect(way()).toEqual([-1, 0]);
});

test('what is up on the pad is ahead for a camera that was turned', () => {
  play.player.cameraComponent.rotationY = Math.PI / 2;
  press(1, 200, 200);
  drag(1, 200, 100);
  expect(way()).toEqual([1, 0]);
});

test('a second thumb takes the pad over, and the first can be lifted', () => {
  play.player.cameraComponent.rotationY = 0;
  press(1, 100, 200);
  drag(1, 100, 100);
  press(2, 250, 300);
  drag(2, 250, 400);
  drag(1, 0, 0);
  play.host.release(0, 0, 1);
  play.host.step();
  expect(way()).toEqual([0, -1]);
});

test('a thumb steers on when a finger has gone that had touched the pad after it', () => {
  play.player.cameraComponent.rotationY = 0;
  press(1, 100, 200);
  drag(1, 100, 100);
  press(2, 250, 300);
  drag(2, 250, 400);
  expect(way()).toEqual([0, -1]);
  play.host.release(250, 400, 2);
  play.host.step();
  expect(way()).toEqual([0, 1]);
});

test('one thumb walks while the other strikes', () => {
  play.player.cameraComponent.rotationY = 0;
  press(2, 200, 200);
  drag(2, 200, 100);
  play.host.tap(play.view.SkillBtn_0);
  expect(play.player.statusComponent.isNormalAttacking).toBe(true);
  drag(2, 300, 200);
  expect(way()).toEqual([-1, 0]);
});

test.each([
  ['lifted', () => play.host.release(5, 5, 1)],
  ['taken away by the system', () => stage().touches.lose(1)],
])('the player stands as soon as the thumb is %s, and the pad lies at its place', (_, end) => {
  const rest = (node: UINode) => [node.x, node.y];
  const before = rest(play.view.Background);
  press(1, 200, 200);
  drag(1, 200, 100);
  end();
  expect(way()).toBeNull();
  expect(rest(play.view.Background)).toEqual(before);
});

const enter = (state: GameState) => void Object.assign(play.battle, { state });

/** What keeps a player from walking for a while. Each answers how it ends. */
const interruptions = {
  'he is stunned': () => {
    play.player.statusComponent.stun = 1;
    return () => void Object.assign(play.player.statusComponent, { stun: 0 });
  },
  'he is dead': () => {
    play.player.currentAttribute.hp = 0;
    return () => play.player.revive(play.battle);
  },
  'the signal is awaited': () => {
    enter(GameState.GameStarAction);
    return () => enter(GameState.Fight);
  },
  'a scene hides the pad': () => {
    enter(GameState.GhostKingUnLock);
    play.view.Joystick.visible = false;
    return () => {
      play.view.Joystick.visible = true;
      enter(GameState.Fight);
    };
  },
  'a video is awaited': () => {
    enter(GameState.Revive);
    play.app.layerSystem.showGlobalMask();
    return () => {
      play.app.layerSystem.hideGlobalMask();
      enter(GameState.Fight);
    };
  },
  'a window covers the pad': () => {
    enter(GameState.Revive);
    const window = stage().addChild(new UINode().resize(750, 1334));
    window.touch = 'on';
    return () => {
      window.destroy();
      enter(GameState.Fight);
    };
  },
};

const thumbs = ['came down before', 'comes down meanwhile'];
test.each(
  Object.entries(interruptions).flatMap(([name, begin]) =>
    thumbs.map((thumb) => [name, thumb, begin] as const),
  ),
)('while %s, a thumb that %s steers afterwards without a new press', (_, thumb, begin) => {
  const hold = () => {
    press(1, 200, 200);
    drag(1, 200, 100);
  };
  if (thumb === thumbs[0]) hold();
  const end = begin();
  if (thumb === thumbs[1]) hold();
  play.host.step();
  expect(way()).toBeNull();
  end();
  play.host.step();
  expect(way()).not.toBeNull();
});

test('a thumb that lay on the pad before the tutorial spoke of it runs at its first move', () => {
  const { app, host } = play;
  app.appData.guideData.guideIndex = GuideStep.MoveToHide;
  press(1, 200, 200);
  drag(1, 200, 150);
  expect(way()).toBeNull();
  app.guideSystem.guideRun();
  host.step();
  expect(way()).toBeNull();
  drag(1, 200, 100);
  expect(way()).not.toBeNull();
  expect(app.appData.guideData.guideIndex).toBe(GuideStep.RotateCamera);
});

test('in hide-and-seek another finger turns the camera of whoever is watched', async () => {
  play = await startFight(BattleType.Ghost, RoleType.GhostMini);
  const { cameraComponent } = play.player;
  cameraComponent.rotationY = 1;
  play.host.press(300, 500, 1);
  play.host.press(400, 500, 2);
  play.host.move(500, 500, 2);
  play.host.move(400, 900, 1);
  expect(cameraComponent.rotationY).toBeCloseTo(1 - 0.349, 5);
  expect(cameraComponent.inChange).toBe(true);
  stage().touches.shift(); // the phone is unfolded beneath it
  play.host.move(150, 600, 1);
  expect(cameraComponent.rotationY).toBeCloseTo(1 - 0.349, 5);
  play.host.release(150, 600, 1);
  expect(cameraComponent.inChange).toBe(false);
});
