import { redDot } from '../../../../assistants';
import { bar, box, brush, button, frame, html, image, ink, label, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotRow } from '../../../../items';
import { sideButton } from '../../../../rewards';
import { clanFlag } from '../../../../xumiHall';

const round = (_: unknown, index: number) =>
  box(
    { x: 250 * index, width: 120, height: 110 },
    image('ui/com/xmwar/Xxmzzb_icon_biaoshi0.png', {
      name: 'imgMark',
      x: 60,
      y: 34,
      width: 52,
      height: 52,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
    upTo(
      '第4轮',
      label('', { name: 'txtRound', y: 62, width: 120, align: 'center', fontSize: 22, color: pale.title, stroke: 3 }),
    ),
    upTo('进行中', label('', { name: 'txtState', y: 88, width: 120, align: 'center', fontSize: 18, stroke: 3 })),
  );

const clan = (number: number) =>
  box({
    var: `clan${number}`,
    runtime: 'module/xmWar/XmWarSignUpInfoItem',
    ...{ y: 128 * (number - 1), width: 660, height: 120 },
  });

export const scene = view(
  frame('strip', { y: 98, width: 480, height: 52, centerX: 0 }),
  upTo(
    '报名阶段：12天23时',
    label('', { var: 'txtStage', y: 108, width: 440, centerX: 0, align: 'center', fontSize: 26, color: '#f0d9a0' }),
  ),
  ...inOnePlace(
    box(
      { var: 'boxTrack', x: 50, y: 170, width: 620, height: 120 },
      ...bar('imgBar', { x: 60, y: 27, width: 500 }),
      box({ var: 'boxRounds', width: 620, height: 110 }, ...[0, 1, 2].map(round)),
    ),
    upTo(
      '进行中',
      label('', {
        ...{ var: 'txtFinal', y: 200, width: 300, centerX: 0, align: 'center', fontSize: 36, font: brush },
        ...{ stroke: 4, strokeColor: '#231a2a' },
      }),
    ),
  ),
  ...inOnePlace(
    box(
      { var: 'boxSignUp', x: 30, y: 320, width: 660, height: 420 },
      frame('row', { width: 660, height: 420 }),
      upTo(
        '门派活跃成员≥20人，即可报名（18/20）',
        html({ var: 'txtNeed', x: 40, y: 40, width: 580, align: 'center', fontSize: 24, color: ink.text }),
      ),
      label('报名奖励', { y: 98, width: 660, align: 'center', fontSize: 26, font: brush, color: ink.title }),
      slotRow('grids', 5, { centerX: 0, y: 140 }),
      upTo('仅掌门、长老可报名', label('', { var: 'txtNote', y: 276, width: 660, align: 'center', fontSize: 24 })),
      ...inOnePlace(
        button('btnSign', '门派报名', { x: 346, y: 322 }),
        button('btnGet', '领取奖励', { x: 346, y: 322 }),
      ),
      button('btnServers', '参与区服', { x: 108, y: 322 }, { color: 'green' }),
    ),
    box(
      { var: 'boxStanding', x: 30, y: 320, width: 660, height: 420 },
      frame('row', { width: 660, height: 420 }),
      box({ var: 'boxClan', x: 50, y: 76, width: 240, height: 200 }, ...clanFlag(0, 0, 130, 240, { color: ink.title })),
      upTo('门派排名：128', label('', { var: 'txtRank', x: 330, y: 116, width: 290, fontSize: 26, color: ink.text })),
      upTo(
        '门派战绩：128600',
        label('', { var: 'txtRecord', x: 330, y: 166, width: 290, fontSize: 26, color: ink.text }),
      ),
      upTo(
        '恭喜，已获得决战资格',
        label('', { var: 'txtQualified', y: 280, width: 660, align: 'center', fontSize: 26, color: ink.text }),
      ),
      label('门派战绩排名前3，自动计入须弥决战', {
        ...{ y: 30, width: 660, align: 'center', fontSize: 24, color: ink.title },
      }),
      button('btnBoard', '查看门派排名', { x: 210, y: 326, width: 240 }, { color: 'green' }),
    ),
    box(
      { var: 'boxGroup', x: 30, y: 310, width: 660, height: 500 },
      ...[1, 2, 3].map(clan),
      ...inOnePlace(
        [
          button('btnMap', '门派布防', { x: 96, y: 408 }),
          redDot('redMap', { x: 282, y: 400 }),
          button('btnSend', '派遣队伍', { x: 358, y: 408 }, { color: 'green' }),
        ],
        button('btnFight', '开始激战', { x: 227, y: 408 }),
        label('轮空门派无需比赛', {
          var: 'txtBye',
          y: 424,
          width: 660,
          align: 'center',
          fontSize: 28,
          font: brush,
          color: pale.title,
          stroke: 3,
        }),
      ),
    ),
  ),
  sideButton('btnReward', '奖励', 'ui/com/xmwar/btn_jiangli.png', { x: 186, bottom: 160 }),
  sideButton('btnRank', '排行', 'ui/com/xmwar/btn_paihang.png', { x: 326, bottom: 160 }),
  sideButton('btnShop', '坊市', 'ui/com/xmwar/btn_shop.png', { x: 466, bottom: 160 }),
);
