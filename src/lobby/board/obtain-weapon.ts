import type { BaseApp } from '../../app/base-app';
import { TaskConditionType } from '../../data/config/rewards';
import { AddItemCmd } from '../../data/records/add-item-cmd';
import { CreateItem } from '../../data/records/create-item';
import { careerOfWeapon, type ItemInfo } from '../../data/records/item-info';
import { isLastWeapon, saleLead, weaponIds } from '../../data/records/merge-data';
import { SaveTaskDataCmd } from '../../data/records/save-cmds';
import type { PropItemInfo } from '../../data/records/slot-info';
import { UpdateTaskCmd } from '../../data/records/update-task-cmd';
import { EquipOnCmd } from '../../hero/commands/equip-cmds';

/** The player's own weapon of a kind; a new one if he has none yet. */
export function obtainWeapon(app: BaseApp, id: number): { weapon: ItemInfo; isNew: boolean } {
  const owned = app.appData.itemData.GetItemByConfigId(id);
  if (owned) return { weapon: owned, isNew: false };
  const weapon = CreateItem(id, 1);
  void new AddItemCmd(app).send(weapon);
  return { weapon, isNew: true };
}

/** What follows from each weapon that was made on the board: what the shop sells, what heroes wear, the day's tasks. */
export function countMadeWeapon(app: BaseApp, { PropId, config }: PropItemInfo): void {
  const { mergeData, roleData } = app.appData;
  mergeData.MergeLevel = Math.max(mergeData.MergeLevel, PropId - weaponIds);
  mergeData.commit();
  mergeData.UnlockId = Math.max(mergeData.UnlockId, PropId - saleLead);

  const isComplete = isLastWeapon(weaponIds + mergeData.MergeLevel);
  const { weapon, isNew } = obtainWeapon(app, PropId);
  const task = new UpdateTaskCmd(app);
  if (isNew) {
    const wearers = roleData.roles.filter((role) => role.config.Career === careerOfWeapon[config.WeaponType]);
    void new EquipOnCmd(app).send(weapon, ...wearers.map(({ roleId }) => roleId));
  }
  // whoever has made every weapon can make none that is new: any merge will do
  if (isNew || isComplete) void task.send(TaskConditionType.Daily_New_Merge, 0, 1);
  void task.send(TaskConditionType.Daily_Merge_Count, 0, 1);
  void new SaveTaskDataCmd(app).send();
}
