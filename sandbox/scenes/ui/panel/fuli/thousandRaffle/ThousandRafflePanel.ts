import { redDot } from '../../../../assistants';
import { eventPage } from '../../../../days';
import { bar, box, brush, button, frame, image, label, pale } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { signButton } from '../../../../people';

const groups = [1, 2, 3, 4].map((place) =>
  box({
    ...{ var: `item${place}`, runtime: 'module/yunying/fuli/thousandRaffle/ThousandRaffleItem' },
    ...{ x: 26 + 170 * (place - 1), y: 330, width: 200, height: 366, scaleX: 0.79, scaleY: 0.79 },
  }),
);

const phases = ['壹', '贰', '叁'].map((name, index) =>
  box(
    { x: Math.round(246.5 * index) - 26, width: 52, height: 52 },
    image('ui/com/common/cm_select_yuan.png', { width: 52, height: 52 }),
    label(name, { y: 11, width: 52, align: 'center', font: brush, fontSize: 30, color: pale.title, stroke: 3 }),
  ),
);

export const scene = eventPage(
  '千抽召贤',
  'res/image/com/fuli/eightDay/3.jpg',
  signButton('btnRules', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  box(
    { var: 'boxTime', x: 140, y: 100, width: 440, height: 40 },
    frame('strip', { width: 440, height: 40 }),
    upTo('下轮开放时间：', label('', { var: 'txtCaption', x: 30, y: 9, width: 190, align: 'right', color: pale.text })),
    upTo('23时59分', label('', { var: 'txtTime', x: 224, y: 9, width: 190, color: pale.title })),
  ),
  ...inOnePlace(
    box({ x: 114, y: 190, width: 493, height: 16 }, ...bar('imgBar', { width: 493, height: 16 })),
    box({ var: 'phases', x: 114, y: 172, width: 493, height: 52 }, ...phases),
  ),
  ...groups,
  button('btnTask', '千抽任务', { x: 30, y: 234 }, { small: true, color: 'yellow' }),
  redDot('redTask', { x: 160, y: 226 }),
  button('btnPending', '保留结果', { x: 540, y: 234 }, { small: true, color: 'green' }),
  box(
    { var: 'boxKeeper', x: 40, y: 712, width: 640, height: 260 },
    box({ x: 100, y: 250, scaleX: 0.4, scaleY: 0.4 }, box({ var: 'keeper', runtime: 'module/comp/role/FigureView' })),
    frame('tip', { x: 210, y: 60, width: 400, height: 76 }),
    label('活动终身仅可以重置一次', { x: 210, y: 86, width: 400, align: 'center', color: pale.title }),
  ),
  box(
    { var: 'boxLeft', x: 210, y: 964, width: 300, height: 40 },
    frame('strip', { width: 300, height: 40 }),
    upTo(
      '剩余次数：100',
      label('', { var: 'txtLeft', y: 8, width: 300, align: 'center', fontSize: 24, color: pale.title }),
    ),
  ),
  button('btnDraw', '召唤', { centerX: 0, y: 1010 }),
  redDot('redDraw', { x: 446, y: 1004 }),
);
