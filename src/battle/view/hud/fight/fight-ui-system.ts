import { BaseSystem } from '../../../../app/base-system';
import type { ViewOf } from '../../../../engine/ui';
import { BattleType } from '../../../rules/entity/kinds';
import type { BattleData } from '../../../rules/match/battle-data';
import { SkillChooseMediator } from '../choice/skill-choose-mediator';
import { FaintControls } from '../controls/faint-controls';
import { JoystickMediator } from '../controls/joystick-mediator';
import { JoystickRightMediator } from '../controls/joystick-right-mediator';
import { SkillUIMediator } from '../controls/skill-ui-mediator';
import { BattleTaskMediator } from './battle-task-mediator';
import { BroadcastMediator } from './broadcast-mediator';
import { FightMessageMediator } from './fight-message-mediator';
import { FightUIMediator } from './fight-ui-mediator';
import { fearInFight, HeartbeatMediator } from './heartbeat-mediator';

export type BattleView = ViewOf<'Battle/BattleView'>;

/** All that the player presses and reads during a battle. The stage shows the view. */
export class FightUISystem extends BaseSystem<undefined, BattleData> {
  constructor(readonly view: BattleView) {
    super();
  }

  override async doInit(): Promise<void> {
    this.addMediator(new JoystickMediator());
    if (this.stageData.IsThisBattleType(BattleType.Ghost)) this.addMediator(new JoystickRightMediator());
    this.addMediator(new FightUIMediator());
    this.addMediator(new SkillUIMediator());
    this.addMediator(new SkillChooseMediator());
    this.addMediator(new FightMessageMediator());
    this.addMediator(new BroadcastMediator());
    this.addMediator(new BattleTaskMediator());
    const { Background, SkillBtn_0, SkillBtn_1, SkillBtn_2, SkillBtn_3, SkillBtn_4, BtnAd } = this.view;
    const buttons = [SkillBtn_0, SkillBtn_1, SkillBtn_2, SkillBtn_3, SkillBtn_4, BtnAd];
    const { SkillName_1, SkillName_2, SkillName_3, kill_remain, news } = this.view;
    // a boss is large enough to be seen around words, and stays there while they are read
    const isBoss = this.stageData.IsThisBattleType(BattleType.Boss);
    const offers = isBoss ? [] : [SkillName_1, SkillName_2, SkillName_3];
    this.addMediator(new FaintControls(this.view, [Background, ...buttons, ...offers, kill_remain, news]));
    if (this.stageData.IsNotBattleType(BattleType.Ghost))
      this.addMediator(new HeartbeatMediator(fearInFight));
    // no icon may come late in a fight; hide-and-seek begins with a scene, during which they can come
    const hasTime = this.stageData.IsThisBattleType(BattleType.Ghost);
    const icons = hasTime ? undefined : this.app.assetSystem.load('res/atlas/Texture/SkillIcon.atlas');
    await Promise.all([icons, super.doInit()]);
  }
}
