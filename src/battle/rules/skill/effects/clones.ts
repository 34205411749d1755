/*
 * Puts short-lived copies of a fighter into the battle and ends them when their time is up. The
 * effect finds the caster behind its source, makes the copies one by one, and keeps the caster's
 * `copyModel` flag up for the same number of seconds. Both endings hang on entities as delay
 * actions that can't be interrupted.
 */
import { AppLog } from '../../../../app/app-log';
import { EffectType } from '../../../../data/config/skill-codes';
import { GetFinalValue } from '../../../../data/stats/attribute-modifiers';
import { InterruptDelayAction } from '../../entity/actions/interrupt-action';
import { isFighter } from '../../entity/guards';
import type { BattleEntity } from '../../fighter/battle-entity';
import { type Effects, onFighter, shooterOf } from './effect';

const usualSeconds = 5;

/** Happens whatever becomes of somebody meanwhile. */
function after(seconds: number, entity: BattleEntity, run: () => void): void {
  const delay = new InterruptDelayAction(seconds, run);
  delay.canInterrupt = false;
  entity.AddAction(delay);
}

function makeClone(caster: BattleEntity, seconds: number): void {
  const { copyComponent, moveComponent, battleData } = caster;
  const clone = copyComponent.copy(caster);
  clone.moveComponent.pos = moveComponent.pos;
  clone.moveComponent.commit();
  copyComponent.commit();
  battleData.leadDouble(clone);
  battleData.entityComponent.AddPlayer(clone);
  battleData.entityComponent.commit();
  after(seconds, clone, () => {
    const { currentAttribute } = clone;
    // A copy that fell before its time must not die a second time.
    if (currentAttribute.IsDead) return;
    currentAttribute.hp = 0;
    currentAttribute.commit();
    clone.die();
  });
}

export const cloneEffects: Effects = {
  [EffectType.Bunshin]: onFighter((target, source, skill, effect) => {
    AppLog.log('分身效果');
    const caster = shooterOf(source);
    if (!isFighter(caster)) return;
    const count = GetFinalValue(0, effect, skill);
    // A text of 8 gives 8 seconds; 0 or no number gives the usual 5.
    const seconds = Number.parseInt(effect.Param, 10) || usualSeconds;
    if (count <= 0) return;
    // A broken count rounds up: 2.5 makes three copies, for i = 0, 1 and 2.
    for (let i = 0; i < count; i++) makeClone(caster, seconds);
    const { copyComponent } = caster;
    copyComponent.copyModel = true;
    copyComponent.commit();
    after(seconds, target, () => {
      copyComponent.copyModel = false;
      copyComponent.commit();
    });
    target.hateComponent.removeAllEnemyHate();
  }),
};
