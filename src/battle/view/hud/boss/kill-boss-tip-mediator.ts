import { DelayAction } from '../../../../app/actions';
import { createView } from '../../../../engine/ui';
import { ScreenMediator } from '../../../../services/screen-mediator';

/** Seconds. */
const shownSeconds = 4;

/** Says who dealt the boss the last blow. */
export class KillBossTipMediator extends ScreenMediator {
  readonly view = createView('Boss/KillBossTip');
  private readonly end = new DelayAction(shownSeconds, this, this.close);

  constructor(private readonly str_name: string) {
    super();
  }

  override doInit(): Promise<void> {
    this.view.text_killName.text = this.str_name;
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.runFrames(this.end);
    this.app.layerSystem.addToTopLayer(this.view);
    return super.doStart();
  }

  /** The battle around it goes on. */
  protected override close(): void {
    this.system.removeBean(this);
  }
}
