import type { BaseApp } from '../../app/base-app';
import { GetLangStr } from '../../app/language';
import { iconOf } from '../../battle/mode/item-card';
import { ConfigData } from '../../data/config/config-data';
import { ItemType } from '../../data/config/items';
import type { Button, ImageNode, Label, Timeline, UINode, ViewOf } from '../../engine/ui';

type Row = ViewOf<'LevelReward/LevelRewardItem'>;

/** One of a level's two gifts, as its row shows it. */
interface Track {
  button: Button;
  chest: ImageNode;
  hero: ViewOf<'LevelReward/LevelRewardRole'>;
  thing: ImageNode;
  count: Label;
  heroText: Label;
  cover: UINode;
  done: UINode;
  redPoint: UINode;
  shake: Timeline;
}

export const freeTrack = (row: Row): Track => ({
  button: row.normal_btn,
  chest: row.chest,
  hero: row.roleItem,
  thing: row.propItem,
  count: row.num_txt,
  heroText: row.unlock_txt,
  cover: row.cover_img,
  done: row.finish_img,
  redPoint: row.redPoint,
  shake: row.shake1,
});

export const videoTrack = (row: Row): Track => ({
  button: row.ad_btn,
  chest: row.ad_chest,
  hero: row.ad_roleItem,
  thing: row.ad_propItem,
  count: row.adNum_txt,
  heroText: row.ad_unlock_txt,
  cover: row.ad_cover_img,
  done: row.ad_finish_img,
  redPoint: row.ad_redPoint,
  shake: row.shake2,
});

const heroGifts = [ItemType.Character_Unlock, ItemType.Character_Get];

/** Shows the first thing of a gift, and whether it waits, is taken or still to come. */
export function showTrack(
  app: BaseApp,
  track: Track,
  [id]: readonly number[],
  [count]: readonly number[],
  isReached: boolean,
  isClaimed: boolean,
): void {
  const isWaiting = isReached && !isClaimed;
  track.cover.visible = !isReached;
  track.redPoint.visible = isWaiting;
  track.done.visible = isReached && isClaimed;
  track.button.touch = isWaiting ? 'on' : 'off';
  track.shake.reset();
  const item = ConfigData.itemConfig.get(id!);
  if (!item) return;
  const isHero = heroGifts.includes(item.Type);
  const isChest = item.Type === ItemType.Chest;
  track.hero.visible = track.heroText.visible = isHero;
  track.chest.visible = isChest;
  track.thing.visible = !isHero && !isChest;
  for (const icon of [track.hero.Icon, track.chest, track.thing]) icon.skin = iconOf(app, item);
  track.count.text = isHero ? GetLangStr(item.Name) : String(count);
  if (isChest && isWaiting) track.shake.play(true);
}
