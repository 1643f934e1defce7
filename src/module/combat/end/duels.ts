import { Global } from '../../../core/Global';
import { Area, all, getLang, several, type Ui } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { RoleBase } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';
import { StarBar } from '../../comp/star/StarBar';
import type { Outcome } from './Outcome';
import type { Shown } from './Shown';

// Results of one player against another

export const duelControls = {
  ...all(Node, 'spBattle', 'spClanBattle', 'spHerowar', 'boxHeroWarFail'),
  spZhutian: several(1, Area, several(3, Area)),
  spCBStar: Area,
  ...all(Node, 'iconWin', 'iconLoss', 'iconClanWin', 'iconClanLoss'),
  ...all(RoleHead, 'roleHeadL', 'roleHeadR', 'cbHead1', 'cbHead2', '_headLeft', '_headRight'),
  ...all(Label, 'txtName1', 'txtName2', 'txtZhanli1', 'txtZhanli2'),
  ...all(Label, 'txtJF1', 'txtJFL', 'txtJFBL', 'txtJF2', 'txtJFR', 'txtJFBR'),
  ...all(Label, 'txtCBName1', 'txtCBName2', 'txtCBZhanLi1', 'txtCBZhanLi2', 'txtCBZhanJi1'),
  ...all(Label, 'txtLeftName', 'txtRightName', 'txtHerowar'),
  ...all(Image, 'imgLdi', 'imgRdi', 'scoreBgL', 'scoreBgR', 'imgClanDiL', 'imgClanDiR'),
  ...all(Image, 'imgResult1', 'imgResult2', 'imgResult3'),
};

type DuelUi = Ui<typeof duelControls>;

/** Where the marks of winner and loser stand. */
const LEFT = 236;
const RIGHT = 321;
const GAP = 3;
const WEDGE = 14;

const NOTHING = '0';
const roundSigns: Record<string, string> = { 1: 'ui/com/combatEnd/icon_gou.png', 2: 'ui/com/combatEnd/icon_x.png' };

export const groundOf = (hasWon: boolean) => `ui/com/combatEnd/img_bg${hasWon ? '' : '2'}.png`;
export const arrowOf = (change: number) => `ui/com/combatEnd/score_${change > 0 ? 'green' : 'red'}.png`;

/** Who has fought, and how strong he is. */
export function showPlayer(role: RoleBase | undefined, head: RoleHead, name: Label, power?: Label) {
  head.data = role ?? null;
  set(name, { raw: true, fit: true, text: role?.name ?? '' });
  if (power) power.text = String(role?.zhandouli ?? '');
}

/** Puts the marks of winner and loser on their sides. Their words are in the face of the digits. */
export function placeStamps(win: Node, loss: Node, isLeft: boolean, [left, right] = [LEFT, RIGHT]) {
  win.x = isLeft ? left : right;
  loss.x = isLeft ? right : left;
  for (const text of [...win.children, ...loss.children]) if (text instanceof Label) text.font = Global.font2;
}

/** Two players, and what the fight means for their points, ranks or rounds. */
export function duel(ui: DuelUi, outcome: Outcome): Shown {
  if (outcome.combatType === CombatType.COMBAT_TYPE59) return clanDuel(ui, outcome);
  const { hasWon, player, opponent, data } = outcome;
  showPlayer(player, ui.roleHeadL, ui.txtName1, ui.txtZhanli1);
  showPlayer(opponent, ui.roleHeadR, ui.txtName2, ui.txtZhanli2);
  placeStamps(ui.iconWin, ui.iconLoss, hasWon);
  const lines = linesOf[data.showType]?.(outcome);
  for (const ground of [ui.imgLdi, ui.imgRdi]) set(ground, { visible: lines !== undefined, skin: groundOf(hasWon) });
  showLine(lines?.[0], ui.txtJF1, ui.txtJFL, ui.scoreBgL, ui.txtJFBL);
  showLine(lines?.[1], ui.txtJF2, ui.txtJFR, ui.scoreBgR, ui.txtJFBR);
  const hasRounds = data.showType === 14;
  if (hasRounds) showRounds(ui.spZhutian, outcome);
  return { areas: [ui.spBattle], late: hasRounds ? ui.spZhutian : undefined, isTall: hasRounds };
}

/** How a player stands after the fight. */
interface Line {
  caption: string;
  value: string;
  change: string;
  color?: string;
  arrow?: string;
  /** How many ranks he has risen, or fallen if it is below 0. */
  gain?: number;
}

const linesOf: Record<number, (outcome: Outcome) => [Line, Line]> = {
  4: (outcome) => [pointsLine(outcome, 0), pointsLine(outcome, 2)],
  7: (outcome) => [rankLine(outcome, 0), rankLine(outcome, 1)],
};

