import { timeLine } from '../../../../../days';
import { box, brush, button, frame, html, image, ink, label, pale } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { signButton } from '../../../../../people';
import { eventScreen, ring } from '../../../../../wheels';

export const scene = eventScreen(
  '天赐福缘',
  timeLine(),
  signButton('btnRules', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  frame('row', { x: 40, y: 150, width: 640, height: 110 }),
  upTo(
    '累计充值100元即可获得赐福次数',
    html({ var: 'txtCharge', x: 80, y: 164, width: 560, align: 'center', color: ink.title }),
  ),
  upTo(
    '提升全体英雄的攻击与生命<br/>每日零点重置',
    html({ var: 'txtDesc', x: 80, y: 198, width: 560, align: 'center' }),
  ),
  box(
    { x: 360, centerY: 0, width: 0, height: 0 },
    box(
      { var: 'slots' },
      ...ring(10, 264, (x, y) =>
        box({
          ...{ runtime: 'module/yunying/huodong/tianci/TianciGrid', width: 110, height: 110 },
          ...{ x: x - 46, y: y - 46, scaleX: 0.84, scaleY: 0.84 },
        }),
      ),
    ),
  ),
  ...inOnePlace(
    box(
      { var: 'boxDraw', x: 240, centerY: 0, width: 240, height: 150 },
      frame('row', { x: -10, y: -10, width: 260, height: 48 }),
      upTo('剩余次数：12', html({ var: 'txtLeft', width: 240, align: 'center', fontSize: 24, color: ink.title })),
      button('btnDraw', '', { x: 17, y: 42 }),
      image('res/image/com/item/102.png', {
        var: 'imgDiamond',
        x: 34,
        y: 64,
        width: 30,
        height: 30,
        mouseEnabled: false,
      }),
      upTo(
        '100&nbsp;赐福',
        html({
          var: 'txtDraw',
          x: 17,
          y: 66,
          width: 206,
          align: 'center',
          fontSize: 26,
          color: '#4a2c18',
          stroke: 3,
          strokeColor: '#fff3d6',
          mouseEnabled: false,
        }),
      ),
    ),
    label('已全部赐福', {
      var: 'imgDone',
      centerX: 0,
      centerY: 0,
      font: brush,
      fontSize: 52,
      color: pale.title,
      stroke: 4,
    }),
  ),
);
