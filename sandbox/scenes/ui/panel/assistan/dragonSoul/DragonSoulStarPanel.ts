import { element } from '../../../../../../src/engine/scene/builder';
import { attrSteps, redDot, starStep } from '../../../../assistants';
import { button, frame, image, label } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { box, drawLink, notWorn, soulPage, top } from '../../../../souls';

const bar = { x: 148, y: 930, width: 423, height: 24 };

export const scene = soulPage(
  '龙魂升星',
  false,
  ...inOnePlace(
    box(
      'boxStar',
      { width: 720, height: 1680, mouseThrough: true },
      starStep('stars', { x: 150, y: 850 }),
      attrSteps('attrs', { x: 130, y: 890, width: 460, height: 34 }),
      image('ui/com/common/cm_progressbg.png', { ...bar }),
      image('ui/com/assistan/dragonSoul/cm_progress_hui.png', { var: 'imgGain', ...bar, alpha: 0.6 }),
      image('ui/com/common/cm_progress.png', { var: 'imgExp', ...bar }),
      upTo(
        '8800(+12800)/24000',
        label('', {
          ...{ var: 'txtExp', ...bar, y: bar.y - 3, height: 30, align: 'center', valign: 'middle' },
          ...{ fontSize: 20, color: '#fff6dc', stroke: 2, strokeColor: '#4a3a2a' },
        }),
      ),
      ...inOnePlace(
        box(
          'boxUp',
          { y: 1262, width: 720, height: 74 },
          button('btnPick', '一键选择', { x: 112 }, { color: 'green' }),
          button('btnUp', '升星', { x: 402 }),
          redDot('redUp', { x: 586, y: -6 }),
        ),
        top('boxMax', '已满星', { x: 210, y: 1256 }),
      ),
    ),
    notWorn(890),
  ),
  frame('quietRow', { x: 48, y: 960, width: 624, height: 294 }),
  ...inOnePlace(
    element(
      'List',
      { var: 'list', x: 67, y: 970, width: 590, height: 276, repeatX: 5, spaceX: 9, spaceY: 34 },
      box('', { runtime: 'module/comp/grid/Grid', width: 110, height: 110 }),
    ),
    drawLink({ x: 140, y: 1080 }),
  ),
);
