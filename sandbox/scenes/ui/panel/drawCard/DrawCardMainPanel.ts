import { footTabs } from '../../../assistants';
import { box, page } from '../../../frames';

export const scene = page(
  { ground: 'ui/com/drawCard/bg_zhaohuan.jpg', back: 'btnBack' },
  box({ var: 'box', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }),
  footTabs(['天命召唤', '情义召唤', '三界召唤'], 600),
);
