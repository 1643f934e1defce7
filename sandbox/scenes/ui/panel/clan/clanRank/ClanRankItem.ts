import { image, ink, label, part } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotRow } from '../../../../items';
import { emptyHead, roleHead } from '../../../../people';

const empty = emptyHead(92, 88, 12);
const nobodyHead = { ...empty, props: { ...empty.props, var: 'imgNobody' } };

export const scene = part(
  640,
  116,
  image('ui/com/clanRank/qy_frame_4.png', { var: 'imgBg', width: 640, height: 116 }),
  ...inOnePlace(
    image('ui/com/clanRank/p_icon_4.png', { var: 'imgRank', x: 14, y: 31, width: 60, height: 60 }),
    label('', {
      var: 'txtRank',
      x: 6,
      y: 30,
      width: 78,
      height: 60,
      align: 'center',
      valign: 'middle',
      color: '#89663c',
    }),
  ),
  ...inOnePlace(roleHead('head', 92, { x: 88, y: 12 }), nobodyHead),
  label('', { var: 'txtName', x: 188, y: 26, width: 180, height: 30, fontSize: 24, color: ink.title }),
  upTo('输出：3.86亿', label('', { var: 'txtValue', x: 188, y: 66, width: 180, fontSize: 20 })),
  slotRow('grids', 3, { x: 380, y: 24, scaleX: 0.6, scaleY: 0.6 }),
);
