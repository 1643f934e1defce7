import { element } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { brush, frame, image, label, page, pale } from './frames';
import { upTo } from './hints';

/** What the strip of tabs takes of the height: the pages end above it. */
const STRIP = 156;

const redDot = (x: number) => image('ui/com/common/cm_icon_hongdian.png', { name: 'red', x, y: 0 });

const iconTab = element(
  'Box',
  { width: 104, height: 138 },
  image('', { name: 'imgIcon', x: 12, y: 8, width: 80, height: 80 }),
  image('ui/com/common/cm_select_yuan.png', { name: 'spSelect', x: 4, y: 0, width: 96, height: 96 }),
  upTo(
    '每日特惠',
    label('', { name: 'txtName', y: 102, width: 104, align: 'center', font: brush, fontSize: 24, color: pale.title }),
  ),
  redDot(74),
);

/** A hub of pages: its tabs stand in a strip at the foot, and the pages above it. */
export const hub = (ground?: string, ...content: SceneEntry[]) =>
  page(
    { back: 'btnBack', ground },
    element('Box', { var: 'right', left: 0, right: 0, top: 0, bottom: STRIP }),
    frame('strip', { left: -120, right: -120, bottom: 0, height: STRIP }),
    element(
      'List',
      { var: 'tabList', left: 110, right: 10, bottom: 6, height: 138, spaceX: 4, repeatY: 1, direction: 'horizontal' },
      iconTab,
    ),
    ...content,
  );

const textTab = element(
  'Box',
  { width: 118, height: 66 },
  image('ui/com/common/cm_tab_yeqian1_2.png', { width: 114, height: 66 }),
  image('ui/com/common/cm_tab_yeqian1_1.png', { name: 'spSelect', width: 114, height: 66 }),
  upTo('日常', label('', { name: 'txtName', y: 18, width: 114, align: 'center', font: brush, fontSize: 30 })),
  redDot(84),
);

/** The same with names alone; the pages reach down to the screen's edge. */
export const smallHub = (ground?: string) =>
  page(
    { back: 'btnBack', ground },
    element('Box', { var: 'right', left: 0, right: 0, top: 0, bottom: 0 }),
    element(
      'List',
      { var: 'tabList', left: 106, right: 10, bottom: 24, height: 66, repeatY: 1, direction: 'horizontal' },
      textTab,
    ),
  );
