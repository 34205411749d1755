import { expect, test } from 'vitest';
import { readMarkup } from './markup';
import { plainStyle } from './measure';

test.each([
  [
    'plain',
    'a < b',
    [
      ['a ', {}],
      ['<', {}],
      [' b', {}],
    ],
  ],
  [
    'span',
    "<span style='color:#f00; font-size:30px'>a</span>b",
    [
      ['a', { color: '#f00', size: 30 }],
      ['b', {}],
    ],
  ],
  [
    'nested',
    '<font color="red" size=20>a<b>b</b></font>',
    [
      ['a', { color: 'red', size: 20 }],
      ['b', { color: 'red', size: 20, bold: true }],
    ],
  ],
  [
    'break',
    'a<br/>b',
    [
      ['a', {}],
      ['\n', {}],
      ['b', {}],
    ],
  ],
  [
    'unknown tags',
    '<script src="x">a</script><i>b',
    [
      ['a', {}],
      ['b', { italic: true }],
    ],
  ],
  ['signs', '&lt;b&gt; &amp;amp;', [['<b> &amp;', {}]]],
] as const)('%s', (_, markup, expected) => {
  const runs = readMarkup(markup, plainStyle);
  expect(runs).toEqual(expected.map(([text, style]) => ({ text, style: { ...plainStyle, ...style } })));
});
