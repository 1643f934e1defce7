/*
 * Lays out the 灵侍 list page: a title, one column of rows, then three links and a rule button.
 * Cells and buttons are filled and handled by name outside this layout.
 */
import { pageTitle } from '../../../../assistants';
import { box, button, list, tappable, view } from '../../../../frames';

const links = [
  ['btnAttr', '属性总览'],
  ['btnShop', '坊市'],
  ['btnConvert', '炼化'],
] as const;

/**
 * Steps of 165 put the links at 120, 285 and 450; the last ends at 600, leaving 120 free on both
 * sides of 720.
 */
export const scene = view(
  ...pageTitle('灵侍'),
  list(
    { var: 'list', width: 720, top: 104, bottom: 192, spaceY: 8, repeatX: 1 },
    box({ runtime: 'module/assistan/lingshi/LingshiListItem', width: 373, height: 180 }),
  ),
  ...links.map(([name, text], index) =>
    button(name, text, { x: 120 + 165 * index, bottom: 120, width: 150, height: 58 }, { small: true, color: 'green' }),
  ),
  tappable({ var: 'btnRule', skin: 'ui/com/common/cm_btn_wenhao.png', x: 640, y: 30, width: 50, height: 50 }),
);
