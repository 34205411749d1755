/*
 * Shows the contact text, which can be copied, and a way to the privacy page. It hides the
 * settings' view while it is open and brings it back when it stops. Closing removes this mediator
 * alone, so the settings system runs on.
 */
import { createView } from '../../engine/ui';
import { ScreenMediator } from '../../services/screen-mediator';
import { SettingMediator } from './setting-mediator';

/** Where customer service can be reached. */
export class ServiceMediator extends ScreenMediator {
  readonly view = createView('Setting/Service');

  override doInit(): Promise<void> {
    const { view, app } = this;
    const { touchSystem, platformSystem } = app;
    const { Contact } = platformSystem.PlatformInfo;
    touchSystem.Regist(this, view.btn_close, () => this.system.removeBean(this), 'Service.close');
    touchSystem.Regist(this, view.btn_copy, () => platformSystem.SetClipboardData(Contact), 'Service.copy');
    touchSystem.Regist(this, view.btn_privacy, () => platformSystem.OpenPrivacy(), 'Service.privacy');
    view.text_email.text = Contact;
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.showSettings(false);
    return super.doStart();
  }

  override doStop(): Promise<void> {
    this.showSettings(true);
    return super.doStop();
  }

  /** The settings lie behind this page, which is smaller. */
  private showSettings(isShown: boolean): void {
    const settings = this.system.getBean(SettingMediator)?.view;
    // When the whole settings screen closes, its view may be gone before this page stops.
    if (settings && !settings.destroyed) settings.visible = isShown;
  }
}
