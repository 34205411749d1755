import type { NodeDesc, SceneDesc } from '../../src/engine/ui/description';
import {
  adOrTicket,
  box,
  button,
  caption,
  friend,
  image,
  jumpingTitle,
  label,
  middle,
  type Props,
  paint,
  part,
  popIn,
  pulse,
  rays,
  scenes,
  timeline,
  track,
  whole,
  wholeStage,
} from './kit';

const places = [0, 1, 2] as const;
const card = { width: 220, height: 256, step: 238 };

/** The fight waits in the dark behind the cards. Few things stand `lower`, in the middle. */
const dusk = (animations: SceneDesc['animations'], lower: number, ...children: NodeDesc[]): SceneDesc => ({
  ...part(
    wholeStage,
    image('Texture/image_blackBg.png', { ...whole, touch: 'on' }),
    box({ centerX: 0, centerY: lower - 10, width: 750, height: 1000, touch: 'through' }, ...children),
  ),
  ...(animations && { animations }),
});

/** Cards stand side by side; each can jump on its own middle. */
const cardBox = (index: number, y: number, height: number, ...children: NodeDesc[]): NodeDesc =>
  box(
    {
      name: `card${index}`,
      ...middle,
      x: 375 + (index - 1) * card.step,
      y: y + height / 2,
      width: card.width,
      height,
      touch: 'through',
    },
    ...children,
  );

const sheet = (props: Props = {}) =>
  image('SelectSkill/card.png', { width: card.width, height: card.height, touch: 'off', ...props });

/** Where a card shows its icon, and its name below. */
const iconPlace = { x: 37, y: 26, width: 146, height: 146 };
const namePlace = { x: 14, y: 182, width: card.width - 28, height: 50, size: 32 };

/** The whole card takes the touch for its icon. */
const skillIcon = (index: number, ...children: NodeDesc[]) =>
  image(
    'Texture/SkillIcon/1.png',
    { var: `skill_icon_${index}`, ...iconPlace, touch: 'on' },
    box({ x: -37, y: -26, width: card.width, height: card.height, touch: 'on' }),
    ...children,
  );

const skillName = (index: number) => label('', { var: `text_name_${index}`, ...namePlace, touch: 'off' });

const cardsArrive = places.flatMap((index) => popIn(`card${index}`, 160 + index * 110));

/** A ghost gives advice. */
const advice = box(
  { x: 0, y: 110, width: 750, height: 190, touch: 'off' },
  friend('point', 190, { name: 'ghost', x: 34, y: 0 }),
  image(
    'Texture/panel_cream.png',
    { name: 'bubble', ...middle, x: 454, y: 91, width: 500, height: 126 },
    label('', {
      var: 'tip_txt',
      left: 28,
      right: 28,
      top: 16,
      bottom: 24,
      size: 30,
      color: paint.paper,
      stroke: 0,
      wrap: true,
    }),
  ),
);

const takeAll = (name: string, colour: 'yellow' | 'green', textKey: string, icon: NodeDesc) =>
  button(
    colour,
    { var: name, width: 470, height: 124, touch: 'on' },
    icon,
    caption({ textKey, left: 146, right: 47, size: 44 }),
  );
const sign = { x: 75, centerY: -7, width: 66, height: 66, touch: 'off' } as const;

