import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, html, ink, label, list, part, popup } from '../../../frames';
import { upTo } from '../../../hints';

const pair = part(
  460,
  42,
  upTo('天宝炼星气血', label('', { name: 'txtKey', x: 40, height: 42, valign: 'middle' })),
  label('', { name: 'txtValue', x: 260, width: 180, height: 42, align: 'right', valign: 'middle', color: ink.title }),
);

const arrow = (name: string, side: string, x: number) =>
  element('Button', { var: name, skin: `ui/com/common/cm_btn_jiantou_${side}.png`, x, y: 236, width: 56, height: 56 });

export const scene = popup(
  { width: 684, height: 560, title: '阶级预览' },
  box({ var: 'stars', runtime: 'module/comp/star/StarBar', x: 342, y: 98, height: 60 }),
  upTo('7阶满级', label('', { var: 'txtStage', centerX: 0, y: 172, font: brush, fontSize: 32, color: ink.title })),
  list({ var: 'list', x: 112, y: 226, width: 460, height: 210, repeatX: 1 }, pair),
  arrow('btnLeft', 'zuo', 42),
  arrow('btnRight', 'you', 586),
  upTo(
    '解锁阴页1个法宝穿戴孔位（已解锁孔位：7）',
    html({ var: 'txtPlaces', x: 42, y: 456, width: 600, align: 'center', color: ink.faint }),
  ),
);
