/*
 * Asks whether to take treasures from other heroes when applying a plan, listing the pieces
 * concerned with their wearers, and offers a yes and a no button.
 */
import { element } from '../../../../../../src/engine/scene/builder';
import { box, button, dialog, html, image, ink, label, list, part, view } from '../../../../frames';
import { upTo } from '../../../../hints';

/**
 * The head sits over the slot's lower left corner, as it comes later and starts at y 64 while the
 * slot runs to 114. Its picture is inset by 3 so the frame stays visible.
 */
const who = part(
  130,
  150,
  box({ var: 'slot', runtime: 'module/comp/grid/FabaoGrid', width: 110, height: 110, x: 10, y: 4 }),
  element(
    'Image',
    { var: 'boxHead', skin: 'ui/com/common/cm_frame_touxiang6.png', x: 0, y: 64, width: 56, height: 56 },
    image('', { var: 'imgHead', x: 3, y: 3, width: 50, height: 50 }),
  ),
  upTo(
    '云游散仙',
    label('', { var: 'txtName', y: 122, width: 130, fontSize: 20, align: 'center', color: ink.text, fit: true }),
  ),
);

/**
 * Four cells fill a row exactly: 4 × 130 + 3 × 10 = 550.
 */
export const scene = view(
  dialog(
    { width: 660, height: 640, title: '使用方案' },
    upTo(
      '方案中部分法宝穿戴人数已满，是否抢穿以下英雄的穿戴法宝（优先选取战力最低的英雄）',
      html({ var: 'txtAsk', x: 60, y: 98, width: 540, height: 66, fontSize: 24, align: 'center', fit: true }),
    ),
    list({ var: 'list', x: 55, y: 182, width: 550, height: 310, spaceX: 10, repeatX: 4 }, who),
    button('btnNo', '取消', { x: 96, y: 516 }, { color: 'green' }),
    button('btnYes', '抢来穿', { x: 358, y: 516 }),
  ),
);
