/*
 * Builds the book upgrade popup from pairs of alternatives stacked top to bottom: one head or a
 * before-and-after pair, two attribute lists, a requirement or a price, and the upgrade button or
 * a note that the top level is reached. The next button stands apart from these choices.
 */
import { box, brush, button, image, ink, label, popup } from '../../../../frames';
import { attrLines, head } from '../../../../heroes';
import { inOnePlace, upTo } from '../../../../hints';

/**
 * Alternatives share one centre line at 310, half the width, so swapping them doesn't shift the
 * layout: boxOne 245 + 65, boxTwo 105 + 205, boxCost 240 + 70, boxMax 207 + 103. Keep that sum
 * when resizing any of them.
 */
export const scene = popup(
  { width: 620, height: 730, title: '图鉴升级', titleName: 'txtTitle' },
  ...inOnePlace(
    box({ var: 'boxOne', x: 245, y: 110, width: 130, height: 140 }, head({ var: 'headOne' })),
    box(
      { var: 'boxTwo', x: 105, y: 110, width: 410, height: 140 },
      head({ var: 'headNow' }),
      image('ui/com/common/cm_icon_jiantou.png', { x: 173, y: 42, width: 64, height: 48 }),
      head({ var: 'headNext', x: 280 }),
    ),
  ),
  ...inOnePlace(
    attrLines('attrUp', { x: 90, y: 280, height: 180 }),
    attrLines('attrAll', { x: 90, y: 280, height: 180 }),
  ),
  ...inOnePlace(
    upTo('九天玄女命魂达到10转', label('', { var: 'txtNeed', x: 40, y: 480, width: 540, align: 'center', fit: true })),
    box(
      { var: 'boxCost', x: 240, y: 470, width: 140, height: 48 },
      image('', { var: 'imgCost', width: 48, height: 48 }),
      upTo('100', label('', { var: 'txtCost', x: 56, height: 48, valign: 'middle', fontSize: 26 })),
    ),
  ),
  button('btnNext', '下一个', { x: 235, y: 614, width: 150, height: 58 }, { small: true, color: 'green' }),
  ...inOnePlace(
    button('btnUp', '升级', { x: 207, y: 530 }),

    box(
      { var: 'boxMax', x: 207, y: 530, width: 206, height: 74 },
      label('已达最高级', {
        width: 206,
        height: 74,
        align: 'center',
        valign: 'middle',
        font: brush,
        fontSize: 32,
        color: ink.faint,
      }),
    ),
  ),
);
