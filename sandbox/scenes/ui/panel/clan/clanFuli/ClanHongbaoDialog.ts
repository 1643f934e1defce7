import type { Props } from '../../../../../../src/engine/scene/builder';
import { box, button, frame, html, image, ink, label, list, pale, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { roleHead } from '../../../../people';

const share = (props: Props) =>
  box(
    { width: 520, height: 100, ...props },
    frame('row', { width: 520, height: 100 }),
    roleHead('', 84, { x: 12, y: 8, var: undefined, name: 'head' }),
    label('', { name: 'txtName', x: 108, y: 18, width: 200, height: 30, fontSize: 24, color: ink.title }),
    label('', { name: 'txtTime', x: 108, y: 56, width: 200, fontSize: 20, color: ink.faint }),
    upTo('x1280', label('', { name: 'txtJade', x: 330, y: 38, width: 86, align: 'right', color: '#9b4e41' })),
    image('ui/com/common/icon_xianyu.png', { x: 420, y: 32, width: 36, height: 36 }),
    label('最佳', { name: 'imgBest', x: 456, y: 14, fontSize: 20, color: '#9b4e41' }),
    label('我', { name: 'imgMe', x: 470, y: 58, fontSize: 20, color: '#49765f' }),
  );

export const scene = popup(
  { width: 600, height: 830 },
  upTo(
    '参与门派试炼',
    label('', { var: 'txtDesc', x: 40, y: 34, width: 520, align: 'center', fontSize: 28, color: ink.title }),
  ),
  roleHead('head', 84, { x: 50, y: 78 }),
  label('', { var: 'txtSender', x: 148, y: 90, width: 180, height: 30, fontSize: 24 }),
  upTo('剩余时间：23:59:59', label('', { var: 'txtTime', x: 330, y: 94, width: 230, align: 'right', fontSize: 20 })),
  frame('tip', { x: 36, y: 168, width: 528, height: 54 }),
  upTo('已抢：10/10', html({ var: 'txtShares', x: 56, y: 184, width: 180, color: pale.faint })),
  upTo(
    '仙玉数量：1280/12800',
    html({ var: 'txtJades', x: 260, y: 184, width: 284, align: 'right', color: pale.faint }),
  ),
  share({ var: 'boxOwn', x: 40, y: 232 }),
  list({ var: 'list', x: 40, y: 345, width: 520, height: 352, spaceY: 8, repeatX: 1 }, share({})),
  button('btnNext', '下一个', { centerX: 0, bottom: 36 }),
);
