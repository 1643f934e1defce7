import { element, script } from '../../../../../src/engine/scene/builder';
import { redDot } from '../../../assistants';
import { box, button, frame, html, image, ink, label, popup } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { roleHead } from '../../../people';
import { windowTabs } from '../../../rewards';

const list = (name: string, cell: string, width: number, height: number) =>
  element(
    'List',
    { var: name, x: 45, y: 486, width: 590, height: 482, spaceX: 10, spaceY: 8 },
    box({ runtime: `module/social/head/${cell}`, width, height }),
  );

/** What is told of the chosen look, on the right. */
const text = { x: 350, width: 280 };

const figureTab = (index: number) =>
  element(
    'Button',
    { label: '', labelSize: 24, x: index * 150, width: 146, height: 44 },
    redDot('red', { x: 120, y: -6 }),
  );

export const scene = popup(
  { width: 680, height: 1080, title: '形象' },
  windowTabs('tab', ['头像', '头像框', '形象', '称号', '气泡'], { x: 45, y: 88, width: 118 }),
  frame('row', { x: 45, y: 152, width: 290, height: 272 }),
  ...inOnePlace(
    box({ var: 'boxHead', x: 110, y: 204, width: 160, height: 160 }, roleHead('head', 160)),
    box(
      { var: 'boxFigure', x: 111, y: 281, width: 290, height: 260, scaleX: 0.48, scaleY: 0.48 },
      image('ui/com/common/img_dizuo1.png', { x: -70, y: 205, width: 260, height: 80 }),
    ),
    box({ var: 'boxTitle', x: 64, y: 20, width: 360, height: 400, scaleX: 0.7, scaleY: 0.7, mouseThrough: true }),
    box(
      { var: 'boxBubble', x: 65, y: 236, width: 250, height: 100 },
      image('', { var: 'imgBubble', width: 250, height: 100 }),
    ),
  ),
  label('', { var: 'txtName', fit: true, y: 162, height: 36, fontSize: 28, color: ink.title, ...text }),
  upTo('12天23时', label('', { var: 'txtTime', y: 206, ...text })),
  label('激活条件：', { y: 244, color: ink.faint, ...text }),
  html({ var: 'txtCondition', fit: true, y: 274, height: 56, ...text }),
  ...inOnePlace(
    label('', { var: 'txtSource', fit: true, wordWrap: true, y: 342, height: 76, color: ink.faint, ...text }),
    box(
      { var: 'boxAttrs', x: 350, y: 338, width: 280, height: 84 },
      label('称号属性', { color: ink.faint }),
      upTo('全体气血 +12000', label('', { var: 'txtAttr1', y: 28, width: 280 })),
      upTo('全体气血 +12000', label('', { var: 'txtAttr2', y: 56, width: 280 })),
    ),
  ),
  box(
    { var: 'figureTab', x: 45, y: 432, width: 300, height: 44 },
    figureTab(0),
    figureTab(1),
    script('module/comp/base/Tab'),
  ),
  ...inOnePlace(
    list('listHeads', 'LookHead', 140, 158),
    list('listFrames', 'LookFrame', 140, 150),
    list('listTitles', 'LookTitle', 590, 152),
    list('listBubbles', 'LookBubble', 590, 124),
  ),
  button('btnOK', '更换', { centerX: 0, y: 976 }),
);
