import { ConfigData } from '../../../data/config/config-data';
import { createView, type UINode, type ViewOf } from '../../../engine/ui';

export type Star = ViewOf<'BattleResult/BattleRsltDanStar'>;

/** Where the player stands in his league. */
export interface Standing {
  Dan: number;
  DanStar: number;
}

/** Pixels from star to star. */
const starStep = 40;

/** Lays the stars of a dan side by side into a box. Those that he has still to win are gray. */
export function layStars(box: UINode, { Dan, DanStar }: Standing): Star[] {
  const { Star: count } = ConfigData.danConfigs.get(Dan)!;
  return Array.from({ length: count }, (_, i) => {
    const star = box.addChild(createView('BattleResult/BattleRsltDanStar'));
    star.danStar_img.gray = i >= DanStar;
    star.centerX = ((i * 2 - (count - 1)) * starStep) / 2;
    return star;
  });
}
