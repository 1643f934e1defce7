/*
 * Lays out the clan courtyard: buildings as buttons on a painted ground, five goals along the foot
 * and side buttons on the right. The helpers build their var names from a short name or number,
 * such as btn_war, red_war and bubble_war, so that string links a building with its mark and
 * bubble.
 */
import { element, script } from '../../../../../src/engine/scene/builder';
import type { SceneEntry } from '../../../../../src/engine/scene/format';
import { box, brush, frame, image, label, page, pale } from '../../../frames';
import { upTo } from '../../../hints';
import { sideButton } from '../../../rewards';

/** A building of the courtyard: its name below, and what calls the player there. */
const building = (name: string, text: string, picture: number, x: number, y: number, ...more: SceneEntry[]) =>
  element(
    'Button',
    { var: `btn_${name}`, x, y, width: 220, height: 190 },
    image(`res/image/com/xmwarcity/${picture}.png`, { centerX: 0, y: 6, width: 170, height: 150 }),
    frame('strip', { y: 144, width: 220, height: 44 }),
    label(text, { centerX: 0, y: 150, fontSize: 28, font: brush, color: pale.title }),
    image('', { var: `red_${name}`, x: 158, y: 4, visible: false }),
    ...more,
    script('module/comp/base/ScaleButton'),
  );

/**
 * Meant as a child of a building, so x counts from the building's left edge and -44 lifts it above
 * the top. It starts hidden. For war, -30 on a building at 476 puts it at 446 to 616 of the page.
 */
const bubble = (name: string, x: number) =>
  box(
    { var: `bubble_${name}`, x, y: -44, width: 170, height: 46, visible: false },
    frame('row', { width: 170, height: 46 }),
    upTo(
      '战斗进行中',
      label('', { var: `txtBubble_${name}`, x: 8, y: 12, width: 154, align: 'center', fontSize: 20, fit: true }),
    ),
  );

/**
 * Places 0 to 4 stand at x 30 to 470, a step of 110 leaving 14 between them; the last ends at 566,
 * clear of the side buttons at 632. The inner parts use name because they repeat in the five
 * goals, while the outer goal0 to goal4 are unique.
 */
const goal = (place: number) =>
  box(
    { var: `goal${place}`, x: 30 + place * 110, bottom: 132, width: 96, height: 110 },
    image('', { name: 'imgIcon', x: 8, width: 80, height: 80 }),
    image('ui/com/common/cm_icon_hongdian.png', { name: 'red', x: 66, y: -4 }),
    label('', { name: 'txtLv', y: 82, width: 96, align: 'center', stroke: 3, strokeColor: '#2b211a' }),
  );

/**
 * boxBg comes before the buildings and ignores the mouse, so what is put there stays behind them
 * and takes no presses. The columns at 24, 250 and 476 leave 6 between buildings of 220. The name
 * passed to bubble has to match its building's name.
 */
export const scene = page(
  { ground: 'res/image/com/main/youli/map/clan.jpg', back: 'btnBack' },
  box({ var: 'boxBg', width: 720, height: 1280, centerX: 0, centerY: 0, mouseEnabled: false }),
  box(
    { var: 'boxXmwar', x: 20, y: 130, width: 330, height: 62 },
    frame('tip', { width: 330, height: 62 }),
    label('须弥之战', { x: 30, y: 8, fontSize: 20, color: pale.title }),
    upTo('第10轮剩余：12天23时', label('', { var: 'txtXmwar', x: 30, y: 32, fontSize: 18, color: pale.text })),
    image('', { var: 'redXmwar', x: 290, y: -8 }),
  ),
  building('hall', '大厅', 1, 250, 226),
  building('boss', '试炼', 12, 24, 330),
  building('war', '门派争锋', 5, 476, 330, bubble('war', -30)),
  building('quiz', '盂兰盆会', 3, 250, 478),
  building('hunt', '盘丝竞猎', 14, 24, 620, bubble('hunt', 10)),
  building('gifts', '福利', 7, 476, 620),
  building('work', '建设', 8, 250, 746),
  ...[0, 1, 2, 3, 4].map(goal),
  sideButton('btnPaper', '门派日报', 'ui/com/clan/icon_gonggao.png', { x: 632, y: 140 }),
  sideButton('btnRecruit', '成员招募', 'ui/com/clan/icon_chengyuan.png', { x: 632, y: 244 }),
  sideButton('btnYufu', '玉符', 'ui/com/clan/icon_yufu.png', { x: 632, bottom: 262 }, 'redYufu'),
  sideButton('btnShop', '坊市', 'ui/com/clan/icon_fangshi.png', { x: 632, bottom: 152 }),
);
