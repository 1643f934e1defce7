import { redDot } from '../../../assistants';
import { box, brush, button, frame, image, label, pale, tappable, view } from '../../../frames';
import { upTo } from '../../../hints';
import { sideButton } from '../../../rewards';
import { warItems } from '../../../war';

const sign = (name: string) => `ui/com/gcld/btn_${name}.png`;
const outline = { stroke: 3, strokeColor: '#231a2a' };

export const scene = view(
  image('ui/com/common/bg_page.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  box({ var: 'boxMap', left: 0, right: 0, top: 0, bottom: 0 }),
  box({ var: 'boxScenery', width: 10, height: 10, centerX: 0, y: 60, mouseThrough: true }),
  frame('strip', { width: 560, height: 64, centerX: 0, y: 22 }),
  label('涿鹿之战', { centerX: 0, y: 32, font: brush, fontSize: 40, color: pale.title }),
  upTo(
    '剩余时间：23时59分',
    label('', { var: 'txtTime', centerX: 0, y: 94, fontSize: 24, color: '#58c488', ...outline }),
  ),
  ...warItems(134),
  sideButton('btnRule', '规则', 'ui/com/qingshi/btn_guize.png', { right: 18, y: 120 }),
  sideButton('btnPass', '涿鹿战令', sign('qizi'), { right: 18, y: 220 }, 'redPass'),
  sideButton('btnShop', '涿鹿商店', sign('shangdian'), { right: 18, y: 320 }),
  sideButton('btnReward', '排行奖励', sign('jiangli'), { right: 18, y: 420 }),
  sideButton('btnBoard', '战场排行', sign('paihang'), { right: 18, y: 520 }),
  sideButton('btnBuff', '城战之力', sign('zhandou'), { right: 18, y: 620 }),
  sideButton('btnMerchant', '云游商人', sign('beibao'), { x: 18, y: 250 }),
  upTo(
    '本轮活动结束',
    label('', { var: 'txtShop', x: 0, y: 344, width: 106, align: 'center', fontSize: 17, ...outline }),
  ),
  sideButton('btnLog', '战报', sign('shu'), { x: 18, y: 390 }),
  sideButton('btnMap', '地图', sign('ditu'), { x: 18, y: 490 }),
  button('btnOneKey', '一键收获', { right: 18, bottom: 24 }),
  redDot('redOneKey', { right: 14, bottom: 78 }),
  box({ var: 'miniChat', runtime: 'module/mainUI/chat/MiniChat', x: 110, bottom: 14, width: 360, height: 90 }),
  tappable({ var: 'btnBack', skin: 'ui/com/common/cm_btn_fanhui.png', width: 84, height: 84, left: 14, bottom: 14 }),
);
