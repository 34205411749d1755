import type { BaseApp } from '../../../app/base-app';
import type { TaskConditionType } from '../../../data/config/rewards';
import type { AppData } from '../../../data/records/app-data';
import { SaveUserInfoCmd } from '../../../data/records/save-cmds';
import { UpdateTaskCmd } from '../../../data/records/update-task-cmd';
import { BattleType } from '../../rules/entity/kinds';
import type { BattleEntity } from '../../rules/fighter/battle-entity';
import type { Outside } from '../../rules/match/outside';
import { CameraEntity } from '../../view/world/camera/rig/camera-entity';

/** The game around a battle that somebody plays. */
export class GameOutside implements Outside {
  readonly appData: AppData;

  constructor(private readonly app: BaseApp) {
    this.appData = app.appData;
  }

  createCamera(player: BattleEntity): CameraEntity | undefined {
    return player.battleData.IsThisBattleType(BattleType.Ghost) ? new CameraEntity(player) : undefined;
  }

  vibrate(ms: number): void {
    this.app.platformSystem.zhendong(ms);
  }

  report(code: string): void {
    this.app.cpsSystem.EventRequest(code);
  }

  reportMilestone(name: string): void {
    this.app.platformSystem.reportEvent(name);
  }

  addTaskProgress(type: TaskConditionType, parameter: number, amount: number): void {
    void new UpdateTaskCmd(this.app).send(type, parameter, amount);
  }

  saveUserInfo(): void {
    void new SaveUserInfoCmd(this.app).send();
  }
}
