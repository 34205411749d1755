import { expect, test } from 'vitest';
import { layoutText } from './layout';
import { plainStyle } from './measure';

// without a browser a Chinese sign is 10 wide here, any other 5
const style = { ...plainStyle, size: 10 };
const linesOf = (text: string, width?: number) =>
  layoutText([{ text, style }], width).lines.map((line) => line.pieces.map((piece) => piece.text).join(''));

test.each([
  ['between words', 'one two three', 40, ['one two ', 'three']],
  ['between Chinese signs, but no line begins with a comma', '幽灵来了，快跑', 40, ['幽灵来', '了，快跑']],
  ['inside a word only when it is too long for a line', 'ab abcdefghijkl', 40, ['ab abcde', 'fghijkl']],
  ['at no non-breaking space', 'ab Lv\u00a02 第二\u00a0夜', 30, ['ab ', 'Lv\u00a02 ', '第', '二\u00a0夜']],
  ['where the text says so', 'a\n\nb', 40, ['a', '', 'b']],
  ['nowhere without a width', 'one two three', undefined, ['one two three']],
])('breaks %s', (_, text, width, expected) => {
  expect(linesOf(text, width)).toEqual(expected);
});
