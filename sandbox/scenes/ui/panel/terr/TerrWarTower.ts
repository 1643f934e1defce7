/*
 * Describes one tower on the war map with its lane, count and result.
 */
import { brush, image, label, part } from '../../../frames';
import { upTo } from '../../../hints';

/**
 * As wide as the tower, so centred text stands on its middle line.
 */
const line = { width: 130, align: 'center', stroke: 3, strokeColor: '#231a2a' } as const;

/**
 * imgPlace is centred too (41 + 24 = 65), while imgResult reaches to 194, past the right edge.
 */
export const scene = part(
  130,
  230,
  image('', { var: 'imgTower', y: 30, width: 130, height: 140 }),
  image('ui/cn/terr/icon_zhushou1.png', { var: 'imgBanner', x: 20, y: 166, width: 90, height: 34 }),
  upTo('上路', label('', { var: 'txtLane', ...line, y: 169, font: brush, fontSize: 24, color: '#fff3d6' })),
  upTo('12/12', label('', { var: 'txtCount', ...line, y: 202, fontSize: 20, color: '#f7dc80' })),
  image('ui/com/terr/icon_jia.png', { var: 'imgPlace', x: 41, y: 76, width: 48, height: 48 }),
  image('', { var: 'imgResult', x: 90, y: 20, width: 104, height: 64 }),
);
