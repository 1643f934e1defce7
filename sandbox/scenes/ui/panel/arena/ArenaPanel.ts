/*
 * Builds the arena page: a strip of facts on top, a row of links at the bottom and two views
 * sharing the space between. The road of opponents shows first, while the leaders' view and the
 * left arrow start hidden. Both views have the same size and centre offset, so swapping them moves
 * nothing else. Labels with empty text carry a var through which they are filled later.
 */
import type { element, Props } from '../../../../../src/engine/scene/builder';
import { redDot } from '../../../assistants';
import { box, button, frame, image, label, page, pale, tickBox } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { signButton } from '../../../people';
import { sideButton } from '../../../rewards';

/**
 * The props are spread last, so a caller can replace the width or runtime. The height has to come
 * from the caller: 300 on the road, 470 for the leaders.
 */
const figure = (props: Props) => box({ runtime: 'module/arena/ArenaRankItem', width: 220, ...props });

/** The road up: from the lower left to the upper right. */
const road = [
  [60, 846],
  [450, 780],
  [50, 500],
  [450, 430],
  [250, 262],
];

/**
 * The first place is the middle one and stands 130 higher than its two neighbours. These figures
 * get no var, so their order in this list is what tells them apart.
 */
const leaders = [
  [250, 390],
  [20, 520],
  [480, 520],
];

/**
 * Returns a caption at y 110 with its value under it at y 136, both from the same left edge. The
 * caller spreads the pair into the page.
 */
const fact = (text: string, name: string, x: number, width: number) => [
  label(text, { x, y: 110, fontSize: 20, color: pale.faint }),
  upTo('88888888', label('', { var: name, x, y: 136, width, fit: true, fontSize: 24, color: '#f0d9a0' })),
];

/**
 * The picture is anchored at its middle, (28, 40) in a 56 by 80 box, so a rotation of 180 turns it
 * on the spot into a left arrow. Further children go into the box and not the picture, so a red
 * dot keeps its place whatever the rotation.
 */
const arrow = (name: string, rotation: number, props: Props, ...child: Parameters<typeof element>[2][]) =>
  box(
    { var: name, centerY: 0, width: 56, height: 80, ...props },
    image('ui/com/arena/btn_jiantou.png', { x: 28, y: 40, anchorX: 0.5, anchorY: 0.5, rotation }),
    ...child,
  );

/**
 * The order here is the order on screen: x is 190 + 130 * index, which gives 190, 320, 450 and
 * 580. The third entry completes the picture's file name.
 */
const links = [
  ['btnReward', '排行奖励', 'jiangli'],
  ['btnShop', '云梦商店', 'shop'],
  ['btnReport', '战报', 'zhandou'],
  ['btnFormation', '阵容', 'zhenrong'],
] as const;

export const scene = page(
  { title: '云梦斗法', back: 'btnClose', ground: 'ui/com/arena/bg_arena.jpg' },
  signButton('btnTanhao', 'ui/com/common/c_btn_wenhao.png', 56, { x: 646, y: 26 }),
  signButton('btnRank', 'ui/com/common/c_btn_paihang.png', 56, { x: 582, y: 26 }),
  frame('tip', { x: 16, y: 96, width: 688, height: 128 }),
  ...fact('我的排名', 'txtMyRank', 44, 150),
  ...fact('我的战力', 'txtMyZhanli', 204, 150),
  image('res/image/com/item/111.png', { x: 372, y: 110, width: 44, height: 44 }),
  upTo('99', label('', { var: 'txtCnt', x: 422, y: 118, width: 50, fontSize: 26, color: '#f0d9a0' })),
  signButton('btnCost', 'ui/com/common/cm_btn_jia.png', 40, { x: 476, y: 112 }),
  label('可购买次数：', { x: 372, y: 166, fontSize: 18, color: pale.faint }),
  upTo('99', label('', { var: 'txtBuyCnt', x: 478, y: 166, width: 40, fontSize: 18, color: pale.text })),
  tickBox('btnSkip', '跳过战斗', { x: 540, y: 112, labelColors: pale.text }),
  upTo(
    '剩余时间：12天23时',
    label('每天22:00结算奖励', { var: 'txtTime', x: 44, y: 180, width: 260, fontSize: 20, color: '#8fc99a' }),
  ),
  button('btnChange', '换一批', { x: 540, y: 156 }, { small: true, color: 'green' }),
  ...inOnePlace(
    box(
      { var: 'spTarget', centerY: -75, width: 720, height: 1130, mouseThrough: true },
      ...inOnePlace(
        ...road.map(([x, y], index) => figure({ var: `itemTarget${index + 1}`, x, y, height: 300 })),
        button('btnSweep', '扫荡', { x: 290, y: 1090 }, { small: true, color: 'yellow' }),
      ),
    ),
    box(
      { var: 'spTop', centerY: -75, width: 720, height: 1130, mouseThrough: true, visible: false },
      ...leaders.map(([x, y]) => figure({ x, y, height: 470 })),
    ),
    arrow('spRight', 0, { x: 658 }, redDot('red', { x: 22, y: -4 })),
    arrow('spLeft', 180, { x: 6, visible: false }),
  ),
  ...links.map(([name, text, picture], index) =>
    sideButton(name, text, `ui/com/arena/btn_${picture}.png`, { x: 190 + 130 * index, bottom: 42 }),
  ),
);
