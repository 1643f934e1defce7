import { withProps } from '../../../../../../src/engine/scene/builder';
import { label, part } from '../../../../frames';
import { emptyHead, roleHead } from '../../../../people';

export const scene = part(
  130,
  150,
  withProps(emptyHead(110, 10, 0), { var: 'imgEmpty' }),
  roleHead('head', 110, { x: 10 }),
  label('', { var: 'txtName', fit: true, y: 116, width: 130, height: 28, align: 'center', fontSize: 20 }),
);
