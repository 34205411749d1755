// How a command ends that can't do its work: with one sentence that says what to do.
import { parseArgs } from 'node:util';

/**
 * @param {string} sentence
 * @returns {never}
 */
export function giveUp(sentence) {
  console.error(`\n${sentence}`);
  process.exit(1);
}

/**
 * What was written behind a command.
 * @template {import('node:util').ParseArgsConfig} Options
 * @param {Options} options
 */
export function readOptions(options) {
  try {
    return parseArgs(options);
  } catch (error) {
    const known = Object.keys(options.options ?? {}).map((name) => `--${name}`);
    return giveUp(`${error.message.split('. ')[0]}. There are ${known.join(', ')}.`);
  }
}

/** What machines refuse, in the words of Node, which npm and other tools repeat; and what helps. */
const cures = [
  [/no space left|quota exceeded/, () => 'The disk is full: make room, then try again.'],
  [
    /listen E|No available ports/,
    () => 'This port is taken, forbidden or none at all: choose another one, as in PORT=8080 npm start.',
  ],
  [
    /(?:EACCES|EPERM|EROFS): .*?'(.+?)'/,
    (path) => `Nothing may be written to ${path}: make it yours, or copy the game to a folder of your own.`,
  ],
];

/**
 * Answers nothing if it is no fault of the machine.
 * @param {string} text an error, or all that a program wrote
 * @returns {string | undefined}
 */
export function findCure(text) {
  for (const [refusal, cure] of cures) {
    const found = text.match(refusal);
    if (found) return cure(found[1]);
  }
}
