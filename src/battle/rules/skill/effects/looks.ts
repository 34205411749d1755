/*
 * Changes what is seen or heard of a target: hit reactions, camera, cloak, colour and model. Apart
 * from the hit reaction, the handlers read their setting from the effect's text and write it to a
 * component of the target. The removers for camera, colour and model don't get that text: they
 * reset and don't restore an earlier value. Cloaking alone first checks which buffs are left.
 */
import { Constants } from '../../../../app/constants';
import { EffectType } from '../../../../data/config/skill-codes';
import { GetFinalValue } from '../../../../data/stats/attribute-modifiers';
import { Vector3 } from '../../../../engine/core/maths';
import { HeroHitedAction } from '../../entity/actions/hero-hited-action';
import { SlotType } from '../../entity/components/weapon-slot';
import { isBox, isFighter } from '../../entity/guards';
import type { BattleEntity } from '../../fighter/battle-entity';
import { type Effect, type Effects, on, onFighter } from './effect';

const hitFx = 'Battle/Prefabs/SpecialEffects/21_shouji';
const place = new Vector3();

/** A text that is no number counts as 0. */
const wholeNumber = (text: string) => Number.parseInt(text, 10) || 0;

/** Missing parts are 1. */
function colourOf(text: string) {
  // `parseFloat` ignores the index that `map` passes along; `parseInt` would take it for a base.
  const [r, g, b, a] = text.split(',').map(Number.parseFloat);
  // The default covers parts that are absent, the check those that are no number: `0.5,,0.2`
  // becomes 0.5, 1, 0.2 and 1.
  const part = (value = 1) => (Number.isNaN(value) ? 1 : value);
  return { r: part(r), g: part(g), b: part(b), a: part(a) };
}

const showHit = on((source, target, skill, effect) => {
  const { pos, forward } = target.moveComponent;
  // Only a fighter as the direct source shows the flash; a bullet is not traced back to its
  // shooter here.
  if (isFighter(source)) {
    source.PlayerPosFx(hitFx, forward, place.copy(pos).setY(pos.y + 0.5), 1);
    source.commit();
  }
  if (isFighter(target)) {
    // Comes after the flash, so that a target who can't be hit still shows it.
    if (!target.statusComponent.isCanHited) return;
    const action = new HeroHitedAction(target);
    action.duration = GetFinalValue(0, effect, skill);
    target.AddAction(action);
  } else if (isBox(target)) {
    target.soundComponent.soundId = 'box_hit';
    target.soundComponent.commit();
    target.motionComponent.motion = 'Hited';
    target.motionComponent.PlayAction();
  }
});

function cloak(target: BattleEntity, isCloaked: boolean): void {
  target.colorComponent.Cloaking = isCloaked;
  target.colorComponent.commit();
  if (isCloaked) target.hateComponent.removeAllEnemyHate();
}

const isCloak = (text: string) => wholeNumber(text) === 1;

/**
 * Searches every effect of every held buff, since a cloak may be one of several effects in a row.
 */
const holdsCloak = ({ buffComponent }: BattleEntity) =>
  buffComponent.buffs.some(({ effectConfig }) =>
    effectConfig.some(({ Type, Param }) => Type === EffectType.Cloaking_Change && isCloak(Param)),
  );

/**
 * The spread must come first: it brings a `RemoveBuff` of undefined that would wipe out the one
 * below.
 */
const changesCloak: Effect = {
  ...onFighter((target, _source, _skill, { Param }) => cloak(target, isCloak(Param))),
  /** Of several cloaks the last one to end shows him again. */
  RemoveBuff(_source, target, _skill, { Param }) {
    // Counts on the ending buff being off the list already, or its own row would keep him cloaked.
    // With two cloaks, the first to end finds the other and changes nothing.
    if (isFighter(target) && !holdsCloak(target)) cloak(target, !isCloak(Param));
  },
};

function tint({ colorComponent }: BattleEntity, colour: ReturnType<typeof colourOf>): void {
  colorComponent.modelColor = colour;
  colorComponent.commit();
}

/** Effects that are seen on whom they reach. What a skill changes stays, what a buff changes ends with it. */
export const lookEffects: Effects = {
  [EffectType.Play_Hited]: showHit,
  [EffectType.Looker_Change]: onFighter(
    ({ lookCompnent }, _source, _skill, { Param }) => {
      lookCompnent.SetLookType(wholeNumber(Param));
      lookCompnent.lookEntity.cameraComponent.lookBack(); // and so sees where he goes
    },
    ({ lookCompnent }) => lookCompnent.resetLookEntity(),
  ),
  [EffectType.Cloaking_Change]: changesCloak,
  [EffectType.Color_Change]: onFighter(
    (target, _source, _skill, { Param }) => tint(target, colourOf(Param)),
    (target) => tint(target, Constants.NOMAL_COLOR),
  ),
  [EffectType.Model_Change]: onFighter(
    ({ modelComponent, weaponComponent }, _source, _skill, { Param }) => {
      modelComponent.roleModelType = wholeNumber(Param);
      modelComponent.commit();
      // Asked after the new type is set, so that the new model decides and not the old one.
      if (modelComponent.isRoleModel) weaponComponent.slot[SlotType.Attack]!.reset();
    },
    ({ modelComponent }) => modelComponent.resetModel(),
  ),
};
