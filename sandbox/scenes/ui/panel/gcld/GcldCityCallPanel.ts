import { element } from '../../../../../src/engine/scene/builder';
import { closeHint, dialog, image, label, tickBox, view } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = view(
  closeHint(),
  dialog(
    { width: 690, height: 940, title: '', titleName: 'txtTitle' },
    tickBox('ckbSwitch', '允许他人调遣', { x: 56, y: 100 }),
    image('', { var: 'imgItem', x: 480, y: 96, width: 40, height: 40 }),
    upTo('128/128', label('', { var: 'txtItem', x: 528, y: 104 })),
    element(
      'List',
      { var: 'list', x: 48, y: 150, width: 594, height: 740, repeatX: 1, spaceY: 10 },
      element('Box', { runtime: 'module/gcld/GcldCityCallItem', width: 594, height: 170 }),
    ),
  ),
);
