import { element } from '../../../../../../src/engine/scene/builder';
import { closeHint, dialog, ink, label, view } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = view(
  closeHint(),
  dialog(
    { title: '', titleName: 'txtTitle', width: 640, height: 820 },
    element('Box', { var: 'boxLog', x: 48, y: 104, width: 544, height: 660 }),
    upTo('', label('', { var: 'txtDesc', x: 48, bottom: 46, width: 544, align: 'center', color: ink.faint })),
  ),
);
