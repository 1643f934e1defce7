import { redDot } from '../../../assistants';
import { bar, button, html, ink, label, list, popup } from '../../../frames';
import { upTo } from '../../../hints';
import { slot } from '../../../items';

export const scene = popup(
  { width: 640, height: 640, title: '在线奖励' },
  label('在线奖励领不停,快来呀~', { y: 96, width: 640, align: 'center', color: ink.faint }),
  list({ var: 'list', x: 55, y: 144, width: 530, height: 250, repeatX: 4, spaceX: 30, spaceY: 20 }, slot({})),
  upTo(
    '下档奖励：23:59:59后领取',
    html({ var: 'txtTime', x: 40, y: 426, width: 560, align: 'center', color: ink.text }),
  ),
  label('终极奖励', { x: 70, y: 520, fontSize: 26, color: ink.title }),
  ...bar('imgBar', { x: 196, y: 524, width: 96, height: 20 }),
  upTo('10/10', label('', { var: 'txtRound', x: 196, y: 552, width: 96, align: 'center', fontSize: 18 })),
  button('btnFinal', '领取大奖', { x: 362, y: 500 }),
  redDot('redFinal', { x: 548, y: 494 }),
);
