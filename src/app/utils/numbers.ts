import { Constants } from '../constants';
import { EMath } from './e-math';

/** Thousands with one decimal: 1500 is 1.5. */
export function CountNum(num: number): string {
  return num > 1000 ? (num / 1000).toFixed(1) : String(num);
}

/** The Chinese numeral of a digit from 1 to 9; zero for anything else. */
export function ConvertAtoC(a: number): string {
  return Constants.GetChineseNum(a) ?? '零';
}

/** The angle from `b` to `a`: above -180, up to 180. */
export function getDiferenceAng(a: number, b: number): number {
  return EMath.DeltaAngle(b, a);
}
