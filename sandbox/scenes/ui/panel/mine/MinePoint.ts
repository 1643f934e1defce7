import { box, brush, html, image, label, pale, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

const outline = { stroke: 3, strokeColor: '#231a2a' };
const line = { width: 232, align: 'center', fontSize: 20, ...outline } as const;
/** Some of it is written in dark colours. */
const state = { ...line, color: '#4a3c30', strokeColor: '#f7efdc' } as const;

export const scene = part(
  232,
  237,
  image('ui/com/mine/mine_icon1.png', { var: 'imgMine', x: 46, y: 0, width: 140, height: 140 }),
  image('ui/com/mine/icon_jian.png', { var: 'imgBest', x: 168, y: 6, width: 50, height: 50 }),
  label('', { var: 'txtName', y: 142, ...line, fontSize: 26, font: brush, color: pale.title }),
  ...inOnePlace(
    upTo('120级解锁', label('', { var: 'txtLock', y: 60, ...line, color: '#e9c9a6' })),
    upTo('炼制人数：88/88', html({ var: 'txtCount', y: 180, ...state })),
    box(
      { var: 'boxTime', x: 78, y: 178, width: 150, height: 50 },
      image('ui/com/mine/frame_jindudi.png', { width: 150, height: 14 }),
      image('ui/com/mine/frame_jindu.png', { var: 'imgBar', width: 150, height: 14 }),
      upTo('炼制中：8时8分', label('', { var: 'txtTime', y: 18, ...state, width: 150, fontSize: 18, fit: true })),
    ),
  ),
);
