/*
 * Fills the hero and equipment screen and three item windows with fixed contents. `Showcase.show`
 * finds a function here by the screen's path and calls it with a newly built view and a text
 * lookup. The main screen fills all three of its tabs whichever one is visible, so `tab`, `open`,
 * `power` and `locked` in the address change what is seen, not what is prepared. Equipment slots,
 * rune slots and both item lists go through `fill`, and the two description windows share
 * `details`.
 */
import { writeInQuality } from '../../src/app/utils/write-in-quality';
import { createView, type ViewMap } from '../../src/engine/ui';
import { attributeLines, listAttributes, samples, type Text, write } from '../samples';

/**
 * Hides the DOM's own `Window` type within this module, so a `Window` here is the screen's view.
 */
type Window = ViewMap['RoleAndEquip/RoleAndEquipView'];

/**
 * The order counts: `heroes` pairs position 0 to 2 with `career_1` to `career_3`, and `equipTab`
 * puts `All` in front.
 */
const careers = ['Warrior', 'Archer', 'Wizard'];
/**
 * Slot `kind` takes entry `kind - 1`. The bulk sale list starts from entry 1 and so leaves out
 * `10025`.
 */
const gear = ['10025', 'shoe_2_3', 'ring_1_4', 'head_2_2', 'clothe_2_3', 'legs_1_1'];

/** Which tab or which state to show: `npm run shot -- RoleAndEquip/RoleAndEquipView --query tab=1`. */
const asked = (name: string) => Number(new URLSearchParams(location.search).get(name) ?? 0);

function frame(view: Window, text: Text) {
  // The preview's picture leaves some air around the hero.
  Object.assign(view.role_roleImg, { skin: 'Texture/Poster/Wizard_1.png', width: 418, height: 418, y: 60 });
  view.CurrencyView.coinTxt.text = '128.6K';
  view.CurrencyView.diamondTxt.text = '2480';
  view.AttackCount.text = '12580';
  // A parameter that is absent reads as 0, so the plain address gives the closed state.
  const opened = asked('open') === 1;
  view.skillDesc_bg.visible = opened && asked('tab') === 0;
  view.blockMask.visible = opened;
  view.PowerTips.visible = asked('power') === 1;
  view.PowerTxt.text = '12580';
  Object.assign(view.PowerDiffTxt, { text: '640', color: '#83ff66', strokeColor: '#002112' });
  view.BtnAttribute1.visible = !opened;
  view.BtnAttribute2.visible = opened;
  // The number given here and the height below move together: 6 with 150 or 4 with 100, which is
  // 25 pixels for each.
  listAttributes(view.AttributeList, text, opened ? 6 : 4);
  view.AttributeList.height = opened ? 150 : 100;
  view.equipAttributePanel_img.height = opened ? 180 : 140;
}

/**
 * Expects 0, 1 or 2. With another number, or `NaN` from a word, no panel matches and all three
 * stay hidden.
 */
function showTab(view: Window, chosen: number) {
  view.tab.selectedIndex = chosen;
  [view.roleTab_txt, view.equipTab_txt, view.runeTab_txt].forEach((label, i) => {
    Object.assign(label, i === chosen ? { y: 28, color: '#c00000' } : { y: 32, color: '#1e0700' });
  });
  [view.RolePanel, view.EquipPanel, view.RunePanel].forEach((panel, i) => {
    panel.visible = i === chosen;
  });
  view.equipAttributePanel_img.visible = chosen > 0;
}

/**
 * One entry for each of the 18 heroes, by the same index as the loop in `heroes`; a longer loop
 * would ask for a picture named `undefined`.
 */
const qualities = [1, 1, 1, 2, 2, 2, 3, 3, 3, 4, 4, 4, 5, 5, 5, 5, 5, 5];

/**
 * Appends cells without removing earlier ones, so it must run once per view. `Showcase.show`
 * builds a new view each time.
 */
