import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, image, ink, label, list, popup } from '../../../frames';
import { inOnePlace } from '../../../hints';

/** A mark of the list, to learn it by. */
function legend(status: number, x: number, name?: string) {
  const mark = image(`ui/cn/server/dl_icon_${status}.png`, { width: 66, height: 30 });
  return box({ x, ...(name && { var: name }) }, mark);
}

export const scene = popup(
  { width: 680, height: 900, title: '选择服务器' },
  element('Tab', {
    var: 'tab',
    x: 48,
    y: 110,
    direction: 'vertical',
    space: 7,
    skin: 'ui/com/server/tab_yeqian.png',
    width: 176,
    height: 62,
    stateNum: 3,
    labelSize: 28,
    labelColors: '#53514b,#53514b,#e5e4d0',
    labelFont: brush,
  }),
  ...inOnePlace(
    list(
      { var: 'list', x: 236, y: 110, width: 393, height: 660, spaceY: 10, repeatX: 1 },
      box({ runtime: 'module/server/ServerListItem', width: 393, height: 81 }),
    ),
    box(
      { var: 'boxEmpty', x: 236, y: 380, width: 393 },
      label('暂无服务器', { centerX: 0, fontSize: 26, color: ink.faint }),
    ),
  ),
  box({ x: 236, y: 800 }, legend(1, 0), legend(0, 100), legend(2, 200, 'boxBusy'), legend(4, 300, 'boxWaiting')),
);
