import { box, frame, ink, label, part } from '../../../../frames';
import { headRow } from '../../../../heroes';
import { upTo } from '../../../../hints';
import { signButton } from '../../../../people';

export const scene = part(
  560,
  150,
  frame('row', { width: 560, height: 150 }),
  label('', { var: 'txtName', x: 20, y: 14, width: 180, height: 28, color: ink.title }),
  upTo('3.86亿', label('', { var: 'txtPower', x: 206, y: 16, width: 90, fontSize: 20 })),
  box({ var: 'stars', runtime: 'module/comp/star/StarBar', x: 340, y: 14, width: 60, height: 24 }),
  label('挑战成功', { var: 'txtResult', x: 440, y: 16, fontSize: 20 }),
  headRow('team', 6, { x: 18, y: 52, scaleX: 0.62, scaleY: 0.62 }),
  signButton('btnPlay', 'ui/com/combatDataStatice/sjtj_btn_huifang.png', 56, { x: 488, y: 72 }),
);
