/*
 * Lays out the bird game in layers: background, playing field, start controls and score.
 */
import { box, brush, button, frame, image, label, view } from '../../../../frames';
import { birdStart } from '../../../../games';
import { upTo } from '../../../../hints';

/**
 * The field fills the view and so must come before the start button and score to stay behind them.
 * boxScore starts hidden.
 */
export const scene = view(
  image('ui/com/copy/flappybird/bg.jpg', { left: 0, right: 0, top: 0, bottom: 0 }),
  box({ var: 'field', runtime: 'module/copy/flappybird/BirdField', left: 0, right: 0, top: 0, bottom: 0 }),
  birdStart(button('btnStart', '开始', { centerX: 0, y: 430 })),
  box(
    { var: 'boxScore', centerX: 0, y: 60, width: 360, height: 60, visible: false },
    frame('strip', { width: 360, height: 60 }),
    upTo(
      '本轮积分：88888',
      label('', { var: 'txtScore', width: 360, y: 14, align: 'center', font: brush, fontSize: 32, color: '#ffe9a8' }),
    ),
  ),
);
