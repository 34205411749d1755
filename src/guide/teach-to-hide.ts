import type { BaseApp } from '../app/base-app';
import type { BattleData } from '../battle/rules/match/battle-data';
import { GuideStep } from '../data/guide-step';
import { engine } from '../engine';
import type { GuideSystem } from './guide-system';

/** Milliseconds after the player's first step. */
const lookAround = 5000;
const disguise = 15000;

/** Once the player runs for a place to hide, he learns to look around, and then to turn into a piece of furniture. */
export function teachToHide({ stage, appData }: BaseApp, guide: GuideSystem): void {
  const { guideData } = appData;
  const later = (ms: number, teach: () => void) =>
    engine.timers.once(ms, guide, () => {
      if (stage!.isStarted() && guideData.inGuide) teach();
    });
  later(lookAround, () => guide.run());
  later(disguise, () => {
    if (!guideData.isInStep(GuideStep.Transform)) guide.guideNext();
    const { playerInfo } = stage!.stageData as BattleData;
    if (playerInfo.modelComponent.isRoleModel && guideData.isInStep(GuideStep.Transform)) guide.run();
    else guide.guidePause();
  });
}
