/** The cells of the hero window and its dialogs. */
import {
  box,
  careerTag,
  figure,
  html,
  image,
  label,
  type Props,
  paint,
  part,
  pictureButton,
  redPoint,
  type Scenes,
  whole,
} from '../kit';

/** A place at the hero's side. */
export const worn = { width: 110, height: 110 };

/**
 * The picture takes 82 percent of the size it is given, about 90 pixels in a cell of 110, so a rim
 * of the frame stays in sight around it. Touch is off so that a press goes to the node that stands
 * for the button.
 */
const icon = (size: number) =>
  image('Texture/ItemIcon/10001.png', {
    var: 'icon',
    centerX: 0,
    centerY: -3,
    width: size * 0.82,
    height: size * 0.82,
    touch: 'off',
  });
/**
 * Ten pixels stay free on either side: at size 110 the box is 90 wide and runs from x 10 to 100.
 * As the text is aligned right, a longer one grows to the left, over the picture.
 */
const level = (size: number) =>
  label('', {
    var: 'text_lv',
    right: 10,
    bottom: 9,
    width: size - 20,
    height: 31,
    size: 24,
    align: 'right',
    touch: 'off',
  });
/**
 * The given props come last and win over the defaults, so x and width have to change together to
 * stay centred. By default 8 + 94 + 8 makes 110; the "use" label takes 14 + 82 + 14 instead. There
 * is no var here, so each caller brings its own.
 */
const across = (size: number, props: Props) =>
  label('', { x: 8, width: size - 16, height: 28, size: 23, touch: 'off', ...props });

/** A thing in its frame, as the lists show it. */
const thing = (size: number) => [
  image('Texture/slot.png', { var: 'btn', ...whole, touch: 'on' }),
  image('Texture/ItemIcon/bg1.png', { var: 'bg', ...whole, touch: 'off' }),
  icon(size),
  level(size),
  // on things that a hero wears
  across(size, {
    var: 'use',
    x: 14,
    width: size - 28,
    centerY: 0,
    stroke: 0,
    tag: '#2a9a3a',
    visible: false,
  }),
];

/**
 * Reaches 3 pixels past each edge, 116 by 116 around a worn cell of 110. It has to come first
 * among the children, so that the frame and picture cover its middle. Both worn cells hold this
 * same object, so changing it in place would change both.
 */
const light = image('RoleAndEquip/light.png', {
  var: 'light',
  left: -3,
  right: -3,
  top: -3,
  bottom: -3,
  touch: 'off',
});
/**
 * Has no "btn" of its own, unlike the list cells: one worn cell puts an empty box beneath it, the
 * other a picture. Nothing in here takes touches, so they reach that node.
 */
const wornThing = [
  image('Texture/ItemIcon/bg1.png', { var: 'bg', ...whole, touch: 'off' }),
  icon(worn.width),
  level(worn.width),
];

/**
 * The keys are parts of scene paths: dialogs.ts asks for SaleEquipItem and saleSelectItem by plain
 * strings, small first letter included, and the compiler doesn't compare them. Sizes are tied as
 * well: five sale cells of 116 with four gaps of 9 fill the 616 pixels of that list.
 */
export const cells: Scenes = {
  RoleItem: part(
    { width: 202, height: 160 },
    image('RoleAndEquip/yingxiongkuang1.png', { var: 'RoleBg', ...whole, touch: 'on' }),
    image('Texture/RoleIcon/Warrior_1.png', {
      var: 'Icon',
      centerX: 0,
      y: 1,
      width: 142,
      height: 142,
      touch: 'off',
    }),
    image('RoleAndEquip/shade.png', { var: 'ImgMask', ...whole, touch: 'off' }),
    image('RoleAndEquip/career_1.png', { var: 'career', x: 4, y: 4, width: 46, height: 46, touch: 'off' }),
    // beside the face, which is what one plays on for
    image('Texture/lock.png', { var: 'Lock', right: 4, y: 4, width: 46, height: 46, touch: 'off' }),
    image(
      'RoleAndEquip/zhezhao3.png',
      { var: 'state_bg', left: 16, right: 16, bottom: 7, height: 38, touch: 'off' },
      label('', { var: 'State', left: 8, right: 8, top: 0, bottom: 3, size: 24 }),
    ),
    image('RoleAndEquip/picked.png', { var: 'picked', ...whole, touch: 'off' }),
  ),

  EquipItem: part(
    { width: 110, height: 110 },
    ...thing(110),
    careerTag({ x: 13, y: 6, width: 96, height: 28 }),
    redPoint('red', { right: -2, top: 0 }), // the list cuts off what rises above it
  ),

  RuneItem: part({ width: 110, height: 110 }, ...thing(110)),

  // A hero in other clothes.
  SkinItem: part(
    { width: 202, height: 160 },
    image('RoleAndEquip/yingxiongkuang1.png', { ...whole, touch: 'off' }),
    figure('Warrior_3', 150, { centerX: 0, y: 2 }),
  ),

  // The window draws below it what belongs here.
  WearEquipItem: part(
    { ...worn, touch: 'through' },
    light,
    box({ var: 'btn', ...whole, touch: 'on' }),
    ...wornThing,
    redPoint('red'),
  ),

  WearRuneItem: part(
    { ...worn, touch: 'through' },
    light,
    image('RoleAndEquip/btn_di.png', { var: 'btn', ...whole, touch: 'on' }),
    ...wornThing,
    across(worn.width, { var: 'lock_txt', bottom: 9, size: 24, color: paint.gold }),
    image('Texture/video.png', {
      var: 'ad_btn',
      centerX: 0,
      centerY: -3,
      width: 84,
      height: 84,
      touch: 'off',
    }),
    redPoint('red'),
  ),

  SaleEquipItem: part(
    { width: 116, height: 116 },
    pictureButton(
      'Texture/ItemIcon/bg1.png',
      { var: 'btn', ...whole },
      icon(116),
      level(116),
      image('RoleAndEquip/picked.png', { var: 'selected_frame', ...whole, touch: 'off' }),
      image('Texture/done.png', { var: 'selected', right: -5, top: -5, width: 50, height: 50, touch: 'off' }),
    ),
  ),

  saleSelectItem: part(
    { width: 252, height: 94 },
    pictureButton(
      'Texture/slot_cream.png',
      { var: 'btn', left: 0, right: 0, top: 2, bottom: 2 },
      image('Texture/check.png', {
        var: 'image_select',
        x: 6,
        centerY: 0,
        width: 36,
        height: 36,
        touch: 'off',
      }),
      html('', {
        var: 'html_text',
        x: 46,
        centerY: 0,
        width: 200,
        height: 40,
        size: 28,
        color: paint.paper,
        stroke: 0,
        valign: 'middle',
        align: 'left',
        touch: 'off',
      }),
    ),
  ),
};
