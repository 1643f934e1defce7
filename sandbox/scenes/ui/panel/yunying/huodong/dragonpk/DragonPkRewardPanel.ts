import { box, ink, label, list, page } from '../../../../../frames';
import { upTo } from '../../../../../hints';

export const scene = page(
  { title: '累胜奖励', back: 'btnBack' },
  upTo('剩余完成时间：23时59分', label('', { var: 'txtTime', y: 108, width: 720, align: 'center', color: ink.text })),
  list(
    { var: 'list', centerX: 0, width: 560, top: 156, bottom: 120, spaceY: 10 },
    box({ runtime: 'module/comp/feature/RewardRow', width: 560, height: 148 }),
  ),
);
