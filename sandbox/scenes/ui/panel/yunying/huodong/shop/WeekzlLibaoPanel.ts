import { eventPage, timeLine } from '../../../../../days';
import { frame, html, image, pale } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { packList } from '../../../../../shops';

export const scene = eventPage(
  '周礼包',
  'res/image/com/huodong/weekzl/bg/1.jpg',
  timeLine(),
  image('', { var: 'imgTitle', x: 160, y: 142, width: 400, height: 90 }),
  frame('strip', { x: 60, y: 240, width: 600, height: 44 }),
  upTo(
    '活动期间每日可购买一次，售完即止',
    html({
      var: 'txtDesc',
      x: 60,
      y: 241,
      width: 600,
      height: 42,
      fit: true,
      align: 'center',
      valign: 'middle',
      color: pale.text,
    }),
  ),
  packList(292),
);
