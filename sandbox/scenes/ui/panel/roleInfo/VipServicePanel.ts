import { box, button, html, image, label, popup } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

const condition = (number: number, text: string, y: number) => [
  label(text, { x: 0, y }),
  upTo('328000', label('', { var: `txtTarget${number}`, x: 190, y, color: '#48765f' })),
  upTo('328000/328000', label('', { var: `txtNow${number}`, x: 330, y })),
];

export const scene = popup(
  { width: 640, height: 780, title: '专属客服' },
  html({ x: 60, y: 106, width: 520, height: 60, html: '添加专属客服，第一时间解答疑问，更有专属礼遇。' }),
  box(
    { var: 'boxCond', x: 60, y: 186, width: 520, height: 90 },
    ...condition(1, '累计充值达到', 0),
    ...condition(2, '单日充值达到', 44),
  ),
  ...inOnePlace(
    image('ui/cn/vipService/img_weiwancheng.png', {
      var: 'imgMissed',
      x: 230,
      y: 290,
      width: 180,
      height: 50,
      visible: false,
    }),
    image('ui/cn/vipService/img_wancheng.png', {
      var: 'imgMet',
      x: 230,
      y: 290,
      width: 180,
      height: 50,
      visible: false,
    }),
  ),
  ...inOnePlace(
    image('', { var: 'imgCode', x: 205, y: 360, width: 230, height: 230 }),
    box(
      { var: 'boxService', x: 120, y: 400, width: 400, height: 120, visible: false },
      label('客服每日九点至二十一点在线', { y: 40, width: 400, align: 'center' }),
    ),
  ),
  button('btnVip', '我知道了', { x: 84, y: 640 }, { color: 'green' }),
  button('btnService', '在线客服', { x: 350, y: 640 }),
);
