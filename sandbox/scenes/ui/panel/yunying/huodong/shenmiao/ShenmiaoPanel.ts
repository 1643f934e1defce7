import { element } from '../../../../../../../src/engine/scene/builder';
import { redDot } from '../../../../../assistants';
import { eventPage, timeLine } from '../../../../../days';
import { bar, box, brush, button, frame, image, ink, label, list, pale } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { slot } from '../../../../../items';
import { signButton } from '../../../../../people';
import { amount } from '../../../../../shops';

export const scene = eventPage(
  '神庙弈棋',
  'res/image/com/huodong/longgong/7.jpg',
  box({ var: 'air', x: 360, y: 620 }),
  timeLine(),
  signButton('btnRules', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  amount('numCost', { x: 24, y: 146 }),
  button('btnPreview', '奖励预览', { x: 546, y: 140 }, { small: true, color: 'yellow' }),
  box({ x: 204, y: 168, width: 168, height: 18 }, ...bar('imgBar', { width: 168, height: 18 })),
  upTo('10/10', label('', { var: 'txtCleared', x: 204, y: 140, width: 168, align: 'center', color: ink.title })),
  signButton('btnFind', 'ui/com/common/cm_btn_fangda.png', 40, { x: 378, y: 148 }),
  box(
    { var: 'btnBox', x: 422, y: 136, width: 120, height: 64 },
    image('ui/com/drawGift/icon_libao.png', { width: 60, height: 60 }),
    label('棋', {
      width: 60,
      y: 22,
      align: 'center',
      font: brush,
      fontSize: 30,
      color: pale.title,
      stroke: 4,
      strokeColor: '#6b2418',
    }),
    label('局大奖', { x: 58, y: 26, fontSize: 20, color: ink.title }),
  ),
  redDot('imgRed', { x: 466, y: 130 }),
  frame('strip', { x: 0, y: 210, width: 720, height: 156 }),
  label('大奖预览', { x: 24, y: 276, width: 60, wordWrap: true, font: brush, fontSize: 28, color: pale.title }),
  list(
    { var: 'list', x: 100, y: 220, width: 540, height: 138, spaceX: 12, repeatY: 1, direction: 'horizontal' },
    box(
      { width: 96, height: 138 },
      slot({ name: 'slot', x: 4, y: 4, scaleX: 0.8, scaleY: 0.8 }),
      upTo(
        '第10局',
        label('', { name: 'txtLevel', y: 106, width: 96, align: 'center', fontSize: 20, color: pale.text }),
      ),
    ),
  ),
  element('Button', {
    var: 'btnMore',
    skin: 'ui/com/common/cm_btn_jiantou_you.png',
    x: 660,
    y: 260,
    width: 44,
    height: 38,
  }),
  frame('tip', { x: 10, y: 380, width: 82, height: 200 }),
  upTo(
    '第\n10\n局',
    label('', {
      var: 'txtLevel',
      x: 10,
      y: 408,
      width: 82,
      align: 'center',
      font: brush,
      fontSize: 38,
      color: pale.title,
      leading: 6,
    }),
  ),
  box({
    ...{ var: 'figure', runtime: 'module/comp/role/FigureView' },
    ...{ x: 644, y: 1072, scaleX: 0.48, scaleY: 0.48 },
  }),
  box({ var: 'board', x: 140, y: 400, width: 560, height: 445 }),
  ...inOnePlace(
    box(
      { var: 'boxCost', x: 210, y: 884, width: 300, height: 40 },
      frame('strip', { width: 300, height: 40 }),
      label('单次翻棋消耗', { x: 50, y: 9, color: pale.text }),
      image('', { var: 'imgCost', x: 188, y: 2, width: 36, height: 36 }),
      upTo('*10', label('', { var: 'txtCost', x: 230, y: 9, color: pale.title })),
    ),
    label('已获得所有奖励', {
      var: 'txtDone',
      y: 886,
      width: 720,
      align: 'center',
      font: brush,
      fontSize: 34,
      color: pale.title,
      stroke: 4,
    }),
  ),
  button('btnFive', '连翻五子', { centerX: 0, y: 936 }),
  frame('strip', { x: 160, y: 1014, width: 400, height: 34 }),
  label('点击棋子翻开获得奖励', { y: 1020, width: 720, align: 'center', fontSize: 20, color: pale.text }),
);
