import { box, brush, frame, image, label, list, page, pale } from '../../../../frames';
import { upTo } from '../../../../hints';

const row = { runtime: 'module/clan/clanRank/ClanRankItem', width: 640, height: 116 };

export const scene = page(
  { title: '排行榜', back: 'btnBack' },
  image('ui/com/clanRank/bg_paihang.jpg', { width: 720, height: 420, centerX: 0, y: 100 }),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 470, scaleX: 0.8, scaleY: 0.8 }),
  frame('strip', { x: 130, y: 470, width: 460, height: 74 }),
  label('', {
    var: 'txtName',
    x: 160,
    y: 476,
    width: 400,
    align: 'center',
    fontSize: 26,
    font: brush,
    color: pale.title,
  }),
  upTo(
    '战力：3.86亿',
    label('', { var: 'txtPower', x: 160, y: 512, width: 400, align: 'center', fontSize: 20, color: pale.text }),
  ),
  frame('window', { left: 0, right: 0, top: 556, bottom: 250 }),
  label('排名', { x: 66, y: 588 }),
  label('玩家信息', { x: 226, y: 588 }),
  label('奖励', { x: 500, y: 588 }),
  list({ var: 'list', centerX: 0, width: 640, top: 622, bottom: 284, spaceY: 6, repeatX: 1 }, box(row)),
  frame('row', { centerX: 0, width: 700, height: 132, bottom: 112 }),
  label('我的', { x: 62, bottom: 208 }),
  box({ var: 'mine', ...row, centerX: 0, bottom: 120 }),
);
