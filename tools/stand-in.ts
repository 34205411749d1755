import { BaseAction } from '../src/app/actions';
import type { BattleStage } from '../src/battle/mode/stage/battle-stage';
import { GameState } from '../src/battle/rules/entity/game-state';
import type { BattleEntity } from '../src/battle/rules/fighter/battle-entity';
import type { BattleData } from '../src/battle/rules/match/battle-data';
import { engine } from '../src/engine';
import type { UINode } from '../src/engine/ui';

/** Frames in which the player looks at what he is offered. */
const thinkingTime = 100;

/**
 * Plays a filmed battle in the player's place. The battle itself lets him, after the game's own pads have found that nobody
 * touches them.
 */
export class StandIn extends BaseAction {
  private choiceFrames = 0;
  private offerFrames = 0;

  constructor(
    private readonly battle: BattleData,
    private readonly stage: BattleStage,
    private readonly play: () => void,
    /** He doesn't die. */
    private readonly isTough: boolean,
  ) {
    super();
  }

  frameUpdate(): void {
    const { battle } = this;
    if (battle.state === GameState.Prepare) this.choose();
    if (battle.state !== GameState.Fight && battle.state !== GameState.GhostPrepare) return;
    this.play();
    if (this.isTough) heal(battle.playerInfo);
    if (battle.frames % thinkingTime === 0) this.learn();
  }

  /** Takes the first skill that is offered before the fight. */
  private choose(): void {
    this.choiceFrames += 1;
    const card = this.choiceFrames > thinkingTime && partIn(engine.stage, 'skill_icon_0');
    if (card) press(card);
  }

  /** Takes the first skill that is offered at a new level. */
  private learn(): void {
    const { SkillChoose, SkillIcon_1: icon } = this.stage.view;
    if (SkillChoose.visible) press(icon);
  }

  /** Wants no second chance, so that the end is seen. To be told how many frames follow. */
  decline(frames: number): void {
    this.offerFrames = this.battle.state === GameState.Revive ? this.offerFrames + frames : 0;
    const button = this.offerFrames > thinkingTime && partIn(engine.stage, 'btn_continue');
    if (button) press(button);
  }
}

function heal({ currentAttribute, attributeComponent }: BattleEntity): void {
  currentAttribute.hp = attributeComponent.maxHpValue;
  currentAttribute.commit();
}

function press(node: UINode): void {
  const { x, y } = node.localToGlobal(node.width / 2, node.height / 2);
  engine.stage.touches.press(9, x, y);
  engine.stage.touches.release(9, x, y);
}

function partIn(view: UINode, name: string): UINode | undefined {
  const own = (view as UINode & Record<string, UINode | undefined>)[name];
  if (own) return own;
  for (const child of view.children) {
    const part = partIn(child, name);
    if (part) return part;
  }
  return undefined;
}
