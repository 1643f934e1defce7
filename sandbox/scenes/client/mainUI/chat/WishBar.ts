import type { SceneEntry } from '../../../../../src/engine/scene/format';
import { button, frame, image, ink, label, part } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { slot } from '../../../items';
import { signButton } from '../../../people';

const place = (number: number, x: number): SceneEntry[] =>
  inOnePlace(
    slot({ var: `grid${number}`, x, y: 20, scaleX: 0.8, scaleY: 0.8 }),
    signButton(`btnAdd${number}`, 'ui/com/common/cm_icon_huobijia.png', 88, { x, y: 20 }),
  );

export const scene = part(
  530,
  130,
  frame('row', { width: 530, height: 130 }),
  ...place(1, 20),
  ...place(2, 118),
  label('', { var: 'txtFree', x: 224, y: 22, width: 290, fontSize: 20 }),
  image('ui/com/common/sjtj_progressbg_shuju.png', { x: 224, y: 72, width: 130, height: 16 }),
  image('ui/com/common/sjtj_progress_jiaxue.png', { var: 'imgBar', x: 224, y: 72, width: 130, height: 16 }),
  label('', { var: 'txtCount', x: 224, y: 92, width: 130, align: 'center', fontSize: 18, color: ink.faint }),
  button(
    'btnHelp',
    '门派求助',
    { x: 366, y: 56, width: 150, height: 58, labelSize: 26 },
    { color: 'green', small: true },
  ),
);
