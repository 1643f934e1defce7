import { box, image, label, list, popup, tickBox } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = popup(
  { width: 690, height: 940, title: '', titleName: 'txtTitle' },
  tickBox('ckbSwitch', '允许他人调遣', { x: 56, y: 100 }),
  image('', { var: 'imgItem', x: 480, y: 96, width: 40, height: 40 }),
  upTo('128/128', label('', { var: 'txtItem', x: 528, y: 104 })),
  list(
    { var: 'list', x: 48, y: 150, width: 594, height: 740, repeatX: 1, spaceY: 10 },
    box({ runtime: 'module/gcld/GcldCityCallItem', width: 594, height: 170 }),
  ),
);
