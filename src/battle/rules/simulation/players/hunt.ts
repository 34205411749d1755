import { RoomComponent } from '../../ai/ghost/room-component';
import { SlotType } from '../../entity/components/weapon-slot';
import { isFighter } from '../../entity/guards';
import type { Target } from '../../entity/registry/distances';
import type { BattleEntity } from '../../fighter/battle-entity';
import { sees } from './eyes';
import { flatDistance, Thumbs } from './thumbs';

/** The hints say that a mini is here: everything around may be one. */
const hinted = 5;
/** How near he comes to strike, to hold somebody with his chains, and to throw his hook. */
const armLength = 1.6;
const chains = 4.5;
const hook = 7;
/** Part of a second in which he looks around anew. */
const lookFrames = 20;

/** The ghost king goes through the rooms, runs after whoever shows himself, and strikes what stands where the hints say so. */
export const hunt = (skills: boolean) => (player: BattleEntity) => {
  const thumbs = new Thumbs(player);
  const { battleData } = player;
  const { entityComponent } = battleData;
  const press = (slot: SlotType) => thumbs.press(slot);
  let room = 0;
  let age = lookFrames;
  let prey: Target | null = null;

  const isMini = (other: BattleEntity) => other !== player && other.colorComponent.noChoaking;
  /** Who carries an eye over his head is seen through all walls. */
  const isShown = (other: BattleEntity) =>
    isMini(other) && other.PriorityGhostMini() && (other.tipComponent.isTip || sees(player, other));

  function look(): Target | null {
    const shown = thumbs.nearest(entityComponent.players, isShown);
    if (shown) return shown;
    const nearest = thumbs.nearest(entityComponent.players, isMini);
    if (!nearest || entityComponent.GetNavDistance(player, nearest) > hinted) return null;
    if (skills) press(SlotType.Skill_3);
    const piece = thumbs.nearest(entityComponent.boxes, (box) => thumbs.distanceTo(box) < hinted);
    return piece && thumbs.distanceTo(piece) < thumbs.distanceTo(nearest) ? piece : nearest;
  }

  /** He looks into each room once and goes on, while the computer's king comes back for its other side. */
  const rooms = new Set(entityComponent.boxes.map((box) => box.GetComponent(RoomComponent)!.index)).size;

  function searchRooms(): void {
    const { pos } = entityComponent.getRoom(room)!.moveComponent;
    if (flatDistance(pos, thumbs.pos) < 2) room = (room + 1) % rooms;
    thumbs.walkTo(pos);
  }

  return () => {
    age += 1;
    if (age >= lookFrames || prey?.currentAttribute.IsDead) {
      prey = look();
      age = 0;
    }
    if (!prey) {
      searchRooms();
      return;
    }
    thumbs.walkTo(prey.moveComponent.pos);
    const distance = thumbs.distanceTo(prey);
    if (distance < armLength) press(SlotType.Attack);
    else if (skills && isFighter(prey)) {
      if (distance < chains) press(SlotType.Skill_1);
      else if (distance < hook) press(SlotType.Skill_2);
    }
  };
};
