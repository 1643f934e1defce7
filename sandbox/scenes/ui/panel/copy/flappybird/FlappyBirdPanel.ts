import { box, brush, button, frame, image, label, pale, view } from '../../../../frames';
import { birdStart, outline } from '../../../../games';
import { upTo } from '../../../../hints';

export const scene = view(
  image('ui/com/copy/flappybird/bg.jpg', { left: 0, right: 0, top: 0, bottom: 0 }),
  box({ var: 'field', runtime: 'module/copy/flappybird/BirdField', left: 0, right: 0, top: 0, bottom: 0 }),
  box(
    { var: 'boxDay', width: 720, height: 230 },
    frame('field', { width: 300, height: 44, centerX: 0, y: 16 }),
    upTo(
      '剩余时间：88天88时',
      label('', { var: 'txtTime', width: 300, centerX: 0, y: 26, align: 'center', color: '#72e4a6' }),
    ),
    box({ var: 'chests', runtime: 'module/comp/feature/ChestBar', x: 19, y: 152, width: 682, height: 18 }),
    upTo(
      '88888',
      label('', {
        ...{ var: 'txtPoint', fit: true, x: 12, y: 104, width: 90, align: 'center' },
        font: brush,
        fontSize: 34,
        color: pale.title,
        ...outline,
      }),
    ),
  ),
  birdStart(
    upTo(
      '今日额外道具奖励已达上限',
      label('', {
        var: 'txtLimit',
        text: '今日额外道具奖励已达上限',
        centerX: 0,
        y: 372,
        fontSize: 20,
        color: '#9b4e41',
      }),
    ),
    box({ var: 'tries', runtime: 'module/copy/flappybird/TryLine', x: 40, y: 410, width: 480, height: 40 }),
    button('btnStart', '开始', { centerX: 0, y: 462 }),
  ),
  box(
    { var: 'boxScore', centerX: 0, y: 60, width: 360, height: 60, visible: false },
    frame('strip', { width: 360, height: 60 }),
    upTo(
      '本轮积分：88888',
      label('', { var: 'txtScore', width: 360, y: 14, align: 'center', font: brush, fontSize: 32, color: '#ffe9a8' }),
    ),
  ),
);
