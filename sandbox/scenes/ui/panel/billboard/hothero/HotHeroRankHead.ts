/*
 * Draws a hero head whose badge picture and number share boxRank, so one switch hides both.
 */
import { box, image, label, part } from '../../../../frames';
import { head } from '../../../../heroes';

export const scene = part(
  130,
  140,
  head({ var: 'head' }),
  box(
    { var: 'boxRank', x: -8, y: -8, width: 52, height: 60 },
    image('ui/com/billboard/hothero/icon_huoli1.png', { var: 'imgRank', width: 52, height: 60 }),
    label('1', { var: 'txtRank', y: 18, width: 52, align: 'center', fontSize: 28, color: '#fff3d6', stroke: 4 }),
  ),
);
