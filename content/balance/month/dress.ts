/** What a player does in his hero's window: he puts on what is better, sells the rest, and unlocks what he collected. */
import type { BaseApp } from '../../../src/app/base-app';
import { EquipType } from '../../../src/data/config/items';
import { takeReward } from '../../../src/data/records/claim-reward';
import { SuitState } from '../../../src/data/records/equip-suit-data';
import type { RoleInfo } from '../../../src/data/records/role-info';
import { EquipOffCmd, EquipOnCmd } from '../../../src/hero/commands/equip-cmds';
import { RuneOffCmd, RuneOnCmd } from '../../../src/hero/commands/rune-cmds';
import { Bag } from '../../../src/hero/gear/bag';
import { isOwned, useHero } from '../../../src/hero/heroes/use-hero';
import { SellEquipCmd } from '../../../src/hero/sale/sell-equip-cmd';
import { piecesOf } from '../../../src/hero/skins/show-look';
import { unlockSkin } from '../../../src/hero/skins/skin-cmds';
import { UnlockEquipSuitCmd } from '../../../src/hero/suits/unlock-equip-suit-cmd';

/** He keeps the career that he began with, and takes the finest hero of it. */
function finestHero({ appData: { roleData } }: BaseApp): RoleInfo {
  const { Career } = roleData.roleConfig;
  // Only a strictly higher quality replaces the best so far, so among equals the first in the list
  // wins. Without any owned hero of the career, reduce would throw, as it has no starting value.
  return roleData.roles
    .filter((role) => isOwned(role) && role.config.Career === Career)
    .reduce((best, role) => (role.config.Quality > best.config.Quality ? role : best));
}

/** Everything but the weapon, which all heroes of a career carry. */
function undress(app: BaseApp, hero: RoleInfo): void {
  // The weapon stays on.
  for (const item of hero.getEquipItems().filter(({ config }) => !config.isWeapon))
    void new EquipOffCmd(app).send(item);
  for (const rune of hero.getRuneItems()) void new RuneOffCmd(app).send(rune, hero.roleId);
}

function wearTheBest(app: BaseApp, hero: RoleInfo): void {
  const { itemData, userInfo } = app.appData;
  // Built anew for each slot, because every command before it may have changed what lies in the
  // bag.
  const bagOfNow = () => new Bag(itemData, hero.config.Career);
  for (const [place, { itemInfo }] of hero.equipInfos.entries()) {
    // Places count from 0 and types from the weapon on, so place 0 looks for a weapon and place 2
    // for the type two after it.
    const better = bagOfNow().better(place + EquipType.Weapon, itemInfo);
    if (better) void new EquipOnCmd(app).send(better, hero.roleId);
  }
  for (const [place, { itemInfo }] of hero.runeInfos.entries()) {
    // A rune slot whose state is falsy is passed over.
    const better = userInfo.runeSlot_StateArr[place] ? bagOfNow().betterRune(itemInfo) : null;
    if (better) void new RuneOnCmd(app).send(better, hero.roleId, place);
  }
}

/**
 * The order matters: the old hero undresses before the new one is taken, so that his things can be
 * worn again, and selling waits until the best is put on.
 */
export function visitHeroWindow(app: BaseApp): void {
  const { roleData, itemData, weaponSkinData, equipSuitData } = app.appData;
  const hero = finestHero(app);
  if (hero !== roleData.role) {
    undress(app, roleData.role);
    useHero(app, hero);
  }
  wearTheBest(app, hero);
  hero.CalcFight();
  // Items with a price of 0 are kept.
  void new SellEquipCmd(app).send(itemData.items.filter(({ config }) => config.Price > 0));
  // A locked skin is unlocked as soon as its pieces reach the number it needs; having more is
  // fine.
  for (const skin of weaponSkinData.weaponSkins.filter(({ IsLock }) => IsLock))
    if (piecesOf(app, skin) >= skin.config.Fragment) takeReward(app, unlockSkin(app, skin));
  for (const suit of equipSuitData.EquipSuit.filter(({ state }) => state === SuitState.CanUnLock))
    void new UnlockEquipSuitCmd(app).send(suit.ID);
}
