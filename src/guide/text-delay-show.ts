import type { BaseSystem } from '../app/base-system';
import { LogicData } from '../app/logic-data';
import { RebirthSystem } from '../battle/mode/campaign';
import { engine } from '../engine';
import { createView } from '../engine/ui';
import { SoundDefine } from '../services/audio/sound-define';
import { feature } from '../services/feature';
import { ScreenMediator } from '../services/screen-mediator';

/** Characters that are typed without a sound. */
const silent = '，,。！\n';
/** Milliseconds before the button asks to be pressed. */
const patience = 3000;

/** A text to be told. Times are milliseconds. */
export class TextDelayShowData extends LogicData {
  constructor(
    readonly str = '',
    readonly btnStr = '',
    /** Between two characters. */
    readonly delay = 400,
    /** Before the first one. */
    readonly startDeLay = 0,
    /** Whether a press shows all at once. */
    readonly isFastShow = true,
  ) {
    super();
  }
}

/** Tells the story before the campaign map opens for the first time. */
export class TextDelayShowSystem extends feature<TextDelayShowData>({
  files: ['res/atlas/TextDelayShow.atlas'],
  createMediator: () => new TextDelayShowMediator(),
}) {}

/** Types the text, then offers the way on. */
export class TextDelayShowMediator extends ScreenMediator<BaseSystem<TextDelayShowData>> {
  readonly view = createView('TextDelayShow/TextDelayShow');
  private shown = 0;

  override doInit(): Promise<void> {
    const { view } = this;
    this.app.layerSystem.addToModuleLayer(view);
    view.text_str.text = '';
    view.btn_close.visible = false;
    this.app.touchSystem.Regist(this, view.btn_close, this.onClickClose);
    this.app.touchSystem.RegistImage(this, view.image_mask, this.onClickMask);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { startDeLay, delay } = this.systemData;
    this.view.ani0.play();
    engine.timers.once(startDeLay, this, () => engine.timers.loop(delay, this, this.showNext));
    return super.doStart();
  }

  private showNext(): void {
    const { str } = this.systemData;
    if (this.shown >= str.length) {
      this.complete();
      return;
    }
    this.shown += 1;
    this.view.text_str.text = str.slice(0, this.shown);
    if (!silent.includes(str[this.shown - 1]!)) this.app.audioSystem.playSound(SoundDefine.SFX_Text);
  }

  private complete(): void {
    engine.timers.clearAll(this);
    this.view.btn_close.visible = true;
    this.app.guideSystem.guideRun();
    engine.timers.once(patience, this, () => this.view.ani1.play(true));
  }

  private onClickMask(): void {
    const { isFastShow, str } = this.systemData;
    if (isFastShow) this.shown = Math.max(this.shown, str.length - 1);
  }

  /** The map opens above the story, which stays until the stage ends. */
  private onClickClose(): void {
    this.app.cpsSystem.EventRequest('guide_1');
    this.stage.addSystem(new RebirthSystem());
  }
}
