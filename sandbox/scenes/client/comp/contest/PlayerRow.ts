import { button, frame, ink, label, part } from '../../../frames';
import { headRow } from '../../../heroes';
import { inOnePlace, upTo } from '../../../hints';
import { roleHead } from '../../../people';

const action = (number: number) =>
  upTo(
    '邀请',
    button(
      `btn${number}`,
      '',
      { x: 442 - 108 * (number - 1), y: 14, width: 104, height: 48 },
      { small: true, color: number === 1 ? 'orange' : 'green' },
    ),
  );

/** 560 x 164, or 116 without line-ups. */
export const scene = part(
  560,
  164,
  frame('row', { left: 0, right: 0, top: 0, bottom: 0 }),
  roleHead('head', 96, { x: 12, y: 10 }),
  upTo('3.86亿', label('', { var: 'txtNote', x: 118, y: 44, width: 106, fontSize: 20 })),
  ...inOnePlace(
    label('', { var: 'txtName', fit: true, x: 118, y: 14, width: 106, height: 30, fontSize: 24, color: ink.title }),
    [1, 2, 3].map(action),
    upTo('已邀请', label('', { var: 'txtDone', x: 400, y: 26, width: 140, align: 'center', color: ink.faint })),
  ),
  ...inOnePlace(
    headRow('team', 8, { x: 118, y: 78, scaleX: 0.5, scaleY: 0.5 }),
    label('', { var: 'txtClan', x: 118, y: 76, width: 300, height: 28, fontSize: 20, color: ink.faint }),
  ),
);
