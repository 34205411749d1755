/** What the tutorial points with. Rings and frames breathe around the part of a screen that comes next. */
import { circle, icon, layers, outlined, type Picture, picture, pictures, put, rect } from '../kit';

const gold = 'stroke="#ffe27a" stroke-width="9"';
const shine = 'stroke="#ffffff" stroke-width="3" opacity=".85"';
const room = 12;

const ring = (inner: number): Picture => {
  const size = inner + room * 2;
  const [middle, r] = [size / 2, inner / 2 + 4];
  return layers(
    size,
    size,
    outlined(circle(middle, middle, r, 'none', gold), 3.4),
    circle(middle, middle, r + 1.5, 'none', shine),
  );
};
/** Stretches around whatever it shows. */
const frame: Picture = {
  ...layers(
    96,
    96,
    outlined(rect(8, 8, 80, 80, 30, 'none', gold), 3.4),
    rect(6.5, 6.5, 83, 83, 31, 'none', shine),
  ),
  slice: [42, 42, 42, 42],
};

/** Two arrows with a way between them: swipe. */
const swipe = layers(
  420,
  110,
  outlined(
    '<path d="M10 55 L62 14 V38 H358 V14 L410 55 L358 96 V72 H62 V96Z" fill="#fff" opacity=".92" stroke="#fff" stroke-width="6" stroke-linejoin="round"/>',
    4,
  ),
);

/** A hand that points up and to the left, or to the right. */
const hand = (turn: number): Picture => {
  const size = 110;
  const drawn = icon('backhand-index-pointing-up', 84, 4);
  return picture(size, size, `<g transform="rotate(${turn} 55 55)">${put(drawn, 13, 13)}</g>`);
};

const skill = ring(132);

export default pictures({
  StartGame: ring(154),
  MoveToHide: ring(120),
  RotateCamera: swipe,
  Transform: ring(160),
  UseObserve: skill,
  SecondGame: skill,
  SelectSkill: frame,
  Attack: ring(160),
  UseSkill: skill,
  SkillUp: frame,
  BuyWeapon: frame,
  MergeWeapon: frame,
  c1: hand(-38),
  c2: hand(90),
  c3: hand(0),
});
