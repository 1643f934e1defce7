import { element } from '../../../../../src/engine/scene/builder';
import { brush, html, image, popup } from '../../../frames';

export const scene = popup(
  { width: 680, height: 980, title: '公告' },
  element('Tab', {
    var: 'tab',
    x: 48,
    y: 96,
    space: 8,
    skin: 'ui/com/server/tab_yeqian.png',
    width: 176,
    height: 62,
    stateNum: 3,
    labelSize: 26,
    labelColors: '#53514b,#53514b,#e5e4d0',
    labelFont: brush,
  }),
  image('', { var: 'img', x: 50, y: 176, width: 580, height: 248 }),
  element('Panel', { var: 'area', x: 56, y: 446, width: 568, height: 470 }, html({ var: 'txt', width: 568 })),
);
