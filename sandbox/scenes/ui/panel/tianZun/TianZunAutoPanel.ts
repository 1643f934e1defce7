/*
 * Describes the dialog for a guaranteed wish: the time left, three options to choose from, a
 * description and two buttons.
 */
import { box, button, frame, html, image, ink, label, popup } from '../../../frames';
import { upTo } from '../../../hints';
import { slot } from '../../../items';

/**
 * Options stand at 46, 240 and 434, with equal margins of 46. The frame named select is found
 * within its own option, while slots and labels have numbered vars.
 */
const option = (number: number) =>
  box(
    { var: `btn${number}`, x: 46 + 194 * (number - 1), y: 150, width: 180, height: 240 },
    frame('row', { width: 180, height: 240 }),
    image('ui/com/common/cm_select_kuang.png', { name: 'select', width: 180, height: 240, sizeGrid: '24,24,24,24' }),
    slot({ var: `slot${number}`, x: 35, y: 34 }),
    upTo(
      '自选圣品法宝',
      label('', {
        ...{ var: `txtName${number}`, x: 8, y: 172, width: 164, height: 36, align: 'center', valign: 'middle' },
        ...{ fontSize: 22, color: ink.title, fit: true },
      }),
    ),
  );

/**
 * map also passes an index, which option ignores, so the values 1 to 3 set the numbering.
 */
export const scene = popup(
  { width: 660, height: 640, title: '必得心愿' },
  upTo('23时59分', label('', { var: 'txtTime', y: 108, centerX: 0, fontSize: 24, color: ink.faint })),
  ...[1, 2, 3].map(option),
  html({ var: 'txtDesc', x: 40, y: 414, width: 580, align: 'center' }),
  button('btnPool', '自选法宝', { x: 90, y: 494 }, { color: 'green' }),
  button('btnOK', '确定', { x: 364, y: 494 }),
);
