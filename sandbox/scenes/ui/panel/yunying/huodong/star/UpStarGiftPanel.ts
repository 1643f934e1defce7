import { box, button, frame, image, ink, label, list, popup } from '../../../../../frames';
import { upTo } from '../../../../../hints';

export const scene = popup(
  { width: 660, height: 900, title: '升星贺礼' },
  list(
    { var: 'list', x: 50, y: 104, width: 560, height: 676, spaceY: 6, repeatX: 1 },
    box(
      { width: 560, height: 91 },
      frame('row', { width: 560, height: 91 }),
      image('', { name: 'imgIcon', x: 16, y: 9, width: 72, height: 72 }),
      upTo(
        'X20000',
        label('', {
          name: 'txtCnt',
          x: 460,
          y: 30,
          width: 86,
          align: 'right',
          fontSize: 26,
          color: ink.title,
        }),
      ),
      label('', { name: 'txtName', x: 104, y: 14, width: 340, color: ink.title, fit: true }),
      label('', { name: 'txtDesc', x: 104, y: 50, width: 340, fontSize: 18, color: ink.faint, fit: true }),
    ),
  ),
  button('btnGo', '立即前往', { centerX: 0, y: 796 }),
);
