import type { BaseApp } from '../../app/base-app';
import type { BaseSystem } from '../../app/base-system';
import { GetLangStr } from '../../app/language';
import { StringUtil } from '../../app/utils/string-util';
import { EntryEnum, JumpType } from '../../data/config/jump-type';
import { ways } from './ways';

const entryScreens: Record<number, JumpType.DialSystem | JumpType.TaskSystem> = {
  [EntryEnum.Dial]: JumpType.DialSystem,
  [EntryEnum.Task]: JumpType.TaskSystem,
};

/** Tables and callers may ask for numbers that lead nowhere. */
const wayOf = (type: number) => (type in ways ? ways[type as keyof typeof ways] : undefined);

/** Opens screens by number. */
export class JumpSystem {
  constructor(private readonly app: BaseApp) {}

  /** `text` is what `ShowTips` says; `param` goes to the screen. */
  JumpByJumpType(type: number, text = '', param = ''): void {
    const way = wayOf(type);
    if (type === JumpType.ShowTips) this.app.tipsSystem.show(text);
    else if (way) way.open(this.app, param);
    else this.refuse();
  }

  /** A new screen of the running stage that is not open yet, with what it shows. */
  getSystem(type: number): BaseSystem | undefined {
    const system = wayOf(type)?.create?.(this.app.stage);
    if (!system) this.refuse();
    return system;
  }

  /** The screen that the lobby offers after a win. */
  getEntrySystem(entry: number): BaseSystem | undefined {
    return ways[entryScreens[entry] ?? JumpType.ShopSystem].create?.();
  }

  /** Tells the player how a locked entry of the lobby is opened. Answers whether it is locked. */
  JumpLimit(entry: number): boolean {
    const { entry_states, unlock_config } = this.app.appData.lobbyEntryData;
    if (entry_states[entry] !== 0) return false;
    const text = GetLangStr(`Function_unlock_${entry + 1}`);
    this.app.tipsSystem.show(StringUtil.Format(text, unlock_config[entry]?.value));
    return true;
  }

  private refuse(): void {
    this.app.tipsSystem.show(GetLangStr('Jump_unknown'));
  }
}

declare module '../../app/services' {
  interface Services {
    jumpSystem: JumpSystem;
  }
}
