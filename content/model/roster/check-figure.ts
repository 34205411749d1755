/** Finds what is misspelt in a row of the roster: the kit would build a hero without a mouth. */
import { findAlike, report } from '../../faults';
import { looks, mouths } from '../face';
import { capes } from '../kit/capes';
import { extras } from '../kit/extras';
import { hair } from '../kit/hair';
import { hats } from '../kit/hats';
import { heads } from '../kit/heads';
import { outfits } from '../kit/outfits';
import type { Figure } from './figure';

/**
 * Pairs the parts that the figure names with the names of their kit tables, and looks up each
 * pair. Colours are gathered apart from that. All faults go to `report` in one list, marked with
 * the figure's id, so that one run shows everything wrong with a row.
 */
export function checkFigure(figure: Figure): void {
  const { face, extras: more = [] } = figure;
  const worn: [what: string, names: readonly string[], name?: string][] = [
    ['look', looks, face.look],
    ['mouth', mouths, face.mouth],
    ['head', Object.keys(heads), figure.head],
    ['outfit', Object.keys(outfits), figure.outfit],
    ['hair', Object.keys(hair), figure.hair?.[0]],
    ['hat', Object.keys(hats), figure.hat?.[0]],
    ['cape', Object.keys(capes), figure.cape?.[0]],
    ...more.map(([name]): [string, string[], string] => ['extra', Object.keys(extras), name]),
  ];
  // What a figure leaves out has no name here and passes: a bald head is no fault.
  const unknown = worn.filter(([, names, name]) => name && !names.includes(name));
  // The text of the whole figure is searched, so colours are found at any depth, such as in
  // `cloth` or in `face`.
  const colours = [...JSON.stringify(figure).matchAll(/"(#[^"]*)"/g)].map(([, colour]) => colour!);
  report(
    [
      ...unknown.map(([what, names, name]) => `there is no ${what} "${name}": ${findAlike(name!, names)}`),
      ...colours
        .filter((colour) => !/^#[0-9a-f]{6}$/i.test(colour))
        .map((colour) => `"${colour}" is no colour: behind the # stand six of 0 to 9 and a to f`),
    ].map((fault) => `content/model/roster: ${figure.id}: ${fault}`),
  );
}
