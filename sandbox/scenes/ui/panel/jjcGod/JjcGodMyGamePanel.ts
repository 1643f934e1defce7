import { box, brush, button, ink, label, list, popup } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { roleHead } from '../../../people';

export const scene = popup(
  { width: 660, height: 940, title: '我的比赛' },
  roleHead('head', 104, { x: 56, y: 96 }),
  label('', { var: 'txtName', x: 176, y: 108, width: 220, height: 32, fontSize: 26, color: ink.title }),
  upTo('38600000', label('', { var: 'txtPower', x: 176, y: 148, width: 220 })),
  button('btnTeam', '布阵 >', { x: 450, y: 118 }, { small: true, color: 'green' }),
  ...inOnePlace(
    [
      upTo('天组32强-准备阶段', label('', { var: 'txtState', x: 60, y: 214, width: 260, height: 30 })),
      upTo('剩余时间：23时59分', label('', { var: 'txtTime', x: 330, y: 214, width: 270, align: 'right' })),
    ],
    box(
      { var: 'boxOut', x: 50, y: 208, width: 560, height: 40 },
      upTo(
        '很遗憾，您已止步于天组32强',
        label('', { var: 'txtTip', width: 560, height: 40, align: 'center', fontSize: 24, color: '#9b4e41' }),
      ),
      label('败', { x: 76, y: -118, fontSize: 38, font: brush, color: '#e9e7dd', stroke: 4, strokeColor: '#8c3a36' }),
    ),
  ),
  list(
    { var: 'list', x: 50, y: 256, width: 560, height: 630, spaceY: 11 },
    box({ runtime: 'module/jjcGod/JjcGodMyGameItem', width: 560, height: 148 }),
  ),
);
