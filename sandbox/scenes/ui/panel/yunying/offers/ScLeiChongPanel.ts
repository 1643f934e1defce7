import { box, frame, image, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slotRow } from '../../../../items';
import { signButton } from '../../../../people';

export const scene = popup(
  { title: '每日累充', width: 620, height: 620 },
  upTo('今日已累计充值10000', label('', { var: 'txtTotal', x: 60, y: 98, width: 500, align: 'center' })),
  box({ var: 'bar', runtime: 'module/comp/feature/ChestBar', x: 120, y: 232, width: 353, height: 18 }),
  image('ui/com/common/cm_jiantou.png', {
    ...{ var: 'imgMarker', x: 162, y: 300, width: 26, height: 22 },
    ...{ anchorX: 0.5, anchorY: 0.5, rotation: -90 },
  }),
  frame('row', { x: 70, y: 318, width: 480, height: 166 }),
  upTo(
    '今日累充10000',
    label('', {
      var: 'txtTier',
      x: 70,
      y: 330,
      width: 480,
      align: 'center',
      fontSize: 26,
      color: ink.title,
    }),
  ),
  slotRow('items', 4, { centerX: 0, y: 370, scaleX: 0.9, scaleY: 0.9 }),
  signButton('btnLeft', 'ui/com/common/cm_btn_jiantou_you.png', 48, { scaleX: -1, x: 74, y: 378 }),
  signButton('btnRight', 'ui/com/common/cm_btn_jiantou_you.png', 48, { x: 546, y: 378 }),
  box({ var: 'claim', runtime: 'module/comp/feature/ClaimButton', x: 235, y: 506 }),
);
