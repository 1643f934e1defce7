/*
 * Lays out the statistics of a finished fight as two stacked halves, one per side, each with a
 * player's head, a result and a list of fighters. The column positions are shared by the icons in
 * a side's header and the bars in its rows, so that the figures line up below their icons. The
 * tabs and the closing hint occupy the same strip under the heading, and the replay button stays
 * at the bottom.
 */
import { element, type Props } from '../../../../../src/engine/scene/builder';
import { box, brush, image, label, list, pale, view } from '../../../frames';
import { head } from '../../../heroes';
import { inOnePlace, upTo } from '../../../hints';

/** Where the columns of damage, damage taken and healing begin. */
const columns = [170, 330, 490];
/**
 * Matched to the columns by index, so both arrays must keep the same length and order.
 */
const icons = ['gongji', 'fangyu', 'jiaxue'];
/**
 * Shared by a bar and its background, so that the two cover each other exactly.
 */
const BAR = { width: 108, height: 12, sizeGrid: '0,15,0,15' };

/**
 * This is the cell that a list repeats, so its parts carry names instead of vars, which would
 * clash between rows. Numbers in the names are index + 1: the column at 490 has index 2 and holds
 * txtDataNum3, jindu3 and jinduMask3, and it alone uses the healing skin.
 */
const fighter = box(
  { width: 640, height: 80 },
  image('ui/com/common/f_frame_tishikuang.png', { width: 640, height: 76, sizeGrid: '8,120,8,120', alpha: 0.6 }),
  ...inOnePlace(
    head({ name: 'herohead1', x: 44, y: 3, scaleX: 0.53, scaleY: 0.53 }),
    image('ui/cn/combatDataStatice/frame_yishoutubiao.png', { name: 'yishouHead', x: 45, y: 5, width: 66, height: 66 }),
  ),
  ...columns.flatMap((x, index) => [
    upTo(
      '88888888',
      label('', { name: `txtDataNum${index + 1}`, x, y: 12, width: 108, align: 'center', color: pale.text }),
    ),
    image('ui/com/common/sjtj_progressbg_shuju.png', { x, y: 46, ...BAR }),
    image(`ui/com/common/sjtj_progress_${index === 2 ? 'jiaxue' : 'shanghai'}.png`, {
      name: `jindu${index + 1}`,
      x,
      y: 46,
      ...BAR,
    }),
    box({ name: `jinduMask${index + 1}`, x, y: 46, width: 108, height: 12 }),
  ]),
);

const large = { font: brush, fontSize: 40, color: pale.title, stroke: 3, strokeColor: '#2b1d14' } as const;

/** One side's fighters below the name of their player. */
const side = (number: 1 | 2, result: 'sheng' | 'bai', place: Props) =>
  box(
    { centerX: 0, width: 660, ...place },
    image(`ui/com/combatDataStatice/sjtj_frame_${result}.png`, {
      var: number === 1 ? 'titleDiL' : 'titleDiR',
      width: 660,
      height: 76,
      sizeGrid: '24,40,24,40',
    }),
    box({
      var: `_head${number}`,
      runtime: 'module/comp/role/RoleHead',
      x: 8,
      y: 2,
      width: 160,
      height: 160,
      scaleX: 0.45,
      scaleY: 0.45,
    }),
    label('', {
      var: `txtName${number}`,
      x: 84,
      y: 24,
      width: 110,
      height: 28,
      valign: 'middle',
      color: pale.title,
      fit: true,
    }),
    ...columns.map((x, index) =>
      image(`ui/com/combatDataStatice/sjtj_icon_${icons[index]}.png`, { x: x + 42, y: 18, width: 40, height: 40 }),
    ),
    upTo('胜', label('', { var: `txtWinloss${number}`, x: 606, y: 14, ...large })),
    list({ var: `list${number}`, x: 10, y: 82, width: 640, height: 400 }, fighter),
  );

/**
 * Side 1 ends at 172 + 482 = 654, 14 above side 2. Within a side the list starts at 82 and is 400
 * high, which fills the 482 and shows five rows of 80. The dark picture is centred and higher than
 * the screen, so it still covers tall ones.
 */
export const scene = view(
  image('ui/com/common/bg_dark.jpg', { var: 'bg', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  label('战斗统计', { centerX: 0, y: 30, ...large }),
  ...inOnePlace(
    box({ var: 'team', runtime: 'module/comp/TabExt', y: 88, width: 720, height: 80, centerX: 0 }),
    box(
      { var: 'imgTip', y: 112, width: 300, height: 30, centerX: 0 },
      label('点击空白处关闭', { centerX: 0, color: pale.faint }),
    ),
  ),
  side(1, 'sheng', { y: 172, height: 482 }),
  side(2, 'bai', { y: 668, height: 482 }),
  element('Button', {
    var: 'btnPlay',
    skin: 'ui/com/combatDataStatice/sjtj_btn_huifang.png',
    width: 84,
    height: 84,
    centerX: 0,
    bottom: 22,
  }),
);
