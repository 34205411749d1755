/** Steps of the tutorial, in order. */
export enum GuideStep {
  ShowTextDelay = 0,
  StartGame = 1,
  StartChallenge = 2,
  MoveToHide = 3,
  RotateCamera = 4,
  Transform = 5,
  UseObserve = 6,
  SecondGame = 7,
  SelectSkill = 8,
  Attack = 9,
  UseSkill = 10,
  SkillUp = 11,
  BuyWeapon = 12,
  MergeWeapon = 13,
  RebirthGame_2 = 14,
}
