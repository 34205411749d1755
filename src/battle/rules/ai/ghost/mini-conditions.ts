/*
 * Gates the branches of a mini ghost's behaviour tree. The simple tests read one value from the
 * battle, the player's components or the working data, and change nothing. The composed ones are
 * functions, so that a call builds new nodes for its own place in the tree. Cloaking and splitting
 * have a pair each: one test for the hesitation before the cast, one for the cast itself.
 */
import { GameState } from '../../entity/game-state';
import { CON_IsAttacking, condition } from '../conditions';
import { CON_Skill_CanUse, CON_Skill_IsUsing, CON_SkillTime } from '../skill-conditions';
import { and, BTPreconditionRate, not, or } from '../tree';
import type { GhostMiniWorkingData } from './mini-data';

export const CON_In_Prepare = condition(
  'CON_In_Prepare',
  ({ battleData }) => battleData.state === GameState.GhostPrepare,
);
export const CON_In_Catch = condition(
  'CON_In_Catch',
  ({ battleData }) => battleData.state === GameState.Fight,
);

/** It shows itself as it is. */
export const CON_In_RoleModel = condition(
  'CON_In_RoleModel',
  ({ player }) => player.modelComponent.isRoleModel,
);
const CON_In_Cloaking_Model = condition(
  'CON_In_Cloaking_Model',
  ({ player }) => player.colorComponent.Cloaking,
);
const CON_In_FenShen_Model = condition(
  'CON_In_FenShen_Model',
  ({ player }) => player.copyComponent.copyModel,
);

const CON_Skill_3_Delay = condition<GhostMiniWorkingData>(
  'CON_Skill_3_Delay',
  ({ DelayTime_3 }) => DelayTime_3 > 0,
);
const CON_Skill_4_Delay = condition<GhostMiniWorkingData>(
  'CON_Skill_4_Delay',
  ({ DelayTime_4 }) => DelayTime_4 > 0,
);
/**
 * Strictly below zero, as NOD_MigrateCountDown finishes only there. An empty migrateCD list makes
 * the countdown infinite, and then this never holds.
 */
export const CON_MigrateCD = condition<GhostMiniWorkingData>(
  'CON_MigrateCD',
  ({ migrateCD }) => migrateCD < 0,
);
/**
 * Starts false and is drawn anew when the countdown restarts, so the answer read at its end is one
 * countdown old.
 */
export const CON_IsMigrate = condition<GhostMiniWorkingData>('CON_IsMigrate', ({ isMigrate }) => isMigrate);
export const CON_ChatTime_Out = condition<GhostMiniWorkingData>(
  'CON_ChatTime_Out',
  ({ chatTime }) => chatTime <= 0,
);

export const CON_1stChange = () =>
  and(not(new CON_IsAttacking()), new CON_Skill_CanUse(1), new BTPreconditionRate(50));

export const CON_CanChange = () =>
  and(new CON_In_RoleModel(), not(new CON_IsAttacking()), new CON_Skill_CanUse(1));

/** Nobody cloaks or splits twice at a time. */
const canVanish = (skill: 3 | 4) => [
  new CON_SkillTime(),
  not(new CON_In_Cloaking_Model()),
  not(new CON_In_FenShen_Model()),
  new CON_Skill_CanUse(skill),
];
/**
 * The second half keeps the test true during the cast, when the ghost may already be cloaked or
 * split and the first half fails.
 */
const vanishes = (skill: 3 | 4) =>
  or(and(...canVanish(skill)), and(new CON_IsAttacking(), new CON_Skill_IsUsing(skill)));

/**
 * With DelayTime_4 at 0.5 and frames of 0.2 this holds at 0.5, 0.3 and 0.1 and fails at -0.1,
 * where the delay leaf finishes too.
 */
export const CON_UseCloackingDelay = () => and(...canVanish(4), new CON_Skill_4_Delay());
export const CON_UseCloacking = () => vanishes(4);
export const CON_UseFenShenDelay = () => and(...canVanish(3), new CON_Skill_3_Delay());
export const CON_UseFenShen = () => vanishes(3);
