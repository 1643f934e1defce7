import { box, brush, html, image, label, part } from '../../../../frames';
import { headList } from '../../../../heroes';
import { inOnePlace, upTo } from '../../../../hints';

const outline = { stroke: 3, strokeColor: '#2a211b' };

export const scene = part(
  169,
  513,
  image('ui/com/qingshi/gzcg_frame_jineng4.png', { var: 'imgFrame', width: 169, height: 513 }),
  image('', { var: 'imgIcon', x: 34, y: 36, width: 101, height: 101 }),
  image('', { var: 'imgSign', x: 8, y: 10, width: 46, height: 46 }),
  box(
    { var: 'boxCnt', x: 112, y: 106, width: 44, height: 32 },
    upTo('9', label('', { var: 'txtCnt', width: 44, align: 'center', fontSize: 26, color: '#f6d44c', ...outline })),
  ),
  label('', {
    var: 'txtName',
    x: 10,
    y: 152,
    width: 149,
    align: 'center',
    font: brush,
    fontSize: 28,
    color: '#fff3d6',
    fit: true,
    ...outline,
  }),
  html({
    var: 'txtDesc',
    x: 17,
    y: 200,
    width: 137,
    fontSize: 20,
    color: '#fff3d6',
    lineHeight: 28,
    wordWrap: true,
    ...outline,
  }),
  box(
    { var: 'boxHolders', x: 14, y: 356, width: 142, height: 140 },
    label('适用角色：', { fontSize: 18, color: '#e8d6a4' }),
    ...inOnePlace(
      headList('holders', { x: 2, y: 28, width: 420, height: 300, scaleX: 0.33, scaleY: 0.33, repeatX: 3 }),
      label('', { var: 'txtNobody', y: 40, width: 142, align: 'center', fontSize: 20, color: '#e8d6a4' }),
    ),
  ),
);
