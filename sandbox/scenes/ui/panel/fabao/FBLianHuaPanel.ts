import { image, ink, label, popup } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { materialParts } from '../../../treasures';

const attr = (number: number) =>
  upTo('攻击+120', label('', { var: `txtAttr${number}`, x: 20 + 160 * (number - 1), y: 248, color: '#2d5f45' }));

export const scene = popup(
  { width: 680, height: 920, title: '炼化法宝' },
  image('', { var: 'imgFrame', x: 285, y: 96, width: 110, height: 110 }),
  image('', { var: 'imgIcon', x: 295, y: 106, width: 90, height: 90 }),
  upTo(
    '每炼化一个极品法宝可获得属性',
    label('', { var: 'txtTitle', x: 40, y: 218, width: 600, align: 'center', color: ink.faint, fit: true }),
  ),
  ...[1, 2, 3, 4].map(attr),
  ...inOnePlace(
    materialParts({ y: 296, height: 408 }),
    label('没有可炼化的法宝', { var: 'imgEmpty', y: 470, centerX: 0, fontSize: 26, color: ink.faint }),
  ),
);
