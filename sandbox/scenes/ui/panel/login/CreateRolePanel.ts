/*
 * Lays out role creation: a background, and at the bottom a panel with a name field of at most six
 * characters, a dice button beside it and the confirm button. imgCover comes last and stretches
 * over the whole page, so once made visible it lies above all the rest.
 */
import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, button, frame, image, label, view } from '../../../frames';
import { signButton } from '../../../people';

/**
 * The field is 20 narrower than its frame on either side: 170 to 480 within 150 to 500.
 */
export const scene = view(
  image('res/image/com/logo/bg7.jpg', { var: 'imgBg', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  box(
    { var: 'boxButtons', width: 720, height: 330, bottom: 60 },
    frame('window', { x: 60, width: 600, height: 320 }),
    label('人送外号', { x: 60, y: 36, width: 600, align: 'center', font: brush, fontSize: 40, color: '#6b4a2b' }),
    frame('row', { x: 150, y: 110, width: 350, height: 70 }),
    element('TextInput', {
      ...{ var: 'input', x: 170, y: 110, width: 310, height: 70, maxChars: 6, align: 'center' },
      ...{ fontSize: 32, color: '#3f3a33' },
    }),
    signButton('btnDice', 'ui/com/roleInfo/btn_refresh.png', 64, { x: 516, y: 113 }),
    button('btnOK', '你确定', { centerX: 0, y: 206 }),
  ),
  box({ var: 'imgCover', left: 0, right: 0, top: 0, bottom: 0, visible: false }),
);
