import { image, part } from '../../../../frames';
import { head } from '../../../../heroes';

export const scene = part(
  130,
  146,
  head({ var: 'head' }),
  image('ui/com/common/sjtj_progressbg_shuju.png', { x: 10, y: 129, width: 110 }),
  image('ui/com/common/sjtj_progress_jiaxue.png', {
    var: 'imgBlood',
    x: 11,
    y: 129,
    width: 108,
    sizeGrid: '0,15,0,15',
  }),
);
