/*
 * Checks which of the two sign-in buttons, the tip and the red dot the lobby shows, depending on
 * the day, on whether today's gift is taken, and on the channel. Each case starts with a new lobby
 * and gift cells that are blank but for days 2, 3 and 7, then sets the sign info and commits it.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { ChannelPlatform, GlobalConfig } from '../app/config';
import { ConfigData } from '../data/config/config-data';
import { setCells } from '../data/fixtures';
import { type OpenLobby, openLobby } from './fixtures';

let lobby: OpenLobby;
const { channelPlatform } = GlobalConfig;

beforeEach(async () => {
  lobby = await openLobby();
  const { signConfig } = ConfigData;
  for (const day of signConfig.valueList)
    setCells(day, { Icon: 'null', Tips: 'null', SignedIcon: 'null', SignedTips: 'null' });
  setCells(signConfig.get(2), { SignedIcon: 'next', Audit_SignedIcon: 'next_audited', SignedTips: 'lv' });
  setCells(signConfig.get(3), { Icon: 'today', Audit_Icon: 'today_audited' });
  // Would show up if the entry looked for a gift after the last day.
  setCells(signConfig.get(7), { SignedIcon: 'never' });
});
afterEach(() => {
  // The channel is global, so a case's change would reach the next ones.
  GlobalConfig.channelPlatform = channelPlatform;
});

test.each([
  ['nothing special', 1, false, channelPlatform, [true, false, false, true]],
  ['the gift of the next day', 2, true, channelPlatform, [false, 'Lobby/next.png', true, false]],
  ['the gift of the day', 2, false, channelPlatform, [false, 'Lobby/today.png', false, true]],
  ['its other picture', 2, false, ChannelPlatform.PELLORA, [false, 'Lobby/today_audited.png', false, true]],
  ['nothing after the last day', 7, true, channelPlatform, [true, false, false, false]],
])('the way to the sign-in shows %s', (_, day, isSigned, channel, expected) => {
  const { app, view } = lobby;
  const { signInfo } = app.appData;
  GlobalConfig.channelPlatform = channel;
  signInfo.lastSignTime = isSigned ? Date.now() : 0;
  signInfo.day = day;
  signInfo.commit();
  const { sign, sign2, signTips, sign_red } = view;
  expect([sign.visible, sign2.visible && sign2.skin, signTips.visible, sign_red.visible]).toEqual(expected);
});
