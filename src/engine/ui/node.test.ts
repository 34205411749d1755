/*
 * Checks how nodes are placed, ordered, found and destroyed. Cases that hold a node to an edge or
 * a centre hang it in a `Stage`, whose width of 750 enters the expected figures; rows, columns and
 * family matters are tried without one. Several tests change a size, a distance or the visibility
 * only after the tree is built, so that they prove the places are worked out anew, not just set on
 * adding.
 */
import { expect, test } from 'vitest';
import { Columns, FittedBox, HBox, VBox } from './box';
import { UINode } from './node';
import { Stage } from './stage';

/**
 * The settings come after `resize` and go through the node's setters, so a hold such as `left`
 * meets a node that already has its size.
 */
function nodeOf(width: number, height: number, settings: Partial<UINode> = {}): UINode {
  return Object.assign(new UINode().resize(width, height), settings);
}

const place = ({ x, y, width, height }: UINode) => [x, y, width, height];

// Expected are x, y, width and height. Held by one edge: 750 - 10 - 100 = 640 and 1350 - 20 - 50 =
// 1280. By two: 750 - 10 - 20 = 720 wide. By the centre: (750 - 100) / 2 + 5 = 330. With an
// anchor, x and y name the anchor's point, so a box whose left edge is at 650 has x 700.
test.each([
  ['one edge moves it', { right: 10, bottom: 20 }, [640, 1280, 100, 50]],
  ['two edges stretch it', { left: 10, right: 20, top: 60, bottom: 100 }, [10, 60, 720, 1190]],
  ['centres meet at a distance', { centerX: 5, centerY: -5 }, [330, 645, 100, 50]],
  ['the anchor does not move the box', { right: 0, top: 0, anchorX: 0.5, anchorY: 1 }, [700, 50, 100, 50]],
])('held to its parent: %s', (_, hold, expected) => {
  const stage = new Stage(1000);
  const node = stage.addChild(nodeOf(100, 50, hold));
  // Changed after adding: at the first height of 1000 the first case would stand at 930, not 1280.
  stage.height = 1350;
  expect(place(node)).toEqual(expected);
});

test('a distance can be added to, and follows through several levels', () => {
  const stage = new Stage(1334);
  const view = stage.addChild(nodeOf(0, 0, { left: 0, right: 0, top: 0, bottom: 0 }));
  const adapter = view.addChild(nodeOf(0, 0, { left: 0, right: 0, top: 0, bottom: 0 }));
  const foot = adapter.addChild(nodeOf(100, 50, { bottom: 0 }));
  adapter.top += 60;
  adapter.bottom += 100;
  // The top distance cancels out: the adapter is 1174 high, the foot stands at 1124 in it, and the
  // 60 above bring it to 1184.
  expect(foot.localToGlobal()).toEqual({ x: 0, y: 1334 - 100 - 50 });
});

test('a row closes up when a child is hidden or grows, and is as wide as its children', () => {
  const row = Object.assign(new HBox(), { space: 10 });
  const [first, second, third] = [nodeOf(50, 20), nodeOf(50, 20), nodeOf(50, 30)];
  row.addChildren(first!, second!, third!);
  first!.width = 80;
  second!.visible = false;
  // The hidden child gives up its width and its gap too: 80 + 10 = 90 for the third, and 90 + 50 =
  // 140 for the row.
  expect([third!.x, row.width, row.height]).toEqual([90, 140, 30]);
});

test('a box without a size grows with its children, and so does all that depends on it', () => {
  const column = new VBox();
  const row = column.addChild(new HBox());
  const back = row.addChild(nodeOf(0, 0, { centerY: 0 }));
  const below = column.addChild(nodeOf(10, 10));
  const tall = row.addChild(nodeOf(10, 10));
  tall.height = 70;
  back.resize(30, 20);
  // The row takes its height of 70 from `tall`, which centres `back` at (70 - 20) / 2 = 25 and
  // pushes `below` to 70; 10 more make the column 80.
  expect([below.y, back.y, tall.x, column.height]).toEqual([70, 25, 30, 80]);
});

// `reach` adds 200 above and 100 below to the box's 600, so it needs 900. At 450 the scale is 0.5:
// the upper reach shrinks to 100, which becomes y, and the width of 300 leaves x at 225.
test.each([
  ['fits as it is', 1334, { centerY: 0 }, [75, 367, 1]],
  ['moves down for what stands over its edge', 900, { centerY: 0 }, [75, 200, 1]],
  ['moves up from the lower edge', 900, { top: 500 }, [75, 200, 1]],
  ['becomes smaller in a low parent', 450, { centerY: 0 }, [225, 100, 0.5]],
])('a fitted box %s', (_, height, hold, expected) => {
  const stage = new Stage(height);
  const size = { width: 600, height: 600, centerX: 0, ...hold };
  const node = stage.addChild(Object.assign(new FittedBox(), size, { reach: [200, 100] }));
  expect([node.x, node.y, node.scaleX]).toEqual(expected);
});

