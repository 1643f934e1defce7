import { element, script } from '../../../../../src/engine/scene/builder';
import { box, brush, frame, image, label, pale, tappable, view } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { figure } from '../../../summons';

const card = (x: number, y: number, scale: number) =>
  box({ runtime: 'module/drawCard/DrawCardItem', width: 200, height: 366, x, y, scaleX: scale, scaleY: scale });

const SCALE = 0.8;
/** Three, four and three cards in a line. */
const ten = [3, 4, 3].flatMap((count, line) =>
  Array.from({ length: count }, (_, index) => card(360 + (index - count / 2) * 172 + 6, line * 306, SCALE)),
);

const hint = (name: string, text: string) =>
  box(
    { var: name, centerX: 0, bottom: 120, width: 520, height: 56 },
    frame('strip', { width: 520, height: 56 }),
    label(text, {
      width: 520,
      height: 56,
      align: 'center',
      valign: 'middle',
      font: brush,
      fontSize: 30,
      color: pale.title,
    }),
  );

const buttonLook = {
  ...{ sizeGrid: '20,59,20,59', width: 240, height: 78, labelFont: brush, labelSize: 32, labelColors: '#fff3d6' },
  ...{ labelStroke: 2, labelStrokeColor: '#4a2c18' },
};

export const scene = view(
  image('ui/com/common/bg_page.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0, alpha: 0.35 }),
  // Its sky reaches the upper edge of tall phones, too.
  figure('hall', { scaleX: 1.08, scaleY: 1.08 }),
  box({ var: 'boxOne', width: 720, height: 700, centerY: -60, mouseThrough: true }, card(200, 60, 1.6)),
  box({ var: 'boxTen', width: 720, height: 905, centerY: -60, mouseThrough: true }, ...ten),
  ...inOnePlace(
    hint('txtTap', '点击翻开英雄'),
    hint('txtClose', '点击任意处关闭'),
    box(
      { var: 'boxBar', width: 720, height: 130, bottom: 90 },
      tappable({ var: 'btnOK', skin: 'ui/com/common/cm_btn_lv1.png', label: '确定', x: 90, y: 48, ...buttonLook }),
      element(
        'Button',
        { var: 'btnAgain', skin: 'ui/com/common/cm_btn_cheng1.png', label: '再召十次', x: 390, y: 48, ...buttonLook },
        image('', { var: 'imgCost', x: 66, y: -48, width: 44, height: 44 }),
        upTo('2680', label('', { var: 'txtCost', x: 114, y: -42, fontSize: 26, stroke: 3, strokeColor: '#2a1c14' })),
        script('module/comp/base/ScaleButton'),
      ),
    ),
  ),
);
