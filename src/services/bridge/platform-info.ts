import { ChannelPlatform } from '../../app/config';
import { nativeShell } from './shell';

type Channel = keyof typeof ChannelPlatform;

/** What a distribution channel shows or hides. */
export class PlatformInfo {
  channelPlatform = ChannelPlatform.DEFAULT;
  /** The game takes over the back key. */
  backupOperate = true;
  IsHavePrivacy = false;
  IsShowSeviceBtn = false;
  IsShowDeviceID = false;
  IsShowMoreGameBtn = false;
  /** The ad button beside the merge board opens the free coins, in place of an ad. */
  IsWeapAdBtnShowBuyCoinSystem = false;
  /** Customer service. */
  Contact = 'help@ghost-arena.example';
  IsShowDownloadBtn = false;
  IsShowExtraGameBtn = false;
  isIAP = true;
  /** The settings have a box for redeem codes. */
  showExchange = false;
  /** Ending of the sound effects' files. */
  SoundSuffix = '';

  static Create(channel: ChannelPlatform): PlatformInfo {
    const info = Object.assign(new PlatformInfo(), changes()[ChannelPlatform[channel] as Channel]);
    info.channelPlatform = channel;
    info.InitSoundSuffix();
    return info;
  }

  InitSoundSuffix(): void {
    this.SoundSuffix = nativeShell() ? '.ogg' : '.mp3';
  }
}

/** By channel, what differs from the defaults. */
function changes(): Partial<Record<Channel, Partial<PlatformInfo>>> {
  const privacyAndCodes = { IsHavePrivacy: true, showExchange: true };
  return {
    KESTOVA: { showExchange: true, IsWeapAdBtnShowBuyCoinSystem: true },
    BRANDEL: { ...privacyAndCodes, IsShowSeviceBtn: true },
    MIRAFEN: { ...privacyAndCodes, IsShowSeviceBtn: true, IsShowMoreGameBtn: true },
    DUNCARO: { IsHavePrivacy: true, IsShowDeviceID: nativeShell()?.system !== 'ios' },
    PELLORA: privacyAndCodes,
    RANTEVO: privacyAndCodes,
    CALDERIN: privacyAndCodes,
    FORNAVE: { showExchange: true },
    NELVARO: privacyAndCodes,
    TESSARIN: { IsShowDownloadBtn: true, IsShowExtraGameBtn: true, showExchange: true, isIAP: false },
  };
}
