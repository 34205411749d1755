/**
 * Skills written whole, as a player would tell them. The rows of six tables follow from that. What players read about
 * each stands in `texts/skills.ts` by its id, its picture in `ui/art/skills`.
 */
import {
  BuffEffectType,
  BuffType,
  CastType,
  EffectType,
  ExecuteTime,
  FXType,
  IndicateType,
  MoveType,
  ProjectilePosType,
  SkillType,
} from '../../../src/data/config/skill-codes';
import { Fault } from '../../faults';
import { type Sight, type Sound, sights, sounds } from './looks';
import { fullBlow, type Part, type Spell } from './parts';
import { Buff, Effect, Fx, Skill } from './tables';

type Parts = readonly (Part | readonly Part[])[];

export interface Spec {
  /** Weapon slot plus one: 1 normal attack, 2 to 4 career skills, 5 assist, 0 none. */
  slot: number;
  /** The skill whose name and picture it shares, or "" if players see neither. One with a slot has its own. */
  shownAs?: string;
  /** The skill whose picture it borrows while its own is not drawn. */
  picture?: string;
  /** Damage of all its hits in full blows: "{0}" in its text. */
  worth?: number;
  type?: number;
  /** Cool-down in seconds, from the end of the cast. */
  rest?: number;
  aim?: readonly [indicate: number, range: number];
  reach?: string;
  next?: readonly [id: string, from: number, until: number];
  /** Wind-up, cast and recovery in seconds. */
  times: readonly [windUp: number, cast: number, recovery: number];
  motions?: readonly [windUp: string, cast: string];
  /** Walking speed while it lasts: 1 as ever, 0 not at all. */
  walk?: number;
  /** Held in place during the cast. */
  held?: boolean;
  /** Shown and done when the wind-up begins. */
  start?: Parts;
  /** Moments of the cast and what happens then. */
  hits: readonly (readonly [at: number, ...Parts])[];
  choice?: { weight: number; maxLevel: number };
  unlock?: readonly string[];
  original?: string;
  /** Id of its first effect, where the game knows it. */
  effect?: string;
}

export const nearest = (range: number) => [IndicateType.Auto_Near_Point, range] as const;
export const ahead = (range: number) => [IndicateType.Front, range] as const;
export const oneself = [IndicateType.Self, 0] as const;

/** The same at several moments of a cast. */
export const repeated = (times: readonly number[], ...parts: Parts): Spec['hits'] =>
  times.map((at) => [at, ...parts]);

/** The rows that follow from a skill are named after it, so a second one of the same number would mix them up. */
function add(row: Parameters<typeof Skill.add>[0]): string {
  if (Skill.get(row.ID)) throw new Fault(`Two skills have the number ${row.ID}: give the newer one another`);
  Skill.add(row);
  return row.ID;
}

/** Writes the rows of a skill and gives back its id. */
export function skill(id: string, spec: Spec, writer = new Writer(id, spec.effect)): string {
  const [windUp, cast, recovery] = spec.times;
  return add({
    ID: id,
    ...namedAs(spec.shownAs ?? (spec.slot ? id : ''), spec.picture),
    Index: spec.slot,
    SkillValue: Number(((spec.worth ?? 0) * fullBlow).toFixed(2)),
    CD: spec.rest ?? 0,
    SkillType: spec.type ?? SkillType.active,
    CastType: CastType.ACTIVE,
    ...(spec.next && { NextStepId: spec.next[0], NextStarTime: spec.next[1], NextEndTime: spec.next[2] }),
    Indicate: spec.aim?.[0] ?? IndicateType.None,
    IndicateRange: spec.aim?.[1] ?? 0,
    SearchRule: spec.reach ?? '',
    SpeedRate: (spec.walk ?? 1) - 1,
    PreCastTime: windUp,
    PreCastMotion: spec.motions?.[0] ?? '',
    CastTime: cast,
    CastMotion: spec.motions?.[1] ?? '',
    CastInterrupt: spec.held ? 1 : 0,
    SpasticityTime: recovery,
    HitTimes: spec.hits.map(([at]) => at),
    PreCastEffects: writer.effects(spec.start ?? []),
    Effects: spec.hits.map(([, ...parts]) => writer.effects(parts)),
    MaxLevel: spec.choice?.maxLevel ?? 1,
    Weight: spec.choice?.weight ?? 0,
    Unlock: spec.unlock ?? [],
    Original: spec.original ?? '',
  });
}

const namedAs = (id: string, Icon = id) => id && { Name: `skill_${id}_Name`, Desc: `skill_${id}_Desc`, Icon };

/** A skill that is never cast: it changes its holder for as long as he holds it. Players see those that they choose. */
export function passive(id: string, parts: Parts, more: Pick<Spec, 'choice' | 'effect'> = {}): string {
  return add({
    ID: id,
    ...(more.choice && namedAs(id)),
    SkillType: SkillType.passive,
    CastType: CastType.PASSIVE,
    Effects: [new Writer(id, more.effect).effects(parts)],
    HitTimes: [0],
    MaxLevel: more.choice?.maxLevel ?? 1,
    Weight: more.choice?.weight ?? 0,
  });
}

/** Numbers the effects and buffs of a skill in the order in which they are told; equal ones share a row. */
export class Writer {
  private readonly written = new Map<string, string>();
  private readonly count = { e: 0, b: 0 };

  constructor(
    private readonly owner: string,
    private readonly first?: string,
  ) {}

