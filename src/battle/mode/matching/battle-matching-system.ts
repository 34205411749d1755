import type { BaseApp } from '../../../app/base-app';
import { Constants } from '../../../app/constants';
import { ScreenAdapter } from '../../../app/screen-adapter';
import { randomList } from '../../../app/utils/random';
import { engine } from '../../../engine';
import { type AssetRequest, atlas } from '../../../engine/assets';
import { createView, type ViewOf } from '../../../engine/ui';
import { BattleType } from '../../rules/entity/kinds';
import type { BattleEntity } from '../../rules/fighter/battle-entity';
import type { BattleData } from '../../rules/match/battle-data';
import { seat } from './seat';

/** The screens: for arena and bosses, and for each side of hide-and-seek. */
type Room = 'MatchingPVP' | 'MatchingGhostKing' | 'MatchingGhostMini';
type Hall = ViewOf<'Matching/MatchingPVP'>;
type Throne = ViewOf<'Matching/MatchingGhostKing'>;

export const matchingPictures: readonly AssetRequest[] = [
  ...['Matching', 'Matching2', 'Texture/Poster', 'Texture/RoleIcon'].map(atlas),
  { kind: 'image', path: 'Texture/bg1.png' },
];

/** Milliseconds. */
const searchTime = 2000;
const longestWait = 4000;
const longestKingWait = 2000;
const longestRow = 5;

/** Covers the loading of a battle: its players seem to be found one by one. */
export class BattleMatchingSystem {
  /** Once made, a screen is kept. */
  private readonly map = new Map<Room, Hall | Throne>();
  /** The battle that is covered now. */
  private battle: BattleData | null = null;

  constructor(private readonly app: BaseApp) {}

  /** Brings the pictures, so that a screen can be there at once. */
  prepare(): Promise<void> {
    return engine.assets.load(matchingPictures);
  }

  async show(battle: BattleData): Promise<void> {
    this.battle = battle;
    const room = roomOf(battle);
    if (!this.map.has(room)) await this.prepare();
    if (this.battle !== battle) return; // it began, or was given up, before the pictures came
    const view = this.map.get(room) ?? this.create(room);
    view.visible = true;
    view.ani1.play(true);
    this.setTitle(view);
    const { entityComponent } = battle;
    const isGhost = battle.IsThisBattleType(BattleType.Ghost);
    const players = isGhost ? entityComponent.getAliveGhostMini() : entityComponent.getAllRole();
    seatInRows(view.list_role, players.length);
    view.list_role.array = randomList([...players]);
    if (isGhost) this.setKing(view as Throne, battle.bossInfo!);
  }

  hide(): void {
    this.battle = null;
    for (const view of this.map.values()) {
      view.visible = false;
      view.ani1.stop();
    }
  }

  private create(room: Room): Hall | Throne {
    const view = createView(`Matching/${room}`);
    ScreenAdapter.fit(view.adapter);
    view.list_role.renderHandler = (cell) => {
      const player = cell.dataSource as BattleEntity;
      const place = { icon: cell.image_icon, name: cell.text_name, plate: cell.nameBg_img };
      seat(this.app, place, player, player.roleConfig.Icon, longestWait);
    };
    this.app.layerSystem.addToTopLayer(view);
    this.map.set(room, view);
    return view;
  }

  private setKing({ image_GhostKingIcon, text_GhostKing_name }: Throne, king: BattleEntity): void {
    const place = { icon: image_GhostKingIcon, name: text_GhostKing_name };
    seat(this.app, place, king, Constants.GhostKingIcon, longestKingWait);
  }

  private setTitle({ image_title }: Hall | Throne): void {
    const show = (picture: string) => {
      image_title.skin = this.app.assetSystem.LoadMatchingAsset(picture);
    };
    show('image_pipeizhong');
    engine.timers.clearAll(image_title);
    engine.timers.once(searchTime, image_title, show, 'image_pipeichenggong');
  }
}

/** Rows of the same length, so that nobody sits alone. */
function seatInRows(list: Hall['list_role'], players: number): void {
  const rows = Math.ceil(players / longestRow);
  list.columns = Math.ceil(players / rows);
  list.width = list.columns * (list.cellWidth + list.spaceX) - list.spaceX;
}

function roomOf({ battlePrepareData, battleType }: BattleData): Room {
  if (battleType !== BattleType.Ghost) return 'MatchingPVP';
  return battlePrepareData.isGhostMini ? 'MatchingGhostMini' : 'MatchingGhostKing';
}

declare module '../../../app/services' {
  interface Services {
    matchingSystem: BattleMatchingSystem;
  }
}
