import { setBarWidth } from '../../../core/display/bar';
import { enter } from '../../../core/Entrance';
import { urlItem } from '../../../core/Skins';
import { all, controlsIn, getLang, type Ui } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { BR, font } from '../../../core/text';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import { HeroTeamBlood } from '../../comp/head/HeroTeamBlood';
import { expAt, ownHeroes } from './endRules';
import type { Outcome } from './Outcome';
import type { Shown } from './Shown';

// Results of stages and floors

const three = [1, 2, 3] as const;

const gatheredParts = { icon: Image, ...all(Label, 'name', 'cnt', 'new') };

export const progressControls = {
  ...all(Node, 'spJulingExp', 'spJuling', 'spStar', 'spHeadBlood'),
  // Experience, and what is gathered from now on
  ...all(Label, 'txtRoleLv', 'txtRoleExp'),
  imgExp: Image,
  ...all(gatheredParts, 'juling1', 'juling2', 'juling3'),
  // Stars
  ...all(Image, 'imgStar1', 'imgStar2', 'imgStar3'),
  ...all(Label, 'txtStar1', 'txtStar2', 'txtStar3'),
  heroTeam: HeroTeamBlood,
};

type ProgressUi = Ui<typeof progressControls>;

/** In ms. */
const STEP = 10;
const BAR = 241;

// Stages of the campaign

/** What follows a stage that was won. */
const waysOn: Record<string, Shown> = {
  0: { back: false },
  1: { back: false, next: '下一关', countsDown: true },
  2: { back: '下一章' },
  3: { back: false },
};

/** The player's experience, and how much more is gathered for him from now on. */
export function stage(ui: ProgressUi, outcome: Outcome): Shown {
  const { hasWon, data, fields } = outcome;
  const experience = (first: number) => {
    const [lv, exp, full] = [0, 1, 2].map((index) => outcome.number(first + index));
    return { lv, exp, full };
  };
  const [from, to] = [experience(1), experience(4)];
  const draw = (step: number) => {
    const { lv, text, share, isDone } = expAt(step, from, to);
    ui.txtRoleLv.text = getLang('{1}级', [lv]);
    ui.txtRoleExp.text = text;
    setBarWidth(ui.imgExp, BAR * share);
    return isDone;
  };
  draw(0);
  for (const place of three) showGathered(ui[`juling${place}`], data.battleJulings[place - 1]);
  const hasGathered = data.battleJulings.length > 0;
  return {
    areas: [...(hasWon ? [ui.spJulingExp] : []), ...(hasGathered ? [ui.spJuling] : [])],
    isTall: hasGathered,
    move: hasWon ? (ms) => draw(Math.floor(ms / STEP)) : undefined,
    ...(hasWon && waysOn[fields[0]]),
  };
}

function showGathered(slot: Node, gathered: Outcome['data']['battleJulings'][number] | undefined) {
  slot.visible = gathered !== undefined;
  if (!gathered) return;
  const { icon, name, cnt } = gathered.itemData;
  const ui = controlsIn(slot, gatheredParts);
  ui.icon.skin = urlItem(icon);
  ui.name.text = name;
  ui.cnt.text = cnt;
  ui.new.text = getLang('{1}/10分钟', [gathered.newCnt]);
}

// Stars

const STAR_GAP = 10;
/** The lit stars burst in one after the other. */
const FIRST_STAR = 400;
const STAR_MS = 150;

/** What the stars were given for. */
export function stars(ui: ProgressUi, { data, hasWon, delay }: Outcome): Shown {
  const texts = three.map((place) => ui[`txtStar${place}`]);
  for (const [index, text] of texts.entries()) {
    const condition = data.starConds.at(index);
    const isLit = condition?.isActive === 1;
    const star = ui[`imgStar${three[index]}`];
    const color = isLit ? (hasWon ? '#c5b58e' : '#bdc4c7') : '#1f232c';
    // The ground suits either the light or the dark words: these have a rim of their own.
    set(text, {
      text: condition?.desc ?? '',
      color,
      stroke: isLit ? 0 : 3,
      strokeColor: hasWon ? '#a08c6c' : '#8d9aa3',
    });
    set(star, { visible: condition !== undefined, skin: `ui/com/combatEnd/slsb_icon_xingxing${isLit ? 1 : 2}.png` });
    const wait = delay + FIRST_STAR + index * STAR_MS;
    if (isLit) enter(star, { alpha: 0, scale: 2 }, { wait, ms: STAR_MS, alpha: 1, scale: 1, ease: 'cubicIn' });
    else enter(star, { alpha: 1, scale: 1 });
  }
  // All begin at one line, and the widest is in the middle.
  const [{ width }] = texts.map(({ textWidth }) => ({ width: textWidth })).sort((a, b) => b.width - a.width);
  const starWidth = ui.imgStar1.width + STAR_GAP;
  const left = (ui.spStar.width - starWidth - width) / 2;
  for (const place of three) {
    ui[`imgStar${place}`].x = left + ui.imgStar1.width / 2;
    ui[`txtStar${place}`].x = left + starWidth;
  }
  return { areas: [ui.spStar] };
}

// Health

const IN_ROUNDS = 2;

/** Who has come through, and how well. */
export function health(ui: ProgressUi, { data, fields, combatType }: Outcome): Shown {
  const team = data.teamList.at(data.mode === IN_ROUNDS ? -1 : 0);
  ui.heroTeam.data = ownHeroes(team).sort((a, b) => a.heroSimple.id - b.heroSimple.id);
  ui.heroTeam.owner.centerX = 0;
  const next = combatType === CombatType.COMBAT_TYPE7 ? '下一难度' : '下一关';
  return { areas: [ui.spHeadBlood], ...(fields[1] === '1' && { back: false, next }) };
}

// Floors

const { COMBAT_TYPE29, COMBAT_TYPE30, COMBAT_TYPE31, COMBAT_TYPE33 } = CombatType;
const towers: readonly number[] = [COMBAT_TYPE29, COMBAT_TYPE30, COMBAT_TYPE31, COMBAT_TYPE33];

/** How far the player has come in a tower or a line of stages. */
export function floors(_ui: object, outcome: Outcome): Shown {
  const { combatType, hasWon, fields } = outcome;
  const [name, , number = '', hasNext] = fields;
  const isTower = towers.includes(combatType);
  const isClimb = combatType === COMBAT_TYPE33;
  const place = isTower ? getLang('第{1}层', [number]) : `：${getLang('关卡{1}', [number])}`;
  const more = isClimb && outcome.number(5) > 0 ? BR + untilMore(outcome) : '';
  const title = name + place + more;
  if (!hasWon) return { title, back: isClimb ? '再试一次' : undefined };
  const next = hasNext === '1' ? (isTower ? '下一层' : '下一关') : undefined;
  return { title, back: false, next, countsDown: isClimb && next !== undefined };
}

function untilMore(outcome: Outcome) {
  const count = font(outcome.number(5) + getLang('关'), '#24bd97', 24);
  return font(getLang('({1}后提升每日奖励)', [count]), outcome.titleColor, 24);
}
