import { frame, html, popup } from '../../../frames';
import { slotList } from '../../../items';

const list = slotList('list', { y: 47, height: 88, spaceX: 5, spaceY: 5 }, { scaleX: 0.8, scaleY: 0.8 });

export const scene = popup(
  { width: 580, height: 376, title: '奖励预览', titleName: 'txtTitle' },
  { ...frame('row', { var: 'imgList', width: 480, height: 182, centerX: 0, y: 100 }), child: [list] },
  html({ var: 'htmlDesc', y: 304 }),
);
