import { createView } from '../../../../engine/ui';
import { ScreenMediator } from '../../../../services/screen-mediator';

/** Says who dealt the boss the last blow. */
export class KillBossTipMediator extends ScreenMediator {
  readonly view = createView('Boss/KillBossTip');

  constructor(readonly str_name: string) {
    super();
  }
}
