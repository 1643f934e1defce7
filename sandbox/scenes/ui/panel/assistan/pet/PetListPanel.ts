/*
 * Lays out the pet page: a list of two columns in a window, with four links and a rule button.
 */
import { pageTitle } from '../../../../assistants';
import { box, button, frame, list, tappable, view } from '../../../../frames';

const links = [
  ['btnAttr', '属性总览'],
  ['btnLineUp', '上阵'],
  ['btnShop', '坊市'],
  ['btnConvert', '度化'],
] as const;

/**
 * Two cells of 312 and a gap of 12 fill the 636 exactly. The links start at 45 and step by 160, so
 * the last ends at 675, with 45 left.
 */
export const scene = view(
  ...pageTitle('守护'),
  frame('window', { left: 4, right: 4, top: 92, bottom: 186 }),
  list(
    { var: 'list', centerX: 0, width: 636, top: 140, bottom: 232, spaceX: 12, spaceY: 12, repeatX: 2 },
    box({ runtime: 'module/assistan/pet/PetListItem', width: 312, height: 150 }),
  ),
  ...links.map(([name, text], index) =>
    button(name, text, { x: 45 + 160 * index, bottom: 122, width: 150, height: 58 }, { small: true, color: 'green' }),
  ),
  tappable({ var: 'btnRule', skin: 'ui/com/common/cm_btn_wenhao.png', x: 640, y: 30, width: 50, height: 50 }),
);
