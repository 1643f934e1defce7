/*
 * Lays out the schedule popup as one list with a single row template. The row's parts carry name
 * instead of var, so each repeated row can hold its own txtDay and txtDesc. Six rows fill the list
 * exactly: 6 * 110 + 5 * 8 = 700.
 */
import { box, frame, image, ink, label, list, popup } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = popup(
  { width: 640, height: 860, title: '赛程总览' },
  list(
    { var: 'list', x: 50, y: 104, width: 540, height: 700, spaceY: 8 },
    box(
      { width: 540, height: 110 },
      frame('row', { width: 540, height: 110 }),
      image('ui/com/common/cm_select.png', { name: 'imgToday', width: 540, height: 110, sizeGrid: '24,24,24,24' }),
      upTo('12月31日', label('', { name: 'txtDay', x: 24, y: 38, width: 140, fontSize: 28, color: ink.title })),
      upTo(
        '64强准备阶段，布置阵容并参与竞猜',
        label('', { name: 'txtDesc', x: 176, y: 24, width: 340, height: 70, wordWrap: true, valign: 'middle' }),
      ),
    ),
  ),
);
