import { box, button, dialog, image, ink, label, view } from '../../../../frames';
import { upTo } from '../../../../hints';

const head = (name: string, x: number) =>
  box({ var: name, runtime: 'module/assistan/pet/PetGrid', x, y: 104, width: 130, height: 140 });

export const scene = view(
  dialog(
    { width: 640, height: 560, title: '解除共鸣' },
    head('headOwn', 120),
    image('ui/com/hero/icon_lianjie.png', { centerX: 0, y: 140, width: 60, height: 60 }),
    head('headCore', 390),
    upTo(
      '是否确认与九天玄女解除链接？',
      label('', { var: 'txtAsk', x: 50, y: 264, width: 540, fontSize: 26, align: 'center', color: ink.title }),
    ),
    label('解除链接后，圣尊英雄将还原为初始的等级和星级', { centerX: 0, y: 312, fontSize: 20, color: ink.faint }),
    image('', { var: 'imgCost', x: 260, y: 352, width: 48, height: 48 }),
    label('', { var: 'txtCost', x: 318, y: 362, fontSize: 26 }),
    button('btnNo', '取消', { x: 84, y: 424 }, { color: 'green' }),
    button('btnOK', '确认', { x: 350, y: 424 }),
  ),
);
