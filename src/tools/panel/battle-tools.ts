/*
 * Maps the names of buttons on the developer panel to what they do. Most of them go through
 * inBattle, which looks up the running battle and hands it on with the desk. The rest change
 * settings and work without a battle. Changes to fighters are written straight into the battle's
 * own entities.
 */
import { drawFrom } from '../../app/utils/random';
import { GameState } from '../../battle/rules/entity/game-state';
import type { BattleData } from '../../battle/rules/match/battle-data';
import { gainExp } from '../../battle/rules/match/loot/drops';
import { AddSkillCmd } from '../../battle/rules/skill/add-skill-cmd';
import { CareerType } from '../../data/config/career-type';
import { ConfigData } from '../../data/config/config-data';
import { GMConfig } from '../../data/records/gm-data';
import type { Label } from '../../engine/ui';
import { battleOf, type Desk, type Tools, typed, wholeNumber } from './desk';

/** The careers of computer players, in the order in which the button offers them. */
const careers = [
  { career: CareerType.Warrior, label: 'AI-战士' },
  { career: CareerType.Wizard, label: 'AI-法师' },
  { career: CareerType.Archer, label: 'AI-弓手' },
];

/** Works on the battle that runs now; without one the button does nothing. */
const inBattle =
  (work: (battle: BattleData, desk: Desk) => void) =>
  (desk: Desk): void => {
    // Looked up at each press and not when the table is built, so the same button serves every
    // later battle.
    const battle = battleOf(desk.app);
    if (battle) drawFrom(battle.random, () => work(battle, desk));
  };

/**
 * Whoever has an AI configuration counts as an opponent, so the player himself isn't among them.
 */
const opponentsIn = (battle: BattleData) => battle.entityComponent.players.filter(({ aIConfig }) => aIConfig);
const living = (battle: BattleData) =>
  opponentsIn(battle).filter(({ currentAttribute }) => currentAttribute.IsAlive);

/**
 * Reaches living opponents only: the player keeps his health, and nobody who has fallen is given
 * any back.
 */
function setHp(battle: BattleData, hp: number): void {
  for (const { currentAttribute } of living(battle)) {
    currentAttribute.hp = hp;
    currentAttribute.commit();
  }
}

export const battleTools: Tools = {
  /** The player has won, and everyone who still stood shares the places behind him. */
  BtnKill: inBattle((battle) => {
    const { playerInfo } = battle;
    // Must be gathered before the health drops to 0, because living goes by IsAlive. The filter
    // returns a new array, so reversing it leaves the order of the players alone.
    const beaten = living(battle).reverse();
    setHp(battle, 0);
    // A Set keeps the first of equal entries, so nobody is ranked twice. With A and B alive and D
    // already ranked, the order is player, B, A, D, and the places are 1 to 4.
    battle.rankArray = [...new Set([playerInfo, ...beaten, ...battle.rankArray])];
    battle.Ranking = 1;
    battle.rankArray.forEach(({ currentAttribute }, i) => {
      currentAttribute.Rank = i + 1;
    });
    // Comes after the ranking, so the settlement finds the places already given.
    battle.flowData.jumpToState(GameState.Settlement);
    battle.commit();
  }),

  BtnReduceHp: inBattle((battle) => setHp(battle, 1)),

  BtnExp: inBattle(({ playerInfo }) => gainExp(playerInfo, playerInfo.currentAttribute.maxExp)),

  /** Everybody else stands still, or goes on. The circle rests until its next step. */
  BtnStopAI: inBattle((battle) => {
    // Each one is switched by his own flag, so opponents in different states swap them and don't
    // become alike.
    for (const opponent of opponentsIn(battle)) opponent.isPause = !opponent.isPause;
    const { safeAreaEntity } = battle.entityComponent;
    if (safeAreaEntity) safeAreaEntity.duration = 0;
  }),

  BtnSkill: inBattle(({ playerInfo }, { app, view }) => {
    // Spaces around the id don't count. An empty field does nothing; only an id that is not in the
    // table brings the tip.
    const id = view.inputSkill.text.trim();
    if (ConfigData.skillConfigs.has(id)) void new AddSkillCmd().send(playerInfo, id);
    else if (id) app.tipsSystem.show('没有这个技能');
  }),

  BtnAICareer: ({ view }) => {
    // The last career leads back to the first, (2 + 1) % 3 = 0. A career that isn't in the list
    // gives -1 and so starts at 0 as well.
    const next = (careers.findIndex(({ career }) => career === GMConfig.AI_Career) + 1) % careers.length;
    GMConfig.AI_Career = careers[next]!.career;
    (view.BtnAICareer.children[0] as Label).text = careers[next]!.label;
  },

  BtnAICount: (desk) => {
    // Without a usable entry the former count stays.
    const count = typed(desk, 'inputAICount', wholeNumber);
    if (count) GMConfig.AI_COUNT = Number(count);
  },

  btn_UIVisible: ({ app }) => app.appData.gmData.changeBattleUIWisible(),
};
