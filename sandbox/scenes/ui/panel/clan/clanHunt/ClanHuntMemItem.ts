import { bar, brush, frame, image, ink, label, part } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { emptyHead, roleHead } from '../../../../people';

const side = (number: 1 | 2, headX: number, textX: number, align: 'left' | 'right') => {
  const empty = emptyHead(84, headX, 8);
  return [
    ...inOnePlace(roleHead(`head${number}`, 84, { x: headX, y: 8 }), {
      ...empty,
      props: { ...empty.props, var: `imgNobody${number}` },
    }),
    label('', {
      var: `txtName${number}`,
      x: textX,
      y: 12,
      width: 150,
      height: 26,
      align,
      fontSize: 20,
      color: ink.title,
    }),
    upTo('386亿', label('', { var: `txtHurt${number}`, x: textX, y: 40, width: 150, align, fontSize: 20 })),
    ...bar(`imgBar${number}`, { x: textX + 3, y: 70, width: 143, height: 16 }),
  ];
};

export const scene = part(
  640,
  100,
  frame('row', { var: 'imgBg', width: 640, height: 100 }),
  ...side(1, 10, 98, 'left'),
  ...inOnePlace(
    image('', { var: 'imgRank', x: 286, y: 16, width: 68, height: 68 }),
    label('', {
      var: 'txtRank',
      x: 272,
      y: 16,
      width: 96,
      height: 68,
      align: 'center',
      valign: 'middle',
      fontSize: 26,
      font: brush,
    }),
  ),
  ...side(2, 546, 392, 'right'),
  ...inOnePlace(
    label('我', { var: 'imgMe', x: 4, y: 4, fontSize: 20, color: '#9b4e41', stroke: 2, strokeColor: '#ffffff' }),
  ),
);
