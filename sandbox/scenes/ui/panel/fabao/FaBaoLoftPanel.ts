import { element, script } from '../../../../../src/engine/scene/builder';
import { pageTitle, redDot } from '../../../assistants';
import { signButton } from '../../../draws';
import { bar, box, brush, button, frame, label, list, pale, part, tappable, view } from '../../../frames';
import { upTo } from '../../../hints';
import { colorTabs } from '../../../treasures';

const pair = part(
  190,
  34,
  label('', { name: 'txtKey', x: 10, width: 84, height: 34, valign: 'middle', color: pale.faint, fit: true }),
  label('', { name: 'txtValue', x: 98, width: 88, height: 34, valign: 'middle', color: pale.title, fit: true }),
);

export const scene = view(
  ...pageTitle('法宝阁'),
  tappable({ var: 'btnRule', skin: 'ui/com/common/cm_btn_wenhao.png', x: 640, y: 30, width: 50, height: 50 }),
  frame('tip', { x: 20, y: 100, width: 680, height: 394 }),
  element('Sprite', {
    var: 'figure',
    runtime: 'module/comp/role/FigureView',
    x: 450,
    y: 430,
    scaleX: 0.5,
    scaleY: 0.5,
  }),
  box(
    { var: 'btnLv', x: 40, y: 428, width: 150, height: 54 },
    frame('field', { width: 150, height: 54 }),
    label('图鉴', { x: 16, height: 54, valign: 'middle', font: brush, fontSize: 28, color: pale.title }),
    label('', {
      var: 'txtLv',
      x: 82,
      width: 58,
      height: 54,
      valign: 'middle',
      font: brush,
      fontSize: 32,
      color: '#f0b861',
    }),
    script('module/comp/base/ScaleButton'),
  ),
  ...bar('imgBar', { x: 212, y: 444, width: 450, height: 22 }),
  upTo(
    '100/100',
    label('', {
      var: 'txtBar',
      x: 212,
      y: 442,
      width: 450,
      height: 26,
      align: 'center',
      valign: 'middle',
      fontSize: 20,
      color: '#fff3d6',
      stroke: 3,
      strokeColor: '#4a2c18',
    }),
  ),
  list({ var: 'attrs', x: 40, y: 122, width: 190, height: 204, repeatX: 1 }, pair),
  box(
    { var: 'btnAttr', x: 244, y: 126, width: 96, height: 44 },
    frame('field', { width: 96, height: 44 }),
    label('总览', {
      width: 96,
      height: 44,
      align: 'center',
      valign: 'middle',
      font: brush,
      fontSize: 26,
      color: pale.title,
    }),
    script('module/comp/base/ScaleButton'),
  ),
  signButton('btnGongMing', '法宝共鸣', 'ui/com/fabao/icon_lianjie.png', 'redGongMing', { x: 582, y: 124 }),
  button('btnUp', '升级', { x: 548, y: 374, width: 130, height: 58 }, { small: true }),
  redDot('redUp', { x: 660, y: 366, mouseEnabled: false }),
  colorTabs({ x: 30, y: 508, width: 660 }),
  list(
    { var: 'list', x: 33, top: 582, bottom: 122, width: 654, spaceX: 10, spaceY: 10, repeatX: 4 },
    box({ runtime: 'module/fabao/TreasureCard', width: 156, height: 196 }),
  ),
);
