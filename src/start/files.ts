import { GlobalConfig } from '../app/config';
import { tableFiles } from '../data/config/table-files';
import type { AssetRequest } from '../engine/assets';

const atlas = (name: string): AssetRequest => ({ kind: 'atlas', path: `res/atlas/${name}.atlas` });
const image = (name: string): AssetRequest => ({ kind: 'image', path: `${name}.png` });

/** What the loading screen shows. */
export const loadingFiles: readonly AssetRequest[] = [
  atlas('Loading'),
  image('Loading/loading'),
  atlas('Texture'),
  { kind: 'font', path: 'font/TitleFont.ttf' },
];

const tables = tableFiles.map(({ name }) => ({ kind: 'bytes', path: `${GlobalConfig.RES}${name}.json` }));

/** What the first screen can't do without; the loading bar follows them. */
export function firstFiles(isNewPlayer: boolean): AssetRequest[] {
  const ofStage = isNewPlayer
    ? [
        atlas('TextDelayShow'),
        atlas('Texture/Poster'),
        atlas('Rebirth'),
        image('Texture/rebirth'),
        image('Texture/chapter'),
      ]
    : [atlas('Lobby'), image('Texture/lobby')];
  return [...loadingFiles, ...tables, ...ofStage];
}

/** What most other screens show. It comes while the player looks at the first one. */
export const laterFiles: readonly AssetRequest[] = [
  ...['Lobby', 'Rebirth'].map(atlas),
  ...['lobby', 'rebirth', 'chapter'].map((name) => image(`Texture/${name}`)),
  ...['BGM', 'battle'].map((name) => ({ kind: 'bytes', path: `Sounds/Music/${name}.mp3` })),
  ...['image_DialogBg', 'image_blackBg', 'image_zhezhao', 'bg1', 'bg2', 'decorate_2'].map((name) =>
    image(`Texture/${name}`),
  ),
  atlas('Texture/ItemIcon'),
  atlas('Texture/RoleIcon'),
  atlas('Texture/SkillIcon'),
  atlas('Texture/Poster'),
  atlas('RoleAndEquip'),
  atlas('Reward'),
];
