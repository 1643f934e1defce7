import { brush, frame, html, label, pale, part } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = part(
  640,
  84,
  frame('tip', { width: 640, height: 84 }),
  upTo(
    '特权10',
    label('', { var: 'txtTitle', x: 24, y: 26, width: 100, font: brush, fontSize: 26, color: pale.title }),
  ),
  upTo(
    '聚灵速度提升百分之三十，离线收益时间延长二小时',
    html({ var: 'txtDesc', x: 136, y: 12, width: 480, height: 60, valign: 'middle', color: pale.text }),
  ),
);