test('a fitted box that may grow does so as far as there is room, and keeps its middle and its lower edge', () => {
  const place = (height: number) => {
    const size = { width: 400, height: 300, centerX: 0, bottom: 0, largest: 1.5 };
    const node = new Stage(height).addChild(Object.assign(new FittedBox(), size));
    return [node.x, node.y, node.scaleX];
  };
  // 360 / 300 gives 1.2, and a width of 480 puts x at 135. At 900 the limit of 1.5 holds: 450
  // high, so y is 450.
  expect([300, 360, 900].map(place)).toEqual([
    [175, 0, 1],
    [135, 0, 1.2],
    [75, 450, 1.5],
  ]);
});

// At 900 the step grows to 130 only, not to the 225 that would fill the height. At 220 two fit,
// 110 apart, and the rest go on one `stepX` further.
test.each([
  [900, ['0 0', '0 130', '0 260', '0 390']],
  [400, ['0 0', '0 100', '0 200', '0 300']],
  [220, ['0 0', '0 110', '-80 0', '-80 110']],
  [100, ['0 0', '-80 0', '-160 0', '-240 0']],
])('columns %s high', (height, places) => {
  const columns = Object.assign(new Columns(), { stepX: -80, stepY: 100 }).resize(80, 1000);
  columns.addChildren(...places.map(() => nodeOf(80, 90)));
  columns.height = height;
  expect(columns.children.map(({ x, y }) => `${x} ${y}`)).toEqual(places);
});

test('a held node survives a length that is not a number', () => {
  const stage = new Stage();
  const node = stage.addChild(nodeOf(100, 50, { left: 10 }));
  // Any sum with NaN is NaN again, so a place reckoned from the previous one would never recover.
  node.width = NaN;
  node.width = 60;
  expect(place(node)).toEqual([10, 0, 60, 50]);
});

test('places turn and scale on their way to the stage and back', () => {
  const stage = new Stage();
  const outer = stage.addChild(nodeOf(100, 100, { x: 100, y: 200, rotation: 90 }));
  const inner = outer.addChild(nodeOf(20, 20, { x: 10, anchorX: 0.5, scaleX: 2 }));
  // Scaling goes out from the anchor at 10: (15 - 10) * 2 + 10 = 20 along the node, which the
  // quarter turn makes 20 downwards from (100, 200). Rounding removes what sine and cosine leave
  // over.
  const { x, y } = inner.localToGlobal(15, 0);
  expect([x, y].map(Math.round)).toEqual([100, 220]);
  const back = inner.globalToLocal(x, y);
  expect([back.x, back.y].map(Math.round)).toEqual([15, 0]);
});

test('the drawing order follows zOrder, the children keep theirs', () => {
  const parent = new UINode();
  const [a, b, c] = [nodeOf(1, 1, { zOrder: 1 }), nodeOf(1, 1), nodeOf(1, 1, { zOrder: -1 })];
  parent.addChildren(a!, b!, c!);
  expect(parent.children).toEqual([a, b, c]);
  expect(parent.drawingOrder()).toEqual([c, b, a]);
  // The displays must follow the same order, or a touch, which `pick` seeks from the end of
  // `drawingOrder`, would meet another node than the one seen on top.
  expect(parent.display.children).toEqual([c, b, a].map((node) => node!.display));
});

test('destroying a node takes all below it along, and later calls do no harm', () => {
  const parent = new UINode();
  const node = parent.addChild(new UINode());
  const child = node.addChild(new UINode());
  node.destroy();
  // The second call returns at the `destroyed` flag. The child still has its parent, as only the
  // top node is taken off, so its setters run on within the detached tree.
  node.destroy();
  child.x = 5;
  child.visible = false;
  expect([parent.children.length, node.destroyed, child.destroyed]).toEqual([0, true, true]);
});

test('a node is found by its name among the children first, then deeper', () => {
  const root = new UINode();
  const deep = Object.assign(new UINode(), { name: 'adNormal' });
  const near = Object.assign(new UINode(), { name: 'adNormal' });
  root.addChild(new UINode()).addChild(deep);
  expect(root.find('adNormal')).toBe(deep);
  root.addChild(near);
  // Added last, `near` still wins, because direct children are looked through before any branch is
  // entered.
  expect(root.find('adNormal')).toBe(near);
  expect(root.find('adSpecial')).toBeUndefined();
});
