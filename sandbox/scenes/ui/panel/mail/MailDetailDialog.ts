/*
 * Lays out one opened mail: heading, date, body, attached items and a button. The body sits in a
 * Panel that ends at y 464, so a long text is held there and does not run into the items at 480.
 * btnGet and btnDelete stand on the same spot, so code has to show one at a time.
 */
import { element } from '../../../../../src/engine/scene/builder';
import { box, button, frame, html, ink, label, popup } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { slotList } from '../../../items';

export const scene = popup(
  { width: 640, height: 880, title: '', titleName: 'txtHead' },
  label('', {
    ...{ var: 'txtTitle', fit: true, x: 60, y: 40, width: 520, height: 40, align: 'center' },
    ...{ fontSize: 32, color: ink.title },
  }),
  label('', { var: 'txtDate', x: 58, y: 104, fontSize: 20, color: ink.faint }),
  label('邮件有效期7天', { x: 382, y: 104, width: 200, align: 'right', fontSize: 20, color: ink.faint }),
  element('Panel', { var: 'scroll', x: 58, y: 144, width: 526, height: 320 }, html({ var: 'txtContent', width: 525 })),
  box(
    { var: 'boxItems', x: 48, y: 480, width: 544, height: 270 },
    frame('row', { width: 544, height: 270 }),
    slotList('items', { x: 22, y: 18, width: 500, height: 234, repeatX: 4 }),
  ),
  ...inOnePlace(
    button('btnGet', '领取', { centerX: 0, y: 770 }),
    button('btnDelete', '删除', { centerX: 0, y: 770 }, { color: 'grey' }),
  ),
);
