/*
 * Chooses between the plain sign-in button and a picture of a gift, which both open the same
 * screen. doStart draws the entry for the first time, and a DAY_CHANGE of signInfo draws it anew.
 * lookOf picks the cells of the config row, and an empty gift or tip hides its part.
 */
import { BaseMediator } from '../app/base-mediator';
import { ChannelPlatform, GlobalConfig } from '../app/config';
import { GetLangStr } from '../app/language';
import { turnForEver } from '../app/utils/turn-for-ever';
import { ConfigData } from '../data/config/config-data';
import { JumpType } from '../data/config/jump-type';
import { SignInfo, signDays } from '../data/records/sign-info';
import type { ViewOf } from '../engine/ui';

/**
 * Config cells may hold the word null as text, which counts as nothing.
 */
const isEmpty = (cell: string) => cell === '' || cell === 'null';

/** The way to the daily sign-in. On days with a special gift it shows the gift. */
export class SignEntry extends BaseMediator {
  constructor(private readonly view: ViewOf<'Lobby/LobbyView'>) {
    super();
  }

  override doInit(): Promise<void> {
    const { view, app } = this;
    const open = () => app.jumpSystem.JumpByJumpType(JumpType.SignSystem);
    app.touchSystem.Regist(this, view.sign, open, 'Lobby.openSign');
    app.touchSystem.Regist(this, view.sign2, open, 'Lobby.openSign2');
    this.listen(app.appData.signInfo, SignInfo.DAY_CHANGE, this.OnSignRewardChange);
    turnForEver(view.sign2_eff, 2000);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.OnSignRewardChange();
    return super.doStart();
  }

  private OnSignRewardChange(): void {
    const { view, app } = this;
    const { day, isSignedToday, isDue } = app.appData.signInfo;
    view.sign_red.visible = isDue;
    const { gift, audited, tip } = lookOf(day, isSignedToday);
    view.sign.visible = isEmpty(gift);
    view.sign2.visible = view.sign2_eff.visible = !isEmpty(gift);
    view.signTips.visible = !isEmpty(tip);
    if (!isEmpty(tip)) view.signTipsTxt.text = GetLangStr(tip);
    const isAudited = GlobalConfig.channelPlatform === ChannelPlatform.PELLORA;
    // The ordinary gift cell decides whether there is a picture at all, even on the channel that
    // draws the audited one.
    if (!isEmpty(gift)) view.sign2.skin = app.assetSystem.LoadLobbySpriteAsset(isAudited ? audited : gift);
  }
}

/** The pictures and the words for the day's gift; once that is taken, for tomorrow's. */
function lookOf(day: number, isSigned: boolean): { gift: string; audited: string; tip: string } {
  // With day at 2, row 3 is read while today's gift is still to be taken; once it is taken and day
  // stands at 2, the Signed cells of row 2 are read.
  const row = ConfigData.signConfig.get(isSigned ? day : day + 1);
  // After the last day no gift follows, even if its row names one. A day without a row ends here
  // too.
  if (!row || (isSigned && day === signDays)) return { gift: '', audited: '', tip: '' };
  const { Icon, Audit_Icon, Tips, SignedIcon, Audit_SignedIcon, SignedTips } = row;
  return isSigned
    ? { gift: SignedIcon, audited: Audit_SignedIcon, tip: SignedTips }
    : { gift: Icon, audited: Audit_Icon, tip: Tips };
}
