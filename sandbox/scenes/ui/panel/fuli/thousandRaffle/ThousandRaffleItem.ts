import { box, brush, button, image, label, part } from '../../../../frames';
import { inOnePlace } from '../../../../hints';

export const scene = part(
  200,
  366,
  ...inOnePlace(
    image('ui/com/fuli/thousandRaffle/zs_frame_di2.png', { var: 'imgEmpty', width: 200, height: 366 }),
    box({ var: 'card', runtime: 'module/comp/card/HeroCard', width: 200, height: 366 }),
  ),
  button('btnView', '查看', { x: 25, y: 374, visible: false }, { small: true, color: 'green' }),
  ...inOnePlace(
    button('btnChoose', '选择', { x: 25, y: 440, visible: false }, { small: true }),
    button('btnReplace', '替换', { x: 25, y: 440, visible: false }, { small: true }),
    label('已选择', {
      ...{ var: 'imgChosen', y: 450, width: 200, align: 'center', font: brush, fontSize: 36 },
      ...{ color: '#f0b861', stroke: 3, visible: false },
    }),
  ),
);
