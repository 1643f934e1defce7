import { button, label, popup, tickBox } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { orNothing, skinRow } from '../../../../wearing';

export const scene = popup(
  { width: 700, height: 760, title: '英雄幻化' },
  upTo('当前幻化：踏浪斗海', label('', { var: 'txtNow', centerX: 0, y: 88, fontSize: 24 })),
  ...orNothing(skinRow(128), '还没有幻化', 270),
  tickBox('ckbKeep', '保持原有形象', { centerX: 0, y: 578 }),
  ...inOnePlace(
    button('btnPutOn', '幻化', { centerX: 0, y: 626 }),
    button('btnReplace', '替换', { centerX: 0, y: 626 }, { color: 'green' }),
  ),
);
