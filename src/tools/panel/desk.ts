import type { BaseApp } from '../../app/base-app';
import type { BattleData } from '../../battle/rules/match/battle-data';
import type { Button, TextInput, ViewOf } from '../../engine/ui';
import type { GMSystem } from './gm-system';

type Panel = ViewOf<'GM/GMView'>;
type NamesOf<Kind> = { [Name in keyof Panel]: Panel[Name] extends Kind ? Name : never }[keyof Panel];

/** What a tool of the developer panel works with. */
export interface Desk {
  app: BaseApp;
  view: Panel;
  system: GMSystem;
}

/** What buttons of the panel do. */
export type Tools = Partial<Record<NamesOf<Button>, (desk: Desk) => void>>;

export const amount = /^\d+(\.\d+)?$/;
export const wholeNumber = /^\d+$/;

/** What stands in a field. Nothing when that is empty, or no such number, which the panel says. */
export function typed({ app, view }: Desk, field: NamesOf<TextInput>, kind: RegExp): string | undefined {
  const text = view[field].text.trim();
  if (kind.test(text)) return text;
  if (text) app.tipsSystem.show('请输入数字');
  return undefined;
}

/** The battle that runs now, if there is one. */
export function battleOf({ stage }: BaseApp): BattleData | undefined {
  return stage?.isBattleStage() ? stage.stageData : undefined;
}
