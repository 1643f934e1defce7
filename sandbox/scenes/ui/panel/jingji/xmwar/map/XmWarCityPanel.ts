import { element } from '../../../../../../../src/engine/scene/builder';
import { box, button, frame, image, label, page, pale, tickBox } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';

const outline = { stroke: 3, strokeColor: '#231a2a' };
const list = (name: string, runtime: string, width: number, height: number) =>
  element(
    'List',
    { var: name, x: (720 - width) / 2, top: 607, bottom: 110, width, repeatX: 1, spaceY: 8 },
    box({ runtime, width, height }),
  );
const side = (number: number) => [
  image('', { var: `imgFlag${number}`, x: (number - 1) * 90, width: 56, height: 56 }),
  upTo(
    '12',
    label('', { var: `txtBeaten${number}`, x: (number - 1) * 90, y: 56, width: 56, align: 'center', color: '#f7dc80' }),
  ),
];

export const scene = page(
  { title: '', titleName: 'txtTitle', back: 'btnBack', ground: 'ui/com/xmwar/bg_city.jpg' },
  box({ var: 'num', runtime: 'module/comp/item/ItemNum', x: 530, y: 104, width: 151, height: 39 }),
  image('', { var: 'imgCity', x: 360, y: 306, anchorX: 0.5, anchorY: 0.5, scaleX: 1.4, scaleY: 1.4 }),
  box({ var: 'boxEffect', x: 360, y: 310, width: 1, height: 1, mouseThrough: true }),
  upTo(
    '免战:23时59分',
    label('', {
      var: 'txtTruce',
      x: 270,
      y: 164,
      width: 181,
      align: 'center',
      fontSize: 22,
      color: '#55a77e',
      ...outline,
    }),
  ),
  box(
    { x: 271, y: 436, width: 177, height: 34 },
    image('', { var: 'imgBar1', width: 177, height: 14 }),
    image('', { var: 'imgBar2', y: 18, width: 177, height: 14 }),
  ),
  frame('tip', { x: 30, y: 484, width: 660, height: 96 }),
  label('', { var: 'txtOwner', x: 56, y: 500, width: 360, height: 28, color: pale.title }),
  upTo('大本营', label('', { var: 'txtKind', x: 56, y: 538, width: 120, color: pale.text })),
  upTo('产出得分：128/分', label('', { var: 'txtGain', x: 190, y: 538, width: 220, color: pale.text })),
  box({ var: 'boxFlags', x: 470, y: 490, width: 150, height: 84 }, ...[1, 2].flatMap(side)),
  ...inOnePlace(
    list('listSlots', 'module/xmWar/XmWarCityItem', 660, 116),
    list('listTeams', 'module/xmWar/XmWarBfSelItem', 560, 164),
  ),
  ...inOnePlace(
    tickBox('ckbSkip', '跳过战斗', { x: 290, bottom: 40 }),
    upTo('一键布防', button('btnAll', '', { centerX: 0, bottom: 24 })),
  ),
);
