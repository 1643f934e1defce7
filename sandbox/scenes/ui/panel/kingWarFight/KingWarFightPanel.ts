/*
 * Lays out the contest's entry page: a trophy picture, a tip box with four texts below it, one
 * main button and two rows of two buttons at the foot. Code reaches the texts and buttons by their
 * var names, and upTo carries a sample text beside each label that changes. The four lower buttons
 * hang from the bottom edge while the rest is placed from the top, so on a taller page the space
 * between them grows.
 */
import { box, brush, button, frame, image, label, page, pale } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = page(
  { title: '王者巅峰赛', back: 'btnBack', ground: 'ui/com/kingWarFight/bg_saichang_dusk.jpg' },
  image('ui/com/kingWarFight/img_jiangbei.png', { y: 190, centerX: 0, width: 360, height: 360 }),
  box(
    { y: 600, width: 720, height: 330 },
    frame('tip', { x: 40, width: 640, height: 300 }),
    upTo('八强争霸战', label('', { var: 'txtTitle', y: 30, centerX: 0, fontSize: 44, font: brush, color: pale.title })),
    upTo(
      '阶段时间：12月28日 - 12月31日',
      label('', { var: 'txtSpan', y: 100, centerX: 0, fontSize: 24, color: pale.text }),
    ),
    upTo('剩余时间：100:59:59', label('', { var: 'txtTime', y: 142, centerX: 0, fontSize: 24, color: pale.text })),
    upTo(
      '常规赛前128名玩家将自动参与',
      label('', { var: 'txtDesc', x: 80, y: 190, width: 560, align: 'center', fontSize: 22, wordWrap: true }),
    ),
  ),
  button('btnGo', '立即前往', { y: 930, centerX: 0 }),
  button('btnPlan', '赛程总览', { x: 118, bottom: 116, width: 240 }, { color: 'green' }),
  button('btnHonor', '荣耀殿堂', { x: 378, bottom: 116, width: 240 }, { color: 'green' }),
  button('btnReward', '王者奖励', { x: 118, bottom: 26, width: 240 }, { color: 'yellow' }),
  button('btnShop', '王者商店', { x: 378, bottom: 26, width: 240 }, { color: 'yellow' }),
);