function heroes(view: Window, text: Text) {
  const owned = 5;
  for (let n = 0; n < 18; n++) {
    const isOpen = n < owned;
    const group = isOpen ? view.unlocked : view.locked;
    // Counting starts again in the locked group: hero 5 is the first there and gets place 0.
    const place = isOpen ? n : n - owned;
    const cell = createView('RoleAndEquip/RoleItem');
    // The list must have as many entries as `owned`. The status picks both the `zhezhao` picture
    // and the text key below.
    const status = isOpen ? [2, 2, 3, 2, 1][n]! : 0;
    cell.picked.visible = n === 2;
    cell.RoleBg.skin = `RoleAndEquip/yingxiongkuang${qualities[n]}.png`;
    // Three careers share a picture number: hero 7 gives `Archer_3`.
    cell.Icon.skin = `Texture/RoleIcon/${careers[n % 3]}_${Math.floor(n / 3) + 1}.png`;
    cell.career.skin = `RoleAndEquip/career_${(n % 3) + 1}.png`;
    cell.Lock.visible = cell.ImgMask.visible = !isOpen;
    cell.state_bg.visible = status !== 2;
    cell.state_bg.skin = `RoleAndEquip/zhezhao${status}.png`;
    cell.State.text = text(['roleInfo_locked', 'roleInfoItem_get', '', 'roleInfoItem_used'][status]!);
    cell.State.color = isOpen ? '#ffffff' : '#999999';
    group.addChild(cell);
    // Three cells to a row. Hero 9 has place 4 in the locked group, so it stands in the second
    // column of the second row.
    cell.pos((place % 3) * (cell.width + 25) + 34, Math.floor(place / 3) * (cell.height + 20));
    // Set again for each cell, so the last one decides: 5 open heroes need two rows, 13 locked
    // ones need five.
    group.height = (Math.floor(place / 3) + 1) * (cell.height + 20);
  }
}

function heroTab(view: Window, text: Text) {
  const locked = asked('locked') === 1;
  heroes(view, text);
  view.Txt_Nick.text = text('role_103_Name');
  view.Txt_Desc.text = text('role_103_Desc');
  view.career.skin = 'RoleAndEquip/image_career3.png';
  view.BtnWay.visible = locked;
  view.BtnAd.visible = false;
  view.Text_lockDesc.text = locked ? text('role_lv_unLock', 30) : '';
  // Literal numbers instead of plain `number` let the compiler check the member names built from
  // them.
  for (const line of [1, 2, 3] as const) {
    view[`skillItem_${line}`].skin = `Texture/SkillIcon/3030${line}.png`;
    view[`SkillName_${line}`].text = text(`skill_3030${line}_Name`);
    view[`skillDesc${line}_txt`].text =
      `${text(`skill_3030${line}_Name`)}：${text(`skill_3030${line}_Desc`, '150%')}`;
  }
  listAttributes(view.AttributePanel, text, 2);
}

type Thing = ViewMap['RoleAndEquip/RuneItem'];
/**
 * Asks for three members instead of a whole rune item, so equipment slots and the cells of both
 * lists fit too.
 */
function fill(cell: Pick<Thing, 'icon' | 'bg' | 'text_lv'>, icon: string, quality: number, level: string) {
  cell.icon.skin = `Texture/ItemIcon/${icon}.png`;
  cell.bg.skin = `Texture/ItemIcon/bg${quality}.png`;
  cell.text_lv.text = level;
}

const selected = { color: '#c00000', stroke: 1, strokeColor: '#d5d5d5', y: 24 };

function equipTab(view: Window, text: Text) {
  for (const kind of [1, 2, 3, 4, 5, 6] as const) {
    const slot = view[`equip_${kind}`];
    // Slot 2 gets `shoe_2_3`, background 3 and `Lv 10`.
    fill(slot, gear[kind - 1]!, (kind % 5) + 1, kind > 1 ? `Lv ${kind * 5}` : '');
    slot.red.visible = slot.light.visible = kind === 3;
    slot.bg.visible = slot.icon.visible = kind !== 6;
    // Slot 6 plays the empty one. This must follow `fill`, which has just written `Lv 30` there.
    if (kind === 6) slot.text_lv.text = '';
    view[`red${kind}`].visible = kind === 3;
  }
  view.TabEquip.selectedIndex = 4;
  // The index above counts from 0 and the label names from 1, so index 4 belongs to `tab_name_5`.
  // Change both together.
  Object.assign(view.tab_name_5, selected);
  view.text_equipSuitPre.text = '4/6';
  // The same 4 of 6 as in the text above, taken from the background's width.
  view.equipSuitPre.width = (view.equipSuitPre_bg.width * 4) / 6;
  view.equipList.renderHandler = (cell, index) => {
    // Cell 5 becomes `clothe_3_2` with background 5 and `Lv 35`. Levels fall by one per cell, so
    // the list must stay shorter than 40 to keep them above 0.
    fill(cell, `clothe_${(index % 3) + 1}_${(index % 4) + 1}`, 5 - (index % 5), `Lv ${40 - index}`);
    writeInQuality(cell.career_txt, text(['All', ...careers][index % 4]!), 4);
    cell.red.visible = index === 0;
  };
  view.equipList.array = Array.from({ length: 32 });
}

