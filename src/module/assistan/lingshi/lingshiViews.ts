import { getBitBool } from '../../../core/bits';
import { getLang } from '../../../core/screen';
import { set } from '../../../engine/set';
import type { AttrPair, ItemData, SkillInfo, TutengDetail, TutengStarInfo } from '../../../net/wire/records';
import { Cost } from '../../comp/item/Cost';
import { showPieces, showSkills } from '../companionParts';
import { showOnly } from '../showOnly';
import type { LingshiUi } from './lingshiControls';
import { hasBetterSeal, isSaint, saintSkillOf, skillOf } from './lingshiRules';
import { slotNames } from './SealSlot';

// What each view of a spirit's screen shows of the last answer.

export interface LevelView {
  leftAttrs: readonly AttrPair[];
  rightAttrs: readonly AttrPair[];
  upNeedItems: readonly ItemData[];
  state: number;
}

export interface StarView {
  starUp: TutengStarInfo;
  /** Nothing after the last star. */
  cost: readonly ItemData[];
}

export interface StageView {
  /** The stage that brings the next effect. */
  jihuoLv: number;
  skillDesc: string;
  jieCost: ItemData | null;
}

export interface Shown {
  tuTeng: TutengDetail;
  /** The highest level, or stage, for now; 0 while it isn't known. */
  maxLV: number;
  /** The red dots, bit by bit. */
  isRed: number;
}

/** How far the level is, by `state`. */
const AT_BREAK = 2;
const NEEDS_STARS = 3;
const HIGHEST = 4;

/** The bits of the tabs, which are those of the buttons on them, too. */
export const red = { level: 2, star: 3, seals: 1, compose: 5 };

const ENOUGH = '#4eb725';

/** Where the emblems of the stages stand, from the next one down; at the last stage there is one in the middle. */
const NEXT_STAGE_Y = 0;
const STAGE_Y = 268;
const LAST_STAGE_Y = 134;

const parts = [
  ...(['boxHead', 'boxLevel', 'emblem', 'stars', 'btnAttr', 'boxAttrs', 'boxSkills', 'boxNext'] as const),
  ...(['boxSaintSkill', 'txtSaint', 'boxAction', 'boxMax', 'boxCost', 'boxGoStar', 'btnSkillList'] as const),
  ...(['boxPieces', 'boxStage', 'boxSeals', 'boxQuick', 'boxFollows'] as const),
];

type Part = (typeof parts)[number] | false;

export const hideViews = (ui: LingshiUi) => showOnly(ui, parts, []);

/** All but the stages have these in common. */
function show(ui: LingshiUi, { tuTeng, maxLV }: Shown, title: string, shown: readonly Part[]) {
  const { base, biaoQian } = tuTeng;
  const saint = isSaint(base);
  showOnly(ui, parts, ['boxHead', 'stars', 'boxAttrs', 'btnAttr', saint ? 'emblem' : 'boxLevel', ...shown]);
  ui.txtName.text = base.name;
  ui.position.data = biaoQian;
  ui.emblem.stage = base.lv;
  ui.txtLv.text = base.lv;
  ui.txtMaxLv.text = maxLV && maxLV !== base.lv ? `/${maxLV}` : '';
  ui.txtMaxLv.x = ui.txtLv.x + ui.txtLv.textWidth + 4;
  ui.txtAttrs.text = title;
  ui.stars.show(base.star);
}

export function drawLevel(ui: LingshiUi, shown: Shown, { leftAttrs, rightAttrs, upNeedItems, state }: LevelView) {
  const { tuTeng, isRed } = shown;
  const saint = isSaint(tuTeng.base);
  const canRise = !saint && state <= AT_BREAK;
  show(ui, shown, saint ? '灵侍属性' : '升级属性', [
    'boxSkills',
    saint && 'boxSaintSkill',
    saint && 'txtSaint',
    canRise && 'boxCost',
    canRise && 'boxAction',
    !saint && state === NEEDS_STARS && 'boxGoStar',
    !saint && state === HIGHEST && 'boxMax',
  ]);
  ui.attrs.show(leftAttrs, rightAttrs, state === HIGHEST);
  drawSkills(ui, tuTeng, [skillOf(tuTeng)]);
  ui.txtSaint.text = '圣灵星级取圣品灵侍最低星级';
  ui.txtMax.text = '满级';
  ui.cost.show(upNeedItems);
  ui.btnAction.label = state === AT_BREAK ? '进阶' : '升级';
  ui.redAction.visible = getBitBool(isRed, red.level);
}

