import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, button, frame, image, label, list, page, pale } from '../../../frames';
import { camps, headList } from '../../../heroes';
import { upTo } from '../../../hints';
import { helperBar, outlined, petBar, power } from '../../../lineUp';

const tab = element('Button', {
  width: 115,
  height: 112,
  stateNum: 1,
  labelFont: brush,
  labelSize: 24,
  labelColors: '#d8d0bd,#ffffff,#ffdd2d',
  labelStroke: 3,
  labelStrokeColor: '#2b1d14',
  labelPadding: '78,0,0,0',
});

export const scene = page(
  { title: '布阵', back: 'btnBack' },
  list({ var: 'listTab', x: 10, y: 100, width: 700, height: 112, repeatY: 1, spaceX: 2, direction: 'horizontal' }, tab),
  // The ground of the battles, as seen from further away.
  element(
    'Panel',
    { y: 218, width: 720, height: 530, mouseEnabled: false },
    image('res/map/bg/101/sky.jpg', { x: -90, y: -300, scaleX: 0.625, scaleY: 0.625 }),
    image('res/map/bg/101/field.png', { x: -90, scaleX: 0.625, scaleY: 0.625 }),
    image('res/map/bg/101/floor.jpg', { x: -90, y: 200, scaleX: 0.625, scaleY: 0.625 }),
  ),
  box({ var: 'boxField', width: 720, height: 760, mouseThrough: true }),
  power({ x: 24, y: 700 }),
  box(
    { x: 290, y: 700, width: 160, height: 36 },
    label('上阵', { y: 6, width: 60, fit: true, color: pale.title, ...outlined }),
    upTo('6/6', label('', { var: 'txtCnt', x: 66, y: 0, fontSize: 28, ...outlined })),
  ),
  petBar({ right: 12, y: 270 }),
  helperBar({ right: 108, y: 470 }),
  frame('window', { left: 4, right: 4, top: 746, bottom: 96 }),
  headList('heads', { x: 35, top: 860, bottom: 132, width: 650, direction: 'horizontal', spaceX: 0 }),
  camps('camps', { centerX: 0, y: 680 }),
  button('btnYJ', '一键上阵', { x: 112, bottom: 18, width: 190 }, { color: 'green' }),
  button('btnSave', '保存', { x: 310, bottom: 18, width: 190 }),
  button('btnUse', '使用', { x: 508, bottom: 18, width: 190 }),
);