function pointsLine(outcome: Outcome, index: number): Line {
  const change = outcome.number(index + 1);
  return {
    caption: '积分',
    value: outcome.fields[index],
    change: String(Math.abs(change)),
    color: change > 0 ? ROSE : FELL,
    arrow: arrowOf(change),
  };
}

const ROSE = '#9ce8c5';
const FELL = '#ff8387';

/** The smaller a rank, the better. */
function rankLine(outcome: Outcome, index: number): Line {
  const before = outcome.number(index);
  const gain = before - outcome.number(index + 2);
  return {
    caption: '排名',
    value: getLang('{1}名', [before]),
    change: gain ? String(Math.abs(gain)) : '-',
    color: gain > 0 ? ROSE : gain < 0 ? FELL : undefined,
    gain,
  };
}

function showLine(line: Line | undefined, caption: Label, value: Label, arrow: Image, change: Label) {
  caption.text = line?.caption ?? '';
  value.text = line?.value ?? '';
  set(arrow, { skin: line?.arrow ?? '', x: value.x + value.textWidth + GAP });
  set(change, { text: line?.change ?? '', color: line?.color ?? caption.color });
  change.x = arrow.x + (line?.arrow ? arrow.width * arrow.scaleX + GAP : GAP);
  arrow.graphics.clear();
  if (!line?.gain) return;
  // Ranks have no pictures of arrows.
  const isUp = line.gain > 0;
  arrow.graphics.sector(WEDGE / 2, isUp ? 5 : 5 + WEDGE, WEDGE, isUp ? 60 : 240, isUp ? 120 : 300, isUp ? ROSE : FELL);
  change.x += WEDGE + GAP;
}

const roundColors = {
  won: { color: '#3c2523', strokeColor: '#a5725e' },
  lost: { color: '#23303c', strokeColor: '#6d7f8a' },
};

/** Each round has a mark: its ground, its number, and how it ended. */
function showRounds(holder: Area, { fields, hasWon }: Outcome) {
  for (const [index, mark] of holder.children.entries()) {
    const [ground, number, sign] = mark.children as [Image, Label, Image];
    const result = fields[index] ?? NOTHING;
    mark.visible = index < fields.length;
    ground.skin = `ui/com/combatEnd/dzfs_${hasWon ? 'tianshudi2' : 'di'}.png`;
    set(number, { text: String(index + 1), font: Global.font2 }, roundColors[hasWon ? 'won' : 'lost']);
    sign.skin = roundSigns[result] ?? '';
  }
}

/** A fight in a war of clans counts by its stars. */
function clanDuel(ui: DuelUi, outcome: Outcome): Shown {
  const { hasWon, player, opponent, fields } = outcome;
  showPlayer(player, ui.cbHead1, ui.txtCBName1, ui.txtCBZhanLi1);
  showPlayer(opponent, ui.cbHead2, ui.txtCBName2, ui.txtCBZhanLi2);
  placeStamps(ui.iconClanWin, ui.iconClanLoss, hasWon);
  for (const ground of [ui.imgClanDiL, ui.imgClanDiR]) ground.skin = groundOf(hasWon);
  pointBar(ui.spCBStar).setCount(outcome.number(0));
  ui.txtCBZhanJi1.text = fields[1] ?? '';
  return { areas: [ui.spClanBattle], isTall: true };
}

function pointBar(holder: Area) {
  const found = holder.children.find((child) => child instanceof StarBar);
  if (found) return found;
  const bar = holder.addChild(new StarBar());
  bar.setScale(0.65);
  bar.setSkins('ui/com/combatEnd/icon_dianshu.png', '');
  return bar;
}

/** A row of fights that ends with the third defeat. */
export function streak(ui: DuelUi, outcome: Outcome): Shown {
  const { player, opponent, hasWon, fields } = outcome;
  // These fights know no levels.
  for (const role of [player, opponent]) if (role) role.lv = 0;
  showPlayer(player, ui._headLeft, ui.txtLeftName);
  showPlayer(opponent, ui._headRight, ui.txtRightName);
  ui.boxHeroWarFail.visible = !hasWon;
  for (const [index, mark] of [ui.imgResult1, ui.imgResult2, ui.imgResult3].entries()) {
    mark.skin = `ui/com/combatEnd/lszl_icon_zhanba${index < outcome.number(0) ? 'i' : '3'}.png`;
  }
  ui.txtHerowar.text = hasWon ? getLang('当前累胜{1}/{2}', [fields[0], fields[1] ?? '']) : '战败3次则挑战结束';
  return { areas: [ui.spHerowar] };
}
