/*
 * Draws a small health bar for a fighter, with an icon, a hidden caption and a thin second bar
 * underneath.
 */
import { element } from '../../../../../src/engine/scene/builder';
import { image, label } from '../../../frames';

const folder = 'ui/com/combat/';

/**
 * hpBar follows hdBar and so lies over it: they span 1 to 89 and 3 to 91, leaving 2 of hdBar
 * uncovered at the right.
 */
export const scene = element(
  'Sprite',
  { width: 100, height: 32 },
  image(`${folder}zd_frame_xuetiao1.png`, { var: 'imgBg' }),
  image(`${folder}ad_progress_xuetiao3.png`, { var: 'hdBar', x: 3, y: 16, width: 88, height: 8 }),
  image(`${folder}hpBarG.png`, { var: 'hpBar', x: 1, y: 16, width: 88, height: 8 }),
  image('', { var: 'jobIcon', x: 78, y: 3, scaleX: 0.3, scaleY: 0.3 }),
  label('', {
    var: 'label',
    x: 38,
    y: 0.5,
    width: 39,
    height: 16,
    fontSize: 16,
    color: '#ffffff',
    stroke: 3,
    strokeColor: '#313030',
    align: 'center',
    visible: false,
  }),
  image(`${folder}ad_progress_nuqi.png`, { var: 'mpBar', x: 5, y: 25, width: 82, height: 3 }),
);
