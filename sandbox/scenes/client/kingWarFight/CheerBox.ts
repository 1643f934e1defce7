import { box, button, frame, label, list, pale, part } from '../../frames';
import { upTo } from '../../hints';
import { roleHead } from '../../people';

const column = (text: string, x: number, width: number) =>
  label(text, { x, y: 18, width, align: 'center', fontSize: 20, color: pale.text });

const cell = (name: string, longest: string, x: number, width: number) =>
  upTo(longest, label('', { name, x, y: 30, width, align: 'center', fontSize: 22 }));

const cheered = box(
  { width: 640, height: 84 },
  frame('row', { width: 640, height: 84 }),
  roleHead('head', 72, { x: 10, y: 6 }),
  label('', { name: 'txtName', fit: true, x: 88, y: 28, width: 130, height: 30, fontSize: 22 }),
  cell('txtRank', '128', 222, 80),
  cell('txtLayers', '100/100', 306, 100),
  cell('txtCnt', 'x1000', 408, 80),
  button('', '助威', { name: 'btnCheer', x: 490, y: 14, width: 140 }, { small: true }),
);

export const scene = part(
  660,
  420,
  frame('tip', { left: 0, right: 0, top: 0, bottom: 0 }),
  column('玩家名字', 88, 100),
  column('赛季排行', 222, 90),
  column('增益层数', 314, 90),
  column('助威', 416, 70),
  button(
    'btnLog',
    '助威记录',
    { x: 498, y: 9, width: 144, height: 44, labelSize: 22 },
    { small: true, color: 'green' },
  ),
  list({ var: 'list', x: 10, top: 60, bottom: 14, width: 640, spaceY: 6 }, cheered),
);
