import { GetRandomInList } from '../../../../app/utils/random';
import { SkillComponent } from '../../../../data/stats/skill-component';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import type { BattleEntity } from '../../fighter/battle-entity';
import { AddSkillCmd } from '../../skill/add-skill-cmd';
import { GetSelectSkillsCmd } from '../../skill/get-select-skills-cmd';

type Choice = (offers: readonly SkillInfo[]) => SkillInfo | null | undefined;

/** Lets somebody take one of the skills that each new level offers: any of them, if he knows no better. */
export const learning =
  (play: (player: BattleEntity) => () => void, choose: Choice = GetRandomInList) =>
  (player: BattleEntity) => {
    const { skillComponent, currentAttribute } = player;
    const act = play(player);
    let offers: readonly SkillInfo[] = [];
    skillComponent.regist(
      SkillComponent.SET_SELECT_SKILL,
      player,
      (offered: readonly SkillInfo[], _others) => {
        offers = offered;
      },
    );
    return () => {
      const chosen = choose(offers);
      if (chosen) {
        offers = [];
        void new AddSkillCmd().send(player, chosen.skillConfig.ID);
        currentAttribute.SkillCount -= 1;
        if (currentAttribute.SkillCount > 0) void new GetSelectSkillsCmd().send(player);
      }
      act();
    };
  };
