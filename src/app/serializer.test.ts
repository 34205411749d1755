/*
 * Checks how parsed JSON becomes class instances. Decorators register the fields of small record
 * classes, and `deserialize` fills a new instance from object literals. Defaults such as 'start'
 * and 100 are unlike the values in the JSON, so a field that was left alone can be told from one
 * that was read. Later cases cover a round trip through `toJson`, a table of fields shared through
 * inheritance, and registrations that the type checker must refuse.
 */
import { describe, expect, test } from 'vitest';
import { LogicData } from './logic-data';
import { deserialize, JsonProperty, Serializable } from './serializer';
import { Dictionary } from './utils/dictionary';

@Serializable()
class Slot extends LogicData {
  @JsonProperty() level = 1;
}

@Serializable()
class Bag extends LogicData {
  @JsonProperty() plain: unknown = 'start';
  @JsonProperty({ type: Number }) typed = 100;
  @JsonProperty('short') renamed = '';
  /**
   * One type covers both shapes: an array in the JSON is built element by element, anything else
   * as a single record.
   */
  @JsonProperty({ type: Slot }) slot: Slot | Slot[] | null = null;
  @JsonProperty({ type: { category: 'Array', subType: Slot } }) slots: Slot[] = [];
  /**
   * Read from a list of [key, value] pairs, not from an object, whose keys would all be strings.
   */
  @JsonProperty({ type: { category: 'Dictionary', subType: Slot } }) byId = new Dictionary<number, Slot>();
  unread = 'start';
}

describe('a field is read', () => {
  // With a type a value must be truthy to be taken, so 0 leaves 100 in place. Without one only
  // null and undefined are passed over. A typed primitive isn't converted either: '7' stays a
  // string.
  test.each<[string, object, object]>([
    ['plain 0', { plain: 0 }, { plain: 0 }],
    ['plain empty text', { plain: '' }, { plain: '' }],
    ['plain false', { plain: false }, { plain: false }],
    ['plain null', { plain: null }, { plain: 'start' }],
    ['missing', {}, { plain: 'start', typed: 100 }],
    ['typed 0', { typed: 0 }, { typed: 100 }],
    ['typed 7', { typed: 7 }, { typed: 7 }],
    ['typed, but another kind', { typed: '7' }, { typed: '7' }],
    ['under another name', { short: 'x', renamed: 'y' }, { renamed: 'x' }],
    ['not registered', { unread: 'x' }, { unread: 'start' }],
  ])('%s', (_, json, fields) => {
    expect(deserialize(json, Bag)).toMatchObject(fields);
  });

  test('as records: one, a list, a map with keys of their own kind', () => {
    const one = deserialize({ slot: { level: 2 } }, Bag).slot;
    expect(one).toBeInstanceOf(Slot);
    const bag = deserialize(
      {
        slot: [{}, { level: 3 }],
        slots: [{ level: 4 }],
        byId: [
          [3, { level: 5 }],
          [1, {}],
        ],
      },
      Bag,
    );
    expect(bag.slot).toMatchObject([{ level: 1 }, { level: 3 }]);
    expect(bag.slots[0]).toBeInstanceOf(Slot);
    // The order is that of the pairs in the JSON, not sorted, and the keys are still numbers.
    expect(bag.byId.keyList).toEqual([3, 1]);
    expect(bag.byId.get(3)?.level).toBe(5);
  });
});

test('a record survives writing and reading', () => {
  const bag = new Bag();
  bag.byId.set(7, deserialize({ level: 9 }, Slot));
  expect(deserialize(JSON.parse(bag.toJson()), Bag).toJson()).toBe(bag.toJson());
});

describe('classes of one family', () => {
  @Serializable()
  class Base extends LogicData {
    /**
     * `Base` registers first and so owns the table. `Hero` and `Item` find it through their
     * prototype chain and add their fields to it, instead of starting tables of their own.
     */
    @JsonProperty() unique = '';
  }
  @Serializable()
  class Hero extends Base {
    @JsonProperty() stars = 0;
  }
  @Serializable()
  class Item extends Base {
    @JsonProperty() count = 0;
  }
  // Inherits the table but not the mark, so `deserialize` returns a new instance with its
  // defaults.
  class Unmarked extends Item {}

  test('read the fields of all', () => {
    // `Item` declares no `stars`, yet receives it, because the shared table also lists the field
    // of `Hero`.
    expect(deserialize({ unique: 'u', count: 2, stars: 3 }, Item)).toMatchObject({
      unique: 'u',
      count: 2,
      stars: 3,
    });
    expect(deserialize({ stars: 3 }, Hero).stars).toBe(3);
  });

  test('need a mark each', () => {
    expect(deserialize({ count: 2 }, Unmarked).count).toBe(0);
  });
});

// The proof lies in type checking, as vitest runs the code without it: an expected error that
// doesn't occur is itself reported. The assertion at the end only gives the test something to run.
test('a registration that does not fit its field is a compile error', () => {
  class Wrong {
    // @ts-expect-error a text can't hold a number
    @JsonProperty({ type: Number }) text = '';
    // @ts-expect-error a slot is no dictionary
    @JsonProperty({ type: { category: 'Dictionary', subType: Slot } }) slot = new Slot();
    // @ts-expect-error the slots would come back without their methods
    @JsonProperty() slots: Slot[] = [];
    // @ts-expect-error a dictionary would come back as a list
    @JsonProperty() byId = new Dictionary<number, number>();
    /**
     * Needs no type: objects that hold only plain values lose nothing when taken as parsed.
     */
    @JsonProperty() sizes: { width: number }[] = [];
  }
  expect(new Wrong().text).toBe('');
});
