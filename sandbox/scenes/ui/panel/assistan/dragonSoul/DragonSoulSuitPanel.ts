import { element } from '../../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../../frames';
import { small } from '../../../../souls';

export const scene = view(
  closeHint(),
  dialog(
    { width: 700, height: 1010, title: '龙魂套装' },
    small('btnAttr', '套装属性', { x: 520, y: 36 }),
    element(
      'List',
      { var: 'list', x: 50, y: 100, width: 600, height: 862, spaceY: 10, repeatX: 1 },
      element('Box', { runtime: 'module/assistan/dragonSoul/SuitRow', width: 600, height: 248 }),
    ),
  ),
);
