import { box, brush, button, closeHint, frame, html, image, ink, label, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotRow } from '../../../../items';
import { signButton } from '../../../../people';

const title = { font: brush, color: pale.title, stroke: 3, strokeColor: '#3a2a1c' };

const day = (number: number) => {
  const y = 662 + 92 * (number - 1);
  return [
    frame('row', { x: 34, y, width: 612, height: 88 }),
    upTo(
      '登录3天',
      label('', { var: `txtDay${number}`, x: 58, y: y + 28, width: 150, font: brush, fontSize: 26, color: ink.title }),
    ),
    slotRow(`items${number}`, 4, { x: 230, y: y + 8, scaleX: 0.65, scaleY: 0.65 }),
  ];
};

export const scene = view(
  closeHint(),
  box(
    { var: 'box', width: 680, height: 1080, centerX: 0, centerY: 0 },
    image('', { var: 'imgBack', width: 680, height: 1080 }),
    box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 200, y: 490, scaleX: 0.74, scaleY: 0.74 }),
    image('', { var: 'imgFront', y: 520, width: 680, height: 560 }),
    image('', { var: 'imgCamp', x: 430, y: 70, width: 44, height: 44 }),
    upTo('仙家', label('', { var: 'txtCamp', x: 480, y: 80, width: 60, ...title, fontSize: 22 })),
    image('', { var: 'imgJob', x: 546, y: 70, width: 44, height: 44 }),
    upTo('法师', label('', { var: 'txtJob', x: 596, y: 80, width: 60, ...title, fontSize: 22 })),
    upTo('九尾灵狐', label('', { var: 'txtHero', x: 430, y: 124, width: 226, ...title, fontSize: 38, fit: true })),
    box({ var: 'position', runtime: 'module/comp/feature/RolePosition', x: 430, y: 178 }),
    button('btnVideo', '技能演示', { x: 470, y: 240 }, { small: true, color: 'green' }),
    button('btnHero', '查看英雄', { x: 470, y: 310 }, { small: true, color: 'green' }),
    slotRow('items', 4, { x: 396, y: 410, scaleX: 0.5, scaleY: 0.5 }),
    frame('strip', { x: 20, y: 584, width: 640, height: 66 }),
    upTo(
      '提升仙班+直升9星人参果+海量登仙散',
      label('', { var: 'txtDesc', x: 40, y: 546, width: 600, align: 'center', color: ink.title }),
    ),
    upTo(
      '购买即可获得价值3888元的礼包',
      html({ var: 'txtValue', x: 40, y: 600, width: 600, align: 'center', fontSize: 28, color: pale.title }),
    ),
    ...[1, 2, 3].flatMap(day),
    ...inOnePlace(
      box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 265, y: 944 }),
      button('btnGet', '领取', { x: 265, y: 944 }, { small: true }),
    ),
    upTo('HK$3888', label('', { var: 'txtBadge', x: 440, y: 958, width: 130, ...title, fontSize: 26 })),
    signButton('btnLeft', 'ui/com/common/cm_btn_jiantou_you.png', 56, { scaleX: -1, x: 60, y: 480 }),
    signButton('btnRight', 'ui/com/common/cm_btn_jiantou_you.png', 56, { x: 620, y: 480 }),
    box(
      { var: 'boxPages', x: 180, y: 1012, width: 320, height: 56 },
      upTo('168元', button('btnPage1', '', { width: 156, height: 56, labelSize: 24 })),
      upTo('988元', button('btnPage2', '', { x: 164, width: 156, height: 56, labelSize: 24 })),
    ),
  ),
);
