import { box, brush, frame, html, image, label, part } from '../../../frames';
import { upTo } from '../../../hints';

const outline = { stroke: 3, strokeColor: '#2a211b' };

export const scene = part(
  151,
  436,
  image('ui/com/maze/gzcg_frame_jineng4.png', { var: 'imgFrame', width: 151, height: 436 }),
  image('', { var: 'imgIcon', x: 25, y: 42, width: 101, height: 101 }),
  box(
    { var: 'boxCnt', x: 98, y: 112, width: 44, height: 32 },
    upTo('9', label('', { var: 'txtCnt', width: 44, align: 'center', fontSize: 26, color: '#f6d44c', ...outline })),
  ),
  frame('row', { x: 6, y: 162, width: 139, height: 48 }),
  label('', { var: 'txtName', x: 8, y: 171, width: 135, align: 'center', font: brush, fontSize: 28, fit: true }),
  html({
    ...{ var: 'txtDesc', x: 11, y: 250, width: 129, fontSize: 20, color: '#dad4bd', leading: 3 },
    ...{ align: 'center', wordWrap: true },
  }),
);
