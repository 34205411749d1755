/*
 * Checks that nodes show the text of their key and follow a change of language. Each test gets a
 * fresh `Words` as the current language, whose prefix makes visible which language a text was
 * rendered in. A mediator renders on construction and on `setData`, but hears of a new language
 * only between `doInit` and `doStop`.
 */
import { beforeEach, expect, test } from 'vitest';
import { HtmlLabel, ImageNode, Label } from '../engine/ui';
import { BaseSystem } from './base-system';
import { language } from './language';
import { LogicData } from './logic-data';
import { notice } from './notice';
import { TextMediator } from './text-mediator';

class Words extends LogicData {
  prefix = 'zh';
  /**
   * An empty key gives an empty text, without a prefix.
   */
  GetString(key: string) {
    return key && `${this.prefix}:${key}`;
  }
  switchTo(prefix: string) {
    // Set before the notice, since listeners read the prefix when they render again.
    this.prefix = prefix;
    this.changeProperty(notice('LanguageChange'));
    this.commit();
  }
}

let words: Words;
beforeEach(() => {
  words = new Words();
  language.current = words;
});

test('a text follows the language while its screen is there', async () => {
  const [label, html, image] = [new Label(), new HtmlLabel(), new ImageNode()];
  const system = new BaseSystem();
  // Covers both ways to fill a node: the labels take the text in `text`, the image in `skin`.
  for (const node of [label, html, image]) TextMediator.CreateUnChangeTextAndAdd(node, 'lv', system);
  const shown = () => [label.text, html.text, image.skin];
  expect(shown()).toEqual(Array(3).fill('zh:lv'));
  // Nothing listens before `doInit`, so this switch leaves the first text standing.
  words.switchTo('early');
  expect(shown()).toEqual(Array(3).fill('zh:lv'));
  await system.doInit();
  words.switchTo('en');
  expect(shown()).toEqual(Array(3).fill('en:lv'));
  await system.doStop();
  words.switchTo('late');
  expect(shown()).toEqual(Array(3).fill('en:lv'));
});

test('a handler renders once there is data, and again in another language', async () => {
  const label = new Label();
  // Without data the handler is skipped and the plain text of the key is shown.
  const text = new TextMediator(label, 'lv', (node, key, level: number) => {
    node.text = `${words.GetString(key)} ${level}`;
  });
  expect(label.text).toBe('zh:lv');
  text.setData(5);
  expect(label.text).toBe('zh:lv 5');
  await text.doInit();
  words.switchTo('en');
  expect(label.text).toBe('en:lv 5');
});

test('a key can be chosen later', () => {
  const label = new Label();
  // The mediator's own key is empty; the handler takes the key from the data instead.
  const text = TextMediator.CreateChangeKeyText(label);
  expect(label.text).toBe('');
  text.setData('gem');
  expect(label.text).toBe('zh:gem');
});
