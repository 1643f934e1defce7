import { button, dialog, label, view } from '../../../../frames';
import { upTo } from '../../../../hints';
import { orNothing, skinRow } from '../../../../wearing';

export const scene = view(
  dialog(
    { width: 700, height: 760, title: '选择大奖' },
    ...orNothing(skinRow(104), '暂无可选幻化', 250),
    label('已选择：', { x: 282, y: 568, fontSize: 24 }),
    upTo('1', label('', { var: 'txtCnt', x: 380, y: 568, fontSize: 24 })),
    label('/1', { x: 396, y: 568, fontSize: 24 }),
    button('btnClose', '取消', { x: 118, y: 616 }, { color: 'green' }),
    button('btnOK', '确定', { x: 376, y: 616 }),
  ),
);
