import { element } from '../../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { nobody } from '../../../../people';

export const scene = view(
  closeHint(),
  dialog(
    { title: '战报', width: 660, height: 880 },
    ...inOnePlace(
      element('Box', { var: 'boxLog', x: 40, y: 104, width: 580, height: 730 }),
      nobody('尚无记录', { y: 300 }),
    ),
  ),
);
