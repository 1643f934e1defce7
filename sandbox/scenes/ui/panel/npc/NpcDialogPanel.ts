import { box, brush, frame, html, ink, label, view } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = view(
  box(
    { width: 720, height: 330, bottom: 90 },
    // Whoever speaks stands behind the window.
    box({ var: 'spRole', y: 370, mouseThrough: true }),
    frame('window', { var: 'imgDi', width: 720, height: 290, y: 40 }),
    upTo(
      '猪悟能',
      label('', {
        var: 'txtName',
        x: 10,
        y: 72,
        width: 240,
        align: 'center',
        font: brush,
        fontSize: 36,
        color: ink.title,
      }),
    ),
    html({ var: 'txtContent', x: 50, y: 126, width: 620, height: 140, fontSize: 30 }),
    label('点击任意处继续', { right: 56, y: 267, fontSize: 20, color: ink.faint }),
  ),
);
