import { redDot } from '../../../../../assistants';
import { eventPage, timeLine } from '../../../../../days';
import { box, brush, button, frame, image, label, pale } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { slot } from '../../../../../items';
import { signButton } from '../../../../../people';
import { amount } from '../../../../../shops';

const shells = Array.from({ length: 10 }, (_, index) =>
  box(
    { x: 134 * (index % 5), y: 172 * Math.floor(index / 5), width: 120, height: 150 },
    image('ui/com/longgong/Llgtbd_icon_beike3.png', { name: 'imgShell', width: 120, height: 120, y: 26 }),
    slot({ name: 'slot', x: 16, y: 16, scaleX: 0.8, scaleY: 0.8 }),
  ),
);

export const scene = eventPage(
  '龙宫珍宝',
  'res/image/com/huodong/longgong/16.jpg',
  box({ var: 'water', x: 360, y: 620 }),
  timeLine(),
  signButton('btnRules', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  amount('numCost', { x: 24, y: 146 }),
  button('btnLog', '记录', { x: 24, y: 204 }, { small: true, color: 'green' }),
  button('btnPreview', '奖励预览', { x: 24, y: 274 }, { small: true, color: 'yellow' }),
  box(
    { x: 280, y: 160, width: 160, height: 250 },
    ...inOnePlace(
      box(
        { var: 'btnBig', x: 25, y: 24, width: 110, height: 110 },
        frame('tip', { x: -15, y: -14, width: 140, height: 140 }),
        label('+', { y: 18, width: 110, align: 'center', font: brush, fontSize: 72, color: pale.title }),
      ),
      box(
        { var: 'boxBig', width: 160, height: 250 },
        frame('tip', { width: 160, height: 250 }),
        slot({ var: 'big', x: 25, y: 24 }),
        label('必得还需', { x: 18, y: 146, fontSize: 20, color: pale.text }),
        upTo('188', label('', { var: 'txtGood', x: 104, y: 142, width: 42, fontSize: 22, color: pale.title })),
        button('btnSwap', '更换', { x: 15, y: 178, width: 130, height: 50 }, { small: true, color: 'green' }),
      ),
    ),
    image('ui/com/common/cm_icon_hongdian.png', { x: 122, y: 14 }),
  ),
  box(
    { var: 'bubble', x: 470, y: 180, width: 200, height: 56 },
    frame('tip', { width: 200, height: 56 }),
    label('点击开启贝壳', { y: 17, width: 200, align: 'center', fontSize: 20, color: pale.title }),
  ),
  box(
    { x: -40 },
    box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 639, y: 530, scaleX: 0.36, scaleY: 0.36 }),
  ),
  frame('strip', { x: 0, y: 560, width: 720, height: 370 }),
  box({ var: 'shells', x: 32, y: 568, width: 656, height: 322 }, ...shells),
  button('btnFresh', '换一批', { x: 110, y: 948 }, { color: 'green' }),
  button('btnAll', '全部打开', { x: 400, y: 948 }),
  redDot('redAll', { x: 590, y: 942 }),
  image('', { var: 'imgAll', x: 446, y: 1028, width: 36, height: 36 }),
  upTo('1000', label('', { var: 'txtAll', x: 490, y: 1034, width: 110, color: pale.title, stroke: 3 })),
);
