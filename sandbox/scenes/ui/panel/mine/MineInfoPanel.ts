import { redDot } from '../../../assistants';
import { box, brush, button, frame, html, image, ink, label, popup } from '../../../frames';
import { headRow } from '../../../heroes';
import { inOnePlace, upTo } from '../../../hints';
import { roleHead } from '../../../people';

const faint = { fontSize: 20, color: ink.faint };
const heading = { font: brush, fontSize: 28, color: ink.title };
const produce = (number: number, x: number, y: number) =>
  image('', { var: `imgItem${number}`, x, y: y - 8, width: 40, height: 40 });

export const scene = popup(
  { width: 660, height: 800, title: '丹炉' },
  frame('row', { x: 40, y: 100, width: 580, height: 180 }),
  label('炼制人数', { x: 70, y: 124, ...faint }),
  upTo('88/88', html({ var: 'txtPlaces', x: 170, y: 122, width: 120 })),
  button('btnRefiners', '查看', { x: 440, y: 110, width: 150 }, { small: true, color: 'green' }),
  label('每分钟可获得', { x: 70, y: 182, ...faint }),
  produce(1, 330, 182),
  upTo('+128', label('', { var: 'txtPerMinute', x: 378, y: 180 })),
  upTo('最长占领12小时可获得：', label('', { var: 'txtLongest', x: 70, y: 230, ...faint })),
  produce(2, 330, 230),
  upTo('+12.8万', label('', { var: 'txtMost', x: 378, y: 228 })),
  ...inOnePlace(
    box(
      { var: 'boxGuard', x: 0, y: 300, width: 660, height: 460 },
      label('守护阵容', { ...heading, centerX: 0, y: 4 }),
      label('战力', { x: 250, width: 46, fit: true, y: 50, ...faint }),
      upTo('1288万', label('', { var: 'txtPower', x: 300, y: 48, color: '#9b4e41' })),
      headRow('guards', 5, { x: 44, y: 90, scaleX: 0.88, scaleY: 0.88 }),
      label('挑战成功即可获得使用该丹炉的炼制资格', { centerX: 0, y: 240 }),
      label('你已在其他丹炉炼制，更换后重新计时', {
        var: 'txtElsewhere',
        centerX: 0,
        y: 276,
        fontSize: 20,
        color: '#9b4e41',
      }),
      button('btnFight', '挑战', { centerX: 0, y: 340 }),
    ),
    box(
      { var: 'boxOwn', x: 0, y: 300, width: 660, height: 460 },
      roleHead('head', 100, { x: 60, y: 10 }),
      upTo('炼丹中：11时59分', label('', { var: 'txtTime', x: 190, y: 14 })),
      image('ui/com/mine/frame_jindudi.png', { x: 190, y: 50, width: 154, height: 14 }),
      image('ui/com/mine/frame_jindu.png', { var: 'imgBar', x: 190, y: 50, width: 154, height: 14 }),
      label('已获得', { x: 190, y: 84, ...faint }),
      produce(3, 260, 84),
      upTo('12.8万', label('', { var: 'txtGain', x: 306, y: 82 })),
      label('被夺取', { x: 420, y: 84, ...faint }),
      produce(4, 490, 84),
      upTo('12.8万', label('', { var: 'txtRobbed', x: 536, y: 82 })),
      label('炼制结束才可以领取收益，期间不可使用低级丹炉', { centerX: 0, y: 146, ...faint }),
      label('可夺取次数', { x: 150, y: 210, ...faint }),
      label('', { var: 'txtRobs', x: 260, y: 208 }),
      label('可购买次数', { x: 360, y: 210, ...faint }),
      label('', { var: 'txtRobBuys', x: 470, y: 208 }),
      button('btnBuy', '购买', { x: 100, y: 270 }, { color: 'green' }),
      button('btnRob', '夺取', { x: 354, y: 270 }),
      redDot('redRob', { x: 540, y: 262 }),
    ),
  ),
);
