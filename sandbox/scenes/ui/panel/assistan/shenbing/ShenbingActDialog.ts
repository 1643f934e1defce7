import { element } from '../../../../../../src/engine/scene/builder';
import { brush, frame, image, label, pale, view } from '../../../../frames';
import { upTo } from '../../../../hints';
import { box } from '../../../../roots';

export const scene = view(
  box(
    'box',
    { width: 700, height: 900, centerX: 0, centerY: 0, mouseThrough: true },
    image('', { var: 'imgTitle', x: 564, y: 100, width: 428, height: 96, anchorX: 1, anchorY: 0.5 }),
    box(
      'boxWeapon',
      { x: 350, y: 202, width: 300, height: 330, anchorX: 0.5 },
      image('', { var: 'imgIcon', x: 20, y: 40, width: 260, height: 260 }),
    ),
    box(
      'boxStars',
      { y: 548, width: 700, height: 100 },
      upTo(
        '昆仑天剑',
        label('', { var: 'txtName', width: 700, align: 'center', font: brush, fontSize: 44, color: pale.title }),
      ),
      element('Box', { var: 'stars', runtime: 'module/comp/star/Stars', x: 260, y: 58, width: 180, height: 36 }),
    ),
    box(
      'boxStar',
      { x: 350, y: 668, width: 620, height: 64, anchorX: 0.5 },
      frame('strip', { width: 620, height: 64 }),
      upTo(
        '【10星激活】气血+12345、魔法防御+12345',
        label('', {
          var: 'txtStar',
          x: 20,
          y: 18,
          width: 580,
          height: 30,
          align: 'center',
          fontSize: 24,
          color: '#8fc99a',
          fit: true,
        }),
      ),
    ),
    box(
      'boxSpeech',
      { x: 350, y: 770, width: 460, height: 90, anchorX: 0.5 },
      image('ui/com/common/frame_qipao.png', { width: 460, height: 90, sizeGrid: '20,30,20,50' }),
      label('恭喜，恭喜，激活成功了~', { var: 'txtSpeech', y: 30, width: 460, align: 'center', fontSize: 24 }),
    ),
  ),
);
