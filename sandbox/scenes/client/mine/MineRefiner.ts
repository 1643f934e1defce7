import { box, button, image, ink, label, row } from '../../frames';
import { inOnePlace, upTo } from '../../hints';
import { roleHead } from '../../people';

export const scene = row(
  580,
  124,
  roleHead('head', 100, { x: 14, y: 12 }),
  label('', { var: 'txtName', x: 130, y: 18, width: 190, color: ink.title }),
  label('战力', { x: 130, width: 42, fit: true, y: 54, fontSize: 20, color: ink.faint }),
  upTo('1288万', label('', { var: 'txtPower', x: 176, y: 53 })),
  ...inOnePlace(
    box(
      { var: 'boxTime', x: 130, y: 82, width: 290, height: 32 },
      image('client/com/mine/frame_jindudi.png', { y: 8, width: 154, height: 12 }),
      image('client/com/mine/frame_jindu.png', { var: 'imgBar', y: 8, width: 154, height: 12 }),
      upTo('炼制时间：11时59分', label('', { var: 'txtTime', x: 162, y: 3, fontSize: 18 })),
    ),
    box(
      { var: 'boxRob', x: 326, y: 38, width: 90, height: 44 },
      image('', { var: 'imgRob', width: 42, height: 42 }),
      upTo('1288', label('', { var: 'txtRob', x: 46, y: 10 })),
    ),
  ),
  button('btnFight', '夺取', { x: 424, y: 22, width: 146 }, { small: true }),
);
