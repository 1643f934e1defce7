import { image, ink, label, part } from '../../../../frames';

const line = { height: 30, valign: 'middle' } as const;

export const scene = part(
  440,
  30,
  image('ui/com/common/frame_shuxing_zengjia.png', { var: 'attrDi', x: 224, y: 2, width: 100, height: 26 }),
  label('', { var: 'attrName', ...line, width: 124, fit: true }),
  label('', { var: 'attrNow', ...line, x: 132, width: 90, fit: true }),
  label('', { var: 'attrUp', ...line, x: 236, width: 80, color: '#2d5f45', fit: true }),
  label('', { var: 'attrNew', ...line, x: 334, width: 106, color: ink.title, align: 'right', fit: true }),
);
