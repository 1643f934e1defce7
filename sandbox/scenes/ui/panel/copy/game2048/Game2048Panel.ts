import { homeButton } from '../../../../assistants';
import { box, brush, button, frame, image, label, page, pale } from '../../../../frames';
import { scoreBar } from '../../../../games';
import { inOnePlace, upTo } from '../../../../hints';
import { sideButton } from '../../../../rewards';

const BOARD = { width: 656, height: 702 };

export const scene = page(
  { title: '合六如意', back: 'btnBack', ground: 'ui/com/copy/game2048/bg.jpg' },
  frame('strip', { var: 'imgTop', width: 560, height: 64, centerX: 0, y: 22, visible: false }),
  ...scoreBar(600, 196),
  sideButton('btnHelp', '规则', 'ui/com/qingshi/btn_guize.png', { x: 640, y: 14 }),
  box(
    { ...BOARD, centerX: 0, centerY: 126 },
    image('ui/com/copy/game2048/bg_board.png', BOARD),
    box({ var: 'board', runtime: 'module/copy/game2048/BallBoard', x: 20, y: 26, width: 628, height: 780 }),
  ),
  box(
    { width: 672, height: 150, centerX: 0, centerY: -300 },
    frame('strip', { width: 860, height: 84, centerX: 0, y: 32 }),
    box({ var: 'next', runtime: 'module/copy/game2048/Ball2048', x: 266, y: 4 }),
    label('今日积分', { x: 30, y: 40, fontSize: 20, color: pale.text }),
    upTo('88.88万', label('', { var: 'txtToday', x: 30, y: 68, font: brush, fontSize: 36, color: '#f0b861' })),
    upTo('本轮积分：88888', label('', { var: 'txtNow', x: 424, y: 62, width: 220, align: 'right', color: pale.title })),
  ),
  upTo(
    '连击x88',
    label('', {
      ...{ var: 'txtCombo', x: 360, y: 516, font: brush, fontSize: 80, color: '#ffe9a8', visible: false },
      ...{ anchorX: 0.5, anchorY: 0.5, stroke: 6, strokeColor: '#6b2a1c' },
    }),
  ),
  ...inOnePlace(
    button('btnStart', '开始挑战', { centerX: 0, bottom: 20 }),
    button('btnEnd', '结束挑战', { centerX: 0, bottom: 20 }, { color: 'green' }),
  ),
  sideButton('btnPass', '如意令', 'ui/com/copy/game2048/btn_ling.png', { x: 118, bottom: 36 }, 'redPass'),
  sideButton('btnRank', '排行榜', 'ui/com/copy/game2048/btn_paihang.png', { x: 530, bottom: 36 }),
  homeButton,
);
