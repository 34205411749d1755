import { CON_Death, CON_GameOver, CON_Wait } from '../conditions';
import { NOD_Death, NOD_Empty, NOD_Wait } from '../leaves';
import { and, atOnce, type BTAction, BTActionOnce, firstOf, inTurn, not, wish } from '../tree';
import {
  CON_1stChange,
  CON_CanChange,
  CON_ChatTime_Out,
  CON_In_Catch,
  CON_In_Prepare,
  CON_In_RoleModel,
  CON_IsMigrate,
  CON_MigrateCD,
  CON_UseCloacking,
  CON_UseCloackingDelay,
  CON_UseFenShen,
  CON_UseFenShenDelay,
} from './mini-conditions';
import {
  NOD_ClearTargetPoint,
  NOD_Delay_Escap_Skill,
  NOD_MigrateCountDown,
  NOD_MoveToTargetPoint_Mini,
  NOD_ResetMigrateCD,
  NOD_Send_Chat,
  NOD_SetTargetPoint_Mini,
  NOD_Use_Skill_Escap,
} from './mini-leaves';
import { NOD_Use_Skill } from './use-skill';

// Each of these makes new nodes, as every place in the tree remembers for itself where a ghost is

const hide = () =>
  inTurn(
    '躲藏行为',
    new NOD_SetTargetPoint_Mini('寻找掩体'),
    new NOD_MoveToTargetPoint_Mini('向掩体移动'),
    new NOD_ClearTargetPoint('清除寻路目标点'),
  );

const disguise = (when = CON_CanChange()) => new NOD_Use_Skill(1, '变身动作').SetPrecondition(when);

const chat = () => wish('说话', new CON_ChatTime_Out(), new NOD_Send_Chat('说话'));

/** Cloaks, or splits if it can't. */
const vanish = () =>
  firstOf(
    '选择使用技能组',
    inTurn(
      '隐身',
      new NOD_Delay_Escap_Skill('DelayTime_4', '隐身延时动作').SetPrecondition(CON_UseCloackingDelay()),
      new NOD_Use_Skill_Escap(4, 'DelayTime_4', '释放隐身动作').SetPrecondition(CON_UseCloacking()),
    ),
    inTurn(
      '分身',
      new NOD_Delay_Escap_Skill('DelayTime_3', '分身延时动作').SetPrecondition(CON_UseFenShenDelay()),
      new NOD_Use_Skill_Escap(3, 'DelayTime_3', '释放分身动作').SetPrecondition(CON_UseFenShen()),
    ),
  );

/** While there is time to hide, some disguise themselves at once, and all look for a place. */
const prepare = () =>
  atOnce(
    '准备阶段躲藏行为',
    new BTActionOnce('执行一次概率变身').AddChild(disguise(CON_1stChange())),
    inTurn('躲藏行为', hide(), disguise()),
    chat(),
  );

/** Sits still, and now and then steals away to another place. */
const disguised = () =>
  firstOf(
    '变身状态',
    firstOf(
      '更换躲藏位置',
      wish('迁移行为', new CON_IsMigrate(), hide(), new NOD_ResetMigrateCD('重置迁移CD1'), disguise()),
      new NOD_ResetMigrateCD('重置迁移CD2'),
    ).SetPrecondition(new CON_MigrateCD()),
    inTurn('停留', new NOD_Wait('停留动作'), new NOD_MigrateCountDown('迁移倒计时')),
  );

/** Flees to a new place and becomes furniture again. */
const revealed = () =>
  atOnce('现身状态', vanish(), inTurn('逃跑', hide(), new NOD_ResetMigrateCD('重置迁移CD'), disguise()));

const miniTree = (): BTAction =>
  firstOf(
    '根',
    wish('游戏结束', new CON_GameOver(), new NOD_Empty('游戏结束')),
    wish('死亡', new CON_Death(), new NOD_Death('死亡动作')),
    prepare().SetPrecondition(and(new CON_In_Prepare(), not(new CON_Wait()))),
    atOnce(
      '准备阶段躲藏行为',
      chat(),
      firstOf(
        '游戏中状态选择节点',
        disguised().SetPrecondition(not(new CON_In_RoleModel())),
        revealed().SetPrecondition(new CON_In_RoleModel()),
      ).SetPrecondition(new CON_In_Catch()),
    ),
  );

let sharedTree: BTAction | null = null;

export const GhostMiniBehaviorTreeFactory = {
  GetBehaviorTree(): BTAction {
    sharedTree ??= miniTree();
    return sharedTree;
  },
};
