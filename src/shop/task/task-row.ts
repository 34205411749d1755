/*
 * Fills one row of the task list from the present state of its task. showTask writes the texts and
 * pictures, lets lookOf choose how the button looks, hands that choice to showButton and has
 * showGains print the next reward. Nothing is remembered between calls, so a row has to be drawn
 * again after its task changes.
 */
import { GetLangStr } from '../../app/language';
import { KnownItem } from '../../data/config/known-items';
import { TaskType } from '../../data/config/rewards';
import type { TaskInfo } from '../../data/records/task-data';
import type { ViewOf } from '../../engine/ui';
import type { AssetSystem } from '../../services/assets/asset-system';

type Row = ViewOf<'Task/TaskItem'>;

/** A button's caption beside the sign of an ad, and alone. */
const captionSize = { withAd: 26, alone: 37 };
/** Parts of the signs' own sizes. */
const signScale = { video: 0.7, ticket: 0.3 };

interface Look {
  picture: 'get' | 'refresh' | 'disable';
  caption: string;
  hasAd?: true;
}

/**
 * The order of the tests decides: a plain reward goes before the one for a video, and a limited
 * task offers its refresh when neither can be taken.
 */
function lookOf(task: TaskInfo): Look {
  if (task.CanNormalReward()) return { picture: 'get', caption: 'task_btn_getReward' };
  if (task.CanVideoReward()) return { picture: 'get', caption: 'task_btn_getAgain', hasAd: true };
  if (task.config.Type === TaskType.Limited)
    return { picture: 'refresh', caption: 'task_btn_refresh', hasAd: true };
  return { picture: 'disable', caption: task.IsAllRewarded() ? 'task_btn_received' : 'task_btn_toBeGet' };
}

/** Shows a task with what it gives next, and what its button does. */
export function showTask(row: Row, task: TaskInfo, assetSystem: AssetSystem): void {
  const { config, progress } = task;
  const isLimited = config.Type === TaskType.Limited;
  row.taskName_txt.text = GetLangStr(config.Name);
  row.taskPro_txt.text = config.ConditionValues.map((target, i) => `${progress[i]}/${target}`).join('\n');
  row.limitFlag_img.skin = assetSystem.LoadTaskSpriteAsset(isLimited ? 'limit' : 'normal');
  row.redpoint_img.visible = task.CanNormalReward();
  showButton(row, lookOf(task), assetSystem);
  showGains(row, task);

  // In state 1 a limited task gives up its normal box for the countdown fields, whose text is not
  // written here.
  const isWaiting = isLimited && task.state === 1;
  row.normalBox.visible = !isWaiting;
  row.limitCD_txt.visible = row.cd_txt.visible = isWaiting;
}

function showButton(row: Row, { picture, caption, hasAd }: Look, assetSystem: AssetSystem): void {
  row.click_btn.skin = assetSystem.LoadTaskSpriteAsset(picture);
  row.btn_txt.text = GetLangStr(caption);
  row.btn_txt.size = hasAd ? captionSize.withAd : captionSize.alone;
  row.adNormal.scale(hasAd ? signScale.video : 0);
  row.adSpecial.scale(hasAd ? signScale.ticket : 0);
}

function showGains(row: Row, { state, config }: TaskInfo): void {
  const [ids, counts] =
    state === 0 ? [config.Rewards, config.RewardNums] : [config.VideoRewards, config.VideoRewardNums];
  // The second icon and its number appear when the reward has more than one item.
  row.lightningIcon_img.visible = row.activeNum_txt.visible = ids.length > 1;
  // An item that is not among the ids has index -1, which reads undefined and becomes an empty
  // text: diamonds alone, 10 of them, give '10' and ''.
  row.diamondNum_txt.text = String(counts[ids.indexOf(KnownItem.Diamonds)] ?? '');
  row.activeNum_txt.text = String(counts[ids.indexOf(KnownItem.Active)] ?? '');
}
