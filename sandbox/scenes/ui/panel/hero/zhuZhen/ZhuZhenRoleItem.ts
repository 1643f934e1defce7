import { script } from '../../../../../../src/engine/scene/builder';
import { box, brush, image, label, pale, part } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { outlined } from '../../../../lineUp';

const stars = Array.from({ length: 5 }, (_, index) =>
  image('ui/com/common/image_herostar1.png', { x: 36 * index, width: 36, height: 36 }),
);

export const scene = part(
  270,
  300,
  image('ui/com/hero/zhuZhen/zz_bg_juese.png', { width: 270, height: 300 }),
  ...inOnePlace(
    box({ var: 'boxRole', x: 135, y: 236, scaleX: 0.8, scaleY: 0.8 }),
    image('ui/com/common/icon_lock.png', { var: 'imgLock', centerX: 0, y: 100, width: 64, height: 64 }),
    image('ui/com/common/cm_icon_huobijia.png', { var: 'imgAdd', centerX: 0, y: 100, width: 64, height: 64 }),
  ),
  box(
    { var: 'stars', x: 60, y: 236, width: 180, height: 36, scaleX: 0.8, scaleY: 0.8 },
    ...stars,
    script('module/comp/star/HeroStars'),
  ),
  box(
    { var: 'boxSaint', x: 12, y: 12, width: 84, height: 36, visible: false },
    image('', { var: 'imgCamp', width: 36, height: 36 }),
    upTo('15', label('', { var: 'txtFaxiang', x: 42, y: 4, font: brush, fontSize: 28, color: '#ffffff', ...outlined })),
  ),
  upTo(
    '开服30天且200级解锁',
    label('', { var: 'txtTip', centerX: 0, y: 272, fontSize: 20, color: pale.title, ...outlined }),
  ),
);
