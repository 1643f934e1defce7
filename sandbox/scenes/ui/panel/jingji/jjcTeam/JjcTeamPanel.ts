/*
 * Lays out a view of one team: name and power at the top, three figures in the middle, the season
 * dates below them and side buttons at the bottom. Name and power keep their distance from the
 * top, while figures and dates are placed from the vertical middle and so move with the view
 * height.
 */
import { stand } from '../../../../arenas';
import { box, brush, frame, label, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { sideButton } from '../../../../rewards';

/**
 * The three role stands form one alternative and boxEmpty the other. The first role stands 120
 * higher than its neighbours, as -103 against 17.
 */
export const scene = view(
  frame('strip', { y: 150, width: 460, height: 64, centerX: 0 }),
  label('', {
    var: 'txtName',
    centerX: 0,
    y: 160,
    width: 400,
    fit: true,
    align: 'center',
    fontSize: 36,
    font: brush,
    color: pale.title,
  }),
  box(
    { var: 'boxPower', centerX: 0, y: 222, width: 240, height: 34 },
    frame('field', { width: 240, height: 34 }),
    label('战力', { x: 24, y: 5, width: 54, fit: true, fontSize: 20, color: pale.title }),
    upTo('12.86亿', label('', { var: 'txtPower', x: 84, y: 3, fontSize: 24, color: '#f0d9a0' })),
  ),
  ...inOnePlace(
    [
      stand('boxRole1', { x: 250, centerY: -103 }),
      stand('boxRole2', { x: 16, centerY: 17 }),
      stand('boxRole3', { x: 484, centerY: 17 }),
    ],
    stand('boxEmpty', { x: 250, centerY: -85 }),
  ),
  label('本届赛期', { centerX: 0, centerY: 272, fontSize: 20, color: pale.title, stroke: 3 }),
  upTo(
    '2026/12/31-2027/12/31',
    label('', {
      var: 'txtTime',
      centerX: 0,
      centerY: 304,
      width: 400,
      align: 'center',
      fontSize: 24,
      color: '#f0d9a0',
      stroke: 3,
    }),
  ),
  sideButton('btnRank', '排行榜', 'ui/com/jjcTeam/btn_paihang.png', { x: 196, bottom: 190 }),
  sideButton('btnReward', '奖励', 'ui/com/jjcTeam/btn_jiangli.png', { x: 326, bottom: 190 }),
  sideButton('btnShop', '商店', 'ui/com/jjcTeam/btn_shop.png', { x: 456, bottom: 190 }),
);