export function drawStar(ui: LingshiUi, shown: Shown, { starUp, cost: [price] }: StarView) {
  const { leftAttrs, rightAttrs, rightStar, skills } = starUp;
  show(ui, shown, '升星属性', [
    'btnSkillList',
    'boxSkills',
    skills.length > 1 && 'boxNext',
    ...(price ? (['boxPieces', 'boxAction'] as const) : (['boxMax'] as const)),
  ]);
  if (price) ui.stars.show(shown.tuTeng.base.star, rightStar);
  showPieces(ui.gridPieces, ui.txtPieces, price, ENOUGH);
  ui.attrs.show(leftAttrs, rightAttrs, !price);
  drawSkills(ui, shown.tuTeng, skills, rightStar);
  ui.txtMax.text = '满星';
  ui.btnAction.label = '升星';
  ui.redAction.visible = getBitBool(shown.isRed, red.star);
}

export function drawStage(ui: LingshiUi, { tuTeng, maxLV }: Shown, { jihuoLv, skillDesc, jieCost }: StageView) {
  const stage = tuTeng.base.lv;
  const canRise = stage < maxLV;
  showOnly(ui, parts, ['boxStage']);
  ui.txtStageSkill.html = skillDesc;
  ui.txtStage.text = canRise ? getLang('【{1}阶激活】', [jihuoLv]) : '御命：15阶';
  set(ui.stageNow, { stage, y: canRise ? STAGE_Y : LAST_STAGE_Y });
  set(ui.stageNext, { stage: stage + 1, y: NEXT_STAGE_Y, visible: canRise });
  ui.imgStageArrow.visible = canRise;
  ui.txtTop.visible = !canRise;
  ui.boxRaise.visible = canRise && jieCost !== null;
  showPieces(ui.gridRaise, ui.txtRaise, jieCost ?? undefined, ENOUGH);
  if (!jieCost) return;
  Cost.follow(ui.redRaise, jieCost, {}, (_count, isShort) => {
    ui.redRaise.visible = !isShort;
  });
}

export function drawSeals(ui: LingshiUi, shown: Shown) {
  const { base, shouhun, shouhunAttrs, canUseShouhun } = shown.tuTeng;
  const saint = isSaint(base);
  show(ui, shown, '灵印属性', ['boxSeals', saint ? 'boxFollows' : 'boxQuick']);
  ui.attrs.show(shouhunAttrs);
  ui.txtFollows.text = canUseShouhun ? '自动同步最低品质的灵印' : CLOSED;
  ui.imgLock.visible = saint && !canUseShouhun;
  ui.redCompose.visible = getBitBool(shown.isRed, red.compose);
  const reds = shouhun.map(({ subType, data }) => !saint && hasBetterSeal(subType, data));
  slotNames.forEach((name, place) => {
    ui[name].show(shouhun[place]?.data, { red: reds[place] });
  });
  ui.redPutOn.visible = reds.includes(true);
}

/** Why a saint has no seals yet. */
export const CLOSED = '激活所有圣品灵侍开启灵印槽位';

function drawSkills(ui: LingshiUi, detail: TutengDetail, [now, next]: readonly (SkillInfo | undefined)[], star = 0) {
  showSkills(ui, now, next);
  ui.skill1.hideType();
  ui.txtSkill.text = now?.name ?? '';
  ui.txtRise.text = next ? getLang('{1}星升级', [star]) : '';
  ui.txtNext.html = next?.desc ?? '';
  const saintSkill = saintSkillOf(detail);
  ui.saintSkill.show(detail.base, saintSkill);
  ui.txtSaintSkill.text = saintSkill?.name ?? '';
}
