import { frame, html, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';
import { roleHead } from '../../../../people';

export const scene = part(
  380,
  70,
  frame('strip', { x: 30, y: 8, width: 350, height: 56 }),
  roleHead('head', 70, {}),
  label('', { var: 'txtName', x: 78, y: 8, width: 280, height: 26, fontSize: 20, color: '#f0d9a0' }),
  upTo(
    '造成3.86亿伤害',
    html({ var: 'txtHurt', x: 78, y: 38, width: 300, height: 24, fontSize: 20, color: '#bbb8ae' }),
  ),
);
