import type { BaseApp } from '../../../app/base-app';
import { engine } from '../../../engine';
import type { ImageNode, Label, UINode } from '../../../engine/ui';
import type { BattleEntity } from '../../rules/fighter/battle-entity';

const colours = { me: '#ff0000', other: '#bcbdbd' };
const longestName = 3;

/** Where a player of the coming battle appears. */
export interface Seat {
  icon: ImageNode;
  name: Label;
  /** Behind the name. */
  plate?: UINode;
}

/** Shows the player himself at once, and a computer player after up to `longest` milliseconds, as if he were found. */
export function seat(app: BaseApp, place: Seat, player: BattleEntity, icon: string, longest: number): void {
  const { name } = place;
  const isMe = !player.aIConfig;
  place.icon.skin = app.assetSystem.LoadRoleIconAsset(icon);
  name.text = tailorName(player.nick);
  name.color = isMe ? colours.me : colours.other;
  name.stroke = isMe ? 5 : 0; // red is too dark for the plate behind it
  engine.timers.clearAll(name); // whoever was awaited here before
  show(place, isMe);
  if (!isMe) engine.timers.once(engine.random.next() * longest, name, show, place, true);
}

function show({ icon, name, plate }: Seat, isShown: boolean): void {
  icon.visible = name.visible = isShown;
  if (plate) plate.visible = isShown;
}

function tailorName(name: string): string {
  return name.length > longestName ? `${name.slice(0, longestName)}...` : name;
}
