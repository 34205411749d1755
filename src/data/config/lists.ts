import { numbers, row } from './row';

/** A name for computer players, by its language key. */
export class NameConfig extends row({ ID: 0, Name: '' }) {}

/** A line of the quick chat. */
export class ChatConfig extends row({ ID: 0, Desc: '' }) {}

export class TipsConfig extends row({ ID: 0, Tips: '' }) {}

export class RankAIConfig extends row({ ID: 0, Type: 0, Weight: 0, InitParam: numbers, UpRange: numbers }) {}

export class AttributeConfig extends row({ ID: 0, Skill: '', Level: 0, Range: numbers }) {}

export class LanguageConfig extends row({ ID: '', zh_cn: '', zh_tw: '', en: '' }) {}

/** A single number that tunes the game; `tunable` gives it by name. */
export class ConstantConfig extends row({ ID: 0, Value: 0 }) {}
