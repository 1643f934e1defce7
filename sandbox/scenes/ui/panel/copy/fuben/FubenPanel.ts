import { withProps } from '../../../../../../src/engine/scene/builder';
import { redDot } from '../../../../assistants';
import { box, button, frame, label, page, pale } from '../../../../frames';
import { sideButton } from '../../../../rewards';

const places = ['yunzhandong', 'huangfengling', 'liushahe', 'wuzhuangguan', 'baihu', 'pingdingshan'];

const WIDTH = 330;
const HEIGHT = 292;

export const scene = page(
  { title: '历练副本', back: 'btnBack', ground: 'ui/com/fuben/bg_qunshan.jpg' },
  sideButton('btnRule', '规则', 'ui/com/fuben/btn_guize.png', { x: 632, y: 18 }),
  box(
    { var: 'boxSlots', y: 116, width: 720, height: 910 },
    ...Array.from({ length: 6 }, (_, index) =>
      withProps(
        box({
          runtime: 'module/copy/fuben/FubenSlot',
          x: index % 2 ? 535 : 185,
          y: HEIGHT / 2 + Math.floor(index / 2) * (HEIGHT + 14),
          width: WIDTH,
          height: HEIGHT,
          anchorX: 0.5,
          anchorY: 0.5,
        }),
        { scenery: `ui/com/fuben/bg_${places[index]}.jpg` },
      ),
    ),
  ),
  frame('strip', { centerX: 0, y: 1036, width: 420, height: 48 }),
  label('我的战力', { x: 228, y: 1047, color: pale.faint }),
  label('', { var: 'txtPower', x: 330, y: 1044, fontSize: 26, color: pale.title }),
  button('btnDaily', '每日奖励', { right: 262, bottom: 26 }),
  redDot('redDaily', { right: 262, bottom: 84 }),
  button('btnProgress', '进度奖励', { right: 34, bottom: 26 }, { color: 'green' }),
  redDot('redProgress', { right: 34, bottom: 84 }),
);
