import { redDot } from '../../../../assistants';
import { box, button, frame, image, ink, label, page } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { rewardList } from '../../../../rewards';

const bar = { width: 407, height: 20, sizeGrid: '0,15,0,15' };

/** Two in a line. */
function bonus(number: number) {
  const [x, y] = [36 + ((number - 1) % 2) * 206, 70 + Math.floor((number - 1) / 2) * 42];
  return [
    upTo('法术防御:', label('', { var: `txtName${number}`, x, y, width: 98, fit: true, color: ink.faint })),
    upTo('+12000', label('', { var: `txtValue${number}`, x: x + 102, y, width: 94, fit: true, color: '#48765f' })),
  ];
}

export const scene = page(
  { ground: 'ui/com/mainTask/bg_none.png', back: 'btnBack' },
  image('res/image/com/main/youli/map/tasks.jpg', { var: 'imgBg', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  box(
    { width: 720, height: 1680, centerX: 0, centerY: 0, mouseThrough: true },
    frame('strip', { x: 140, y: 240, width: 440, height: 84 }),
    image('res/image/cn/taskMain/tmb_font1.png', { var: 'imgTitle', x: 223, y: 244, width: 274, height: 76 }),
    image('ui/cn/mainTask/img_tongguanjiangli.png', { var: 'imgReward', x: 270, y: 338, width: 180, height: 40 }),
    slot({ var: 'item1', x: 234, y: 392 }),
    slot({ var: 'item2', x: 376, y: 392 }),
    image('ui/com/common/icon_suo.png', { var: 'imgLock', x: 380, y: 396, width: 36, height: 40 }),
    redDot('imgRed', { x: 470, y: 380 }),
    image('ui/com/common/sjtj_progressbg_shuju.png', { x: 156, y: 540, ...bar }),
    image('ui/com/common/sjtj_progress_jiaxue.png', { var: 'imgBar', x: 156, y: 540, ...bar }),
    upTo(
      '18/20',
      label('', {
        var: 'txtProgress',
        x: 156,
        y: 570,
        width: 407,
        align: 'center',
        color: '#fff6dc',
        stroke: 3,
        strokeColor: '#3a2a1c',
      }),
    ),
    box(
      { var: 'boxBonus', x: 30, y: 644, width: 660, height: 180 },
      frame('row', { width: 660, height: 180 }),
      label('本章加成', { x: 36, y: 22, fontSize: 26, color: ink.title }),
      ...[1, 2, 3, 4].flatMap(bonus),
      button('btnBonus', '加成一览', { x: 478, y: 24 }, { color: 'green', small: true }),
      button('btnNext', '下一卦', { x: 478, y: 100 }, { small: true }),
    ),
    image('ui/cn/mainTask/img_quanbutongguan.png', { var: 'imgEnd', x: 210, y: 1060, width: 300, height: 90 }),
  ),
  box(
    { var: 'boxList', x: 30, y: 668, width: 660, height: 500 },
    frame('window', { width: 660, height: 500 }),
    rewardList('list', { x: 50, y: 42, height: 416 }),
  ),
);
