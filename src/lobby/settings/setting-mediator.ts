/*
 * Sets up the settings window: its switches write straight to the audio system, its optional parts
 * appear as the platform's info allows, and a gift code can be typed in. A code is looked up in
 * exchanges, then in the device's storage; when it is new, its box is opened into rewards, which
 * pass through claimReward to openReward. The code is marked as used in the callback given to
 * claimReward, not before.
 */
import { GetLangStr } from '../../app/language';
import { ConfigData } from '../../data/config/config-data';
import { claimReward } from '../../data/records/claim-reward';
import { ItemUtils } from '../../data/records/item-utils';
import { RewardData } from '../../data/records/reward-data';
import { type CheckBox, createView } from '../../engine/ui';
import { openReward } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { exchanges } from './redeem-codes';
import type { SettingSystem } from './setting-system';

/**
 * These names are also properties of audioSystem, which bindSwitch reads and writes by them.
 */
type Switch = 'MusicOn' | 'SoundOn' | 'ShakeOn';

export class SettingMediator extends ScreenMediator<SettingSystem> {
  readonly view = createView('Setting/Setting');

  override doInit(): Promise<void> {
    const { view, app, system } = this;
    const { touchSystem, platformSystem } = app;
    const channel = platformSystem.PlatformInfo;
    touchSystem.Regist(this, view.btn_close, this.close, 'Setting.close');
    touchSystem.Regist(this, view.btn_exchange, this.OnClickExchange, 'Setting.exchange');
    touchSystem.Regist(this, view.btn_privacy, () => platformSystem.OpenPrivacy(), 'Setting.openPrivacy');
    touchSystem.Regist(this, view.btn_service, () => system.showService(), 'Setting.openService');
    this.bindSwitch(view.check_music, 'MusicOn');
    this.bindSwitch(view.check_sound, 'SoundOn');
    this.bindSwitch(view.check_shake, 'ShakeOn');
    view.box_exchange.visible = channel.showExchange;
    view.btn_privacy.visible = channel.IsHavePrivacy;
    view.btn_service.visible = channel.IsShowSeviceBtn;
    view.text_deviceID.visible = channel.IsShowDeviceID;
    // Has to follow the lines that set what is visible, because the height depends on them.
    this.fitWindow();
    this.updateText();
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.app.cpsSystem.EventRequest('920001');
    return super.doStart();
  }

  private bindSwitch(box: CheckBox, name: Switch): void {
    const { audioSystem } = this.app;
    // Set before the listener is added, so that the starting value isn't taken for a change.
    box.selected = audioSystem[name];
    box.on('change', this, () => {
      audioSystem[name] = box.selected;
    });
  }

  /** Leaves no gap where the channel hides what stands at the window's end. */
  private fitWindow(): void {
    const { view } = this;
    const window = view.find('window')!;
    // The two buttons share one strip of 110, which goes when both are hidden. If the device ID is
    // hidden as well, the window loses 150.
    if (!view.btn_privacy.visible && !view.btn_service.visible) window.height -= 110;
    if (!view.text_deviceID.visible) window.height -= 40;
  }

  private updateText(): void {
    const { view, app } = this;
    view.text_deviceID.text = `deviceID:${app.deviceSystem.deviceInfo.device}`;
    view.Input_code.prompt = GetLangStr('Setting_InputTips');
  }

  private OnClickExchange(): void {
    const { text } = this.view.Input_code;
    const gift = exchanges.find(({ code }) => code === text);
    if (gift) this.GetExchange(gift);
    else this.app.tipsSystem.show(GetLangStr(text ? 'redem_errorTip' : 'redem_inputTip'));
  }

  private GetExchange({ code, boxId, cpsKey }: (typeof exchanges)[number]): void {
    const { localStorageSystem: storage, cpsSystem, tipsSystem } = this.app;
    // A code used before ends here, so neither the event nor the box is repeated.
    if (storage.HaveInt(code)) {
      tipsSystem.show(GetLangStr('redem_invalidTip'));
      return;
    }
    cpsSystem.EventRequest(cpsKey);
    const gifts = ItemUtils.OpenBox2RewardList(this.app, ConfigData.itemConfig.get(boxId)!);
    openReward(
      this.stage,
      claimReward(this.app, new RewardData(gifts), () => storage.SetInt(code, 1)),
    );
  }
}
