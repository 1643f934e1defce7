import { element } from '../../../../../src/engine/scene/builder';
import { footTabs } from '../../../assistants';
import { page } from '../../../frames';

export const scene = page(
  { back: 'btnBack' },
  element('Box', { var: 'box', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }),
  footTabs(['日常', '周常', '传记', '日常', '周常'], 600),
);
