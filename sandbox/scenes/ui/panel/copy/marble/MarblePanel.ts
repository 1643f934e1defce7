import { box, brush, button, frame, image, label, page, pale } from '../../../../frames';
import { outline, scoreBar } from '../../../../games';
import { inOnePlace, upTo } from '../../../../hints';
import { sideButton } from '../../../../rewards';

const FIELD = { width: 556, height: 780 };

export const scene = page(
  { title: '心猿试炼', back: 'btnBack', ground: 'ui/com/copy/marble/bg.jpg' },
  ...scoreBar(678, 196),
  upTo(
    '88888',
    label('', {
      var: 'txtPoint',
      fit: true,
      x: 34,
      y: 150,
      width: 90,
      align: 'center',
      font: brush,
      fontSize: 34,
      color: pale.title,
      ...outline,
    }),
  ),
  sideButton('btnHelp', '规则', 'ui/com/qingshi/btn_guize.png', { x: 640, y: 14 }),
  button('btnReset', '重置', { x: 10, y: 92 }, { small: true, color: 'green' }),
  box(
    { width: 604, height: 828, centerX: 0, centerY: 28 },
    image('ui/com/copy/marble/bg_board.png', { width: 604, height: 828 }),
    label('猿', { centerX: 0, centerY: 0, font: brush, fontSize: 170, color: '#d8b26a', alpha: 0.22 }),
    box({ var: 'field', runtime: 'module/copy/marble/MarbleField', x: 24, y: 24, ...FIELD }),
  ),
  box(
    { centerX: 0, bottom: 142, width: 600, height: 36 },
    frame('strip', { width: 600, height: 36 }),
    label('拖动破阵棋子进行发射', { y: 7, width: 600, align: 'center', fontSize: 20, color: pale.text }),
  ),
  box(
    { var: 'boxScore', centerX: 0, bottom: 92, width: 720, height: 46 },
    frame('strip', { width: 720, height: 46 }),
    label('本轮积分', { x: 130, y: 11, fontSize: 22, color: pale.text }),
    upTo('88888', label('', { var: 'txtScore', x: 230, y: 5, font: brush, fontSize: 34, color: '#f0b861' })),
    upTo(
      '剩余次数：10/10',
      label('', { var: 'txtShots', x: 330, y: 11, width: 260, align: 'right', fontSize: 22, color: pale.title }),
    ),
  ),
  ...inOnePlace(
    button('btnStart', '开始试炼', { centerX: 0, bottom: 14 }),
    button('btnEnd', '结束试炼', { centerX: 0, bottom: 14 }, { color: 'green' }),
  ),
  sideButton('btnTask', '心猿奖励', 'ui/com/qingshi/btn_jiangli.png', { x: 528, bottom: 26 }, 'redTask'),
  sideButton('btnPass', '心猿令', 'ui/com/copy/marble/btn_ling.png', { x: 628, bottom: 26 }, 'redPass'),
);
