import { type ReadonlyVector3, Vector2, Vector3 } from '../../engine/core/maths';

const PiToDeg = 57.3;
const DegToPi = 0.01745;

/** Scratch vectors: whatever is left in one is good only until the next call that uses it. */
const temp3 = new Vector3();
const temp2 = new Vector2();
const gp0 = new Vector3();
const gp1 = new Vector3();
const gp2 = new Vector3();

function Clamp01(value: number): number {
  return clamp(value, 0, 1);
}

function clamp(num: number, min: number, max: number): number {
  return Math.min(Math.max(num, min), max);
}

function Sign(f: number): number {
  return f < 0 ? -1 : 1;
}

/** `t` brought into the range from 0 up to `length`. */
function Repeat(t: number, length: number): number {
  return t - Math.floor(t / length) * length;
}

function Lerp(a: number, b: number, t: number): number {
  return a + (b - a) * Clamp01(t);
}

function LerpAngle(a: number, b: number, t: number): number {
  return a + DeltaAngle(a, b) * Clamp01(t);
}

/** The shorter way from one angle to another: above -180, up to 180. */
function DeltaAngle(current: number, target: number): number {
  const way = Repeat(target - current, 360);
  return way > 180 ? way - 360 : way;
}

function MoveTowards(current: number, target: number, maxDelta: number): number {
  const way = target - current;
  return Math.abs(way) <= maxDelta ? target : current + Sign(way) * maxDelta;
}

function MoveTowardsAngle(current: number, target: number, maxDelta: number): number {
  const way = DeltaAngle(current, target);
  return Math.abs(way) < maxDelta ? target : MoveTowards(current, current + way, maxDelta);
}

/** The cosine of the angle between two vectors. */
function Vector3CosAngle(ma: Vector3, mb: Vector3): number {
  return clamp(ma.dot(mb) / (ma.length() * mb.length()), -1, 1);
}

function TwoVectorAngle(ma: Vector3, mb: Vector3): number {
  return (Math.acos(Vector3CosAngle(ma, mb)) * 180) / Math.PI;
}

/** The angle from `a` to `b` about the axis `n`. */
function AngleSigned(a: Vector3, b: ReadonlyVector3, n: Vector3): number {
  const sine = n.dot(temp3.crossVectors(a, b));
  temp3.set(0, 0, 0);
  return Math.atan2(sine, a.dot(b)) * PiToDeg;
}

/** 0 along +y, growing toward +x. */
function VecToAngle(dir: Vector2): number {
  return Math.atan2(dir.x, dir.y) * PiToDeg;
}

function VecRotate(dir: Vector2, angle: number): Vector2 {
  const cos = Math.cos(angle * DegToPi);
  const sin = Math.sin(angle * DegToPi);
  return new Vector2(dir.x * cos - dir.y * sin, dir.x * sin + dir.y * cos);
}

function AngleToDir(angle: number): Vector2 {
  const dir = VecRotate(temp2.set(0, 1), angle);
  dir.x = -dir.x;
  return dir;
}

function SignVecAngle(dir1: Vector2, dir2: Vector2): number {
  const way = VecToAngle(dir1) - VecToAngle(dir2);
  return Math.abs(way) > 180 ? way - Sign(way) * 360 : way;
}

/** Distance from the point `c` to the stretch from `a` to `b`. */
function GetPointToLintDistance(a: Vector3, b: Vector3, c: Vector3): number {
  const line = gp0.subVectors(b, a);
  if (line.dot(gp1.subVectors(c, a)) <= 0) return c.distanceTo(a);
  if (line.dot(gp1.subVectors(c, b)) >= 0) return c.distanceTo(b);
  return gp2.crossVectors(line, gp1.subVectors(a, c)).length() / line.length();
}

/** Angles in degrees, steps towards a value, and vectors that all share. */
export const EMath = {
  PiToDeg,
  DegToPi,

  // nobody changes these
  forward: new Vector3(0, 0, 1),
  back: new Vector3(0, 0, -1),
  up: new Vector3(0, 1, 0),
  down: new Vector3(0, -1, 0),
  ZERO: new Vector3(0, 0, 0),
  ONE: new Vector3(1, 1, 1),
  /** Where pools park the views that they hold. */
  FAR: new Vector3(0, 1000, 0),

  temp3,
  temp2,
  gp0,
  gp1,
  gp2,

  Clamp01,
  clamp,
  Sign,
  Repeat,
  Lerp,
  LerpAngle,
  DeltaAngle,
  MoveTowards,
  MoveTowardsAngle,
  Vector3CosAngle,
  TwoVectorAngle,
  AngleSigned,
  VecToAngle,
  VecRotate,
  AngleToDir,
  SignVecAngle,
  GetPointToLintDistance,
};
