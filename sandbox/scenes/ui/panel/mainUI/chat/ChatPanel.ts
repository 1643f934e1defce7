import { element, script } from '../../../../../../src/engine/scene/builder';
import { countBadge, talkLine } from '../../../../chat';
import { box, brush, frame, image, ink, label, popup } from '../../../../frames';
import { headList } from '../../../../heroes';
import { inOnePlace } from '../../../../hints';

const tabs = ['见闻', '世界', '门派', '私聊'];
const TAB = { width: 122, height: 62 };

export const scene = popup(
  { width: 736, height: 1010 },
  image('ui/com/common/cm_tab_yeqian1_1.png', { var: 'imgTab', x: 36, y: 50, ...TAB, sizeGrid: '20,30,20,30' }),
  box(
    { var: 'tab', x: 36, y: 50, width: TAB.width, height: 272 },
    ...tabs.map((text, index) =>
      element(
        'Button',
        { label: text, labelFont: brush, labelSize: 32, y: index * 70, ...TAB },
        countBadge('red', 'txtRed', { x: 90, y: -4 }),
      ),
    ),
    script('module/comp/base/Tab'),
  ),
  box({ var: 'friendList', runtime: 'module/mainUI/chat/ChatFriendList', x: 32, y: 352, width: 130, height: 456 }),
  box({ var: 'boxList', x: 170, y: 44, width: 526, height: 800 }),
  box({ var: 'wishBar', runtime: 'module/mainUI/chat/WishBar', x: 166, y: 714, width: 530, height: 130 }),
  ...inOnePlace(
    label('当前频道不支持聊天~', {
      var: 'txtSilent',
      x: 40,
      y: 888,
      width: 656,
      align: 'center',
      fontSize: 24,
      color: ink.faint,
    }),
    box({ var: 'boxInput', x: 44, y: 872, width: 648, height: 60 }, ...talkLine(648)),
  ),
  box(
    { var: 'boxEmoji', x: 66, y: 368, width: 604, height: 490, visible: false },
    frame('tip', { width: 604, height: 490 }),
    image('ui/com/common/cm_tab_yeqian2_1.png', { var: 'imgShare', y: 18, width: 90, height: 44 }),
    box(
      { var: 'shareTab', x: 30, y: 18, width: 220, height: 44 },
      element('Button', { label: '表情', labelSize: 26, width: 110, height: 44 }),
      element('Button', { label: '英雄', labelSize: 26, x: 110, width: 110, height: 44 }),
      script('module/comp/base/Tab'),
    ),
    ...inOnePlace(
      box({ var: 'boxFaces', x: 27, y: 82, width: 550, height: 385 }),
      box(
        { var: 'boxHeroes', x: 27, y: 78, width: 550, height: 392 },
        headList('heroList', { width: 550, height: 392, spaceX: 8 }),
      ),
    ),
  ),
);
