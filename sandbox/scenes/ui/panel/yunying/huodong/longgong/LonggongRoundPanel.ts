import { eventPage, timeLine } from '../../../../../days';
import { box, brush, button, frame, html, image, ink, label, list, pale } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slot } from '../../../../../items';
import { signButton } from '../../../../../people';
import { ring } from '../../../../../wheels';

const SECTORS = 8;
const RADIUS = 212;

export const scene = eventPage(
  '聚宝转盘',
  'res/image/com/huodong/longgong/10.jpg',
  timeLine(),
  signButton('btnRules', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  box(
    { x: 360, y: 410 },
    image('ui/com/common/cm_select_yuan_da.png', { x: -150, y: -150, width: 300, height: 300 }),
    box(
      { var: 'lights' },
      ...ring(SECTORS, RADIUS, (x, y) =>
        image('ui/com/common/cm_select_yuan.png', { x: x - 66, y: y - 66, width: 132, height: 132 }),
      ),
    ),
    box(
      { var: 'sectors' },
      ...ring(SECTORS, RADIUS, (x, y) => slot({ x: x - 44, y: y - 44, scaleX: 0.8, scaleY: 0.8 })),
    ),
    image('ui/cn/common/font_dajiang.png', { var: 'imgBig', mouseEnabled: false }),
    box(
      { var: 'wheel', runtime: 'module/comp/draw/Wheel' },
      image('ui/com/common/cm_btn_jiantou_you.png', { x: -30, y: -70, width: 80, height: 60, rotation: -90 }),
    ),
    box(
      { var: 'btnSpin', x: -66, y: -66, width: 132, height: 132 },
      image('ui/com/common/cm_select_yuan.png', { width: 132, height: 132 }),
      label('聚宝', { y: 44, width: 132, align: 'center', font: brush, fontSize: 42, color: pale.title, stroke: 4 }),
    ),
  ),
  frame('row', { centerX: 0, y: 694, width: 500, height: 92 }),
  upTo(
    '剩余次数：12',
    label('', { var: 'txtSpins', y: 704, width: 720, align: 'center', fontSize: 24, color: ink.title }),
  ),
  upTo(
    '再充值1000元即可获得聚宝次数',
    html({ var: 'txtCharge', x: 185, y: 742, width: 350, align: 'center', color: '#9d6b3e' }),
  ),
  button('btnPay', '前往充值', { centerX: 0, y: 796 }),
  frame('tip', { x: 30, width: 660, top: 886, bottom: 10 }),
  list(
    { var: 'list', x: 60, width: 600, top: 914, bottom: 64, spaceY: 6, repeatX: 1 },
    box(
      { width: 600, height: 32 },
      upTo(
        '六个字的名字获得聚宝盆x10',
        html({ name: 'txt', width: 600, fontSize: 24, align: 'center', color: '#a37a44' }),
      ),
    ),
  ),
);
