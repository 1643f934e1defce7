import { element, type Props, script } from '../../../../../../src/engine/scene/builder';
import { box, brush, frame, image, ink, label, list, popup, tappable } from '../../../../frames';
import { sealSlots } from '../../../../spirits';

const arrow = (name: string, props: Props) =>
  tappable({ var: name, skin: 'ui/com/common/cm_btn_jiantou_you.png', y: 132, width: 52, height: 52, ...props });

const tabs = ['背包灵印', '已穿戴'].map((text, index) =>
  element('Button', { label: text, labelFont: brush, labelSize: 26, x: 180 * index, width: 180, height: 50 }),
);

export const scene = popup(
  { width: 660, height: 1000, title: '灵印穿戴' },
  label('', { var: 'txtName', y: 84, width: 660, align: 'center', font: brush, fontSize: 28, color: ink.text }),
  arrow('btnPrev', { x: 84, scaleX: -1 }),
  arrow('btnNext', { x: 576 }),
  ...sealSlots(106, 130, 119, 4, { scaleX: 0.83, scaleY: 0.83 }),
  image('ui/com/common/cm_select_lingyin.png', { var: 'imgSelect', x: 87, y: 111, width: 129, height: 129 }),
  frame('quietRow', { x: 150, y: 256, width: 360, height: 50 }),
  box({ var: 'tab', x: 150, y: 256, width: 360, height: 50 }, ...tabs, script('module/comp/base/Tab')),
  list(
    { var: 'list', x: 52, y: 324, width: 556, height: 620, spaceY: 8, repeatX: 1 },
    box({ runtime: 'module/assistan/lingshi/SealRow', width: 556, height: 126 }),
  ),
  box(
    { var: 'boxEmpty', x: 130, y: 560, width: 400, height: 60, visible: false },
    frame('strip', { width: 400, height: 60 }),
    label('', { var: 'txtEmpty', y: 17, width: 400, align: 'center', fontSize: 26, color: '#e8d6a4' }),
  ),
);
