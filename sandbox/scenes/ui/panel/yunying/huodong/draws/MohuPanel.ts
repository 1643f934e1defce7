import { script } from '../../../../../../../src/engine/scene/builder';
import { timeLine } from '../../../../../days';
import { bar, box, button, frame, image, list } from '../../../../../frames';
import { signButton } from '../../../../../people';
import { amount } from '../../../../../shops';
import { drawButtons, eventScreen, goodCount } from '../../../../../wheels';

const balls = [48, 223, 393, 549, 702].map((reach) =>
  box({
    ...{ runtime: 'module/yunying/huodong/dihuo/MohuBall', width: 84, height: 84 },
    x: Math.round((reach * 640) / 702) - 40,
  }),
);

export const scene = eventScreen(
  '魔壶锻造',
  timeLine(),
  signButton('btnRules', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  amount('numCost', { x: 24, y: 150 }),
  button('btnPreview', '奖励预览', { x: 546, y: 144 }, { small: true, color: 'yellow' }),
  frame('tip', { x: 110, y: 220, width: 500, height: 172 }),
  list(
    { var: 'logs', x: 130, y: 236, width: 460, height: 140, spaceY: 3, repeatX: 1, mouseEnabled: false },
    box({ runtime: 'module/yunying/huodong/dihuo/MohuLogItem', width: 460, height: 32 }),
    script('module/comp/base/CycleList'),
  ),
  box({ var: 'btnLog', x: 110, y: 220, width: 500, height: 172 }),
  image('res/image/com/item/281.png', { centerX: 0, centerY: 30, width: 220, height: 220 }),
  box({ var: 'furnace', x: 360, centerY: 30, width: 0, height: 0 }),
  box({ x: 9, bottom: 352, width: 702, height: 16 }, ...bar('imgBar', { width: 702, height: 16 })),
  box({ var: 'balls', x: 24, bottom: 370, width: 680, height: 84 }, ...balls),
  goodCount({ centerX: 0, bottom: 276 }),
  ...drawButtons(),
);
