import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, button, frame, image, label, pale, view } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slotRow } from '../../../items';
import { sideButton } from '../../../rewards';

/** A terrace and the next one, higher up and to the right. */
const terraces = [
  { x: 696, y: 229 },
  { x: 696 + 1456, y: 229 - 513 },
];

export const scene = view(
  box({ var: 'boxSky', width: 720, height: 1117, scaleX: 1.51, scaleY: 1.51 }),
  box(
    { var: 'boxTerrace', x: -1064, y: -159 },
    ...terraces.map((place) => image('res/image/com/tower/terrace.png', { ...place, width: 1456, height: 1500 })),
    box({ var: 'boxTeam', x: 1460 }),
  ),
  frame('strip', { width: 560, height: 64, centerX: 0, y: 22 }),
  label('浮屠塔', { centerX: 0, y: 32, font: brush, fontSize: 40, color: pale.title }),
  box({ var: 'rankBox', runtime: 'module/tower/TowerRankBox', x: 14, y: 110, width: 330, height: 124 }),
  label('登塔排行', { x: 44, y: 124, fontSize: 18, color: pale.title }),
  sideButton('btnRule', '规则', 'ui/com/tower/btn_guize.png', { x: 630, y: 112 }),
  sideButton('btnReward', '奖励', 'ui/com/tower/btn_jiangli.png', { x: 534, y: 112 }, 'redReward'),
  sideButton('btnPass', '浮屠令', 'ui/com/tower/btn_tequan.png', { x: 438, y: 112 }, 'redPass'),
  label('', {
    var: 'txtHint',
    x: 508,
    y: 224,
    width: 120,
    align: 'center',
    fontSize: 20,
    color: '#f0b861',
    stroke: 3,
    strokeColor: '#3a2a1c',
  }),
  box(
    { var: 'boxFloor', x: 339, y: 420, width: 381, height: 194 },
    frame('tip', { width: 381, height: 194 }),
    label('', { var: 'txtFloor', x: 24, y: 16, font: brush, fontSize: 32, color: pale.title }),
    ...inOnePlace(
      label('敌方战力 ', { var: 'lblPower', x: 170, y: 24, fontSize: 20, color: pale.faint }),
      upTo('888888888', label('', { var: 'txtPower', x: 260, y: 24, fontSize: 20, color: '#f0b861' })),
    ),
    slotRow('items', 4, { x: 22, y: 98, scaleX: 0.68, scaleY: 0.68 }),
    label('通关奖励', { x: 24, y: 66, fontSize: 18, color: pale.faint }),
  ),
  ...inOnePlace(
    button('btnFight', '挑战', { centerX: 0, bottom: 60 }),
    image('ui/cn/tower/img_yidengding.png', { var: 'imgTop', centerX: 0, bottom: 70, scaleX: 2, scaleY: 2 }),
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
