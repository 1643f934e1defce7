/*
 * Lays out the popup for the pet line-up: a horizontal list of places on top, and below it the
 * pets to choose from, with a mark for an empty list.
 */
import { box, button, frame, image, ink, label, list, popup, row } from '../../../../frames';
import { upTo } from '../../../../hints';
import { emptyMarks, outlined } from '../../../../lineUp';
import { emptyMark } from '../../../../roots';

/**
 * Parts are found by name, not var, because the list repeats this cell. imgSelect starts hidden.
 */
const place = box(
  { width: 110, height: 110 },
  image('ui/com/common/cm_frame_daoju0.png', { width: 110, height: 110 }),
  image('', { name: 'imgFrame', width: 110, height: 110 }),
  image('', { name: 'imgIcon', x: 10, y: 10, width: 90, height: 90 }),
  ...emptyMarks(54),
  image('ui/com/common/cm_select_wuping.png', { name: 'imgSelect', width: 110, height: 110, visible: false }),
  upTo('4', label('', { name: 'txtNum', x: 10, y: 78, fontSize: 22, color: '#ffffff', ...outlined })),
);

/**
 * Scales make large parts fit the row: the pet at 0.88 is about 123 high in 140, and the 司命 at
 * 0.37 about 72 wide, ending at 386 before the button at 392.
 */
const pet = row(
  552,
  140,
  box({
    name: 'pet',
    runtime: 'module/assistan/pet/PetGrid',
    x: 10,
    y: 8,
    width: 130,
    height: 140,
    scaleX: 0.88,
    scaleY: 0.88,
  }),
  label('', {
    ...{ name: 'txtName', x: 242, y: 28, width: 70, height: 84, wordWrap: true },
    ...{ valign: 'middle', fit: true, color: ink.title },
  }),
  box({ name: 'skill', runtime: 'module/comp/skill/Skill', x: 148, y: 30, width: 80, height: 80 }),
  box({
    name: 'siming',
    runtime: 'module/assistan/pet/shenwei/ShenweiSiming',
    ...{ x: 314, y: 25, width: 194, height: 245, scaleX: 0.37, scaleY: 0.37 },
  }),
  button('btnChange', '上阵', { name: 'btnChange', x: 392, y: 41, width: 150, height: 58 }, { small: true }),
);

/**
 * Four places of 110 with three gaps of 18 take 494 of the 496.
 */
export const scene = popup(
  { width: 680, height: 900, title: '守护上阵' },
  list(
    { var: 'listPos', x: 92, y: 104, width: 496, height: 110, repeatY: 1, spaceX: 18, direction: 'horizontal' },
    place,
  ),
  frame('strip', { centerX: 0, y: 226, width: 560, height: 6 }),
  list({ var: 'listPet', x: 64, top: 244, bottom: 84, width: 552, repeatX: 1, spaceY: 8 }, pet),
  emptyMark('暂无可上阵的守护', { x: 140, y: 480 }),
);
