import { box, html, image, label, row } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slotRow } from '../../../items';

export const scene = row(
  560,
  220,
  upTo('云栈(未通关)', html({ var: 'txtTitle', x: 20, y: 12, width: 150 })),
  upTo(
    '（门派灵册加成：灵石+15，仙玉+5，修为+10）',
    html({ var: 'txtBonus', x: 170, y: 12, width: 380, height: 34, fit: true }),
  ),
  slotRow('grids', 5, { x: 18, y: 48, scaleX: 0.8, scaleY: 0.8 }),
  ...inOnePlace(
    box({
      var: 'stepper',
      runtime: 'module/comp/numberStepper/NumberStepper',
      x: 4,
      y: 148,
      scaleX: 0.84,
      scaleY: 0.84,
    }),
    image('ui/cn/fuben/img_jinriyisaodang.png', { var: 'imgLimit', x: 20, y: 156, width: 185, height: 42 }),
  ),
  box(
    { var: 'boxCost', x: 398, y: 156, width: 150, height: 40 },
    image('res/image/com/item/102.png', { width: 40, height: 40 }),
    label('', { var: 'txtCost', x: 48, y: 6, fontSize: 26 }),
  ),
);
