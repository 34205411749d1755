import { type AssetRequest, atlas } from '../engine/assets';

const image = (name: string): AssetRequest => ({ kind: 'image', path: `${name}.png` });

/** What the loading screen shows. They come before all others, so that its bar can tell how these get on. */
export const loadingFiles = [atlas('Loading'), image('Loading/loading'), atlas('Texture')];
/** The letters of nearly all texts. */
export const titleFont: AssetRequest = { kind: 'font', path: 'font/TitleFont.ttf' };
/** Those of the first night: most of the others are Chinese, and take a slow line seconds. */
const firstFont: AssetRequest = { kind: 'font', path: 'font/first/TitleFont.ttf' };
export const fontFor = (isNewPlayer: boolean) => (isNewPlayer ? firstFont : titleFont);

const lobby = [atlas('Lobby'), image('Texture/lobby'), atlas('Texture/SkillIcon')];
const map = [atlas('Rebirth'), image('Texture/rebirth'), image('Texture/chapter')];

/** What the first screen can't do without, besides the tables; the loading bar follows them. */
export function firstFiles(isNewPlayer: boolean): AssetRequest[] {
  const ofStage = isNewPlayer ? [atlas('TextDelayShow')] : lobby;
  return [...loadingFiles, fontFor(isNewPlayer), ...ofStage];
}

/** What can be opened from the first screen. It comes while the player looks at that. */
export const nextFiles: readonly AssetRequest[] = [
  ...map,
  image('Texture/image_DialogBg'),
  image('Rebirth/motes'),
  atlas('Guide'),
];

/** What most other screens show, in the order in which players come to them. */
export const laterFiles: readonly AssetRequest[] = [
  titleFont, // should a new player not have needed it, or the line have failed at the start
  atlas('Texture/Mood'),
  ...lobby,
  atlas('Texture/ItemIcon'),
  ...['image_blackBg', 'image_zhezhao', 'bg1', 'bg2', 'decorate_2'].map((name) => image(`Texture/${name}`)),
  ...['BattleRes', 'BattleRank', 'Dan', 'Reward', 'RoleAndEquip', 'Sign'].map(atlas),
  ...['BGM', 'battle'].map((name) => ({ kind: 'bytes', path: `Sounds/Music/${name}.mp3` })),
];

/** All that battles and windows show and sound like. Once it is here, a plane or a tunnel keeps nobody from playing. */
export const restOfGame = /^(3d|config|res)\/|^Sounds\/Sfx\/.*mp3$/;