export default scenes('SelectSkill', {
  SelectSkill: dusk(
    [
      timeline(
        'ani1',
        ...popIn('title'),
        track('ghost', 'x', [0, -190], [100, -190], [420, 46, 'quadOut'], [520, 34, 'quadInOut']),
        ...popIn('bubble', 300),
        ...cardsArrive,
        ...popIn('all', 560),
      ),
      timeline(
        'tips',
        track('hand', 'x', [0, 150], [420, 128, 'sineInOut'], [840, 150, 'sineInOut']),
        track('hand', 'y', [0, 480], [420, 456, 'sineInOut'], [840, 480, 'sineInOut']),
      ),
    ],
    0,
    jumpingTitle(56, 520, { textKey: 'SelectSkill_title' }),
    advice,
    ...places.map((index) =>
      cardBox(
        index,
        330,
        card.height,
        sheet(),
        skillIcon(index),
        skillName(index),
        ...(index === 0
          ? [
              image('SelectSkill/pick.png', {
                var: 'recommand',
                left: -9,
                right: -9,
                top: -9,
                bottom: -5,
                touch: 'off',
              }),
              image(
                'SelectSkill/recommand.png',
                { var: 'recIcon', x: -22, y: -56, width: 72, height: 72, touch: 'off' },
                image(
                  'SelectSkill/tag.png',
                  { x: 58, y: 9, width: 172, height: 54 },
                  label({
                    textKey: 'SelectSkill_recommended',
                    left: 12,
                    right: 12,
                    top: 2,
                    height: 44,
                    size: 28,
                  }),
                ),
              ),
            ]
          : []),
        label('', {
          var: `desc_${index}`,
          x: -4,
          y: card.height + 12,
          width: card.width + 8,
          height: 146,
          size: 24,
          valign: 'top',
          wrap: true,
          touch: 'off',
        }),
      ),
    ),
    image('SelectSkill/hand.png', {
      var: 'hand',
      x: 150,
      y: 480,
      width: 104,
      height: 104,
      touch: 'off',
      visible: false,
    }),
    box(
      { name: 'all', ...middle, x: 375, y: 846, width: 470, height: 220, touch: 'through' },
      image('Texture/glow.png', { x: -70, y: 0, width: 610, height: 260, alpha: 0.5, touch: 'off' }),
      label({
        textKey: 'SelectSkill_all',
        x: 0,
        y: 8,
        width: 470,
        height: 50,
        size: 34,
        touch: 'off',
      }),
      box(
        { y: 82, width: 470, height: 124, touch: 'through' },
        takeAll('btn_free', 'green', 'SelectSkill_free', image('Texture/star.png', sign)),
        takeAll('btn_tick', 'yellow', 'SelectSkill_ticket', image('Texture/ItemIcon/20002.png', sign)),
        takeAll(
          'btn_ad',
          'yellow',
          'SelectSkill_ad',
          box(sign, ...adOrTicket({ var: undefined, width: 66, height: 66 })),
        ),
      ),
    ),
  ),

  // Each card has a video of its own.
  AdSelectSkill: dusk(
    [
      timeline(
        'ani1',
        ...popIn('title'),
        track('ghost', 'y', [0, 70], [160, 70], [440, 4, 'quadOut'], [560, 20, 'quadInOut']),
        track('ghost', 'alpha', [0, 0], [160, 0], [280, 1]),
        track('words', 'alpha', [0, 0], [200, 0], [400, 1]),
        ...cardsArrive,
      ),
    ],
    90,
    friend('cheer', 210, { name: 'ghost', x: 270, y: 20 }),
    jumpingTitle(236, 520, { textKey: 'AdSelectSkill_title' }, '_yellow'),
    label({
      textKey: 'AdSelectSkill_words',
      name: 'words',
      x: 75,
      y: 300,
      width: 600,
      height: 50,
      size: 32,
      touch: 'off',
    }),
    ...places.map((index) =>
      cardBox(
        index,
        376,
        card.height + 120,
        sheet({ var: `frame_${index}` }),
        image('Texture/SkillIcon/1.png', {
          var: `skill_icon_${index}`,
          ...iconPlace,
          touch: 'off',
        }),
        skillName(index),
        // The first card heals and names no skill.
        ...(index === 0 ? [label({ textKey: 'AdSelectSkill_heal', ...namePlace, touch: 'off' })] : []),
        button(
          'yellow',
          { var: `btn_${index}`, x: 4, y: card.height + 14, width: card.width - 8, height: 100 },
          ...adOrTicket({ var: undefined, x: 20, centerY: -6, width: 52, height: 52 }),
          caption({ textKey: 'AdSelectSkill_take', left: 76, size: 36 }),
        ),
      ),
    ),
  ),

  AdvanceSkill: dusk(
    [
      timeline(
        'ani1',
        ...popIn('card1'),
        ...pulse('shine', 1.1, 1400),
        track('arrow', 'y', [0, 60], [300, 60], [520, -30, 'quadOut'], [640, -18, 'quadInOut']),
        track('arrow', 'alpha', [0, 0], [300, 0], [400, 1]),
      ),
    ],
    0,
    rays(620, 375, 470, { name: 'shine' }),
    cardBox(
      1,
      342,
      card.height,
      sheet(),
      image('Texture/SkillIcon/53.png', iconPlace),
      label({ textKey: 'AdvanceSkill_title', ...namePlace }),
      image('Texture/arrow_up.png', { name: 'arrow', x: 160, y: -18, width: 76, height: 76 }),
    ),
  ),
});
