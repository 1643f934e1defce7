import { closeHint, dialog, view } from '../../../../frames';
import { textList } from '../../../../souls';

export const scene = view(
  closeHint(),
  dialog({ width: 500, height: 380, title: '套装属性' }, textList('list', 340, { x: 80, y: 110, height: 210 })),
);
