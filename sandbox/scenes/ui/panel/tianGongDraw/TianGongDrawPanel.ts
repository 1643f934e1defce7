/*
 * Describes the page for forging weapons. The common parts come from drawPage, fed by look; added
 * here are the two pool buttons, the wished item and the count of draws until it is certain.
 */
import { element, script } from '../../../../../src/engine/scene/builder';
import { redDot } from '../../../assistants';
import { drawPage, signButton } from '../../../draws';
import { box, brush, button, frame, image, label, pale } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { slot } from '../../../items';

/**
 * The entries under names let the title and ground be reached later, as a page with two pools may
 * need to change them.
 */
const look = {
  title: '绝世神兵',
  verb: '锻造',
  ground: 'ui/com/tianGongDraw/bg_jueshishenbing1.png',
  packs: '锻造礼包',
  names: { title: 'txtTitle', ground: 'imgGround1' },
} as const;

/**
 * Pool 1 stands at y 170 and pool 2 at 254, 12 below the first. The red dot ignores the mouse, so
 * a tap on it still counts for the button.
 */
const poolButton = (number: number, text: string) =>
  element(
    'Button',
    {
      ...{ var: `btnPool${number}`, x: 20, y: 170 + 84 * (number - 1), width: 180, height: 72 },
      ...{ skin: 'ui/com/common/cm_btn_cheng1.png', sizeGrid: '20,59,20,59', label: text, labelFont: brush },
      ...{ labelSize: 28, labelColors: '#fff3d6', labelStroke: 2, labelStrokeColor: '#4a2c18' },
    },
    redDot(`redPool${number}`, { x: 156, y: -6, mouseEnabled: false }),
    script('module/comp/base/ScaleButton'),
  );

/**
 * wish and btnAdd share one spot: the chosen weapon or the plus sign. The sentence in boxLeft is
 * split into labels so that only the number in txtLeft has to be set.
 */
export const scene = drawPage(
  look,
  image('ui/com/tianGongDraw/bg_jueshishenbing2.png', { var: 'imgGround2', x: 160, y: 436, width: 400, height: 400 }),
  box({ width: 220, height: 340, mouseThrough: true }, poolButton(1, '绝世神兵'), poolButton(2, '凡工玄兵')),
  signButton('btnShop', '神兵坊市', 'ui/com/drawGift/icon_fangshi.png', '', { x: 604, y: 484 }),
  ...inOnePlace(
    slot({ var: 'wish', x: 305, y: 560 }),
    image('ui/com/common/grid_bg_add.png', { var: 'btnAdd', x: 305, y: 560, width: 110, height: 110 }),
  ),
  button('btnChange', '更换', { x: 285, y: 690, width: 150, height: 50 }, { small: true, color: 'green' }),
  box(
    { var: 'boxLeft', centerX: 0, bottom: 250, width: 440, height: 48 },
    frame('field', { width: 440, height: 48 }),
    label('再锻造', { x: 36, width: 70, height: 48, valign: 'middle', color: pale.faint }),
    label('', { var: 'txtLeft', x: 108, width: 50, height: 48, align: 'center', valign: 'middle', color: pale.title }),
    label('次必出', { x: 162, width: 74, height: 48, valign: 'middle', color: pale.faint }),
    label('心愿神兵', { x: 250, y: 7, font: brush, fontSize: 30, color: pale.title }),
  ),
);
