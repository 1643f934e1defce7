import { element } from '../../../../../src/engine/scene/builder';
import { box, button, ink, label, list, popup } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { nobody } from '../../../people';

const plate = { skin: 'ui/com/common/cm_btn_hui2.png', sizeGrid: '20,46,20,46', width: 210, height: 50, labelSize: 22 };
const choice = { skin: 'ui/com/common/cm_frame_rongqi3.png', sizeGrid: '24,24,24,24', labelColors: ink.text };

export const scene = popup(
  { width: 712, height: 980, title: '缘尽' },
  upTo('已选择：100', label('', { var: 'txtChosen', x: 52, y: 112, fontSize: 24, color: ink.title })),
  ...inOnePlace(
    list(
      { var: 'list', x: 40, y: 160, width: 632, height: 690, spaceY: 8, repeatX: 1 },
      box({ runtime: 'module/social/friend/FriendRow', width: 632, height: 116 }),
    ),
    nobody('暂无好友信息', { y: 380 }),
  ),
  button('btnQuick', '快速选择', { x: 120, y: 866 }, { color: 'green' }),
  button('btnDel', '删除', { x: 386, y: 866 }, { color: 'red' }),
  element('Button', { var: 'btnFilter', ...plate, labelColors: '#fff3d6', x: 456, y: 100 }),
  box(
    { var: 'boxFilter', x: 456, y: 154, width: 210, height: 270, visible: false },
    ...Array.from({ length: 5 }, (_, index) =>
      element('Button', { ...plate, ...choice, label: '离线30天以上', height: 54, y: 52 * index }),
    ),
  ),
);
