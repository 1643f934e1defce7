import { box, button, html, image, ink, label, list, popup } from '../../../frames';
import { upTo } from '../../../hints';
import { emptyMark } from '../../../rewards';

const TEXT =
  '效果：<font color="#508769" size="20">可花费仙玉治疗受伤和死亡的英雄</font><br/>一杯酒一位客，液入喉中尽欢颜';

export const scene = popup(
  { width: 690, height: 900, title: '玉露琼浆' },
  image('ui/com/iceSword/icon_hulu.png', { x: 60, y: 100, width: 110, height: 110 }),
  html({ html: TEXT, x: 196, y: 116, width: 440, fontSize: 20, color: '#747372', lineHeight: 32, wordWrap: true }),
  list(
    { var: 'list', x: 53, y: 240, width: 584, height: 500, repeatX: 4, spaceX: 21, spaceY: 12 },
    box({ runtime: 'module/iceSword/IceSwordHealth', width: 130, height: 180 }),
  ),
  emptyMark('boxEmpty', { centerX: 0, y: 360 }, '没有受伤的英雄'),
  label('消耗', { x: 60, y: 794, color: ink.faint }),
  image('', { var: 'imgCost', x: 112, y: 784, width: 44, height: 44 }),
  upTo('2.68万/12800', html({ var: 'txtCost', x: 164, y: 794, width: 200 })),
  button('btnCure', '治疗', { x: 424, y: 770 }),
);
