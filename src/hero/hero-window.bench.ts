/*
 * Measures how long the hero window takes to react and draw with a full bag. The window is opened
 * once, outside the measurements, and all the benches share it, so each starts from the state that
 * the one before has left.
 */
import { bench, describe } from 'vitest';
import type { BaseApp } from '../app/base-app';
import { ConfigData } from '../data/config/config-data';
import { CreateItem } from '../data/records/create-item';
import { engine } from '../engine';
import { EquipOnCmd } from './commands/equip-cmds';
import { openHeroWindow } from './fixtures';
import { nextHero, useHero } from './heroes/use-hero';

const bagSize = 2000;

function fillBag({ appData }: BaseApp): void {
  const rows = ConfigData.itemConfig.filter(({ EquipType, isWeapon }) => EquipType > 0 && !isWeapon);
  // Goes round the rows until the bag is full, so kinds repeat evenly.
  for (let i = 0; i < bagSize; i++) appData.itemData.items.push(CreateItem(rows[i % rows.length]!.ID, 1));
}

const { window, app } = await openHeroWindow('equipment', fillBag);
const { roleData, itemData } = app.appData;

describe('the hero window with 2,000 things in the bag', () => {
  let turn = 0;
  const draw = () => engine.stage.prepare();

  bench('another tab', () => {
    turn += 1;
    window.tab.selectedIndex = turn % 3;
    draw();
  });

  bench('another hero', () => {
    // Past the last hero there is no next one, and the round starts again with the first.
    useHero(app, nextHero(roleData, 1) ?? roleData.roles[0]!);
    draw();
  });

  bench('other shoes', () => {
    const shoes = itemData.GetEquipByTypeAndCareer(2, roleData.roleConfig.Career);
    void new EquipOnCmd(app).send(shoes[0]!, roleData.roleId);
    draw();
  });

  bench('sixty frames of scrolling', () => {
    window.tab.selectedIndex = 1;
    window.TabEquip.selectedIndex = 1;
    for (let i = 0; i < 60; i++) {
      // Each run moves the list on by 60 * 24 = 1440, with a draw after every move.
      window.equipList.scrollValue += 24;
      draw();
    }
  });
});
