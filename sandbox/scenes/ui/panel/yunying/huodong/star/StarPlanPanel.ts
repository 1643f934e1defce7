import { pageTitle, redDot } from '../../../../../assistants';
import { timeLine } from '../../../../../days';
import { box, brush, button, frame, image, label, list, pale, view } from '../../../../../frames';
import { head } from '../../../../../heroes';
import { inOnePlace } from '../../../../../hints';

export const scene = view(
  image('ui/cn/huodong/starPlan/bg1.jpg', { width: 720, height: 1740, centerX: 0, centerY: 0 }),
  ...pageTitle('升星计划'),
  timeLine(),
  frame('tip', { x: 24, y: 144, width: 672, height: 176 }),
  ...inOnePlace(
    head({ var: 'head', x: 56, y: 166 }),
    image('ui/com/common/cm_btn_jia.png', { var: 'imgAdd', x: 80, y: 192, width: 76, height: 76 }),
  ),
  button('btnHero', '选择', { x: 200, y: 172 }, { small: true, color: 'green' }),
  redDot('redHero', { x: 332, y: 164 }),
  button('btnGo', '前往升星', { x: 200, y: 242 }, { small: true }),
  image('ui/com/drawGift/icon_meirizengli.png', { var: 'imgDaily', x: 550, y: 166, width: 90, height: 90 }),
  label('每日赠礼', { x: 530, y: 266, width: 130, align: 'center', font: brush, fontSize: 24, color: pale.title }),
  redDot('redDaily', { x: 628, y: 162 }),
  frame('window', { x: 8, width: 704, top: 330, bottom: 10 }),
  list(
    { var: 'list', x: 42, width: 642, top: 374, bottom: 48, spaceY: 8, repeatX: 1 },
    box({ runtime: 'module/yunying/starGifts/StarPlanItem', width: 620, height: 123 }),
  ),
);
