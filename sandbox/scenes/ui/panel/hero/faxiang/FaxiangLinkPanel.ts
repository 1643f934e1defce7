/*
 * Dialog for linking a hero to a core hero: both shown side by side, the attribute changes beneath
 * them, then a grid of heroes to choose from.
 */
import { box, button, dialog, frame, image, ink, label, list, view } from '../../../../frames';
import { head } from '../../../../heroes';

/**
 * Builds the var names from kind, so 'Own' gives headOwn, starsOwn and txtOwn. The given x is the
 * left edge of the 200-wide text, and the rest is offset from it.
 */
const side = (kind: string, x: number) => [
  head({ var: `head${kind}`, x: x + 35, y: 104 }),
  box({ var: `stars${kind}`, runtime: 'module/comp/star/HeroStars', x: x + 10, y: 238 }),
  label('', { var: `txt${kind}`, x, y: 290, width: 200, fontSize: 24, align: 'center', color: ink.title }),
];

/**
 * The empty-slot picture comes before the Core side, so a head placed there covers it. The
 * attribute list holds four lines (4 × 32 = 128), and four heroes fill a grid row: 4 × 120 + 3 ×
 * 24 = 552.
 */
export const scene = view(
  dialog(
    { width: 680, height: 950, title: '链接核心英雄' },
    ...side('Own', 80),
    image('ui/com/hero/icon_lianjie.png', { x: 310, y: 146, width: 60, height: 60 }),
    image('ui/com/hero/grid_bg_add.png', { x: 445, y: 114, width: 110, height: 110 }),
    ...side('Core', 400),
    list(
      { var: 'listAttrs', x: 90, y: 322, width: 500, height: 128, repeatX: 1 },
      box({ runtime: 'module/hero/faxiang/FaxiangLinkItem', width: 500, height: 32 }),
    ),
    frame('row', { x: 44, y: 462, width: 592, height: 340 }),
    list(
      { var: 'list', x: 64, y: 478, width: 552, height: 308, repeatX: 4, spaceX: 24, spaceY: 10 },
      box({ runtime: 'module/comp/heroSelect/CommonSelectItem', width: 120, height: 144 }),
    ),
    button('btnNo', '取消', { x: 104, y: 818 }, { color: 'green' }),
    button('btnOK', '确认', { x: 370, y: 818 }),
  ),
);
