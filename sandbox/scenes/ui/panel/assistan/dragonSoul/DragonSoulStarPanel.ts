/*
 * Builds the star page, with the soul's progress above and a list of items to spend below. Several
 * spots hold alternatives: the star box or the notice that nothing is worn, the buttons or the
 * notice of full stars, and the list or a link to the draw.
 */
import { attrSteps, redDot, starStep } from '../../../../assistants';
import { bar, button, frame, image, label, list } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { box, drawLink, notWorn, soulPage, top } from '../../../../souls';

/**
 * Used by the bar, the preview of the gain and the text, so the three stay aligned.
 */
const progress = { x: 148, y: 924, width: 423, height: 24 };
/**
 * The bar is taken apart so that another image can go between its trough and its fill.
 */
const [trough, fill] = bar('imgExp', progress);

/**
 * The gain image must come after the trough and before the fill: earlier it would be hidden, later
 * it would cover the progress already made. In the list, five cells of 110 with four gaps of 16
 * make exactly its width of 614.
 */
export const scene = soulPage(
  '龙魂升星',
  false,
  ...inOnePlace(
    box(
      'boxStar',
      { width: 720, height: 1680, mouseThrough: true },
      starStep('stars', { x: 150, y: 846 }),
      attrSteps('attrs', { x: 130, y: 886, width: 460, height: 34 }),
      trough,
      image('ui/com/assistan/dragonSoul/cm_progress_hui.png', {
        ...{ var: 'imgGain', ...progress, sizeGrid: '0,7,0,7', alpha: 0.6 },
      }),
      fill,
      upTo(
        '8800(+12800)/24000',
        label('', {
          ...{ var: 'txtExp', ...progress, y: progress.y - 3, height: 30, align: 'center', valign: 'middle' },
          ...{ fontSize: 20, color: '#fff6dc', stroke: 2, strokeColor: '#4a3a2a' },
        }),
      ),
      ...inOnePlace(
        box(
          'boxUp',
          { y: 1264, width: 720, height: 74 },
          button('btnPick', '一键选择', { x: 112 }, { color: 'green' }),
          button('btnUp', '升星', { x: 402 }),
          redDot('redUp', { x: 586, y: -6 }),
        ),
        top('boxMax', '已满星', { x: 210, y: 1256 }),
      ),
    ),
    notWorn(890),
  ),
  frame('quietRow', { x: 40, y: 958, width: 640, height: 298 }),
  ...inOnePlace(
    list(
      { var: 'list', x: 53, y: 967, width: 614, height: 284, repeatX: 5, spaceX: 16, spaceY: 34 },
      box('', { runtime: 'module/comp/grid/Grid', width: 110, height: 110 }),
    ),
    drawLink({ x: 140, y: 1080 }),
  ),
);