function runeTab(view: Window, text: Text) {
  for (const place of [1, 2, 3, 4, 5, 6] as const) {
    const slot = view[`rune${place}`];
    // Six places show four states: 1 and 2 are worn, 3 is empty with a red dot, 4 is ready, 5 and
    // 6 are locked.
    const [isWorn, isLocked, isReady] = [place < 3, place > 4, place === 4];
    if (isWorn) fill(slot, `rune_${place}_3`, place + 2, 'Lv 12');
    slot.btn.skin = `RoleAndEquip/${isLocked ? 'btn_suo' : 'btn_di'}.png`;
    slot.bg.visible = slot.icon.visible = isWorn;
    slot.lock_txt.visible = isLocked;
    // Written for all six places but seen on the locked ones, with 25 and 30 as the values.
    slot.lock_txt.text = text('rune_unlock_tips', place * 5);
    slot.ad_btn.visible = slot.light.visible = isReady;
    slot.red.visible = place === 3;
  }
  view.TabRune.selectedIndex = 0;
  Object.assign(view.rune_tab_name1, selected);
  view.runeList.renderHandler = (cell, index) => {
    // Cell 7 becomes `rune_2_4` with background 3 and `Lv 13`.
    fill(cell, `rune_${(index % 6) + 1}_${(index % 4) + 1}`, 5 - (index % 5), `Lv ${20 - index}`);
  };
  view.runeList.array = Array.from({ length: 15 });
}

/**
 * The equipment window is passed here too, so use nothing that it lacks. `id` picks the name and
 * `icon` the picture, independently of each other.
 */
function details(view: ViewMap['RoleAndEquip/WinRuneDes'], text: Text, id: string, icon: string) {
  view.equipName.text = text(`item_${id}_Name`);
  view.icon.skin = `Texture/ItemIcon/${icon}.png`;
  view.ItemBg.skin = 'Texture/ItemIcon/bg4.png';
  view.lvTxt.text = 'Lv 12';
  view.zhandouli_num.text = '1280';
  view.btnDown.visible = false;
  listAttributes(view.list, text, 4);
}

export default samples({
  'RoleAndEquip/RoleAndEquipView': (view, text) => {
    frame(view, text);
    showTab(view, asked('tab'));
    heroTab(view, text);
    equipTab(view, text);
    runeTab(view, text);
  },
  'RoleAndEquip/WinEquipDes': (view, text) => {
    details(view, text, '650101', 'clothe_2_3');
    writeInQuality(view.quality_txt, text('Quality_4'), 4);
    writeInQuality(view.career_txt, text('Warrior'), 4);
    view.suitBox.visible = asked('alone') === 0;
    view.suitAttrValue_txt.text = attributeLines(text)[0]!;
    // Cell 2 asks for `item_650301_Name`; an empty result falls back to the name of item 10025.
    // The first three cells keep their look, the last three turn grey.
    view.suitList.renderHandler = (cell, index) =>
      write(
        cell,
        text(`item_${650101 + index * 100}_Name`) || text('item_10025_Name'),
        index > 2 ? { color: '#474747', alpha: 0.8 } : {},
      );
    view.suitList.array = [1, 2, 3, 4, 5, 6];
  },
  'RoleAndEquip/WinRuneDes': (view, text) => details(view, text, '10025', 'rune_2_3'),
  'RoleAndEquip/WinBulkSale': (view, text) => {
    view.tip.text = text('equipSell_breakDown');
    view.html_quality.text = text('quality_underRare');
    view.html_level.text = text('sale_selectLevel');
    view.DiamondsNum.text = '340';
    view.PickedNum.text = '×10';
    view.list.renderHandler = (cell, index) => {
      cell.icon.skin = `Texture/ItemIcon/${gear[1 + (index % 5)]}.png`;
      cell.btn.skin = `Texture/ItemIcon/bg${(index % 4) + 1}.png`;
      cell.text_lv.text = `Lv ${30 - index}`;
      // Marks cells 0, 3, 6 and so on to 27, which makes ten of 28 and agrees with `PickedNum`.
      cell.selected.visible = cell.selected_frame.visible = index % 3 === 0;
    };
    view.list.array = Array.from({ length: 28 });
    view.bg_quality.visible = asked('open') === 1;
    view.list_quality.renderHandler = (cell, index) => {
      const keys = ['sale_selectQuality', 'quality_underCommon', 'quality_underSenior', 'quality_underRare'];
      cell.html_text.text = text([...keys, 'quality_underLegend', 'quality_underEpic'][index]!);
      // Row 3 is `quality_underRare`, the same choice that `html_quality` shows.
      cell.image_select.visible = index === 3;
    };
    view.list_quality.array = Array.from({ length: 6 });
  },
});
