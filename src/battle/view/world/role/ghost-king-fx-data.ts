/** Models and motions of the ghost king's scenes. */
export const GhostKingFXData = {
  Xuanwo_start: 'Xuanwo',
  Xuanwo_end: 'Xuanwo',
  /** The coffin in which he is sealed. */
  Fenyin: 'Guancai',
  Fenyin_Action_Return: 'Guancai_Return',
  /** Marks a mini that was given away. */
  Eye: 'Eye',
} as const;
