import RAPIER from '@dimforge/rapier3d-compat';
import { bench, describe } from 'vitest';
import { Body } from './body';
import { Contacts } from './contacts';

const count = 200;
const frame = 1 / 60;

/** Where each of the bodies is: three quarters run in circles about the arena, the rest stands. */
const wanderers = Array.from({ length: count }, (_, i) => ({
  distance: 4 + ((i * 7) % 38),
  angle: i * 2.4,
  speed: i % 4 ? 0.5 : 0,
}));

function placesAt(time: number, place: (i: number, x: number, z: number) => void) {
  wanderers.forEach(({ distance, angle, speed }, i) => {
    place(i, Math.cos(angle + speed * time) * distance, Math.sin(angle + speed * time) * distance);
  });
}

const contacts = new Contacts<number>();
const hear = () => {};
const bodies = wanderers.map((_, i) => {
  const body = new Body(i, i % 3 ? { radius: 0.6, height: 2 } : { half: [0.6, 1, 0.4] });
  body.onEnter = hear;
  contacts.add(body);
  return body;
});
let ownTime = 0;

await RAPIER.init();
const world = new RAPIER.World({ x: 0, y: 0, z: 0 });
const events = new RAPIER.EventQueue(true);
const peers = wanderers.map((_, i) => {
  const body = world.createRigidBody(RAPIER.RigidBodyDesc.kinematicPositionBased());
  const shape = i % 3 ? RAPIER.ColliderDesc.cylinder(1, 0.6) : RAPIER.ColliderDesc.cuboid(0.6, 1, 0.4);
  shape.setSensor(true).setActiveEvents(RAPIER.ActiveEvents.COLLISION_EVENTS);
  world.createCollider(shape.setActiveCollisionTypes(RAPIER.ActiveCollisionTypes.ALL), body);
  return body;
});
let peerTime = 0;

describe(`one step of ${count} colliders that report whom they begin to touch`, () => {
  bench('contacts', () => {
    ownTime += frame;
    placesAt(ownTime, (i, x, z) => bodies[i]!.place(x, 0, z));
    contacts.step();
  });
  bench('rapier', () => {
    peerTime += frame;
    placesAt(peerTime, (i, x, z) => peers[i]!.setNextKinematicTranslation({ x, y: 0, z }));
    world.step(events);
    events.drainCollisionEvents(hear);
  });
});
