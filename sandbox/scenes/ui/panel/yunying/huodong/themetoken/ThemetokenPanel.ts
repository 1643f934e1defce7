import { footTabs } from '../../../../../assistants';
import { box, image, page } from '../../../../../frames';
import { amount } from '../../../../../shops';

export const scene = page(
  { back: 'btnBack' },
  box({ var: 'right', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }),
  image('ui/cn/text/dlxl_font_daluoxianling.png', { var: 'imgTitle', x: 40, y: 34, width: 300, height: 76 }),
  amount('num', { x: 545, y: 52 }),
  footTabs(['涿鹿战令', '每日任务', '五日任务', '终极任务'], 600),
);
