/*
 * Lays out a team battle view: a summary of the own team with three heads, a line with the
 * remaining attempts, and a list of opponents. The list stretches between fixed margins, which
 * keeps it clear of the summary above and the side buttons below.
 */
import { box, brush, button, frame, label, list, pale, tickBox, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { nobody } from '../../../../people';
import { sideButton } from '../../../../rewards';

/**
 * Returns two nodes to spread. Callers step y by 32.
 */
const fact = (text: string, name: string, y: number) => [
  label(text, { x: 44, y, fontSize: 20, color: pale.faint }),
  upTo('12.86亿', label('', { var: name, x: 120, y: y - 1, color: '#f0d9a0' })),
];

/**
 * Numbers start at 1, as both the x and the character lookup subtract one: head 3 stands at 300 +
 * 132 * 2 = 564 and is labelled '三'. A number outside 1 to 3 would find no character.
 */
const head = (number: number) => [
  box({
    var: `head${number}`,
    runtime: 'module/jingji/jjcTeam/JjcTeamBattleHead',
    ...{ x: 300 + 132 * (number - 1), y: 160, width: 110, height: 110 },
  }),
  label('一二三'[number - 1], {
    x: 300 + 132 * (number - 1),
    y: 276,
    width: 110,
    align: 'center',
    fontSize: 20,
    color: pale.text,
  }),
];

/**
 * flatMap is needed because head returns a pair of nodes. The empty message shares the list's
 * place, so it should show when there are no opponents.
 */
export const scene = view(
  frame('tip', { x: 16, y: 138, width: 688, height: 176 }),
  label('', {
    var: 'txtName',
    fit: true,
    x: 44,
    y: 158,
    width: 240,
    height: 36,
    fontSize: 28,
    font: brush,
    color: pale.title,
  }),
  ...fact('战力', 'txtPower', 208),
  ...fact('积分', 'txtScore', 240),
  ...fact('排行', 'txtRank', 272),
  ...[1, 2, 3].flatMap(head),
  label('挑战次数', { x: 24, y: 336, fontSize: 20, color: pale.title, stroke: 3 }),
  upTo(
    '2/5（01:02:05后恢复1次）',
    label('', { var: 'txtCnt', x: 112, y: 335, fontSize: 22, color: '#f0d9a0', stroke: 3 }),
  ),
  tickBox('ckbSkip', '跳过战斗', { x: 410, y: 326, labelColors: pale.title }),
  button('btnFresh', '刷新', { x: 564, y: 320, width: 138 }, { small: true, color: 'green' }),
  ...inOnePlace(
    list(
      { var: 'list', x: 20, width: 680, top: 390, bottom: 262, spaceY: 8 },
      box({ runtime: 'module/jingji/jjcTeam/JjcTeamBattleItem', width: 680, height: 128 }),
    ),
    nobody('暂无对手', { y: 560 }),
  ),
  sideButton('btnPermit', '挑战权限', 'ui/com/jjcTeam/btn_suo.png', { x: 186, bottom: 150 }),
  sideButton('btnRank', '排行榜', 'ui/com/jjcTeam/btn_paihang.png', { x: 326, bottom: 150 }),
  sideButton('btnLog', '战报', 'ui/com/jjcTeam/btn_zhandou.png', { x: 466, bottom: 150 }),
);
