import { timeLine } from '../../../../../days';
import { box, button, frame, html, image, ink, label, page, pale } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { slot } from '../../../../../items';
import { signButton } from '../../../../../people';
import { amount } from '../../../../../shops';

const boxes = [20, 255, 490].map((x) =>
  box(
    { x, width: 210, height: 320 },
    image('ui/com/huodong/xuanJi/1.png', { name: 'imgBox', x: 5, y: 30, width: 200, height: 180 }),
    slot({ name: 'slot', x: 50, y: 56 }),
    image('ui/cn/common/font_dajiang.png', { name: 'imgBig', x: 36, y: 40 }),
    box({ x: 30, y: 226, width: 150, height: 90 }, button('btnOpen', '开启', { name: 'btnOpen' }, { small: true })),
    image('', { name: 'imgCost', x: 60, y: 288, width: 30, height: 30 }),
    label('', { name: 'txtCost', x: 98, y: 292, width: 80, color: pale.title, stroke: 3 }),
  ),
);

export const scene = page(
  { title: '玄机宝匣', back: 'btnBack', ground: 'res/image/com/huodong/huicui/2.jpg' },
  timeLine(),
  signButton('btnRules', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  amount('numCost', { x: 24, y: 150 }),
  box({ x: 360, y: 570, scaleX: 0.8, scaleY: 0.8 }, box({ var: 'figure' })),
  frame('tip', { x: 40, y: 590, width: 640, height: 170 }),
  upTo(
    '三个宝匣中藏有一份大奖',
    label('', { var: 'txtNews', x: 70, y: 612, width: 580, fontSize: 24, color: pale.title, fit: true }),
  ),
  upTo(
    '提升全体英雄的攻击与生命<br/>每日零点重置',
    html({ var: 'txtMore', x: 70, y: 654, width: 580, color: pale.text, lineHeight: 30 }),
  ),
  box({ var: 'boxes', y: 764, width: 720, height: 320 }, ...boxes),
  frame('row', { x: 20, y: 1086, width: 680, height: 46 }),
  upTo(
    '每天能开任意2个宝箱（可在公共频道和别人交流情报）',
    html({ var: 'txtChat', x: 30, y: 1096, width: 660, align: 'center' }),
  ),
  ...inOnePlace(
    box(
      { var: 'boxCnt', centerX: 0, y: 1160, width: 260, height: 40 },
      frame('row', { x: -20, y: -4, width: 300, height: 48 }),
      label('今日剩余次数', { y: 6, x: 20, fontSize: 24, color: ink.title }),
      upTo('2', label('', { var: 'txtCnt', x: 184, width: 50, fontSize: 28, color: '#418d23' })),
    ),
    button('btnShare', '分享', { centerX: 0, y: 1144 }),
  ),
);
