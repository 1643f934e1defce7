/*
 * Describes the view for wearing and strengthening equipment. Twelve places surround the two
 * master buttons in the upper part, and a window below shows one of two modes: the sums of
 * attributes with the buttons to wear or take off, or the next level of the chosen place with its
 * cost. Both modes and the window frame share bottom 112 and height 550, so these figures have to
 * change together.
 */
import { element, script } from '../../../../../src/engine/scene/builder';
import type { SceneEntry } from '../../../../../src/engine/scene/format';
import { box, brush, button, frame, image, ink, label, pale, view } from '../../../frames';
import { attrLines } from '../../../heroes';
import { inOnePlace, upTo } from '../../../hints';
import { costRow, slot } from '../../../items';

/** Left and right of the masters, three rows of two. */
const place = (index: number) => {
  // The first six places start at 16 and the last six at 466, which leaves the middle free for the
  // masters at 282 to 438.
  const side = index < 6 ? 16 : 466;
  // The remainder by 6 restarts the rows for the right block. Index 10 gives x 466 + 0 and y 150 *
  // floor(4 / 2) = 300, its lowest row, which ends at 442, the height of boxPlaces.
  const at = { x: side + 124 * (index % 2), y: 150 * Math.floor((index % 6) / 2) };
  // Each part has a name, not a var, because the same names recur in all twelve places and must be
  // looked up within their own place.
  return box(
    { ...at, width: 110, height: 142 },
    image('ui/com/stove/grid_bg.png', { name: 'bg', width: 110, height: 110 }),
    slot({ name: 'grid' }),
    label('', { name: 'txtName', y: 114, width: 110, align: 'center', color: ink.title, fit: true }),
  );
};

/** Leads to one of the masters and tells his stage. */
const master = (name: string, text: string, stage: string, skin: string, y: number) =>
  element(
    'Button',
    { var: name, skin, x: 282, y, width: 156, height: 156 },
    frame('strip', { y: 150, x: -22, width: 200, height: 60 }),
    label(text, {
      y: 152,
      x: -12,
      width: 180,
      align: 'center',
      font: brush,
      fontSize: 26,
      color: pale.title,
      fit: true,
    }),
    label('', { var: stage, y: 182, width: 156, align: 'center', color: '#f0b861' }),
    script('module/comp/base/ScaleButton'),
  );

/**
 * A heading has no var, as its text is fixed; x 60 lines it up with the sums below it.
 */
const heading = (text: string, y: number) => label(text, { x: 60, y, font: brush, fontSize: 28, color: ink.title });

/** Six sums in two columns; without any there is a note in their place. */
const totals = (name: string, note: string, text: string, y: number) =>
  inOnePlace(
    box(
      { var: name, x: 60, y, width: 600, height: 102 },
      ...Array.from({ length: 6 }, (_, index) =>
        upTo(
          '暴击伤害 +1200%',
          label('', { x: 310 * (index % 2), y: 34 * Math.floor(index / 2), width: 290, fontSize: 24, fit: true }),
        ),
      ),
    ),
    label(text, { var: note, x: 60, y: y + 34, width: 600, align: 'center', color: ink.faint }),
  );

/**
 * Anchored to the left, right and bottom edges, so a mode follows the window frame when the view
 * is resized. Content is placed relative to the window's upper left corner.
 */
const mode = (name: string, ...content: SceneEntry[]) =>
  box({ var: name, left: 0, right: 0, bottom: 112, height: 550 }, ...content);

/**
 * Used for both the present and the next level; each adds its own x. With 170 and 420 they leave
 * 170 on either side of the 720 wide box and the arrow in the middle.
 */
const level = { y: 88, width: 130, fontSize: 40, font: brush, color: ink.title, align: 'center' } as const;

/**
 * The three counters stand 176 apart, at 188, 364 and 540. imgSelect starts hidden and shares the
 * origin of boxPlaces, so the x and y of a place can be given to it unchanged. txtTop replaces
 * both strengthening buttons at the highest level; it lies inside boxNext, so hiding that box
 * would hide the message too.
 */
export const scene = view(
  ...[1, 2, 3].map((number) =>
    box({ var: `num${number}`, runtime: 'module/comp/item/ItemNum', x: 188 + 176 * (number - 1), y: 96 }),
  ),
  box(
    { centerX: 0, centerY: -251, width: 720, height: 442 },
    box({ var: 'boxPlaces', width: 720, height: 442 }, ...Array.from({ length: 12 }, (_, index) => place(index))),
    image('ui/com/common/cm_select.png', { var: 'imgSelect', width: 110, height: 110, visible: false }),
    master('btnGrade', '品阶宗师', 'txtGrade', 'ui/com/stove/t_lqzs_bg2.png', 11),
    master('btnStrength', '强化宗师', 'txtStrength', 'ui/com/stove/t_lqzs_bg.png', 232),
  ),
  frame('window', { left: 0, right: 0, bottom: 112, height: 550 }),
  ...inOnePlace(
    mode(
      'boxEquip',
      heading('基础属性', 44),
      ...totals('boxBase', 'noBase', '暂无基础属性', 88),
      heading('附加属性', 212),
      ...totals('boxExtra', 'noExtra', '暂无附加属性', 256),
      button('btnTakeOff', '一键卸下', { x: 110, y: 412 }, { color: 'green' }),
      button('btnWear', '一键穿戴', { x: 404, y: 412 }),
      image('ui/com/common/cm_icon_hongdian.png', { var: 'redWear', x: 586, y: 406, visible: false }),
    ),
    mode(
      'boxStrengthen',
      box(
        { var: 'boxNext', width: 720, height: 550 },
        label('', { var: 'txtPlace', y: 44, width: 720, align: 'center', font: brush, fontSize: 30, color: ink.title }),
        label('', { var: 'txtLv', x: 170, ...level }),
        image('ui/com/common/cm_btn_jiantou_you.png', { x: 338, y: 92, width: 44, height: 44 }),
        upTo('已满级', label('', { var: 'txtNextLv', x: 420, ...level })),
        attrLines('attr', { x: 140, y: 160, height: 150 }),
        costRow('cost', { centerX: 0, y: 346 }),
        ...inOnePlace(
          [
            button('btnUp', '强化', { x: 110, y: 412 }, { color: 'green' }),
            button('btnUpAll', '一键强化', { x: 404, y: 412 }),
          ],
          label('已强化至最高等级', {
            var: 'txtTop',
            y: 430,
            width: 720,
            align: 'center',
            fontSize: 26,
            color: ink.faint,
          }),
        ),
      ),
    ),
  ),
);
