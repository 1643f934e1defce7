/*
 * Lays out a hall view with two states in one place: a list of teams to join, and the own team
 * with its three battle slots. Within each state, further groups share a place where the available
 * action depends on the situation. The two side buttons at the bottom lie outside both states and
 * stay visible in either.
 */
import { finder } from '../../../../arenas';
import { redDot } from '../../../../assistants';
import { box, brush, button, frame, html, image, ink, label, list, pale, row, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { nobody } from '../../../../people';
import { sideButton } from '../../../../rewards';

/**
 * One cell of the team list. Join, apply and the applied label share one place, so code should
 * show the one that fits the team.
 */
const joinable = row(
  680,
  140,
  box({ var: 'heads', runtime: 'module/jingji/jjcTeam/TeamHeads', x: 16, y: 26, width: 264, height: 84 }),
  label('', { var: 'txtName', fit: true, x: 292, y: 20, width: 210, height: 30, fontSize: 24, color: ink.title }),
  label('战力', { x: 292, y: 58, width: 54, fit: true, fontSize: 20, color: ink.faint }),
  upTo('12.86亿', label('', { var: 'txtPower', x: 350, y: 57 })),
  upTo('战力要求：1286万', html({ var: 'txtNeed', x: 460, y: 96, width: 204 })),
  ...inOnePlace(
    button('btnJoin', '加入', { x: 514, y: 24 }, { small: true }),
    button('btnApply', '申请', { x: 514, y: 24 }, { small: true, color: 'green' }),
    label('已申请', { var: 'imgApplied', x: 540, y: 40, fontSize: 26, font: brush, color: '#508769' }),
  ),
);

/**
 * Slots are 196 high with a gap of 10, so numbers 1 to 3 stand at 268, 474 and 680. The third ends
 * at 876, just above the drag hint at 886.
 */
const place = (number: number) =>
  box({
    var: `item${number}`,
    runtime: 'module/jingji/jjcTeam/JjcTeamHallItem',
    ...{ x: 20, y: 268 + 206 * (number - 1), width: 680, height: 196 },
  });

/**
 * Here width is that of the caption column, and the value starts where it ends. For x 210 and
 * width 104 the caption ends at 310 and the value starts at 314.
 */
const fact = (text: string, name: string, x: number, width: number) => [
  label(text, { x, y: 218, width: width - 4, fit: true, fontSize: 20, color: pale.faint }),
  upTo('未上榜', label('', { var: name, x: x + width, y: 216, fontSize: 22, color: '#f0d9a0' })),
];

/**
 * mouseThrough lets touches on the empty parts of these large boxes reach what lies beneath.
 * boxList is held by top and bottom, so its list grows with the view, while boxTeam has a fixed
 * height of 1010. In the bottom row the array counts as one alternative: its buttons and red dots
 * belong together against btnLeave or imgSigned. The dots there start 18 before the right edge of
 * their button, as in 194 + 160 - 18 = 336, so moving a button means moving its dot.
 */
export const scene = view(
  ...inOnePlace(
    box(
      { var: 'boxList', left: 0, right: 0, top: 136, bottom: 270, mouseThrough: true },
      ...finder({ x: 20, y: 6 }, 440),
      button('btnFresh', '刷新列表', { x: 550, y: 4, width: 156 }, { small: true, color: 'green' }),
      ...inOnePlace(
        list({ var: 'list', x: 20, width: 680, top: 76, bottom: 80, spaceY: 8 }, joinable),
        nobody('一个队伍都没', { y: 260 }),
      ),
      button('btnInvited', '受邀列表', { x: 150, bottom: 6, width: 190 }, { small: true, color: 'green' }),
      redDot('redInvited', { x: 324, bottom: 48 }),
      button('btnCreate', '创建队伍', { x: 380, bottom: 6, width: 190 }, { small: true }),
    ),
    box(
      { var: 'boxTeam', width: 720, height: 1010, mouseThrough: true },
      frame('tip', { x: 16, y: 138, width: 688, height: 118 }),
      label('', {
        var: 'txtName',
        fit: true,
        x: 44,
        y: 160,
        width: 380,
        height: 40,
        fontSize: 32,
        font: brush,
        color: pale.title,
      }),
      ...fact('战力', 'txtPower', 44, 58),
      ...fact('神武积分：', 'txtScore', 210, 104),
      ...fact('排行：', 'txtRank', 400, 62),
      ...inOnePlace(
        button('btnPermit', '挑战权限', { x: 530, y: 156, width: 156 }, { small: true, color: 'green' }),
        button('btnSet', '战队设置', { x: 530, y: 156, width: 156 }, { small: true, color: 'green' }),
      ),
      ...[1, 2, 3].map(place),
      label('按住箭头按钮可拖动调整出战顺序', { centerX: 0, y: 886, fontSize: 20, color: pale.title, stroke: 3 }),
      ...inOnePlace(
        [
          button('btnDissolve', '解散战队', { x: 20, y: 926, width: 160 }, { small: true, color: 'red' }),
          button('btnApplicants', '申请列表', { x: 194, y: 926, width: 160 }, { small: true, color: 'green' }),
          redDot('redApply', { x: 336, y: 920 }),
          button('btnCall', '招募', { x: 368, y: 926, width: 150 }, { small: true, color: 'green' }),
          button('btnSignUp', '提交报名', { x: 532, y: 926, width: 168 }, { small: true }),
          redDot('redSignUp', { x: 682, y: 920 }),
        ],
        button('btnLeave', '退出战队', { centerX: 0, y: 926, width: 180 }, { small: true, color: 'red' }),
        image('ui/cn/jjcTeam/yibaoming.png', { var: 'imgSigned', centerX: 0, y: 920, width: 150, height: 64 }),
      ),
    ),
  ),
  sideButton('btnLog', '战绩簿', 'ui/com/jjcTeam/btn_zhandou.png', { x: 240, bottom: 150 }),
  sideButton('btnFormation', '布阵', 'ui/com/jjcTeam/btn_zhenrong.png', { x: 412, bottom: 150 }),
);
