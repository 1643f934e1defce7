import { box, button, list, page, tappable } from '../../../../frames';

/** Tall enough for a card that stands lower than its neighbour. */
const card = box(
  { width: 280, height: 510, mouseThrough: true },
  box({ var: 'card', runtime: 'module/hero/skin/SkinCard', width: 280, height: 430 }),
);

export const scene = page(
  { title: '幻化', back: 'btnBack' },
  tappable({ var: 'btnHelp', skin: 'ui/com/common/cm_btn_wenhao.png', x: 640, y: 28, width: 52, height: 52 }),
  list({ var: 'list', centerX: 0, top: 112, bottom: 118, width: 600, repeatX: 2, spaceX: 40, spaceY: -56 }, card),
  button('btnAttr', '属性总览', { right: 24, bottom: 22 }, { color: 'green' }),
);
