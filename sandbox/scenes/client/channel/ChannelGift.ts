import { box, type dialog, frame, label, popup } from '../../frames';
import { slotList } from '../../items';

/** What all gifts of the channels have in common; the rest stands above the items. */
export const gift = (height: number, ...more: Parameters<typeof dialog>[1][]) =>
  popup(
    { width: 580, height, title: '礼包', titleName: 'txtTitle' },
    label('', { var: 'txtDesc', y: 104, width: 500, align: 'center', centerX: 0, fit: true }),
    ...more,
    frame('row', { width: 500, height: 150, centerX: 0, y: height - 250 }),
    slotList('list', {
      width: 460,
      height: 110,
      centerX: 0,
      y: height - 230,
      repeatY: 1,
      direction: 'horizontal',
      spaceX: 6,
    }),
    box({ var: 'claim', runtime: 'module/comp/feature/ClaimButton', centerX: 0, y: height - 86 }),
  );

export const scene = gift(410);
