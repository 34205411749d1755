import type { BaseSystem } from '../../../../app/base-system';
import { GetLangStr } from '../../../../app/language';
import { ScreenAdapter } from '../../../../app/screen-adapter';
import { StringUtil } from '../../../../app/utils/string-util';
import { ConfigData } from '../../../../data/config/config-data';
import { createView } from '../../../../engine/ui';
import { ScreenMediator } from '../../../../services/screen-mediator';
import { CurrentAttributeComponent } from '../../../rules/entity/current-attributes';
import {
  DamageStatisticComponent,
  DamageStatisticSelementComponent,
} from '../../../rules/entity/damage-statistics';
import { BattleData } from '../../../rules/match/battle-data';

const rows = [0, 1, 2, 3, 4, 5] as const;
const longestName = 6;

/** How long the boss will last, who has hurt him most, and when the boxes come back. */
export class BossUI extends ScreenMediator<BaseSystem<undefined, BattleData>> {
  static readonly ColorMe = '#ffd376';
  static readonly ColorOther = '#cececa';

  readonly view = createView('Boss/BossUI');

  override doInit(): Promise<void> {
    const { view, app, stageData: battle } = this;
    ScreenAdapter.fit(view.adapter);
    const boss = ConfigData.bossMapConfigs.get(battle.battlePrepareData.BossMapId);
    const icon = boss && ConfigData.roleConfig.get(boss.RoleId)?.Icon;
    if (icon) view.image_bossIcon.skin = app.assetSystem.LoadBossSprite(icon);
    const own = battle.playerInfo.damageStatisticSelementComponent;
    this.listen(own, DamageStatisticSelementComponent.BOSS_DAMAGE_CHANG, this.OnMyDamageChange);
    this.listen(own, DamageStatisticSelementComponent.RANK_CHANGE, this.OnMyDamageChange);
    this.listen(battle.damageStatisticComponent, DamageStatisticComponent.RANK_CHANGE, this.OnRankChange);
    this.listen(battle, BattleData.BOX_REVIVE_CD, this.BoxCdChange);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { view, app, stageData: battle } = this;
    const { currentAttribute } = battle.bossInfo!;
    this.listen(currentAttribute, CurrentAttributeComponent.HP_CHANGE, this.OnHPChange);
    this.OnHPChange();
    this.OnRankChange();
    app.layerSystem.addToBaseLayer(view);
    return super.doStart();
  }

  private OnHPChange(): void {
    const { image_hpMask, image_hp, text_bossHp } = this.view;
    const { currentAttribute, attributeComponent } = this.stageData.bossInfo!;
    const hp = Math.max(0, currentAttribute.hp);
    const { maxHpValue } = attributeComponent;
    image_hpMask.width = (image_hp.width * hp) / maxHpValue;
    text_bossHp.text = StringUtil.Format('{0}/{1}', Math.ceil(hp), Math.ceil(maxHpValue));
  }

  private BoxCdChange(seconds: string): void {
    this.view.text_boxCD.text = StringUtil.Format(GetLangStr('BOSS_Box_CD'), seconds);
  }

  private OnMyDamageChange(): void {
    const { nick, damageStatisticSelementComponent } = this.stageData.playerInfo;
    const { Rank, BossDamage } = damageStatisticSelementComponent;
    this.view.text_nameMe.text = StringUtil.Format('{0}. {1}', Rank, nick);
    this.view.text_damageMe.text = String(Math.ceil(BossDamage));
  }

  private OnRankChange(): void {
    const { damageStatistic } = this.stageData.damageStatisticComponent;
    for (const row of rows) this.showRow(row, damageStatistic[row]);
    this.OnMyDamageChange();
  }

  private showRow(row: (typeof rows)[number], entry: DamageStatisticSelementComponent | undefined): void {
    const name = this.view[`text_name_${row}`];
    const damage = this.view[`text_damage_${row}`];
    const isMe = entry === this.stageData.playerInfo.damageStatisticSelementComponent;
    name.color = damage.color = isMe ? BossUI.ColorMe : BossUI.ColorOther;
    name.text = entry ? `${entry.Rank}. ${[...entry.nick].slice(0, longestName).join('')}` : '';
    damage.text = entry ? String(Math.ceil(entry.BossDamage)) : '';
  }
}
