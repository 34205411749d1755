import type { BaseApp } from '../app/base-app';
import { GetLangStr } from '../app/language';
import type { Updatable } from '../app/updatable';
import { fillBar } from '../app/utils/fill-bar';
import { engine } from '../engine';
import { createSkeleton, createView, type SceneDesc, type ViewOf } from '../engine/ui';

const figureFile = 'skeleton/JiaZaiYe.json';

/** The loading screen. It stays at least until its bar is full. */
export class TransitionSystem implements Updatable {
  /** Seconds that the bar takes; to be set before `show`. */
  time = 0;
  /** Part of the real work that is done, from 0 to 1: the bar never runs ahead of it. */
  work = 1;
  private _currentTime = 0;
  private completeHide = false;
  private view: ViewOf<'common/LoadingView'> | undefined;
  private battleView: ViewOf<'common/BattleLoading'> | undefined;
  private hasFigure = false;

  constructor(private readonly app: BaseApp) {}

  get isShown(): boolean {
    return Boolean(this.view?.parent || this.battleView?.parent);
  }

  show(text = '', isInBattle = false): void {
    this.view ??= createView('common/LoadingView');
    const { view } = this;
    view.text_tipsTitle.text = GetLangStr('Loading_Tip');
    view.title_img.visible = !isInBattle;
    view.tips.visible = isInBattle;
    this.app.layerSystem.addToTopLayer(view);
    fillBar(view.pro, 0);
    view.sprite_pro.visible = true;
    view.tipsTxt.text = text;
    this._currentTime = 0;
    this.completeHide = false;
    void this.addFigure(view);
  }

  /** Changes the text while the screen is shown. */
  write(text: string): void {
    if (this.view) this.view.tipsTxt.text = text;
  }

  private async addFigure(view: ViewOf<'common/LoadingView'>): Promise<void> {
    if (this.hasFigure) return;
    this.hasFigure = true;
    const desc = await engine.assets.json<SceneDesc>(figureFile);
    this.hasFigure = desc !== null;
    if (!desc) return;
    const figure = createSkeleton(desc);
    view.figure.addChild(figure);
    figure.play(0, true);
  }

  showBattleLoading(): void {
    this.battleView ??= createView('common/BattleLoading');
    this.app.layerSystem.addToTopLayer(this.battleView);
    this.battleView.ani1.play(true);
  }

  /** Lets the bar be full in so many seconds from now. */
  fillIn(seconds: number): void {
    this.time = this._currentTime + Math.max(0, seconds);
  }

  /** Waits until the bar is full. */
  hide(): void {
    this.completeHide = this._currentTime < this.time;
    if (this.completeHide) return;
    performance.mark('loaded'); // `npm run bench` looks for it
    this._currentTime = 0;
    this.time = 0;
    for (const view of [this.view, this.battleView]) if (view) void this.app.layerSystem.dissolve(view);
    this.battleView?.ani1.stop();
  }

  frameUpdate(delta: number): void {
    this._currentTime += delta;
    if (this.completeHide && this._currentTime >= this.time) this.hide();
    else if (this.view) fillBar(this.view.pro, Math.min(this._currentTime / this.time, this.work));
  }
}

declare module '../app/services' {
  interface Services {
    transitionSystem: TransitionSystem;
  }
}
