import { AppLog } from '../../../../app/app-log';
import { GetLangStr } from '../../../../app/language';
import { GetRandomInList, GetRandomInt } from '../../../../app/utils/random';
import { ConfigData } from '../../../../data/config/config-data';
import type { Point } from '../../../../engine/core/maths';
import { BTActionLeaf, BTRunningStatus } from '../tree';
import { SetNavePathByPoint, standStill } from '../walking';
import type { GhostMiniWorkingData } from './mini-data';
import { NOD_Use_Skill } from './use-skill';

/**
 * Picks a place to hide: in another room than it thought of if there is none, and with none left in the house where it
 * stands. A way that was cut off goes on to the same place. Whoever is just becoming furniture keeps the place he has.
 */
export class NOD_SetTargetPoint_Mini extends BTActionLeaf {
  protected override onExecute(data: GhostMiniWorkingData): number {
    if (!data.targetPoint && !data.player.statusComponent.isSkillAttacking)
      data.targetPoint = findPlace(data);
    return data.targetPoint ? BTRunningStatus.FINISHED : BTRunningStatus.EXECUTING;
  }
}

function findPlace(data: GhostMiniWorkingData): Point {
  const spot = data.isChangeRoom()
    ? (data.GetObj_InDifferentRoom() ?? data.GetObj_InSameRoom())
    : (data.GetObj_InSameRoom() ?? data.GetObj_InDifferentRoom());
  return (spot ?? data.player).moveComponent.pos.clone();
}

/** How near its place a mini must come. */
const arrived = 1;

export class NOD_MoveToTargetPoint_Mini extends BTActionLeaf {
  protected override onEnter(data: GhostMiniWorkingData): void {
    SetNavePathByPoint(data, data.targetPoint!);
  }

  /** Where the way ends, as somebody else stands there, it is as near as it gets. */
  protected override onExecute(data: GhostMiniWorkingData): number {
    const { moveComponent } = data.player;
    const isThere = !moveComponent.path?.length || moveComponent.IsPosInRange(data.targetPoint!, arrived);
    return isThere ? BTRunningStatus.FINISHED : BTRunningStatus.EXECUTING;
  }

  protected override onExit({ player }: GhostMiniWorkingData): void {
    standStill(player);
  }
}

export class NOD_ClearTargetPoint extends BTActionLeaf {
  protected override onEnter(data: GhostMiniWorkingData): void {
    data.targetPoint = null;
  }
}

export class NOD_MigrateCountDown extends BTActionLeaf {
  protected override onExecute(data: GhostMiniWorkingData): number {
    if (data.migrateCD < 0) return BTRunningStatus.FINISHED;
    data.migrateCD -= data.delta;
    return BTRunningStatus.EXECUTING;
  }
}

/** Thinks about moving on next time. */
export class NOD_ResetMigrateCD extends BTActionLeaf {
  protected override onEnter(data: GhostMiniWorkingData): void {
    data.migrateCD = data.migrateCD_Config;
    data.isMigrate = GetRandomInt(1, 100) <= data.player.aIConfig!.migrateRate;
    AppLog.log('迁移状态=', data.isMigrate);
  }
}

export class NOD_Send_Chat extends BTActionLeaf {
  protected override onExecute(data: GhostMiniWorkingData): number {
    const line = GetRandomInList(ConfigData.ChatConfigs);
    const { chatComponent } = data.player;
    if (line && chatComponent) data.battleData.ShowChat(chatComponent, GetLangStr(line.Desc));
    data.resetChatTime();
    return BTRunningStatus.FINISHED;
  }
}

type Delay = 'DelayTime_3' | 'DelayTime_4';

/** Lets a moment of fright pass. */
export class NOD_Delay_Escap_Skill extends BTActionLeaf {
  constructor(
    private readonly delay: Delay,
    name: string,
  ) {
    super(name);
  }

  protected override onExecute(data: GhostMiniWorkingData): number {
    data[this.delay] -= data.delta;
    return data[this.delay] < 0 ? BTRunningStatus.FINISHED : BTRunningStatus.EXECUTING;
  }
}

/** Splits or cloaks, and will hesitate again next time. */
export class NOD_Use_Skill_Escap extends NOD_Use_Skill {
  constructor(
    skill: 3 | 4,
    private readonly delay: Delay,
    name: string,
  ) {
    super(skill, name);
  }

  protected override onExit(data: GhostMiniWorkingData, status: number): void {
    super.onExit(data, status);
    data[this.delay] = data.player.aIConfig![this.delay];
  }
}
