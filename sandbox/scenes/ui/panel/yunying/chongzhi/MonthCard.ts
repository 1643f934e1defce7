import { pageTitle } from '../../../../assistants';
import { bar, box, brush, button, frame, html, image, ink, label, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { amount } from '../../../../shops';

const middle = { x: 12, width: 296, align: 'center' } as const;

const card = (name: string, title: string, x: number) =>
  box(
    { var: name, x, y: 444, width: 320, height: 424 },
    frame('row', { width: 320, height: 424 }),
    label(title, { y: 22, ...middle, font: brush, fontSize: 34, color: ink.title }),
    upTo('累计充值100元即可激活', html({ name: 'txtCost', y: 72, ...middle, fontSize: 20 })),
    slot({ name: 'grid', x: 105, y: 108 }),
    label('每日可领', { y: 226, ...middle, fontSize: 20, color: ink.faint }),
    label('总计可得', { x: 20, y: 260, width: 130, align: 'right', color: ink.faint }),
    upTo('1000万', label('', { name: 'txtTotal', x: 160, y: 256, width: 130, fontSize: 28, color: ink.title })),
    upTo('剩余：30天', label('', { name: 'txtDays', y: 292, ...middle, fontSize: 20 })),
    ...inOnePlace(
      box(
        { name: 'boxProgress', x: 22, y: 336, width: 276, height: 60 },
        ...bar('', { width: 276, height: 22 }).slice(0, 1),
        image('ui/com/common/cm_progress.png', { name: 'imgBar', sizeGrid: '0,7,0,7', width: 276, height: 22 }),
        upTo('10000/10000', label('', { name: 'txtProgress', y: 30, width: 276, align: 'center', fontSize: 20 })),
      ),
      box({ name: 'claim', runtime: 'module/comp/feature/ClaimButton', x: 85, y: 336 }),
    ),
  );

export const scene = view(
  ...pageTitle('月卡'),
  button('btnVip', '仙班特权', { x: 30, y: 106 }, { small: true, color: 'green' }),
  amount('num', { x: 545, y: 114 }),
  image('ui/cn/chongzhi/img_banner_yueka.png', { x: 24, y: 178, width: 672, height: 250 }),
  card('card1', '仙玉月卡', 26),
  card('card2', '珍玩月卡', 374),
  box(
    { var: 'boxBonus', x: 24, y: 894, width: 672, height: 130 },
    frame('tip', { width: 672, height: 130 }),
    slot({ var: 'bonus', x: 30, y: 16, scaleX: 0.9, scaleY: 0.9 }),
    upTo('激活珍玩月卡，可领九尾灵狐残魂', html({ var: 'txtBonus', x: 146, y: 50, width: 350, color: pale.text })),
    button('btnBonus', '前往', { x: 498, y: 36 }, { small: true }),
  ),
);
