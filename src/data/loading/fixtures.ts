import { GetRandomInList } from '../../app/utils/random';
import { engine } from '../../engine';

/** Damages a text at a place that chance picks. */
const damages: ((text: string) => string)[] = [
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

function withOneValue(text: string, pattern: RegExp, value: string): string {
  const places = [...text.matchAll(pattern)];
  const place = places[Math.floor(engine.random.next() * places.length)];
  return place ? text.slice(0, place.index) + value + text.slice(place.index + place[0].length) : text;
}

/** For tests: the texts of a device, of which one is damaged. Each number damages another one in another way. */
export function damagedSave(sound: Readonly<Record<string, string>>, number: number) {
  const keys = Object.keys(sound);
  const key = keys[number % keys.length]!;
  const damage = damages[Math.floor(number / keys.length) % damages.length]!;
  const text = damage(sound[key]!);
  return { key, text, texts: { ...sound, [key]: text } };
}
