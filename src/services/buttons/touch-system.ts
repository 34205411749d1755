import { AppLog } from '../../app/app-log';
import type { BaseApp } from '../../app/base-app';
import type { AnySystem } from '../../app/base-system';
import { Constants } from '../../app/constants';
import type { Updatable } from '../../app/updatable';
import { FindAdIcon } from '../../app/utils/buttons';
import { SaveItemInfoCmd } from '../../data/records/save-cmds';
import type { Button, ImageNode, UINode } from '../../engine/ui';
import { type AdCallback, AdSystem } from '../ads/ad-system';
import { AdIconMediator, ticketsOf } from './ad-icon-mediator';

/** What a press does, and the ad that may follow it. */
interface Press<Target> {
  target: Target;
  handler: (this: Target) => void;
  scene: string | undefined;
  adCallback: AdCallback<Target> | undefined;
  condition: ((this: Target) => boolean) | undefined;
  haveCd: boolean;
}

/** Seconds for which a control waits at most until the screen that it has opened is there. */
const patience = 10;

/** Frame times add up to a little more or less than they should. */
const rounding = 1e-6;

/**
 * The one way in which screens let a control answer presses: with click sound, cool-down and ad. All that a press or its
 * ad brings about gets on storage as one, a price with its goods.
 */
export class TouchSystem implements Updatable {
  /** Seconds for which a pressed control ignores further presses. */
  static readonly Default_Cd = 0.5;

  private readonly clicks = new Map<UINode, number>();
  /** What each control has opened; until it is there, further presses would open it again. */
  private readonly opened = new Map<UINode, AnySystem[]>();
  private readonly adMediators = new Map<Button, AdIconMediator>();

  constructor(private readonly app: BaseApp) {
    app.updateSystem.regist(this);
  }

  /**
   * `handler` runs at each press. Then, unless `condition` says no, the ad of the key `scene` is shown, or a ticket
   * spent in its place, and `adCallback` hears how it went.
   */
  Regist<Target>(
    target: Target,
    button: Button,
    handler: (this: Target) => void,
    scene?: string,
    adCallback?: AdCallback<Target>,
    condition?: (this: Target) => boolean,
    haveCd = true,
    changeIcon = true,
  ): void {
    this.UnRegist(target, button);
    if (scene) this.app.adSystem.getStyle(button, scene);
    const icon = changeIcon && FindAdIcon('adNormal', button);
    if (icon) this.addIcon(button, icon as ImageNode);
    const press = { target, handler, scene, adCallback, condition, haveCd };
    button.clickHandler = () => {
      this.app.localStorageSystem.together(() => {
        if (this.begin(button, press)) this.continueWithAd(press);
      });
    };
  }

  /** For pictures and other nodes that are no buttons. An ad of theirs can't be skipped with a ticket. */
  RegistImage<Target>(
    target: Target,
    image: UINode,
    handler: (this: Target) => void,
    scene?: string,
    adCallback?: AdCallback<Target>,
    condition?: (this: Target) => boolean,
    haveCd = true,
  ): void {
    image.offAll();
    if (scene) this.app.adSystem.getStyle(image, scene);
    const press = { target, handler, scene, adCallback, condition, haveCd };
    image.on('click', this, () => {
      this.app.localStorageSystem.together(() => {
        if (!this.begin(image, press) || !scene) return;
        if (condition?.call(target) !== false) this.app.adSystem.showAd(target, scene, adCallback);
      });
    });
  }

  UnRegist(_target: unknown, button: Button): void {
    button.clickHandler = null;
    this.removeIcon(button);
  }

  IsCd(node: UINode): boolean {
    return this.clicks.has(node);
  }

  addCd(node: UINode): void {
    this.clicks.set(node, TouchSystem.Default_Cd);
  }

  /** Spends a ticket that saves the player an ad, if there is one. */
  canSpendFreeAd(): boolean {
    if (ticketsOf(this.app) <= 0) return false;
    const tickets = this.app.appData.itemData.GetItemByConfigId(Constants.AdTickId)!;
    tickets.count -= 1;
    tickets.commit();
    return true;
  }

  /** Answers whether the press counts. */
  private begin<Target>(node: UINode, { target, handler, haveCd }: Press<Target>): boolean {
    if (this.IsCd(node) || this.hasJustOpened) return false;
    if (haveCd) this.addCd(node);
    this.app.audioSystem.playClick();
    const before = this.opening;
    handler.call(target);
    const opened = this.opening.filter((system) => !before.includes(system));
    if (haveCd && opened.length > 0) {
      this.opened.set(node, opened);
      this.clicks.set(node, patience);
    }
    return true;
  }

  /** Who presses two buttons at once gets one screen. */
  private get hasJustOpened(): boolean {
    const secondsSince = (node: UINode) => patience - (this.clicks.get(node) ?? 0);
    return [...this.opened.keys()].some((node) => secondsSince(node) < TouchSystem.Default_Cd);
  }

  private get opening(): AnySystem[] {
    return this.app.stage?.opening ?? [];
  }

  private continueWithAd<Target>({ target, scene, adCallback, condition }: Press<Target>): void {
    if (!scene) {
      AppLog.log('scene为空！！！');
      adCallback?.call(target, AdSystem.SUCCEED, '');
      return;
    }
    if (condition?.call(target) === false) return;
    if (adCallback && this.canSpendFreeAd()) {
      void this.saveTickets();
      adCallback.call(target, AdSystem.SUCCEED, scene);
    } else {
      this.app.adSystem.showAd(target, scene, adCallback);
    }
  }

  private async saveTickets(): Promise<void> {
    await new SaveItemInfoCmd(this.app).send();
    const { itemData } = this.app.appData;
    itemData.ItemChange();
    itemData.commit();
  }

  frameUpdate(delta: number): void {
    if (this.opened.size > 0) this.endWaits();
    for (const [node, rest] of this.clicks) {
      if (node.destroyed || rest - delta < rounding) this.clicks.delete(node);
      else this.clicks.set(node, rest - delta);
    }
    for (const button of this.adMediators.keys()) if (button.destroyed) this.removeIcon(button);
  }

  private endWaits(): void {
    const { opening } = this;
    for (const [node, opened] of this.opened) {
      if (opened.some((system) => opening.includes(system)) && this.clicks.has(node)) continue;
      this.opened.delete(node);
      if (this.clicks.has(node)) this.addCd(node);
    }
  }

  private addIcon(button: Button, icon: ImageNode): void {
    const mediator = new AdIconMediator(icon);
    this.adMediators.set(button, mediator);
    this.app.stage?.GlobalSystem.addMediator(mediator);
  }

  private removeIcon(button: Button): void {
    const mediator = this.adMediators.get(button);
    if (!mediator) return;
    this.adMediators.delete(button);
    this.app.stage?.GlobalSystem.removeBean(mediator);
  }
}

declare module '../../app/services' {
  interface Services {
    touchSystem: TouchSystem;
  }
}
