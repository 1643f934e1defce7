import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, frame, image, label, pale, view } from '../../../frames';
import { upTo } from '../../../hints';
import { sideButton } from '../../../rewards';

const outline = { stroke: 3, strokeColor: '#231a2a' };
const all = { left: 0, right: 0, top: 0, bottom: 0 };
const sign = (name: string) => `ui/com/maze/btn_${name}.png`;
const count = (name: string, x: number) =>
  box({ var: name, runtime: 'module/comp/item/ItemNum', width: 151, height: 39, x, y: 104 });

export const scene = view(
  box({ var: 'boxMap', ...all }),
  box({ var: 'boxPass', ...all, visible: false }, image('ui/com/maze/bg_heimu.png', { ...all })),
  frame('strip', { width: 560, height: 64, centerX: 0, y: 22 }),
  upTo('第三十二层', label('', { var: 'txtTitle', centerX: 0, y: 32, font: brush, fontSize: 40, color: pale.title })),
  upTo(
    '重置倒计时：23时59分',
    label('', { var: 'txtTime', x: 14, y: 110, fontSize: 22, color: pale.text, ...outline }),
  ),
  count('numJade', 386),
  count('numCoin', 551),
  sideButton('btnRule', '规则', 'ui/com/qingshi/btn_guize.png', { right: 28, y: 170 }),
  sideButton('btnBuff', '增益', sign('jineng'), { right: 28, bottom: 330 }),
  sideButton('btnMerchant', '云游土地', sign('beibao'), { right: 28, bottom: 230 }, 'redMerchant'),
  sideButton('btnRevive', '复活', sign('huifu'), { right: 28, bottom: 130 }),
  sideButton('btnSweep', '快速通关', sign('zhandou'), { x: 214, bottom: 34 }),
  box(
    { var: 'boxLinks', x: 314, bottom: 34, width: 168, height: 68 },
    sideButton('btnShop', '坊市', sign('fangshi'), {}),
    sideButton('btnPass', '伏妖令', sign('qizi'), { x: 100 }, 'redPass'),
  ),
  element('Button', {
    var: 'btnBack',
    skin: 'ui/com/common/cm_btn_fanhui.png',
    width: 84,
    height: 84,
    left: 14,
    bottom: 14,
  }),
);
