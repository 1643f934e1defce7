import { homeButton } from '../../../assistants';
import { box, page } from '../../../frames';
import { roleHead } from '../../../people';
import { sideButton } from '../../../rewards';

const sign = (name: string) => `ui/com/mine/btn_${name}.png`;

export const scene = page(
  { title: '兜率炼丹', back: 'btnBack', ground: 'ui/com/mine/bg_dandong.jpg' },
  box({ var: 'boxMap', width: 720, height: 1280, centerX: 0, centerY: 0, mouseThrough: true }, roleHead('ownHead', 46)),
  sideButton('btnRule', '规则', 'ui/com/qingshi/btn_guize.png', { right: 18, y: 20 }),
  sideButton('btnGourd', '葫芦', sign('hulu'), { x: 126, bottom: 34 }, 'redGourd'),
  sideButton('btnPass', '万丹令', sign('qizi'), { x: 226, bottom: 34 }, 'redPass'),
  sideButton('btnRecord', '记录', sign('shu'), { x: 326, bottom: 34 }, 'redRecord'),
  sideButton('btnTeam', '布阵', sign('zhenrong'), { x: 426, bottom: 34 }),
  homeButton,
);
