import { box, brush, frame, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { emptyHead, roleHead } from '../../../../people';
import { clan } from '../../../../xumi';

const middle = { width: 180, align: 'center', fontSize: 20 } as const;
const total = (name: string, text: string, y: number) => upTo(text, label('', { var: name, x: 60, y, width: 400 }));
const hero = (number: number) =>
  box(
    { var: `hero${number}`, x: 40 + (number - 1) * 190, y: 370, width: 180, height: 270 },
    frame('row', { width: 180, height: 270 }),
    upTo('定海神针', label('', { name: 'txtHonour', ...middle, y: 14, font: brush, fontSize: 30, color: ink.title })),
    emptyHead(110, 35, 58),
    roleHead('', 110, { name: 'head', x: 35, y: 58 }),
    label('', { name: 'txtName', ...middle, x: 8, y: 176, width: 164, height: 26, fontSize: 22 }),
    upTo('[S1288]', label('', { name: 'txtServer', ...middle, y: 206, color: ink.faint })),
    upTo('击败队伍：128', label('', { name: 'txtCount', ...middle, y: 234 })),
  );

export const scene = popup(
  { title: '', titleName: 'txtTitle', width: 640, height: 690 },
  box(
    { var: 'boxClan', x: 40, y: 96, width: 560, height: 120 },
    frame('row', { width: 560, height: 120 }),
    ...clan({ x: 24, y: 20 }),
    upTo(
      '128888',
      label('', { name: 'txtScore', x: 380, y: 42, width: 160, align: 'right', fontSize: 30, color: '#9b4e41' }),
    ),
  ),
  total('txtCities', '累计占领城镇：128', 234),
  total('txtBeaten', '累计击败队伍：128', 274),
  total('txtDefended', '累计防守成功：128', 314),
  ...[1, 2, 3].map(hero),
);
