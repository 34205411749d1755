/*
 * Follows the ids from skills to their effects, sounds and buffs, and asserts that each named row
 * exists. A failed check is merely recorded, so one run finds all the gaps.
 */
import { ConfigData } from '../../data/config/config-data';
import { TestBase } from './test-base';

/** Whether the tables of skills name only rows that exist. */
export class TestSkill extends TestBase {
  protected override readonly name = 'TestSkill';

  protected override TestAll(): void {
    this.TestFx();
    this.TestEffect();
    this.TestSearch();
  }

  private TestFx(): void {
    for (const skill of ConfigData.skillConfigs.valueList)
      for (const fx of skill.getFXList())
        this.assert(ConfigData.fxConfigs.has(fx), `noFx skill: ${skill.ID} fx: ${fx}`);
  }

  private TestEffect(): void {
    for (const { ID, Effects } of ConfigData.skillConfigs.valueList)
      for (const effect of Effects.flat()) {
        // A missing row counts as one failure and ends the trail there, since it has no buffs to
        // look at.
        const row = ConfigData.effectConfigs.get(effect);
        this.assert(row !== undefined, `noEffect skill:${ID} effect: ${effect}`);
        for (const buff of row?.Buff ?? []) this.TestBuff(ID, buff);
      }
  }

  private TestBuff(skill: string, buff: string): void {
    const row = ConfigData.buffConfigs.get(buff);
    this.assert(row !== undefined, `noBuff skill:${skill} buff: ${buff}`);
    // Goes no further than the effects of the buff, so a buff and an effect that name each other
    // can't cause an endless loop.
    for (const effect of row?.Effect ?? [])
      this.assert(ConfigData.effectConfigs.has(effect), `noEffect skill: ${skill} buffEffect:${effect}`);
  }

  private TestSearch(): void {
    // Rows without a search rule are passed over and don't enter the count.
    for (const { SearchRule } of [...ConfigData.buffConfigs.valueList, ...ConfigData.skillConfigs.valueList])
      if (SearchRule)
        this.assert(ConfigData.searchConfigs.has(SearchRule), `searchRole 没有配置 ${SearchRule}`);
  }
}
