import { DelayAction } from '../../app/actions';
import type { BaseSystem } from '../../app/base-system';
import { ScreenAdapter } from '../../app/screen-adapter';
import { ChatComponent } from '../../battle/rules/entity/components/chat-component';
import { GameState } from '../../battle/rules/entity/game-state';
import { BattleEntityComponent } from '../../battle/rules/entity/registry/battle-entity-component';
import type { BattleEntity } from '../../battle/rules/fighter/battle-entity';
import { BattleData } from '../../battle/rules/match/battle-data';
import { heardThroughWalls } from '../../battle/rules/match/ghost/dread';
import { playSoundAt, sideOf } from '../../battle/view/world/sound-at';
import { GMData } from '../../data/records/gm-data';
import { createView, type ViewOf } from '../../engine/ui';
import { SoundDefine } from '../../services/audio/sound-define';
import { feature } from '../../services/feature';
import { ScreenMediator } from '../../services/screen-mediator';

type Row = ViewOf<'Ghost/GhostMiniItem'>;

/** Seconds for which a line is read. */
const bubbleTime = 2;
/** How clear the rows of those are who were caught: they leave more of the house to be seen. */
const faded = 0.65;

export class GhostMiniListSystem extends feature({
  files: ['res/atlas/Ghost.atlas'],
  createMediator: () => new GhostMiniListMediator(),
}) {}

/** Who is still hiding and who was caught, and what they say. */
export class GhostMiniListMediator extends ScreenMediator<BaseSystem<undefined, BattleData>> {
  readonly view = createView('Ghost/GhostMiniList');
  private battleData!: BattleData;
  private readonly bubbles = new Map<Row, DelayAction<this>>();

  override doInit(): Promise<void> {
    const { view, app } = this;
    this.battleData = this.stageData;
    const { entityComponent } = this.battleData;
    app.layerSystem.addToModuleLayer(view);
    ScreenAdapter.fit(view.adapter);
    view.list_ghostMini.renderHandler = (cell) => this.updateItem(cell);
    view.list_ghostMini.array = entityComponent.getAllGhostMini();
    this.listen(entityComponent, BattleEntityComponent.KILL, this.refresh);
    this.listen(this.battleData, BattleData.SHOW_CHAT, this.refresh);
    this.listen(this.battleData, BattleData.STATE_CHANGE, this.OnStateChanged);
    this.listen(app.appData.gmData, GMData.BATTLE_UI_VISIBLE_CHANGE, this.OnGMUIVisibleChange);
    for (const mini of entityComponent.getAllGhostMini())
      if (mini.chatComponent) this.listen(mini.chatComponent, ChatComponent.SPEAK, () => this.giggle(mini));
    this.OnStateChanged();
    return super.doInit();
  }

  private refresh(): void {
    this.view.list_ghostMini.refreshCells();
  }

  private updateItem(row: Row): void {
    const mini = row.dataSource as BattleEntity;
    const { IsAlive, IsDead } = mini.currentAttribute;
    row.alpha = IsAlive ? 1 : faded;
    row.image_bg.skin = this.app.assetSystem.LoadGhostAsset(IsAlive ? 'image_di_cunhuo' : 'image_di_beizhua');
    row.image_alive.visible = row.text_alive.visible = IsAlive;
    row.image_die.visible = row.text_die.visible = IsDead;
    row.text_alive.text = row.text_die.text = mini.nick;
    row.self_img.visible = !mini.aIConfig;
    this.showChat(mini, row);
  }

  /** A new line takes the place of the last one; lines that wait follow each other. */
  private showChat(mini: BattleEntity, row: Row): void {
    const { chatComponent } = mini;
    if (!chatComponent?.haveChat) return;
    this.bubbles.get(row)?.dispose();
    row.text_chat.text = chatComponent.getOneChat();
    row.image_chat.visible = true;
    const end = () => {
      row.image_chat.visible = false;
      this.showChat(mini, row);
    };
    const bubble = new DelayAction(bubbleTime, this, end);
    this.bubbles.set(row, bubble);
    this.battleData.parallelQueue.addAction(bubble);
  }

  /** Furniture that talks gives itself away to a king beside it. When he is alone, all who hide tease him from afar. */
  private giggle(mini: BattleEntity): void {
    const { battleData, app } = this;
    if (battleData.battlePrepareData.isGhostMini || mini.currentAttribute.IsDead) return;
    if (!this.isKingAlone()) {
      playSoundAt(mini, SoundDefine.SFX_GIGGLE, app);
      return;
    }
    const side = sideOf(battleData, mini.moveComponent.pos);
    app.audioSystem.playSound(SoundDefine.SFX_GIGGLE, 1, heardThroughWalls(mini), { side });
  }

  /** Whether the ghost king still waits for the hunt, or would hear none of those who hide. */
  private isKingAlone(): boolean {
    const { entityComponent, playerInfo } = this.battleData;
    const isNear = ({ moveComponent }: BattleEntity) =>
      this.app.audioSystem.weakenSound(playerInfo.moveComponent.pos, moveComponent.pos) > 0;
    return (
      this.battleData.isThisState(GameState.GhostPrepare) || !entityComponent.getAliveGhostMini().some(isNear)
    );
  }

  /** The ghost king learns who is there when the hunt begins. */
  private OnStateChanged(): void {
    const { state, battlePrepareData } = this.battleData;
    const isHiding = state === GameState.GhostPrepare && battlePrepareData.isGhostMini;
    this.view.visible = isHiding || state === GameState.Fight;
  }

  private OnGMUIVisibleChange(): void {
    this.view.alpha = Number(this.app.appData.gmData.isShowBattleUI);
  }
}
