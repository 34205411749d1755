/*
 * Describes the windows that offer a fallen or late player another chance, for a video or for
 * diamonds. Three of them are popups built by one helper, two of these through a further one that
 * fixes nearly everything but the guest, the words and the picture. The boss fight has a low panel
 * instead, which leaves the view above it free. Its parts, such as the clock and the revive
 * caption, are shared with the popups.
 */
import type { NodeDesc, SceneDesc } from '../../src/engine/ui/description';
import {
  box,
  button,
  caption,
  figure,
  friend,
  image,
  label,
  type Props,
  paint,
  popup,
  rays,
  scenes,
  type Title,
  titleRibbon,
  videoButton,
  whole,
  wholeStage,
  words,
} from './kit';

/**
 * Most insets are worked out from this, but the guests' x of 165 is not: it centres a figure of
 * 290, as 165 + 145 = 310 is half of 620. A new width needs a new x there.
 */
const width = 620;

interface Offer {
  /**
   * Has to suit the children, which are placed from the top. The last button lies 144 above the
   * lower edge in both uses: 690 - 546 and 640 - 500.
   */
  height: number;
  /** Who floats over the window's edge. */
  guest: NodeDesc;
  /** Field of the title. */
  title: string;
}

/** A window that offers a second chance; whoever needs it looks over its edge. */
const offer = ({ height, guest, title }: Offer, ...children: NodeDesc[]): SceneDesc =>
  popup(
    { width, height, behind: [rays(640, width / 2, -40, { alpha: 0.7 }), guest] },
    titleRibbon({ text: '', var: title }, { y: -44, width: 700 }, '_red'),
    ...children,
  );

/**
 * From -240 with a height of 290 it reaches 50 below the window's upper edge. The halo comes
 * second, to lie over the friend's head.
 */
const soul = box(
  { x: 165, y: -240, width: 290, height: 290, touch: 'off' },
  friend('cry', 290),
  image('Revive/halo.png', { centerX: 2, y: -34, width: 150, height: 51 }),
);

/**
 * The extra props come last and so win over the defaults; that is how one line gets its colour and
 * another its text key.
 */
const line = (name: string, y: number, props: Props = {}) =>
  words('', { var: name, x: 50, y, width: width - 100, height: 46, size: 30, align: 'center', ...props });

/** Seconds that run out, large enough to be seen from the corner of the eye. */
const countdown = (place: Props) =>
  box(
    { ...place, width: 190, height: 190, touch: 'off' },
    image('Revive/clock.png', whole),
    label('10', { var: 'text_time', centerX: 0, y: 46, width: 130, height: 100, size: 84 }),
  );

/**
 * The caption's own values follow the size and may replace it. They can also bring a field name,
 * as 'text_btn' does where the text starts empty.
 */
const video = (name: string, y: number, says: Title) =>
  videoButton({ var: name, centerX: 0, y, width: 420, height: 120 }, { size: 46, ...says });
const revive = { textKey: 'Revive_revive' };

const giveUp = (y: number, textKey: string) =>
  button('violet', { var: 'btn_continue', centerX: 0, y, width: 280 }, caption({ textKey, size: 32 }));

/** What a video brings, on a card of its own. */
const present = (sign: string) => [
  image('Texture/well.png', { x: 48, y: 150, width: width - 96, height: 176, touch: 'off' }),
  image(`Texture/SkillIcon/${sign}.png`, { x: 72, y: 172, width: 132, height: 132, touch: 'off' }),
  words('', { var: 'text_skillName', x: 224, y: 184, width: 326, height: 106, size: 38, wrap: true }),
];

const place = { x: 165, y: -262 };
/**
 * The sign is the file name of a skill picture. That picture ends at 72 + 132 = 204 and the name
 * starts at 224, wrapping within the card. The card ends at 326, before the video button at 356.
 */
const nameless = (guest: NodeDesc, textKey: string, sign: string): SceneDesc =>
  offer(
    {
      height: 640,
      title: 'text_tips',
      guest,
    },
    words({ textKey, x: 50, y: 92, width: width - 100, height: 46, size: 28, align: 'center' }),
    ...present(sign),
    video('btn_ad', 356, { text: '', var: 'text_btn' }),
    giveUp(500, 'Revive_giveUp'),
  );

/** Keys to the right of the clock. */
const beside = { x: 246, width: 410, height: 112 };

/** Lies over the pads, which nobody needs now: above it he sees how the others fight on. */
const besideFight = (...children: NodeDesc[]): SceneDesc => ({
  kind: 'view',
  ...wholeStage,
  children: [
    image('Texture/dark.png', { ...whole, touch: 'on', alpha: 0.35 }),
    box(
      { centerX: 0, bottom: 120, width: 690, height: 366 },
      box(
        { x: 24, y: -172, width: 190, height: 190, touch: 'off' },
        friend('cry', 190),
        image('Revive/halo.png', { centerX: 2, y: -22, width: 98, height: 33 }),
      ),
      image('Texture/panel_cream.png', { ...whole, touch: 'on' }),
      titleRibbon({ text: '', var: 'text_tip' }, { y: -44, width: 610 }, '_red'),
      ...children,
    ),
  ],
});

/**
 * In the boss fight both video buttons lie on the same spot, so showing the two together would
 * leave the first covered. The clock ends at 34 + 190 = 224, clear of the keys at 246. The diamond
 * key starts at 228, 20 below the videos, which end at 96 + 112 = 208.
 */
export default scenes('Revive', {
  Revive: offer(
    { height: 690, title: 'text_tip', guest: soul },
    line('text_kill', 84, { color: paint.bad }),
    countdown({ centerX: 0, y: 140 }),
    line('text_tip2', 340, { textKey: 'Revive_reviveFast' }),
    video('btn_ad', 402, revive),
    giveUp(546, 'Revive_giveUp'),
  ),

  // Only one of the two videos is offered at a time.
  BossRevive: besideFight(
    words({
      textKey: 'BossRevive_words',
      x: 40,
      y: 52,
      width: 610,
      height: 46,
      size: 30,
      align: 'center',
    }),
    countdown({ x: 34, y: 120 }),
    videoButton({ var: 'btn_ad', ...beside, y: 96 }, { size: 46, ...revive }),
    videoButton({ var: 'btn_screenViderAd', ...beside, y: 96 }, { size: 46, ...revive }),
    button(
      'blue',
      { var: 'btn_diamend', ...beside, y: 228 },
      image('Texture/gem.png', { x: 67, centerY: -7, width: 60, height: 60, touch: 'off' }),
      caption('x100', { var: 'text_diamend', left: 133, right: 42, size: 46 }),
    ),
  ),

  GhostKingAddTime: nameless(figure('GhostKing', 290, place), 'GhostKingAddTime_words', '60'),
  GhostMiniRevive: nameless(friend('caught', 290, place), 'GhostMiniRevive_words', '40004'),
});
