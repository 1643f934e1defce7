import { box, button, label, list, pale } from '../../../frames';
import { upTo } from '../../../hints';
import { costs, gearHead, gearPage, powerBanner, row } from '../../../sideways';

const level = { fontSize: 28, color: pale.title } as const;

export const scene = gearPage(
  ...gearHead,
  upTo('100级（满级）', label('', { var: 'txtLv', x: 160, y: 84, ...level })),
  label('', { var: 'txtNext', x: 400, y: 84, ...level, color: '#8fc99a' }),
  box({ var: 'attrs', runtime: 'module/comp/attrUp/AttrUp', x: 30, y: 156, width: 640, height: 90 }),
  list(
    { var: 'list', x: 30, y: 260, width: 640, height: 150, repeatX: 2, spaceX: 10, spaceY: 8 },
    row('ShoulingAttr', 315, 44),
  ),
  costs({ x: 30, y: 436 }),
  button('btnUp', '强化', { x: 440, y: 480 }),
  powerBanner({ x: 150, y: 300 }),
);
