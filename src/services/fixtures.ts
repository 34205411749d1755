import { vi } from 'vitest';
import common from '../../content/screens/common';
import { BaseApp } from '../app/base-app';
import { BaseStage } from '../app/base-stage';
import { HttpSystem } from '../app/http-system';
import { GetLangStr, language } from '../app/language';
import { LogicData } from '../app/logic-data';
import type { ServiceClasses } from '../app/services';
import '../data/config/table-files'; // the tables, empty
import { AppData } from '../data/records/app-data';
import { GuideData } from '../data/records/guide-data';
import { type Headless, startHeadless } from '../engine/host/headless';
import { installScenes, installTexts } from '../engine/ui';
import { services } from '.';
import { StandInShell } from './bridge/stand-in-shell';

class Unused {}

export interface TestGame {
  host: Headless;
  app: BaseApp;
  /** Under which keys something was stored. */
  readonly saved: string[];
}

/** For tests: the game with all services of this folder and an empty stage, for a player who is through the tutorial. */
export async function startServices(stored: Record<string, string> = {}): Promise<TestGame> {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const host = await startHeadless({ seed: 1 });
  installScenes(common);
  for (const [key, text] of Object.entries(stored)) host.engine.storage.set(key, text);
  language.current = Object.assign(new LogicData(), { GetString: (key: string) => `<${key}>` });
  installTexts(GetLangStr);
  const app = new BaseApp(
    {
      ...services,
      httpSystem: HttpSystem,
      appData: AppData,
      playerSystem: Unused,
      battlePrepareSystem: Unused,
      matchingSystem: Unused,
      guideSystem: Unused,
    } as unknown as ServiceClasses,
    () => Promise.reject(new Error('no tools')),
  );
  app.runWithStage(new BaseStage());
  await host.until(() => app.stage?.isStarted());
  app.appData.guideData.guideIndex = GuideData.MaxGuide + 1;
  const writing = vi.spyOn(app.localStorageSystem, 'SetString');
  return {
    host,
    app,
    get saved() {
      return writing.mock.calls.map(([key]) => key);
    },
  };
}

/** For tests: a native app that says all of this to a call, one thing a second. */
export function shellThatSays(answers: Record<string, readonly unknown[]>): StandInShell {
  const call = (answer: (text: never) => void, name: string) => {
    answers[name]?.forEach((text, i) => {
      setTimeout(() => answer(text as never), (i + 1) * 1000);
    });
  };
  return Object.assign(new StandInShell('android'), { createBridge: () => ({ call }) });
}
