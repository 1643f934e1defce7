import { pageTitle } from '../../../../assistants';
import { bar, box, brush, button, frame, html, label, list, pale, view } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = view(
  ...pageTitle('储值'),
  frame('tip', { x: 24, y: 104, width: 672, height: 156 }),
  label('仙班', { x: 48, y: 134, width: 100, align: 'center', font: brush, fontSize: 28, color: pale.title }),
  upTo(
    '15',
    label('', {
      var: 'txtLv',
      x: 48,
      y: 170,
      width: 100,
      align: 'center',
      font: brush,
      fontSize: 52,
      color: pale.title,
    }),
  ),
  upTo(
    '再获得320仙班经验<br/>可晋升到：【仙班十五级】',
    html({ var: 'txtHint', x: 176, y: 124, width: 300, color: pale.text, lineHeight: 30 }),
  ),
  ...bar('imgBar', { x: 176, y: 206, width: 432, height: 22 }),
  upTo(
    '100000/120000',
    label('', { var: 'txtCount', x: 176, y: 230, width: 432, align: 'center', fontSize: 18, color: pale.text }),
  ),
  box({ var: 'numOwn', runtime: 'module/comp/item/ItemNum', width: 151, height: 39, x: 516, y: 130 }),
  button('btnWeb', '网页储值', { centerX: 0, y: 276 }, { color: 'green' }),
  list(
    { var: 'list', x: 30, width: 660, top: 366, bottom: 16, spaceX: 15, spaceY: 14, repeatX: 3 },
    box({ runtime: 'module/yunying/chongzhi/TopupCell', width: 210, height: 232 }),
  ),
);
