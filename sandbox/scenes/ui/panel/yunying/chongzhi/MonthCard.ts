import { element } from '../../../../../../src/engine/scene/builder';
import { pageTitle } from '../../../../assistants';
import { bar, brush, button, frame, html, image, ink, label, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { amount } from '../../../../shops';

const middle = { width: 640, align: 'center' } as const;

const card = (name: string, title: string, y: number) =>
  element(
    'Box',
    { var: name, x: 24, y, width: 672, height: 340 },
    frame('window', { width: 672, height: 340 }),
    label(title, { x: 16, y: 38, ...middle, font: brush, fontSize: 34, color: ink.title }),
    upTo('累计充值30元即可激活', html({ name: 'txtCost', x: 16, y: 86, ...middle })),
    slot({ name: 'grid', x: 70, y: 140 }),
    label('每日可领', { x: 70, y: 264, width: 110, align: 'center', fontSize: 20, color: ink.faint }),
    label('总计可得', { x: 210, y: 150, color: ink.faint }),
    image('ui/com/item/102.png', { x: 210, y: 182, width: 40, height: 40 }),
    upTo(
      '1000万',
      label('', { name: 'txtTotal', x: 256, y: 186, width: 120, font: brush, fontSize: 30, color: ink.title }),
    ),
    upTo('剩余：30天', label('', { name: 'txtDays', x: 210, y: 264, width: 150, fontSize: 20 })),
    ...inOnePlace(
      element(
        'Box',
        { name: 'boxProgress', x: 352, y: 176, width: 276, height: 60 },
        ...bar('', { width: 276, height: 22 }).slice(0, 1),
        image('ui/com/common/cm_progress.png', { name: 'imgBar', sizeGrid: '0,7,0,7', width: 276, height: 22 }),
        upTo('10000/10000', label('', { name: 'txtProgress', y: 30, width: 276, align: 'center', fontSize: 20 })),
      ),
      element('Box', { name: 'claim', runtime: 'module/comp/feature/ClaimButton', x: 430, y: 176 }),
    ),
  );

export const scene = view(
  ...pageTitle('月卡'),
  button('btnVip', '仙班特权', { x: 30, y: 106 }, { small: true, color: 'green' }),
  amount('num', { x: 545, y: 114 }),
  card('card1', '仙玉月卡', 174),
  card('card2', '珍玩月卡', 522),
  element(
    'Box',
    { var: 'boxBonus', x: 24, y: 876, width: 672, height: 130 },
    frame('tip', { width: 672, height: 130 }),
    slot({ var: 'bonus', x: 30, y: 16, scaleX: 0.9, scaleY: 0.9 }),
    upTo('激活珍玩月卡，可领九尾灵狐残魂', html({ var: 'txtBonus', x: 146, y: 50, width: 350, color: pale.text })),
    button('btnBonus', '前往', { x: 498, y: 36 }, { small: true }),
  ),
);
