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
  SFX_Buff: 'Skill/buff',
  SFX_GHOST_START: 'ghost_begin',
  SFX_GHOST_END: 'ghost_end',
  SFX_KING_INIT: 'ghost_king/king_up',
  SFX_KING_UNLOCK: 'ghost_king/king_fight',
} as const;
