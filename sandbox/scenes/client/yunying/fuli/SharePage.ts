import { pageTitle } from '../../../assistants';
import { box, button, ink, label, list, view } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = view(
  ...pageTitle('分享有礼', 'txtTitle'),
  upTo('已分享1000次', label('', { var: 'txtCount', y: 108, width: 720, align: 'center', color: ink.text })),
  list(
    { var: 'list', centerX: 0, width: 560, top: 152, bottom: 110, spaceY: 10 },
    box({ runtime: 'module/comp/feature/RewardRow', width: 560, height: 148 }),
  ),
  button('btnBoard', '排行', { x: 140, bottom: 20 }, { color: 'green' }),
  button('btnShare', '分享', { x: 374, bottom: 20 }),
);
