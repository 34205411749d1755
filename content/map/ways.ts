/** Sends computer players past everything that can be broken: nothing may hold them up for ever, or push them into a wall. */
import { Constants } from '../../src/app/constants';
import { MoveComponent } from '../../src/battle/rules/entity/components/move-component';
import { RoleStatusComponent } from '../../src/battle/rules/entity/components/role-status-component';
import { RoleType } from '../../src/battle/rules/entity/kinds';
import { AIMoveAction } from '../../src/battle/rules/entity/walking/ai-move-action';
import { RoleRotateAction } from '../../src/battle/rules/entity/walking/role-rotate-action';
import type { BattleEntity } from '../../src/battle/rules/fighter/battle-entity';
import type { BattleData } from '../../src/battle/rules/match/battle-data';
import type { Point } from '../../src/engine/core/maths';
import { type MeshFile, navigation } from '../../src/engine/navigation';
import { type Plan, roundOf, type Spot } from './plan';

/** Radii of a walker and of what can be broken. */
const [body, thingSize] = [0.6, 1];
const reach = body + thingSize;
/** Metres a second, and degrees a frame. */
const [speed, turn] = [4.6, 12];
/** Seconds in which he must get anywhere at all, and how far he may come off the floor, which ends a body's width before walls. */
const patience = 5;
const most = 0.5;

const point = ([x, z]: Spot): Point => ({ x, y: 0, z });
const gap = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.z - b.z);

/** Throws if a way of this map leads past a thing that stands too close to it. */
export function checkWays(name: string, plan: Plan, mesh: MeshFile): void {
  navigation.setZone(Constants.NavMeshZone, mesh);
  Constants.PlayerGroup = navigation.nearest(Constants.NavMeshZone, point([0, 0]))?.group ?? 0;
  const rooms = plan.house?.rooms ?? [];
  const things = [...(plan.boxes ?? []), ...rooms.flatMap(({ props }) => props.map(({ at }) => at))].map(
    point,
  );
  const ends = [...plan.spawns, ...roundOf(rooms)].map(point).concat(things);
  const walked = new Set<string>();
  for (const { from, to, part, thing } of waysPast(things, ends)) {
    const key = JSON.stringify([thing, ...part.slice(0, 3)]);
    if (walked.has(key)) continue;
    walked.add(key);
    const place = findFault(part, thing);
    if (place)
      throw new Error(
        `${name}: the thing at ${describe(thing)} lets nobody pass who walks from ${describe(from)} to ${describe(to)}; he ends at ${describe(place)}`,
      );
  }
}

/** Each way from end to end that bends beside a thing, and the part of it that leads past. */
function* waysPast(things: readonly Point[], ends: readonly Point[]) {
  for (const from of ends)
    for (const to of ends) {
      const path = navigation.findPath(from, to, Constants.NavMeshZone, Constants.PlayerGroup).path ?? [];
      for (const thing of things) {
        const bend = path.findIndex((corner, i) => i < path.length - 1 && gap(corner, thing) < reach);
        if (bend < 0 || gap(from, thing) <= reach || gap(to, thing) <= reach) continue;
        yield { from, to, thing, part: [path[bend - 1] ?? from, ...path.slice(bend, bend + 3)] };
      }
    }
}

const describe = ({ x, z }: Point) => `${x.toFixed(1)}, ${z.toFixed(1)}`;

function offFloor(place: Point): number {
  const inside = { ...place };
  navigation.pullIn(inside, Constants.NavMeshZone, Constants.PlayerGroup);
  return gap(place, inside);
}

/** Where a walker stays for ever on his way past a thing, or runs into a wall, if he does. */
function findFault([start, ...path]: readonly Point[], thing: Point): Point | null {
  const moveComponent = new MoveComponent();
  const statusComponent = new RoleStatusComponent();
  const obstacle = new MoveComponent();
  Object.assign(obstacle, { pos: thing, r: thingSize });
  Object.assign(moveComponent, {
    pos: start,
    r: body,
    path: path.map((corner) => ({ ...corner })),
    nextPathIndex: 0,
  });
  statusComponent.isMove = 1;
  // all of a fighter and of his battle that steps ask for
  const walker = {
    moveComponent,
    statusComponent,
    roleType: RoleType.Hero,
    attributeComponent: { moveSpeedValue: speed, rotateSpeedValue: turn },
  } as unknown as BattleEntity;
  const other = { moveComponent: obstacle };
  const battle = {
    entityComponent: {
      GetEntityByPosExcept: (at: Point, r: number) => (obstacle.IsPosInRange(at, r) ? other : null),
    },
  } as unknown as BattleData;
  const steps = [new RoleRotateAction(walker), new AIMoveAction(battle, walker)];
  const last = moveComponent.pos.clone();
  while (statusComponent.isMove > 0) {
    for (let frame = 0; frame < patience * 60; frame++) {
      for (const step of steps) step.frameUpdate(1 / 60);
      if (offFloor(moveComponent.pos) > most) return moveComponent.pos;
    }
    if (statusComponent.isMove > 0 && last.distanceTo(moveComponent.pos) < 1) return last;
    last.copy(moveComponent.pos);
  }
  return null;
}
