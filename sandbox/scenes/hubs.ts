import { box, brush, frame, image, label, list, page, pale } from './frames';
import { upTo } from './hints';

/** What the strip of tabs takes of the height: the pages end above it. */
const STRIP = 156;

const redDot = (x: number, y = 0) => image('ui/com/common/cm_icon_hongdian.png', { name: 'red', x, y });

const iconTab = box(
  { width: 104, height: 138 },
  image('', { name: 'imgIcon', x: 12, y: 8, width: 80, height: 80 }),
  image('client/com/common/cm_select_yuan.png', { name: 'spSelect', x: 4, y: 0, width: 96, height: 96 }),
  upTo(
    '每日特惠',
    label('', { name: 'txtName', y: 102, width: 104, align: 'center', font: brush, fontSize: 24, color: pale.title }),
  ),
  redDot(74),
);

/** Only the selected one has a picture. */
const plateTab = box(
  { width: 104, height: 138 },
  image('ui/com/common/cm_tab_yeqian1_2.png', { y: 74, width: 104, height: 58 }),
  image('ui/com/common/cm_tab_yeqian1_1.png', { name: 'spSelect', y: 74, width: 104, height: 58 }),
  image('', { name: 'imgIcon', x: 19, y: 2, width: 66, height: 66 }),
  upTo('月卡', label('', { name: 'txtName', y: 89, width: 104, align: 'center', font: brush, fontSize: 28 })),
  redDot(80, 64),
);

/** A hub of pages: its tabs stand in a strip at the foot, and the pages above it. */
export const hub = (tab: 'icons' | 'plates' = 'icons') =>
  page(
    { back: 'btnBack' },
    box({ var: 'right', left: 0, right: 0, top: 0, bottom: STRIP }),
    frame('strip', { left: -120, right: -120, bottom: 0, height: STRIP }),
    list(
      { var: 'tabList', left: 110, right: 10, bottom: 6, height: 138, spaceX: 4, repeatY: 1, direction: 'horizontal' },
      tab === 'icons' ? iconTab : plateTab,
    ),
  );

const textTab = box(
  { width: 118, height: 66 },
  image('ui/com/common/cm_tab_yeqian1_2.png', { width: 114, height: 66 }),
  image('ui/com/common/cm_tab_yeqian1_1.png', { name: 'spSelect', width: 114, height: 66 }),
  upTo('日常', label('', { name: 'txtName', y: 18, width: 114, align: 'center', font: brush, fontSize: 30 })),
  redDot(84),
);

/** The same with names alone; the pages reach down to the screen's edge. */
export const smallHub = () =>
  page(
    { back: 'btnBack' },
    box({ var: 'right', left: 0, right: 0, top: 0, bottom: 0 }),
    list(
      { var: 'tabList', left: 106, right: 10, bottom: 24, height: 66, repeatY: 1, direction: 'horizontal' },
      textTab,
    ),
  );
