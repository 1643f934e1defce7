import { element } from '../../../../../../src/engine/scene/builder';
import { homeButton } from '../../../../assistants';
import { box, brush, button, frame, image, ink, label, page, pale } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotList } from '../../../../items';
import { sideButton } from '../../../../rewards';

const chapterName = (name: string) =>
  upTo(
    '三十三重天',
    label('', { var: name, x: 210, y: 124, width: 300, align: 'center', font: brush, fontSize: 44, color: '#f3e3b4' }),
  );

const arrow = (name: string, x: number, scaleX: number) =>
  element('Button', {
    var: name,
    skin: 'ui/com/common/cm_btn_jiantou_you.png',
    x,
    y: 118,
    width: 60,
    height: 60,
    scaleX,
  });

const condition = (number: number) => [
  image('ui/com/jiutian/star0.png', { var: `imgCond${number}`, x: 30, y: 66 + number * 40, width: 30, height: 30 }),
  upTo(
    '上阵两名仙家或妖族英雄',
    label('', { var: `txtCond${number}`, x: 70, y: 70 + number * 40, width: 290, fit: true }),
  ),
];

export const scene = page(
  { title: '九天星宫', back: 'btnBack', ground: 'ui/com/jiutian/bg_xingkong.jpg' },
  sideButton('btnRule', '规则', 'ui/com/jiutian/btn_guize.png', { x: 632, y: 18 }),
  ...inOnePlace(chapterName('txtName'), chapterName('txtNameIn'), chapterName('txtNameOut')),
  arrow('btnPrev', 190, -1),
  arrow('btnNext', 530, 1),
  box(
    { centerX: 0, y: 206, width: 640, height: 110 },
    label('奖励', { x: 12, y: 4, fontSize: 24, font: brush, color: pale.title }),
    label('', { var: 'txtStars', x: 12, y: 40, fontSize: 26, color: '#f3e3b4' }),
    box({ var: 'chests', runtime: 'module/comp/feature/ChestBar', x: 112, y: 78, width: 450, height: 14 }),
  ),
  box({ var: 'starsOut', runtime: 'module/copy/jiutian/JiuTianContainer', y: 330 }),
  element(
    'Panel',
    { var: 'map', y: 330, width: 720, height: 560, direction: 'horizontal' },
    box({ var: 'stars', runtime: 'module/copy/jiutian/JiuTianContainer' }),
    box({ var: 'starsIn', runtime: 'module/copy/jiutian/JiuTianContainer' }),
  ),
  box(
    { centerX: 0, bottom: 118, width: 690, height: 252 },
    frame('row', { width: 690, height: 252 }),
    label('', { var: 'txtLevel', x: 30, y: 24, width: 330, font: brush, fontSize: 34, color: ink.title, fit: true }),
    ...[1, 2, 3].flatMap(condition),
    label('通关奖励', { x: 392, y: 22, fontSize: 22, color: ink.title }),
    slotList(
      'items',
      { x: 392, y: 56, width: 190, height: 186, spaceX: 6, spaceY: 6, repeatX: 2 },
      { scaleX: 0.8, scaleY: 0.8 },
    ),
    button('btnFight', '挑战', { x: 586, y: 92, width: 90, height: 90 }, { small: true }),
  ),
  sideButton('btnAll', '全部重天', 'ui/com/jiutian/btn_ditu.png', { x: 136, bottom: 40 }, 'redAll'),
  sideButton('btnDaily', '每日奖励', 'ui/com/jiutian/btn_jiangli.png', { x: 326, bottom: 40 }, 'redDaily'),
  sideButton('btnRank', '排行榜', 'ui/com/jiutian/btn_paihang.png', { x: 516, bottom: 40 }),
  homeButton,
);
