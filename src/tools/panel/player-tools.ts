/*
 * Changes the player's level, money, heroes, language and rank reward, clears the stored data,
 * opens views and logs shaders. Level, diamonds and dan go through `changeUser`, which commits the
 * record before it sends the save. Typed coins, languages and places are checked first, and a
 * refused one changes nothing.
 */
import { AppLog } from '../../app/app-log';
import { LanguageType } from '../../app/config';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { SaveLanguageDataCmd } from '../../data/loading/get-language-data-cmd';
import { RankData } from '../../data/records/rank-data';
import { SaveUserInfoCmd } from '../../data/records/save-cmds';
import { engine } from '../../engine';
import { ChangLanguageCmd } from './change-language-cmd';
import { amount, type Desk, type Tools, typed, wholeNumber } from './desk';

const owned = 2;
const inUse = 3;

/**
 * `change` works on the live record itself, not on a copy, and must be done when it returns, since
 * the commit follows at once.
 */
function changeUser({ app }: Desk, change: (user: typeof app.appData.userInfo) => void): void {
  const { userInfo } = app.appData;
  change(userInfo);
  userInfo.commit();
  void new SaveUserInfoCmd(app).send();
}

/** The player himself: levels, money, heroes, language. */
export const playerTools: Tools = {
  BtnLevel: (desk) =>
    changeUser(desk, (user) => {
      // The number of level rewards is the highest level: with 40 of them, 39 becomes 40 and 40
      // stays. `BtnDan` does the same with its own list.
      user.level = Math.min(user.level + 1, desk.app.appData.levelRewardData.list.length);
    }),

  BtnDiamond: (desk) =>
    changeUser(desk, (user) => {
      user.diamond += 100_000;
    }),

  BtnDan: (desk) =>
    changeUser(desk, (user) => {
      user.Dan = Math.min(user.Dan + 1, desk.app.appData.danRewardData.list.length);
    }),

  BtnGold: (desk) => {
    const more = typed(desk, 'inputGold', amount);
    if (!more) return;
    const { userInfo } = desk.app.appData;
    // Coins are kept as text, so a plain `+` would join `500` and `12.5` to `50012.5`.
    userInfo.coin = BigNumberHelper.jia(userInfo.coin, more);
    userInfo.commit();
  },

  /** The hero in use stays so, or no hero would be. */
  BtnRole: ({ app }) => {
    for (const role of app.appData.roleData.roles) if (role.status !== inUse) role.status = owned;
  },

  BtnLanguage: ({ app, view }) => {
    const language = Number(view.languageInput.text);
    // Both bounds are themselves refused. An empty field becomes 0 and other text NaN, and neither
    // gets past this line.
    if (!Number.isInteger(language) || language <= LanguageType.None || language >= LanguageType.Max) {
      app.tipsSystem.show('尚未配置这个语言');
      return;
    }
    // `send` awaits nothing, so the new language is already committed when the save below starts.
    void new ChangLanguageCmd(app).send(language);
    void new SaveLanguageDataCmd(app).send();
  },

  /** The place whose reward the player can claim. */
  btnRank: (desk) => {
    // An empty or wrong field counts as place 0, which the next line turns away. Places run from 1
    // to `RANK_NUMBER`, both included.
    const place = Number(typed(desk, 'input_rank', wholeNumber) ?? 0);
    if (place < 1 || place > RankData.RANK_NUMBER) return;
    const { rankData, roleData } = desk.app.appData;
    const boards = rankData.rankByType.find(({ type }) => type === rankData.RankType);
    const board = boards?.rankByCareers.find(({ career }) => career === roleData.roleConfig.Career);
    // The player's own entry is found by its lack of a `config`.
    const player = board?.roles.find(({ config }) => !config);
    if (player) player.LastRewardId = place;
  },

  /** The game goes on with what it knows, and begins anew at the next start. */
  BtnClearData: ({ app }) => app.localStorageSystem.clear(),

  viewTest_btn: ({ app, view }) => app.jumpSystem.JumpByJumpType(Number(view.inputView.text)),

  shaderCompile: () => {
    for (const [name, variants] of engine.world.painter?.shaders() ?? []) AppLog.log(name, variants);
  },
};
