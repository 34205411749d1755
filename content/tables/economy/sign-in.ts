/** What each of the seven days brings who signs in. Pictures and numbers, and the way to a hero, follow from it. */
import { KnownItem } from '../../../src/data/config/known-items';
import { SignConfig } from '../../../src/data/config/rewards';
import { heroIds } from '../../model/names';
import { asset, count, ref, text } from '../cell';
import { table } from '../table';

export const signIn: readonly [item: number, count: number][] = [
  [KnownItem.Diamonds, 100],
  [21109, 1],
  [31005, 1],
  [21111, 1],
  [31007, 1],
  [KnownItem.Diamonds, 300],
  [21115, 1],
];

/** The hero whom an item brings: 21109 lets the player have hero 109, 22109 gives him at once. */
export const heroIn = (item = 0): number | undefined =>
  heroIds.find((id) => item === 21000 + id || item === 22000 + id);

const Sign = table(
  'SignConfig',
  SignConfig,
  {
    Items: ref('ItemConfig'),
    Nums: count,
    Icon: asset('picture', 'Lobby/*'),
    Audit_Icon: asset('picture', 'Lobby/*'),
    Tips: text,
    SignedIcon: asset('picture', 'Lobby/*'),
    Audit_SignedIcon: asset('picture', 'Lobby/*'),
    SignedTips: text,
    RewardIcon: asset('picture', 'Sign/*'),
  },
  [['Items', 'Nums']],
);
/** The lobby shows the hero of the day, and on the evening before, the hero of tomorrow. */
signIn.forEach(([item, many], at) => {
  const [hero, next] = [heroIn(item), heroIn(signIn[at + 1]?.[0])];
  const picture = (id?: number) => (id ? `sign_${id}` : 'null');
  Sign.add({
    ID: at + 1,
    Items: [item],
    Nums: [many],
    Icon: picture(hero),
    Audit_Icon: picture(hero),
    Tips: hero ? 'sign_tips_today' : 'null',
    SignedIcon: picture(next),
    Audit_SignedIcon: picture(next),
    SignedTips: next ? 'sign_tips_tomorrow' : 'null',
    RewardIcon: `image_day${at + 1}`,
  });
});
