import { pageTitle } from '../../../../../assistants';
import { timeLine } from '../../../../../days';
import {
  battleground,
  box,
  brush,
  button,
  frame,
  html,
  image,
  ink,
  label,
  list,
  pale,
  view,
} from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { signButton } from '../../../../../people';

/** A name over what he has done, in half the width. */
const score = (x: number, title: string, name: string, nameLook: string, hurt: string) => [
  frame('row', { x, y: 150, width: 330, height: 92 }),
  label(title, { x: x + 20, y: 164, fontSize: 20, color: ink.faint }),
  upTo(
    nameLook,
    label('', {
      ...{ var: name, x: x + 96, y: 160, width: 214, align: 'right' },
      ...{ fontSize: 24, color: ink.title, raw: true, fit: true },
    }),
  ),
  label('伤害', { x: x + 20, y: 202, fontSize: 20, color: ink.faint }),
  upTo(
    '864.32万',
    label('', { var: hurt, x: x + 96, y: 198, width: 214, align: 'right', fontSize: 24, color: ink.text }),
  ),
];

const head = (name: string, y: number) =>
  image('res/image/com/heroHead/11001.png', { var: name, x: 618, y, width: 76, height: 76 });

export const scene = view(
  // He stands where he is going to be fought.
  ...battleground('102', 86),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 640, scaleX: 0.78, scaleY: 0.78 }),
  ...pageTitle('春节首领', 'txtTitle'),
  signButton('btnRules', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  timeLine(),
  ...score(20, '榜首', 'txtTop', '六个字的名字', 'txtTopHurt'),
  ...score(370, '我的排名', 'txtRank', '未上榜', 'txtHurt'),
  head('imgSpec', 270),
  head('imgBuff', 360),
  box(
    { var: 'boxTrait', x: 250, y: 270, width: 356, height: 200 },
    frame('tip', { width: 356, height: 200 }),
    upTo(
      '惧怕火焰<br/>每损失一成气血便狂暴一次',
      html({ var: 'txtTrait', x: 28, y: 26, width: 300, color: pale.text, lineHeight: 32 }),
    ),
  ),
  button('btnReward', '奖励', { x: 20, y: 270 }, { small: true, color: 'yellow' }),
  button('btnBoard', '排行', { x: 20, y: 340 }, { small: true, color: 'yellow' }),
  frame('strip', { x: 60, y: 650, width: 600, height: 56 }),
  upTo(
    '年兽大王',
    label('', { var: 'txtBoss', x: 110, y: 664, width: 180, font: brush, fontSize: 30, color: pale.title, fit: true }),
  ),
  label('本期最高伤害', { x: 310, y: 668, color: pale.text }),
  upTo(
    '864.32万',
    label('', { var: 'txtMost', x: 460, y: 666, width: 150, align: 'right', fontSize: 24, color: pale.title }),
  ),
  list(
    { var: 'list', x: 20, width: 680, y: 736, height: 192, repeatY: 1, direction: 'horizontal' },
    box({ runtime: 'module/yunying/huodong/springBoss/SpringBossDabiaoItem', width: 352, height: 190 }),
  ),
  ...inOnePlace(
    [
      box(
        { var: 'boxCnt', y: 950, centerX: 0, width: 320, height: 34 },
        frame('strip', { y: -6, width: 320, height: 40 }),
        label('奖励次数', { x: 80, y: 4, color: pale.text }),
        upTo('3/3', html({ var: 'txtCnt', x: 184, y: 4, width: 90, color: pale.title })),
      ),
      button('btnQuick', '扫荡', { x: 130, y: 1000 }, { color: 'green' }),
      button('btnFight', '挑战', { x: 384, y: 1000 }),
    ],
    label('本期已结束', {
      var: 'imgOver',
      y: 1000,
      width: 720,
      align: 'center',
      font: brush,
      fontSize: 48,
      color: pale.title,
      stroke: 4,
    }),
  ),
  image('ui/com/common/cm_icon_hongdian.png', { var: 'redFight', x: 566, y: 994 }),
);
