import { box, button, frame, html, image, ink, label, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { roleHead } from '../../../people';

const end = { x: 286, width: 340, height: 112, mouseThrough: true };

export const scene = part(
  632,
  112,
  frame('row', { width: 632, height: 112 }),
  roleHead('head', 96, { x: 10, y: 8 }),
  label('', { var: 'txtName', fit: true, x: 118, y: 16, width: 166, height: 30, fontSize: 24, color: ink.title }),
  upTo('3860000000', label('', { var: 'txtPower', x: 118, y: 48, fontSize: 20 })),
  upTo('23小时前', label('', { var: 'txtState', x: 118, y: 76, fontSize: 20 })),
  ...inOnePlace(
    box(
      { var: 'boxMember', ...end },
      upTo('12800/3860000', html({ var: 'txtGiven', x: 0, y: 42, width: 150, align: 'center', fontSize: 20 })),
      image('', { var: 'imgPost', x: 160, y: 36, width: 84, height: 40 }),
      label('', { var: 'txtPost', x: 160, y: 44, width: 84, align: 'center' }),
      button('btnManage', '管理', { x: 250, y: 30, width: 84, height: 52, labelSize: 24 }, { small: true }),
    ),
    box(
      { var: 'boxApplicant', ...end },
      button('btnRefuse', '拒绝', { x: 66, y: 28, width: 126 }, { small: true, color: 'grey' }),
      button('btnAgree', '同意', { x: 200, y: 28, width: 126 }, { small: true }),
    ),
  ),
);
