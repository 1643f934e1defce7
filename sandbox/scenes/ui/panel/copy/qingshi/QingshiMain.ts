import { element } from '../../../../../../src/engine/scene/builder';
import { redDot } from '../../../../assistants';
import { box, brush, button, frame, html, image, label, page, pale } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { sideButton } from '../../../../rewards';

const outline = { stroke: 3, strokeColor: '#231a2a' };
const line = { fontSize: 20, color: pale.text };

/** The way up, wave by wave. */
const places = [
  [300, 600],
  [400, 520],
  [280, 470],
  [160, 510],
  [40, 450],
  [130, 370],
  [250, 350],
  [380, 350],
  [380, 230],
  [270, 210],
  [160, 220],
  [110, 110],
];

const wave = ([x, y]: number[], index: number) =>
  box(
    { x, y, width: 60, height: 60 },
    label(`第${index + 1}波`, {
      x: -10,
      y: 58,
      width: 80,
      align: 'center',
      fontSize: 20,
      color: '#fff3d6',
      ...outline,
    }),
  );

const marker = (name: string) =>
  box(
    { var: name, width: 78, height: 34 },
    frame('field', { width: 78, height: 34 }),
    label('最佳', { width: 78, y: 6, align: 'center', fontSize: 20, color: '#f0b861' }),
  );

/** The reward for a number of waves. */
const stage = (number: number, y: number) =>
  box(
    { var: `stage${number}`, x: 562, y, width: 150, height: 100 },
    image('', { name: 'imgChest', y: 4, width: 52, height: 52 }),
    upTo('12波', label('', { name: 'txtCnt', y: 60, width: 54, align: 'center', ...line, ...outline })),
    slot({ name: 'grid', x: 62, scaleX: 0.76, scaleY: 0.76 }),
    redDot('red', { name: 'red', x: 132, y: -8 }),
  );

export const scene = page(
  { title: '骨冢闯关', back: 'btnBack', ground: 'ui/com/qingshi/bg_guzhong.jpg' },
  box(
    { var: 'boxRank', x: 14, y: 104, width: 330, height: 137 },
    box({ var: 'rankBox', runtime: 'module/comp/rank/LeaderBox', width: 330, height: 137 }),
    label('闯关排行', { x: 30, y: 14, fontSize: 18, color: pale.title }),
  ),
  element('Button', {
    var: 'btnRank',
    skin: 'ui/com/common/cm_btn_jiantou_you.png',
    x: 370,
    y: 128,
    width: 44,
    height: 44,
    anchorX: 0.5,
    anchorY: 0.5,
    scaleX: -1,
  }),
  sideButton('btnReward', '奖励', 'ui/com/qingshi/btn_jiangli.png', { x: 534, y: 112 }, 'redReward'),
  sideButton('btnRule', '规则', 'ui/com/qingshi/btn_guize.png', { x: 630, y: 112 }),
  box({ var: 'boxWaves', x: 40, y: 250, width: 500, height: 700 }, ...places.map(wave)),
  ...inOnePlace(marker('markLeft'), marker('markRight')),
  upTo(
    '第188关',
    label('', {
      var: 'txtStages',
      x: 562,
      y: 262,
      width: 150,
      align: 'center',
      fontSize: 24,
      color: pale.title,
      ...outline,
    }),
  ),
  // The trough is drawn lying.
  image('ui/com/common/sjtj_progressbg_shuju.png', {
    ...{ x: 560, y: 330, width: 400, height: 12, rotation: 90, sizeGrid: '0,15,0,15' },
  }),
  image('ui/com/common/cm_progress_shuliang.png', {
    var: 'imgBar',
    x: 548,
    y: 730,
    width: 12,
    height: 400,
    scaleY: -1,
    sizeGrid: '5,5,5,5',
  }),
  stage(1, 320),
  stage(2, 474),
  stage(3, 624),
  box(
    { centerX: 0, bottom: 122, width: 690, height: 150 },
    frame('tip', { width: 690, height: 150 }),
    label('当前关卡', { x: 30, y: 28, ...line, color: pale.faint }),
    upTo('188', label('', { var: 'txtLevel', x: 30, y: 60, width: 90, font: brush, fontSize: 52, color: '#f0b861' })),
    upTo('本关上阵仅限5人', label('', { var: 'txtLimit', x: 170, y: 30, fontSize: 24, color: pale.title })),
    image('', { var: 'imgBonus', x: 170, y: 74, width: 44, height: 44 }),
    html({ var: 'txtBonus', x: 226, y: 84, width: 430, color: pale.text }),
  ),
  ...inOnePlace(
    button('btnFight', '挑战', { centerX: 0, bottom: 28 }),
    label('已通关全部关卡', {
      ...{ var: 'txtCleared', centerX: 0, bottom: 44, font: brush, fontSize: 36, color: '#f0b861' },
      ...outline,
    }),
  ),
  image('ui/com/qingshi/img_guanqia.png', {
    var: 'imgPlate',
    x: 376,
    y: 755,
    width: 420,
    height: 120,
    anchorX: 0.5,
    anchorY: 0.5,
    visible: false,
  }),
  label('', {
    var: 'txtNumber',
    x: 363,
    y: 743,
    font: brush,
    fontSize: 60,
    color: '#fff3d6',
    anchorX: 0.5,
    anchorY: 0.5,
    visible: false,
  }),
);
