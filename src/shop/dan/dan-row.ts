/*
 * Draws one row of the tier list from the tier's config, its claimed state and the player's own
 * dan. showDan sets the marks and the name, then leaves the gift to showGift and the stars to
 * showStars. Flags are written both ways, so a row that showed another tier before keeps none of
 * its marks.
 */
import type { BaseApp } from '../../app/base-app';
import { GetLangStr } from '../../app/language';
import { fillStars } from '../../app/utils/fill-stars';
import { iconOf } from '../../battle/mode/item-card';
import { ConfigData } from '../../data/config/config-data';
import { ItemType } from '../../data/config/items';
import type { DanRewardInfo } from '../../data/records/dan-reward-data';
import type { UserInfo } from '../../data/records/user-info';
import type { ViewOf } from '../../engine/ui';

type Row = ViewOf<'Dan/DanItem'>;

/** Pixels: the middle of the tier's card, and the way from star to star. */
const cardMiddle = 185;
const step = 40;

/** Shows a tier with its stars and its gift. */
export function showDan(app: BaseApp, row: Row, tier: DanRewardInfo): void {
  const { userInfo } = app.appData;
  const { Icon, Name, NeedAD } = tier.config;
  const isReached = userInfo.Dan >= tier.id;
  // With Dan 5, an unclaimed tier 3 waits, a claimed one does not, and tier 7 is not reached yet.
  const isWaiting = isReached && !tier.state;
  row.DanIcon.skin = app.assetSystem.LoadDanIconAsset(Icon);
  row.DanName.text = GetLangStr(Name);
  // The text has to be set first, as its width is measured here: a name 90 wide starts at 185 - 45
  // = 140.
  row.DanName.x = cardMiddle - row.DanName.contentWidth / 2;
  row.text_light.visible = row.HightLight.visible = row.Redpoint.visible = isWaiting;
  row.Text_bg.visible = !isWaiting;
  row.Text_bg.skin = app.assetSystem.LoadDanRewardSpriteAsset(
    isReached ? 'image_circlestar_gold' : 'image_circlestar_grey',
  );
  // a hero whom the player has is marked also before his tier is reached
  row.lockedMask.visible = !isReached && !tier.state;
  row.Finished.visible = tier.state;
  // This keeps a tier that is not reached from being claimed: the press handlers in
  // DanRewardMediator check only the claimed state.
  row.BtnReward.touch = isWaiting ? 'on' : 'off';
  row.current_dan.visible = userInfo.Dan === tier.id;
  row.Img_lineLight.visible = isReached;
  row.adIcon_img.visible = NeedAD === 1;
  showGift(app, row, tier);
  showStars(app, row, tier, userInfo);
}

function showGift(app: BaseApp, row: Row, { config }: DanRewardInfo): void {
  // Only the first item of a gift is shown, so a tier needs at least one, and itemConfig must know
  // it.
  const item = ConfigData.itemConfig.get(config.Items[0]!)!;
  const isHero = item.Type === ItemType.Character_Get;
  row.roleFrame_img.visible = isHero;
  row.RewardIcon.visible = !isHero;
  row.RewardIcon.skin = row.roleFrame_img.Icon.skin = iconOf(app, item);
  row.roleFrame_img.RoleBg.skin = app.assetSystem.LoadItemQualityBgAsset(item.Quality);
  row.RewardName.text = isHero ? GetLangStr(item.Name) : String(config.Nums[0]);
}

function showStars(app: BaseApp, { starBox }: Row, { id, config }: DanRewardInfo, user: UserInfo): void {
  // With Dan 5 and two stars, tier 4 shows all its stars lit, tier 5 two and tier 6 none.
  const lit = id < user.Dan ? config.Star : id === user.Dan ? user.DanStar : 0;
  const [won, open] = ['star', 'grayStar'].map((name) => app.assetSystem.LoadDanRewardSpriteAsset(name));
  fillStars(starBox, config.Star, lit, { won: won!, open: open!, step });
}
