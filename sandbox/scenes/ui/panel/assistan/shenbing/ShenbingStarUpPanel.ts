import { starStep } from '../../../../assistants';
import { brush, button, frame, html, image, label, popup } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { arrow, box, endMark, markedList, signButton } from '../../../../roots';

const count = (name: string) => upTo('120/120', html({ var: name, y: 118, width: 111, align: 'center', fontSize: 20 }));

export const scene = popup(
  { width: 680, height: 940, title: '升星' },
  image('', { var: 'imgIcon', x: 240, y: 84, width: 200, height: 200 }),
  arrow('btnPrev', { x: 110, y: 160, width: 56, height: 56, scaleX: -1 }),
  arrow('btnNext', { x: 514, y: 160, width: 56, height: 56 }),
  label('', { var: 'txtName', y: 286, width: 680, align: 'center', font: brush, fontSize: 34 }),
  signButton('btnDetail', 'chakan', { x: 560, y: 280 }),
  starStep('stars', { x: 130, y: 336 }),
  frame('row', { x: 48, y: 384, width: 584, height: 280 }),
  markedList(540, 44, { x: 70, y: 402, height: 244 }),
  ...inOnePlace(
    box(
      'boxCost',
      { x: 60, y: 684, width: 560, height: 170 },
      ...inOnePlace(
        box('boxPieces', { x: 71, width: 111, height: 150 }, slot({ var: 'gridPieces' }), count('txtPieces')),
        box(
          'boxMaterial',
          { x: 140, width: 111, height: 150 },
          ...inOnePlace(
            [
              image('', { var: 'imgFrame', width: 110, height: 110 }),
              label('?', { y: 24, width: 110, align: 'center', font: brush, fontSize: 60, color: '#6b4a2b' }),
            ],
            slot({ var: 'gridMaterial' }),
          ),
          count('txtMaterial'),
          image('ui/com/common/cm_icon_hongdian.png', { var: 'imgRed', x: 90, y: -6, visible: false }),
        ),
      ),
      button('btnUp', '升星', { x: 320, y: 30 }),
    ),
    endMark('boxMax', '满星', { x: 190, y: 720 }),
  ),
);
