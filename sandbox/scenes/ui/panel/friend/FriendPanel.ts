import { element, script } from '../../../../../src/engine/scene/builder';
import { redDot } from '../../../assistants';
import { box, brush, button, frame, ink, label, list, page, tickBox } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { nobody, signButton } from '../../../people';

const tabs = ['列表', '添加', '申请', '黑名单'];

/** Beneath the list, side by side. */
const FOOT = 158;

export const scene = page(
  { title: '好友', back: 'btnBack' },
  box(
    { var: 'tab', x: 24, y: 108, height: 62 },
    ...tabs.map((text, index) =>
      element(
        'Button',
        { label: text, labelFont: brush, labelSize: 30, x: index * 168, width: 164, height: 62 },
        redDot('red', { x: 136, y: -6 }),
      ),
    ),
    script('module/comp/base/Tab'),
  ),
  frame('window', { left: 0, right: 0, top: 158, bottom: 112 }),
  upTo('好友数量：100/100', label('', { var: 'txtCount', x: 52, y: 208, fontSize: 24, color: ink.title })),
  ...inOnePlace(
    upTo(
      '今日情义领取：100/100',
      label('', { var: 'txtHeart', x: 300, y: 208, width: 368, align: 'right', fontSize: 24 }),
    ),
    box(
      { var: 'boxSearch', x: 296, y: 192, width: 372, height: 56 },
      frame('row', { width: 372, height: 56 }),
      element('TextInput', {
        var: 'input',
        x: 18,
        width: 290,
        height: 56,
        fontSize: 24,
        color: '#3f3a33',
        maxChars: 20,
        prompt: '点击输入',
        promptColor: '#9a9386',
      }),
      signButton('btnSearch', 'ui/com/friend/btn_search.png', 52, { x: 316, y: 2 }),
    ),
    tickBox('ckbRefuse', '拒收申请', { x: 520, y: 200 }),
  ),
  ...inOnePlace(
    list(
      { var: 'list', centerX: 0, width: 632, top: 260, bottom: 250, spaceY: 8, repeatX: 1 },
      box({ runtime: 'module/social/friend/FriendRow', width: 632, height: 116 }),
    ),
    nobody('', { top: 420 }, 'txtEmpty'),
  ),
  ...inOnePlace(
    [
      button('btnDel', '缘尽', { x: 44, bottom: FOOT }, { color: 'grey' }),
      button('btnZheng', '征友', { x: 257, bottom: FOOT }, { color: 'green' }),
      button('btnQuick', '快速收送', { x: 470, bottom: FOOT }),
      redDot('redHeart', { x: 652, bottom: FOOT + 54 }),
    ],
    [
      button('btnChange', '换一批', { x: 130, bottom: FOOT }, { color: 'green' }),
      button('btnAddAll', '全部申请', { x: 384, bottom: FOOT }),
    ],
    [
      button('btnRefuseAll', '全部拒绝', { x: 130, bottom: FOOT }, { color: 'grey' }),
      button('btnAgreeAll', '全部同意', { x: 384, bottom: FOOT }),
    ],
  ),
);
