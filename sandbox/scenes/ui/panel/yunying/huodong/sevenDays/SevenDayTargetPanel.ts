import { eventPage, timeLine } from '../../../../../days';
import { box, brush, button, frame, image, label, list, pale } from '../../../../../frames';
import { upTo } from '../../../../../hints';

const day = box(
  { width: 104, height: 74 },
  image('ui/com/common/cm_tab_yeqian1_2.png', { width: 104, height: 74 }),
  image('ui/com/common/cm_tab_yeqian1_1.png', { name: 'imgSelect', width: 104, height: 74 }),
  upTo('第7日', label('', { name: 'txtDay', y: 22, width: 104, align: 'center', fontSize: 28 })),
  image('ui/com/common/icon_suo.png', { name: 'imgLock', x: 72, y: 40, width: 26, height: 30 }),
  image('ui/com/common/cm_ico_gou.png', { name: 'imgDone', x: 72, y: 42, width: 28, height: 28 }),
  image('ui/com/common/cm_icon_hongdian.png', { name: 'red', x: 80, y: -4 }),
);

const tab = box(
  { width: 174, height: 58 },
  image('ui/com/common/cm_tab_yeqian1_2.png', { width: 174, height: 58 }),
  image('ui/com/common/cm_tab_yeqian1_1.png', { name: 'spSelect', width: 174, height: 58 }),
  upTo('七日特惠 ✓', label('', { name: 'txtName', y: 15, width: 174, align: 'center', font: brush, fontSize: 26 })),
  image('ui/com/common/cm_icon_hongdian.png', { name: 'red', x: 148, y: -4 }),
);

export const scene = eventPage(
  '七日目标',
  'ui/cn/sevenDayTarget/1.jpg',
  timeLine(96, '23天23时后结束'),
  frame('tip', { x: 24, y: 140, width: 672, height: 96 }),
  image('ui/com/common/cm_type2.png', { var: 'imgCamp', x: 48, y: 162, width: 52, height: 52 }),
  upTo(
    '九尾灵狐妲己',
    label('', { var: 'txtName', x: 112, y: 154, width: 220, font: brush, fontSize: 30, color: pale.title, fit: true }),
  ),
  upTo('众生', label('', { var: 'txtCamp', x: 112, y: 196, width: 80, fontSize: 20, color: pale.text })),
  box({ var: 'position', runtime: 'module/comp/feature/RolePosition', x: 200, y: 192, height: 34 }),
  button('btnView', '查看', { x: 520, y: 160 }, { small: true, color: 'green' }),
  frame('tip', { x: 24, y: 244, width: 672, height: 168 }),
  label('积分', { x: 36, y: 300, width: 72, align: 'center', fontSize: 20, color: pale.text }),
  upTo(
    '1280',
    label('', {
      var: 'txtPoints',
      x: 30,
      y: 326,
      width: 84,
      align: 'center',
      fontSize: 28,
      color: '#f0b861',
    }),
  ),
  box({ var: 'boxes', runtime: 'module/comp/feature/ChestBar', x: 96, y: 350, width: 551, height: 16 }),
  frame('window', { x: 8, width: 704, top: 420, bottom: 10 }),
  list({ var: 'dayList', x: 24, width: 104, top: 462, bottom: 40, spaceY: 6, repeatX: 1 }, day),
  list(
    { var: 'tabList', x: 142, top: 462, width: 540, height: 58, spaceX: 9, repeatY: 1, direction: 'horizontal' },
    tab,
  ),
  list(
    { var: 'list', x: 142, width: 540, top: 532, bottom: 48, spaceY: 8, repeatX: 1 },
    box({ runtime: 'module/yunying/sevenDays/TargetItem', width: 540, height: 138 }),
  ),
);
