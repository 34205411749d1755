import type { BaseApp } from '../app/base-app';
import { GuideStep } from '../data/guide-step';
import { engine } from '../engine';
import { findView } from '../engine/ui';
import { type GuideInfo, Shape } from './guide-info';
import { layOutPair } from './lay-out-pair';

const level = () => findView(engine.stage, 'Rebirth/Rebirth')?.List.cells[0];
const battle = () => findView(engine.stage, 'Battle/BattleView');
const choice = () => findView(engine.stage, 'SelectSkill/SelectSkill');
const lobby = () => findView(engine.stage, 'Lobby/LobbyView');

/** The hand stands below what it points at, on the right. */
const finger = { x: 80, y: 100 };
/** Room between the merge board's slots and the rim of the hole. */
const rim = 4;
/** Room between the skills that a new level offers and the frame around them. */
const margin = 14;

const hasMerged = ({ appData }: BaseApp) => appData.mergeData.MergeLevel > 1;

/** The tutorial from the first map to the second weapon. Buttons of a battle act when the finger comes down. */
export const steps: Partial<Record<GuideStep, GuideInfo>> = {
  [GuideStep.StartGame]: {
    shape: Shape.Circle,
    digTarget: () => level()?.levelItem_1.btn_dan,
    lightBreathScale: 1.2,
    finger,
    dialog: { x: 0, y: -120, size: 36 },
  },
  [GuideStep.StartChallenge]: {
    shape: Shape.AnyPress,
    digTarget: () => findView(engine.stage, 'Rebirth/StoryDialog')?.start_btn,
    lightBreathScale: 0,
    finger,
    dialog: { x: 0, y: -90, size: 36 },
  },
  [GuideStep.MoveToHide]: {
    shape: Shape.Circle,
    digTarget: () => battle()?.Handler,
    event: 'down',
    // a press is enough, but whoever can't read must see that one drags
    finger: { x: 36, y: 60, way: 120, time: 1000 },
    dialog: { x: 60, y: -180, size: 46 },
    isPause: true,
  },
  [GuideStep.RotateCamera]: {
    shape: Shape.Open,
    digTarget: () => battle()?.JoystickRight,
    event: 'move',
    finger: { x: -250, y: 50, way: 500, time: 2000 },
    dialog: { x: 0, y: -100, size: 56 },
  },
  [GuideStep.Transform]: {
    shape: Shape.Circle,
    digTarget: () => battle()?.SkillBtn_0,
    event: 'down',
    finger,
    dialog: { x: -120, y: -120, size: 46 },
    isPause: true,
  },
  [GuideStep.UseObserve]: {
    shape: Shape.Circle,
    digTarget: () => battle()?.frame1,
    targets: () => [battle()!.SkillBtn_1],
    event: 'down',
    finger,
    dialog: { x: -60, y: -120, size: 46 },
    isPause: true,
  },
  [GuideStep.SecondGame]: {
    shape: Shape.Circle,
    digTarget: () => level()?.levelItem_2.btn_flowers,
    finger,
    dialog: { x: 0, y: -120, size: 36 },
  },
  [GuideStep.SelectSkill]: {
    shape: Shape.Rectangle,
    isFramed: true,
    digTarget: () => choice()?.btn_free,
    finger: { x: 50, y: 100 },
    dialog: { x: 0, y: -120, size: 36 },
    // the later battles of a series offer other things
    isDue: () => choice() !== undefined,
  },
  [GuideStep.Attack]: {
    shape: Shape.Circle,
    digTarget: () => battle()?.SkillBtn_0,
    event: 'down',
    finger,
    dialog: { x: 0, y: -120, size: 36 },
    isPause: true,
    next: 1000,
  },
  [GuideStep.UseSkill]: {
    shape: Shape.Circle,
    digTarget: () => battle()?.SkillBtn_1,
    event: 'down',
    dialog: { x: 0, y: -120, size: 60 },
    isPause: true,
  },
  [GuideStep.SkillUp]: {
    shape: Shape.Open,
    isFramed: true,
    digTarget: () => battle()?.SkillChoose,
    targets: () => [battle()!.SkillIcon_1, battle()!.SkillIcon_2, battle()!.SkillIcon_3],
    dig: ({ x, y, width, height }) => ({
      x: x - margin,
      y: y - margin,
      width: width + margin * 2,
      height: height + margin * 2,
    }),
    finger: { x: -180, y: 0, name: 'c2' },
    dialog: { x: -180, y: -100, size: 48 },
  },
  [GuideStep.BuyWeapon]: {
    shape: Shape.Rectangle,
    isFramed: true,
    digTarget: () => lobby()?.buyBtn,
    dialog: { x: 0, y: -200, size: 38 },
    next: 0,
  },
  // the merge itself completes it
  [GuideStep.MergeWeapon]: {
    shape: Shape.Rectangle,
    isFramed: true,
    digTarget: () => lobby()?.Slot_0,
    targets: () => [],
    dig: ({ x, y, width, height }) => ({ x, y: y + rim, width: width * 2, height: height - rim * 2 }),
    finger: { x: -80, y: 50, way: 180, time: 1000 },
    dialog: { x: 0, y: 150, size: 36 },
    isDue: (app) => !hasMerged(app),
    prepare: layOutPair,
    next: 0,
  },
  [GuideStep.RebirthGame_2]: {
    shape: Shape.AnyPress,
    digTarget: () => lobby()?.btn_rebirth,
    lightBreathScale: 0,
    finger: { x: 150, y: 50 },
    dialog: { x: 0, y: 110, size: 36 },
    // the game may have been closed before the player took his new weapon
    prepare: hasMerged,
  },
};
