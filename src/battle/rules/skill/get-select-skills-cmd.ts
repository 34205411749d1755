import type { BattleEntity } from '../entity/battle-entity';

export class GetSelectSkillsCmd {
  async send(_hero: BattleEntity): Promise<void> {}
}
