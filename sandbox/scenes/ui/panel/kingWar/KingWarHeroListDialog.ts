import { element } from '../../../../../src/engine/scene/builder';
import { button, ink, popup } from '../../../frames';
import { camps, headList } from '../../../heroes';
import { upTo } from '../../../hints';

export const scene = popup(
  { width: 660, height: 960, title: '符合条件的英雄' },
  upTo(
    '至少上阵10名英雄，只能上阵13星及以上英雄。',
    element('HtmlText', {
      var: 'txtRule',
      x: 40,
      y: 100,
      width: 580,
      height: 30,
      fontSize: 22,
      align: 'center',
      color: ink.text,
    }),
  ),
  headList('list', { x: 50, y: 150, width: 560, height: 560 }),
  camps('camps', { y: 640, width: 660 }),
  button('btnNo', '取消', { x: 90, y: 858 }, { color: 'green' }),
  button('btnYes', '进入赛场', { x: 364, y: 858 }),
);