  effects(parts: Parts): string[] {
    return parts.flat().map(({ looks = [], buffs = [], ...row }) => {
      const cells = { ...row, Fx: looks.map(fx), Buff: buffs.map((buff) => this.buff(buff)) };
      return this.once('e', cells, (ID) => Effect.add({ ID, ...cells }));
    });
  }

  private buff(spell: Spell): string {
    const cells = {
      Type: spell.bad ? BuffType.Defbuff : BuffType.Buff,
      EffectType: spell.kind ?? BuffEffectType.Status,
      Occasion: spell.when ?? ExecuteTime.ADD,
      Time: spell.lasts,
      LvTime: spell.longer ?? 0,
      Interval: spell.every ?? 0,
      SearchRule: spell.where ?? '',
      Fx: spell.looks ? fx(spell.looks) : '',
    };
    if (!spell.name) {
      const own = { ...cells, Effect: this.effects(spell.does) };
      return this.once('b', own, (ID) => Buff.add({ ID, ...own }));
    }
    if (!Buff.get(spell.name))
      Buff.add({ ID: spell.name, ...cells, Effect: new Writer(spell.name).effects(spell.does) });
    return spell.name;
  }

  private once(kind: 'e' | 'b', cells: object, add: (id: string) => void): string {
    const content = kind + JSON.stringify(cells);
    const known = this.written.get(content);
    if (known) return known;
    this.count[kind] += 1;
    const nth = this.count[kind];
    const id = kind === 'e' && nth === 1 && this.first ? this.first : `${kind}_${this.owner}_${nth}`;
    this.written.set(content, id);
    add(id);
    return id;
  }
}

const ways = {
  rides: { MoveType: MoveType.Follow, Pos: ProjectilePosType.Foot },
  stays: { MoveType: MoveType.Point, Pos: ProjectilePosType.Foot },
  aimed: { MoveType: MoveType.Point, Pos: ProjectilePosType.TargetPos },
};
const isSound = (look: Sight | Sound): look is Sound => look in sounds;

/** Its row in the table of sights and sounds, written when first used. */
export function fx(look: Sight | Sound): string {
  const ID = isSound(look) ? `SFX_${look.replace('/', '_')}` : `FX_${look}`;
  if (Fx.get(ID)) return ID;
  if (isSound(look)) Fx.add({ ID, Type: FXType.SFX, Path: look });
  else {
    // a name that does not exist is reported with all other faults of the tables
    const [Duration, way] = sights[look] ?? [0, 'stays'];
    Fx.add({ ID, Type: FXType.FX, Path: ID, ...ways[way], Duration, Pool: 2 });
  }
  return ID;
}

/** Damage, healing and states are this much stronger in an upgraded skill. */
const might = 1.4;
const stronger = (part: Part): Part => ({
  ...part,
  ...(scales(part.Type) && {
    BaseValue: Number(((part.BaseValue ?? 0) * might).toFixed(3)),
    LvUpValue: Number(((part.LvUpValue ?? 0) * might).toFixed(3)),
  }),
  ...(part.buffs && { buffs: part.buffs.map(strongerSpell) }),
});
const scales = (type: number) => type === EffectType.Attribute_Damage || type === EffectType.Hp_Recover_Rate;
const strongerSpell = (spell: Spell): Spell =>
  spell.name
    ? spell
    : {
        ...spell,
        does: spell.does.map(stronger),
        ...((spell.when ?? ExecuteTime.ADD) === ExecuteTime.ADD && {
          lasts: Number((spell.lasts * might).toFixed(1)),
        }),
      };
const all = (parts: Parts): Part[] => parts.flat().map(stronger);

/**
 * A career skill with its two upgrades, which battles offer once it is open: mighty and swift. Both together
 * stand in a row of their own, named after the two.
 */
function careerSkill(id: string, spec: Spec): string {
  const writer = new Writer(id);
  skill(id, { ...spec, original: id }, writer);
  const [mighty, swift] = [`${id}1`, `${id}2`];
  const mightySpec = {
    ...spec,
    shownAs: id,
    original: id,
    worth: Number(((spec.worth ?? 0) * might).toFixed(2)),
    start: all(spec.start ?? []),
    hits: spec.hits.map(([at, ...parts]) => [at, ...all(parts)] as const),
  };
  skill(mighty, mightySpec, writer);
  const variant = (of: string, ID: string, change: Partial<ReturnType<typeof rowOf>>) =>
    add({ ...rowOf(of), ...change, ID });
  const CD = Number(((spec.rest ?? 0) * 0.65).toFixed(1));
  variant(mighty, `${mighty}_${swift}`, { CD });
  variant(id, swift, { ...offered('swift', id), CD });
  Object.assign(rowOf(mighty), offered('mighty', id));
  return id;
}

/** Writes the career skills of one kind; each says only what it does not share with the others. */
export const careerSkills =
  <Shared extends Partial<Spec>>(shared: Shared) =>
  (id: string, own: Omit<Spec, keyof Shared> & Partial<Spec>): string =>
    careerSkill(id, { ...shared, ...own } as Spec);

const rowOf = (id: string) => Skill.get(id)!;
const offered = (kind: 'mighty' | 'swift', of: string) => ({
  Name: `upgrade_${kind}_${of}_Name`,
  Desc: `upgrade_${kind}_Desc`,
  Weight: 8,
  MaxLevel: 1,
  Unlock: [of],
});
