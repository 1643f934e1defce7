import { html, image, label, part } from '../../../../frames';
import { head } from '../../../../heroes';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';

export const scene = part(
  120,
  180,
  ...inOnePlace(head({ var: 'head', x: 2, scaleX: 0.9, scaleY: 0.9 }), slot({ var: 'grid', x: 5, y: 8 })),
  image('ui/com/common/cm_icon_hongdian.png', { var: 'red', x: 94, y: -2, visible: false }),
  upTo('任意10星英雄', label('', { var: 'txtName', y: 126, width: 120, fontSize: 19, align: 'center' })),
  upTo('10/10', html({ var: 'txtCnt', y: 152, width: 120, fontSize: 22, align: 'center' })),
);
