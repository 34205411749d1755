import { GetRandomInList } from '../../app/utils/random';
import { engine } from '../../engine';

type Damage = (text: string) => string;

/** Damages that can be told from sound texts, each at a place that chance picks. */
export const plainDamages: readonly Damage[] = [
  (text) => text.slice(0, engine.random.next() * text.length),
  (text) => withOneValue(text, /"[^"]+"(?=:)/g, '"gone"'),
  (text) => withOneValue(text, /(?<=":)[^,}\]]+/g, '9e300'),
  (text) => withOneValue(text, /(?<=":)[^,}\]]+/g, '7.5'),
  (text) => withOneValue(text, /(?<=":)[^,}\]]+/g, '-1'),
  (text) => withOneValue(text, /(?<=":)[^,}\]]+/g, '"text"'),
  (text) => withOneValue(text, /(?<=":)(\[|\{|[^,}\]]+)/g, 'null'),
  (text) => withOneValue(text, /(?<=[[,:])\{[^{}]*\}/g, '-1'),
  () => GetRandomInList(['', '{}', '[]', 'null', '7', '""'])!,
];

const changeDigit: Damage = (text) => withOneValue(text, /\d/g, `${Math.floor(engine.random.next() * 10)}`);
const damages: readonly Damage[] = [...plainDamages, changeDigit];

function withOneValue(text: string, pattern: RegExp, value: string): string {
  const places = [...text.matchAll(pattern)];
  const place = places[Math.floor(engine.random.next() * places.length)];
  return place ? text.slice(0, place.index) + value + text.slice(place.index + place[0].length) : text;
}

/** For tests: the texts of a device, of which one is damaged: by each number another one, in another way or place. */
export function damagedSave(sound: Readonly<Record<string, string>>, number: number, ways = damages) {
  engine.random.seed(number);
  const keys = Object.keys(sound);
  const key = keys[number % keys.length]!;
  const damage = ways[(number + Math.floor(number / keys.length)) % ways.length]!;
  const text = damage(sound[key]!);
  return { key, text, texts: { ...sound, [key]: text } };
}
