import { box, button, dialog, label, tickBox, view } from '../../../../frames';

const qualities = ['良品', '卓品', '极品', '绝品'];

export const scene = view(
  dialog(
    { width: 600, height: 480, title: '玉符分解', titleName: 'txtTitle' },
    label('选择要分解的玉符品质', { y: 106, width: 600, align: 'center' }),
    box(
      { var: 'boxColors', x: 110, y: 160, width: 400, height: 150 },
      ...qualities.map((quality, index) =>
        tickBox(String(3 + index), quality, { x: 220 * (index % 2), y: 74 * Math.floor(index / 2), labelSize: 26 }),
      ),
    ),
    button('btnCancel', '取消', { x: 72, y: 346 }, { color: 'green' }),
    button('btnOK', '确定', { x: 322, y: 346 }),
  ),
);
