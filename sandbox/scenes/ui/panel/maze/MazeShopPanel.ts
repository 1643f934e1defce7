import { encounter } from '../../../encounters';
import { box, button, ink, label, list } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

const line = { fontSize: 20, color: ink.faint };

export const scene = encounter(
  { width: 690, height: 660, title: 'ui/cn/maze/font_yunyoutudi.png' },
  label('偶遇了土地商人，可以向他购买打折的珍稀商品哦！', { centerX: 0, y: 100 }),
  label('(前往商店后，本次探索随时可以向他购买商品)', { centerX: 0, y: 132, ...line }),
  ...inOnePlace(
    list(
      {
        ...{ var: 'list', centerX: 0, y: 174, width: 596, height: 300, repeatY: 1 },
        ...{ direction: 'horizontal', spaceX: 8, elasticEnabled: false },
      },
      box({ runtime: 'module/maze/MazeShopItem', width: 143, height: 290 }),
    ),
    label('当前没有可购买的物品', { var: 'txtNone', centerX: 0, y: 300, fontSize: 26 }),
  ),
  label('重置倒计时：', { x: 242, y: 492, ...line }),
  upTo('23时59分', label('', { var: 'txtTime', x: 362, y: 492, ...line, color: '#508769' })),
  button('btnGo', '前往', { centerX: 0, y: 540 }),
);
