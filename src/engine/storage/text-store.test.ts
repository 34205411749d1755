/*
 * Checks TextStore against a fake browser storage whose texts can be read and altered behind the
 * store's back. Comparing the store's answers with what lies on storage shows which texts were
 * refused and live on in memory. Some tests swap the storage's methods to limit the total room or
 * to cut off writing halfway; another opens two stores on one storage, like two pages of the game.
 */
import { expect, test } from 'vitest';
import { TextStore } from './text-store';

const pageKey = 'ghost-arena.page';

/** A browser's storage with room for so many signs. */
function storageFor(room: number) {
  const texts = new Map<string, string>();
  return {
    texts,
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, text: string) => {
      // The limit holds for each text alone, not for their sum. It throws before anything changes,
      // so the old text stays.
      if (text.length > room) throw new DOMException('full', 'QuotaExceededError');
      texts.set(key, text);
    },
    removeItem: (key: string) => void texts.delete(key),
    clear: () => texts.clear(),
  };
}

test('texts are on storage as soon as they are set, absent differs from empty', () => {
  const storage = storageFor(100);
  const store = new TextStore(() => storage);
  store.set('user_info', '');
  expect(storage.texts.get('user_info')).toBe('');
  expect([store.get('user_info'), store.get('rank')]).toEqual(['', null]);
  store.clear();
  expect(store.get('user_info')).toBeNull();
});

test('a full storage keeps its old text, the game goes on with the new one', () => {
  const storage = storageFor(3);
  const store = new TextStore(() => storage);
  store.set('coins', '1');
  store.set('coins', '1000');
  expect([store.get('coins'), storage.texts.get('coins')]).toEqual(['1000', '1']);
  store.set('coins', '200');
  expect([store.get('coins'), storage.texts.get('coins')]).toEqual(['200', '200']);
  store.set('coins', '1000');
  store.remove('coins');
  expect(store.get('coins')).toBeNull();
  storage.texts.set(pageKey, 'an earlier one');
  // The new page's mark is too long for this storage, so the store takes the one it finds there as
  // its own.
  expect(new TextStore(() => storage).isOutdated).toBe(false);
});

test('a full storage never takes a price without its goods', () => {
  const storage = storageFor(100);
  const { setItem } = storage;
  storage.setItem = (key, text) => {
    // The text under the same key is left out because the new one replaces it; the page's mark
    // takes no room here.
    const others = [...storage.texts].filter(([other]) => other !== key && other !== pageKey);
    const size = others.reduce((sum, [, other]) => sum + other.length, text.length);
    if (size > 20 && key !== pageKey) throw new DOMException('full', 'QuotaExceededError');
    setItem(key, text);
  };
  const onStorage = () => [storage.texts.get('coins'), storage.texts.get('items')];
  const store = new TextStore(() => storage);
  store.set('coins', '1000');
  store.set('items', 'a sword');
  const buy = (items: string) =>
    store.setAll(
      new Map([
        ['coins', '5'],
        ['items', items],
      ]),
    );
  // The price fits at first (1 + 7 signs), but the 25 signs of goods don't, so the old price is
  // put back.
  buy('a sword, a bow and an axe');
  expect([store.get('coins'), store.get('items')]).toEqual(['5', 'a sword, a bow and an axe']);
  expect([...onStorage(), store.trouble]).toEqual(['1000', 'a sword', 'full']);
  store.set('coins', '6'); // would fit, but belongs to the goods that don't
  expect(onStorage()).toEqual(['1000', 'a sword']);
  // 1 + 17 signs fit into 20. The note that would hold both texts doesn't, so they are written
  // without it.
  buy('a sword and a bow');
  expect([...onStorage(), store.trouble]).toEqual(['5', 'a sword and a bow', null]);
});

test('a forbidden storage is replaced by memory', () => {
  const store = new TextStore(() => {
    throw new DOMException('no', 'SecurityError');
  });
  store.set('Music', '1');
  // Even asking for the page's mark fails here; a full storage would still answer, if only with
  // null.
  expect([store.get('Music'), store.trouble]).toEqual(['1', 'forbidden']);
  store.clear();
  expect(store.get('Music')).toBeNull();
});

test('a page behind a newer one writes nothing over its texts', () => {
  const storage = storageFor(100);
  const [old, young] = [new TextStore(() => storage), new TextStore(() => storage)];
  young.set('coins', '500');
  old.set('coins', '20');
  expect([old.isOutdated, young.isOutdated]).toEqual([true, false]);
  expect([old.get('coins'), storage.texts.get('coins')]).toEqual(['20', '500']);
  // Clearing wipes the page's mark too, so young sets its own again; otherwise old would count as
  // current and write its 20.
  young.clear();
  old.set('coins', '20');
  expect(young.get('coins')).toBeNull();
});

test('texts that are written together are all there or none, whenever the game is closed', () => {
  const found = [0, 1, 2, 3, 4, 5].map((writes) => {
    const storage = storageFor(100);
    const store = new TextStore(() => storage);
    const whileOpen = { ...storage };
    let left = writes;
    storage.setItem = (key, text) => {
      // Calls beyond the count vanish without an error, as if the game had been closed there. The
      // store makes four: the note, claimed, owed, and the removal of the note.
      if (left-- > 0) whileOpen.setItem(key, text);
    };
    storage.removeItem = (key) => {
      if (left-- > 0) whileOpen.removeItem(key);
    };
    store.setAll(
      new Map([
        ['claimed', 'yes'],
        ['owed', 'a sword'],
      ]),
    );
    Object.assign(storage, whileOpen);
    const next = new TextStore(() => storage);
    return [next.get('claimed'), next.get('owed'), next.get('ghost-arena.together')];
  });
  const nothing = [null, null, null];
  const all = ['yes', 'a sword', null];
  // Both texts are lost only when nothing was written; from the first write on, the note lets the
  // next store complete them.
  expect(found).toEqual([nothing, all, all, all, all, all]);
});

test.each([
  ['an older version, which stops writing', '0.25', ['5', 'a sword', '', null]],
  [
    'another game, which is left alone',
    'start',
    [null, null, 'start', '[["coins","5"],["items","a sword"]]'],
  ],
])('the storage may hold marks of %s', (_, page, left) => {
  const storage = storageFor(100);
  // A number between 0 and 1 counts as an older page's mark, so 0.25 is taken over, while start is
  // no number and everything stays.
  storage.texts.set('page', page);
  storage.texts.set('together', '[["coins","5"],["items","a sword"]]');
  const store = new TextStore(() => storage);
  expect(['coins', 'items', 'page', 'together'].map((key) => store.get(key))).toEqual(left);
  storage.texts.set('page', 'another');
  expect(store.isOutdated).toBe(false);
});
