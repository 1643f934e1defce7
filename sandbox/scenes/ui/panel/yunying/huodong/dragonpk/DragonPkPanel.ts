import { element } from '../../../../../../../src/engine/scene/builder';
import { pageTitle } from '../../../../../assistants';
import { battleground, box, button, frame, image, label, page, pale, tickBox } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { roleHead, signButton } from '../../../../../people';

const count = (title: string, name: string, x: number, width = 112) => [
  label(title, { x, y: 176, color: pale.faint }),
  upTo('100%', label('', { var: name, x: x + width, y: 174, width: 60, fontSize: 24, color: pale.title })),
];

const side = (name: string, text: string, index: number) =>
  button(name, text, { x: 556, y: 280 + 72 * index, width: 150, labelSize: 24 }, { small: true, color: 'yellow' });

export const scene = page(
  { back: 'btnBack' },
  // The team stands where it is going to fight.
  ...battleground('101', 106),
  ...pageTitle('龙蛇之争'),
  signButton('btnRules', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  frame('tip', { x: 20, y: 104, width: 680, height: 132 }),
  roleHead('head', 96, { x: 40, y: 122 }),
  label('', { var: 'txtName', x: 156, y: 130, width: 164, fontSize: 26, color: pale.title, raw: true, fit: true }),
  ...count('累计场数：', 'txtTotal', 156),
  ...count('胜场：', 'txtWins', 330, 68),
  ...count('胜率：', 'txtRate', 496, 68),
  box(
    { var: 'boxLosses', x: 490, y: 114, width: 190, height: 52 },
    label('战败3次则挑战结束', {
      x: -166,
      y: 16,
      width: 160,
      align: 'right',
      fontSize: 18,
      color: pale.faint,
      fit: true,
    }),
    ...[1, 2, 3].map((number) =>
      image('ui/com/combatEnd/lszl_icon_zhanba3.png', {
        var: `imgLoss${number}`,
        x: 62 * (number - 1),
        width: 52,
        height: 52,
      }),
    ),
  ),
  box({
    var: 'field',
    runtime: 'module/yunying/huodong/dragonPk/DragonPkField',
    x: 110,
    y: 540,
    width: 380,
    height: 200,
  }),
  side('btnTeam', '布阵', 0),
  side('btnBox', '累胜奖励', 1),
  side('btnRecord', '龙蛇日志', 2),
  side('btnBoard', '龙蛇排行', 3),
  side('btnShop', '龙蛇商店', 4),
  image('ui/com/common/cm_icon_hongdian.png', { var: 'redBox', x: 686, y: 346 }),
  box({ var: 'guide', runtime: 'module/comp/role/FigureView', x: 130, y: 1090, scaleX: 0.74, scaleY: 0.74 }),
  box(
    { var: 'boxTalk', x: 236, y: 820, width: 440, height: 100 },
    frame('row', { width: 440, height: 100 }),
    upTo(
      '英雄您还没有选择你的伙伴哦，请点击打造阵容。',
      label('', { var: 'txtTalk', x: 24, y: 20, width: 392, height: 60, wordWrap: true, leading: 6 }),
    ),
  ),
  image('ui/com/common/cm_tag_hongse.png', { var: 'imgStartBg', x: 284, y: 950, width: 344, height: 124 }),
  element('Button', {
    var: 'btnStart',
    skin: 'ui/cn/dragonpk/lszl_btn_kuaisupipei.png',
    stateNum: 1,
    x: 306,
    y: 962,
    width: 300,
    height: 100,
  }),
  frame('strip', { x: 316, y: 1091, width: 280, height: 44 }),
  tickBox('ckbSkip', '跳过战斗', { x: 390, y: 1096, labelColors: pale.title }),
);
