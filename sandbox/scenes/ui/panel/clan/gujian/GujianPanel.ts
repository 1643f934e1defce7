import { homeButton } from '../../../../assistants';
import { box, brush, frame, html, image, ink, label, page } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slotRow } from '../../../../items';
import { signButton } from '../../../../people';
import { sideButton } from '../../../../rewards';

const tab = (place: number) =>
  box(
    { var: `item${place}`, x: 34 + place * 132, bottom: 128, width: 124, height: 150 },
    image('ui/com/common/cm_frame_daoju5.png', { name: 'imgChosen', x: 17, y: -2, width: 90, height: 90 }),
    image('', { name: 'imgIcon', x: 22, y: 2, width: 80, height: 80 }),
    image('ui/com/common/cm_icon_hongdian.png', { name: 'red', x: 92, y: -6 }),
    upTo(
      '众志成城',
      html({
        name: 'txtName',
        y: 90,
        width: 124,
        height: 56,
        fontSize: 20,
        color: '#e8d6a4',
        stroke: 3,
        strokeColor: '#2b211a',
      }),
    ),
  );

const heading = (text: string, y: number, name: string) =>
  label(text, { var: name, x: 130, y, fontSize: 26, font: brush, color: ink.title });

export const scene = page(
  { title: '门派古鉴', back: 'btnBack' },
  box(
    { centerY: -110, width: 720, height: 840, mouseThrough: true },
    frame('window', { x: 60, y: 40, width: 600, height: 760 }),
    box({ var: 'boxBook', width: 720, height: 840, mouseEnabled: false }),
    box(
      { var: 'boxText', width: 720, height: 840, mouseThrough: true },
      upTo('10级', label('', { var: 'txtLv', centerX: 0, y: 86, fontSize: 40, font: brush, color: ink.title })),
      heading('激活条件', 160, 'txtCondTitle'),
      upTo('门派全体成员累计通关试炼', html({ var: 'txtCond', x: 130, y: 204, width: 460, height: 130, leading: 8 })),
      upTo(
        '功效（未激活）',
        html({
          ...{ var: 'txtDescTitle', x: 130, y: 356, width: 460, height: 34 },
          ...{ fontSize: 26, font: brush, color: ink.title },
        }),
      ),
      upTo('全体成员攻击提升', html({ var: 'txtDesc', x: 130, y: 402, width: 460, height: 120, leading: 8 })),
      label('奖励', { x: 130, y: 524, fontSize: 26, font: brush, color: ink.title }),
      slotRow('grids', 6, { x: 130, y: 566, scaleX: 0.6, scaleY: 0.6 }),
    ),
    signButton('btnLeft', 'ui/com/common/cm_btn_jiantou_zuo.png', 64, { x: 20, y: 390 }),
    signButton('btnRight', 'ui/com/common/cm_btn_jiantou_you.png', 64, { x: 636, y: 390 }),
    sideButton('btnBox', '灵册宝箱', 'ui/com/clan/gujian/btn_box.png', { x: 140, y: 676 }, 'redBox'),
    sideButton('btnRank', '排行', 'ui/com/clan/gujian/btn_paihang.png', { x: 512, y: 676 }),
  ),
  ...[0, 1, 2, 3, 4].map(tab),
  homeButton,
);
