/** Small things that screens make many of. */
import { image } from './kit';

export const prefabs = {
  coinEff: image('Lobby/ws_coin.png', { kind: 'sprite' }),
  gemEff: image('Lobby/zuanshi.png', { kind: 'sprite' }),
};
