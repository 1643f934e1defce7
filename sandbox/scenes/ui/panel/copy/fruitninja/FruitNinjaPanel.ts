import { script } from '../../../../../../src/engine/scene/builder';
import { box, brush, button, frame, label, page, pale } from '../../../../frames';
import { outline, scoreBar } from '../../../../games';
import { inOnePlace, upTo } from '../../../../hints';
import { sideButton } from '../../../../rewards';

const weapon = (number: number) =>
  box({
    ...{ var: `weapon${number}`, runtime: 'module/copy/fruitninja/FruitNinjaWeapon' },
    ...{ x: 222 * (number - 1), y: 76, width: 200, height: 260 },
  });

const area = { left: 0, right: 0, top: 250, bottom: 150 };

export const scene = page(
  { title: '切灵果', back: 'btnBack', ground: 'ui/com/copy/fruitninja/bg.jpg' },
  box({ var: 'field', runtime: 'module/copy/fruitninja/FruitField', ...area }),
  // Choosing a weapon, and the run.
  ...inOnePlace(
    [
      box(
        { var: 'boxDay', width: 720, height: 260 },
        ...scoreBar(497, 216),
        upTo(
          '88888',
          label('', {
            ...{ var: 'txtPoint', fit: true, x: 10, y: 204, width: 92, align: 'center' },
            font: brush,
            fontSize: 34,
            color: pale.title,
            ...outline,
          }),
        ),
        sideButton('btnHelp', '规则', 'ui/com/qingshi/btn_guize.png', { x: 640, y: 14 }),
      ),
      box(
        { var: 'boxWeapons', centerX: 0, centerY: 40, width: 644, height: 340 },
        frame('strip', { width: 420, height: 52, centerX: 0 }),
        label('选择你的武器', { centerX: 0, y: 8, font: brush, fontSize: 32, color: pale.title }),
        ...[1, 2, 3].map(weapon),
      ),
      box(
        { var: 'boxButtons', left: 0, right: 0, bottom: 0, height: 130, mouseThrough: true },
        button('btnStart', '开始挑战', { centerX: 0, y: 34 }),
        sideButton('btnPass', '乾坤令', 'ui/com/copy/fruitninja/btn_ling.png', { x: 528, y: 30 }, 'redPass'),
        sideButton('btnRank', '排行榜', 'ui/com/copy/game2048/btn_paihang.png', { x: 628, y: 30 }),
      ),
    ],
    box(
      { var: 'boxRun', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true },
      frame('field', { width: 300, height: 52, centerX: 0, y: 110 }),
      upTo(
        '剩余时间:88秒',
        label('', {
          var: 'txtRunTime',
          width: 300,
          centerX: 0,
          y: 120,
          align: 'center',
          fontSize: 26,
          color: pale.title,
        }),
      ),
      upTo(
        '本轮积分：88888',
        label('', {
          var: 'txtScore',
          width: 360,
          centerX: 0,
          y: 176,
          align: 'center',
          font: brush,
          fontSize: 38,
          color: '#ffe9a8',
          ...outline,
        }),
      ),
      box(
        { x: 600, y: 240, width: 10, height: 10 },
        upTo(
          'x88',
          label('', {
            ...{ var: 'txtCombo', anchorX: 0.5, anchorY: 0.5, font: brush, fontSize: 72 },
            color: '#ffe9a8',
            ...outline,
          }),
        ),
      ),
      button('btnEnd', '结束挑战', { centerX: 0, bottom: 22 }, { color: 'green' }),
    ),
  ),
  box({ var: 'trail', ...area, mouseThrough: true }, script('module/copy/fruitninja/FruitNinjaTrail')),
);
