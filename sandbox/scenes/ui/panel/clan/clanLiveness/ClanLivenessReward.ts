import { brush, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { signButton } from '../../../../people';
import { rewardList } from '../../../../rewards';

export const scene = popup(
  { width: 640, height: 800 },
  signButton('btnLeft', 'ui/com/common/cm_btn_jiantou_zuo.png', 52, { x: 130, y: 36 }),
  upTo(
    '门派等级12',
    label('', {
      var: 'txtTitle',
      x: 190,
      y: 42,
      width: 260,
      align: 'center',
      fontSize: 32,
      font: brush,
      color: ink.title,
    }),
  ),
  signButton('btnRight', 'ui/com/common/cm_btn_jiantou_you.png', 52, { x: 458, y: 36 }),
  rewardList('list', { y: 110, height: 640 }),
);
