import { element } from '../../../../src/engine/scene/builder';
import { box, button, frame, html, image, ink, label, list, part } from '../../frames';

/** A little of everything that a scene file can hold; the gallery builds it. */
export const scene = part(
  672,
  470,
  frame('row', { width: 672, height: 470 }),
  label('藏经阁', { var: 'txtTitle', y: 24, centerX: 0, fontSize: 32, font: 'MyFont', color: ink.title }),
  element('Tab', {
    var: 'tab',
    skin: 'ui/com/gallery/tab_states.png',
    stateNum: 2,
    labels: '剑诀,丹方,阵图',
    labelSize: 24,
    labelColors: '#7a6a52,#fff3d6',
    x: 40,
    y: 80,
    space: 6,
  }),
  list(
    { var: 'list', x: 40, y: 160, width: 592, height: 210, spaceX: 13, spaceY: 14 },
    box(
      { width: 138, height: 98 },
      frame('quietRow', { width: 138, height: 98 }),
      image('res/image/com/item/501.png', { var: 'imgIcon', centerX: 0, y: 6, width: 60, height: 60 }),
      label('', { var: 'txtName', centerX: 0, y: 68, fontSize: 18 }),
    ),
  ),
  html({ var: 'txtHint', x: 40, y: 404, html: "已读<span color='#9D6B3E'>12</span>卷" }),
  element('Button', {
    var: 'btnRead',
    skin: 'ui/com/gallery/btn_states2.png',
    stateNum: 3,
    label: '研读',
    labelSize: 24,
    labelColors: '#fff3d6,#f0c24a',
    x: 320,
    y: 388,
  }),
  button('btnClose', '离开', { x: 482, y: 388 }, { small: true, color: 'red' }),
);
