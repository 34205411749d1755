/** Names of the music tracks and sound effects that the code plays. Skills name theirs in the effect table. */
export const SoundDefine = {
  // music
  Music_Bg: 'BGM',
  Battle_Bg: 'battle',
  Battle_Boss: 'battle_boss',
  Battle_Mini: 'ghost_mini',
  Battle_Win: 'win',
  Battle_Lose: 'fail',
  // effects
  SFX_UI_Click: 'click',
  SFX_BoxHit: 'box_hit',
  SFX_Dead: 'death',
  SFX_Level_Up: 'levelup',
  SFX_Merge: 'merge',
  SFX_Random: 'ghost_random',
  SFX_Text: 'show_word',
  SFX_Reward: 'reward',
  SFX_Kill: 'kill',
  SFX_Hurt: 'hurt',
  SFX_Cheer: 'cheer',
  SFX_Won: 'won',
  SFX_Tick: 'tick',
  SFX_Buff: 'Skill/buff',
  SFX_GHOST_START: 'ghost_begin',
  SFX_GHOST_END: 'ghost_end',
  SFX_KING_INIT: 'ghost_king/king_up',
  SFX_KING_UNLOCK: 'ghost_king/king_fight',
  SFX_HEART: 'ghost_king/heart',
  SFX_KING_RATTLE: 'ghost_king/rattle',
  SFX_KING_STEP: 'ghost_king/step',
  SFX_KING_OTHER_STEP: 'ghost_king/other_step',
  SFX_GIGGLE: 'ghost_king/giggle',
  SFX_SCENT: 'ghost_king/scent',
  SFX_COLD: 'ghost_king/cold',
  SFX_CAUGHT: 'ghost_king/caught',
  SFX_NOTICED: 'ghost_king/noticed',
} as const;

/** What may be heard in the lobby at any moment. */
export const lobbySounds = [
  SoundDefine.SFX_UI_Click,
  SoundDefine.SFX_Merge,
  SoundDefine.SFX_Reward,
  SoundDefine.SFX_Level_Up,
  SoundDefine.SFX_Random,
];

/** The same in every battle of a kind. What skills sound like stands in the tables. */
export const battleSounds = [
  SoundDefine.SFX_UI_Click,
  SoundDefine.SFX_BoxHit,
  SoundDefine.SFX_Hurt,
  SoundDefine.SFX_Dead,
  SoundDefine.SFX_Level_Up,
  SoundDefine.SFX_HEART,
];
export const arenaSounds = [SoundDefine.SFX_Cheer, SoundDefine.SFX_Won, SoundDefine.SFX_Reward];
export const bossSounds = [SoundDefine.SFX_Cheer];
export const huntSounds = [
  SoundDefine.SFX_Cheer,
  SoundDefine.SFX_KING_RATTLE,
  SoundDefine.SFX_KING_STEP,
  SoundDefine.SFX_KING_OTHER_STEP,
  SoundDefine.SFX_GIGGLE,
  SoundDefine.SFX_SCENT,
  SoundDefine.SFX_COLD,
  SoundDefine.SFX_CAUGHT,
  SoundDefine.SFX_NOTICED,
  SoundDefine.SFX_Tick,
  SoundDefine.SFX_GHOST_START,
  SoundDefine.SFX_GHOST_END,
  SoundDefine.SFX_KING_INIT,
  SoundDefine.SFX_KING_UNLOCK,
];

/** They have a melody and always sound the same; all other effects vary a little, since some are heard ten times a second. */
export const melodies: ReadonlySet<string> = new Set([
  SoundDefine.SFX_Reward,
  SoundDefine.SFX_Merge,
  SoundDefine.SFX_Level_Up,
  SoundDefine.SFX_Kill,
  SoundDefine.SFX_Won,
  SoundDefine.SFX_Buff,
  SoundDefine.SFX_GHOST_START,
  SoundDefine.SFX_GHOST_END,
  SoundDefine.SFX_KING_INIT,
  SoundDefine.SFX_KING_UNLOCK,
  'Skill/cure',
  'Wizard/bell',
]);
