import { element, withProps } from '../../../../../../src/engine/scene/builder';
import { box, brush, frame, image, view } from '../../../../frames';

/** Where each tab begins and how wide it is. */
const tabs = [
  ['洞天', 0, 120],
  ['英雄', 120, 146],
  ['灵台', 266, 130],
  ['试炼', 396, 97],
  ['斗法', 493, 113],
  ['游历', 603, 120],
] as const;

function tab([text, x, width]: (typeof tabs)[number], index: number) {
  return element(
    'Button',
    {
      var: `btn${index}`,
      x,
      width,
      height: 125,
      label: text,
      labelFont: brush,
      labelSize: 30,
      labelColors: '#d9c79a,#ffffff,#fff3c4',
      labelStroke: 4,
      labelStrokeColor: '#2b1d14',
      labelPadding: '84,-20,0,-20',
    },
    image('ui/com/common/icon_lock.png', {
      var: `lock${index}`,
      width: 84,
      height: 84,
      centerX: 0,
      y: 10,
      visible: false,
    }),
    image('ui/com/common/cm_icon_hongdian.png', { var: `red${index}`, right: 8, y: 12, visible: false }),
  );
}

export const scene = withProps(
  view(
    box(
      { name: 'box', width: 720, height: 127, bottom: 0 },
      image('ui/com/common/cm_mask9_tanchuangdi1.png', { width: 720, height: 190, bottom: 0, sizeGrid: '0,32,0,32' }),
      frame('tip', { x: -50, width: 820, height: 90, bottom: -16 }),
      image('', { var: 'imgMenu', width: 720, height: 127 }),
      ...tabs.map(tab),
    ),
  ),
  { name: 'ui', mouseThrough: true },
);
