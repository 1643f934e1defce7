/*
 * Lays out the fishing game: scenery and fisher at the back, then the level title, the task lines,
 * and a prompt or a done button in the middle. The shown parts hold their place by centre or edge,
 * so they follow the size of the view.
 */
import { element } from '../../../../../../src/engine/scene/builder';
import { box, brush, button, frame, html, image, label, list, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';

/**
 * The background is 2600 high and fixed to the bottom, so a shorter view cuts its top. Task rows
 * are 28 high with 8 between, which lets five fit in 196. boxPrompt and btnDone share one centre
 * and would cover each other if both showed.
 */
export const scene = view(
  image('ui/com/fish/bg.jpg', { width: 720, height: 2600, centerX: 0, bottom: 0 }),
  box(
    { var: 'boxBg', centerX: 0, centerY: 0, width: 720, height: 1280 },
    image('ui/com/fish/shitai.png', { x: 120, y: 998, width: 360, height: 140 }),
    box({ var: 'fisher', runtime: 'module/comp/role/FigureView', x: 300, y: 1050, scaleX: 1.4, scaleY: 1.4 }),
  ),
  frame('strip', { width: 560, height: 64, centerX: 0, y: 30 }),
  upTo(
    '第188关',
    label('', {
      var: 'txtTitle',
      width: 560,
      centerX: 0,
      y: 40,
      align: 'center',
      font: brush,
      fontSize: 40,
      color: pale.title,
    }),
  ),
  frame('tip', { x: 36, y: 108, width: 648, height: 272 }),
  html({ var: 'txtTask', x: 64, y: 130, width: 600, height: 30 }),
  list(
    { var: 'list', x: 60, y: 164, width: 600, height: 196, spaceY: 8 },
    element('HtmlText', { width: 600, height: 28, fontSize: 20 }),
  ),
  ...inOnePlace(
    box(
      { var: 'boxPrompt', centerX: 0, centerY: -60, width: 360, height: 70 },
      frame('strip', { width: 360, height: 70 }),
      label('点击开始钓鱼', { width: 360, y: 18, align: 'center', font: brush, fontSize: 34, color: pale.title }),
    ),
    button('btnDone', '完成', { centerX: 0, centerY: -60 }),
  ),
);
