import { getBitBool } from '../../../core/bits';
import { getLang } from '../../../core/screen';
import { font } from '../../../core/text';
import { set } from '../../../engine/set';
import type { AttrPair, ItemData, PetBase, PetDetailInfo, SkillInfo } from '../../../net/wire/records';
import { showPieces, showSkills } from '../companionParts';
import { showOnly } from '../showOnly';
import type { PetDetailUi } from './petDetailControls';
import { isActivated } from './petRules';

// What each view of a pet's screen shows of the last answer.

/** What the server has told last. */
export interface PetDetailState {
  data: PetDetailInfo;
  status: number;
  curAttrs: readonly AttrPair[];
  nextAttrs: readonly AttrPair[];
  curAttrs2: readonly AttrPair[];
  nextAttrs2: readonly AttrPair[];
  upNeedItems: readonly ItemData[];
  /** The skill now and, where it changes, after the step. */
  skills: readonly SkillInfo[];
  redFlag: number;
  linkPetBase: PetBase | null;
  /** What each stage brings. */
  skillList: readonly SkillInfo[];
  /** None at the last stage. */
  costItems: readonly ItemData[];
}

/** How far the level is, by `status`. */
const CAN_RISE = 1;
const AT_BREAK = 2;
const HIGHEST = 3;
const NEEDS_STARS = 4;

/** The same for stars. */
const MOST_STARS = 2;

/** The bits of `redFlag`, which are those of the tabs, too. */
export const red = { level: 2, star: 3, siming: 4, link: 5 };

const ORANGE = 'ui/com/common/cm_btn_cheng1.png';
const RED = 'ui/com/common/cm_btn_hong1.png';
const GROUND = 'ui/com/assistan/pet/s_ys_bg.jpg';
const SIMING_GROUND = 'ui/com/assistan/pet/bg_siming.jpg';

const ENOUGH = '#e8e4da';

/** Where the skills stand below one block of attributes, and below two. */
const SKILLS_Y = 895;
const LOW_SKILLS_Y = 1099;

const parts = [
  ...(['imgStarGround', 'position', 'txtCaption', 'stars', 'boxAttrs', 'boxSkills', 'btnAction', 'boxMax'] as const),
  ...(['boxPieces', 'btnAttr', 'boxLevel', 'boxBreak', 'boxCost', 'boxGoStar', 'btnSkillList'] as const),
  ...(['boxDivine', 'boxLink', 'boxSiming'] as const),
];

type Part = (typeof parts)[number] | false;

function show(ui: PetDetailUi, ground: string, caption: string, shown: readonly Part[]) {
  ui.imgGround.skin = ground;
  ui.txtCaption.text = caption;
  showOnly(ui, parts, shown);
}

export function initTexts({ txtPieces, txtRaise, txtStage, txtStageSkill }: PetDetailUi) {
  const look = { fontSize: 22, align: 'center' } as const;
  for (const count of [txtPieces, txtRaise]) set(count, look, { wordWrap: false });
  set(txtStage, look, { color: '#1c1d1d' });
  set(txtStageSkill, look, { color: '#66635e', leading: 6 });
}

/** Until the first answer has come. */
export const hideViews = (ui: PetDetailUi) => show(ui, GROUND, '', []);

/** Common to the views of levels, stars and links. */
const usual = ['imgStarGround', 'position', 'txtCaption', 'boxAttrs'] as const;

export function drawLevel(ui: PetDetailUi, state: PetDetailState) {
  const { data, status, upNeedItems } = state;
  const pet = data.petBase;
  const isAwake = isActivated(pet);
  const hasStep = isAwake && (status === CAN_RISE || status === AT_BREAK);
  show(ui, GROUND, '等级', [
    ...usual,
    'boxLevel',
    ...(isAwake ? (['btnAttr', 'boxSkills', 'boxBreak'] as const) : (['boxPieces'] as const)),
    hasStep && 'btnAction',
    hasStep && 'boxCost',
    isAwake && status === HIGHEST && 'boxMax',
    isAwake && status === NEEDS_STARS && 'boxGoStar',
  ]);
  ui.txtMax.text = '满级';
  const level = isAwake ? pet.lv : 0;
  const risesNow = !isAwake || status === CAN_RISE;
  ui.txtLv.text = level;
  set(ui.txtNextLv, { text: String(level + 1), visible: risesNow });
  ui.imgLvArrow.visible = risesNow;
  ui.txtAttrs.text = '基础属性';
  ui.attrs.show(state.curAttrs, state.nextAttrs, status === HIGHEST || (isAwake && status === AT_BREAK));
  ui.attrs2.show(state.curAttrs2, state.nextAttrs2, status === CAN_RISE || status === HIGHEST);
  ui.boxSkills.y = LOW_SKILLS_Y;
  showSkills(ui, state.skills[0], state.skills[1]);
  ui.cost.show(upNeedItems);
  set(ui.btnAction, status === AT_BREAK ? { label: '突破', skin: RED } : { label: '升级', skin: ORANGE });
  ui.redAction.visible = getBitBool(state.redFlag, red.level);
  showPieces(ui.gridPieces, ui.txtPieces, data.activeCost ?? upNeedItems[0], ENOUGH);
}

export function drawStar(ui: PetDetailUi, state: PetDetailState) {
  const { data, status, upNeedItems } = state;
  const { star } = data.petBase;
  const canRise = status === CAN_RISE;
  const isLast = status === MOST_STARS;
  show(ui, GROUND, '星级', [
    ...usual,
    'stars',
    'btnSkillList',
    (canRise || isLast) && 'boxSkills',
    canRise && 'boxPieces',
    canRise && 'btnAction',
    isLast && 'boxMax',
  ]);
  ui.txtMax.text = '满星';
  ui.stars.show(star, canRise ? star + 1 : undefined);
  ui.txtAttrs.text = '升星属性';
  ui.attrs.show(state.curAttrs, state.nextAttrs, isLast);
  ui.boxSkills.y = SKILLS_Y;
  showSkills(ui, state.skills[0], state.skills[1]);
  set(ui.btnAction, { label: '升星', skin: ORANGE });
  ui.redAction.visible = getBitBool(state.redFlag, red.star);
  showPieces(ui.gridPieces, ui.txtPieces, upNeedItems[0], ENOUGH);
}

export function drawLink(ui: PetDetailUi, { data, curAttrs, skills, linkPetBase, redFlag }: PetDetailState) {
  const pet = data.petBase;
  show(ui, GROUND, '星级', [...usual, 'stars', 'boxSkills', 'boxDivine', 'boxLink']);
  ui.stars.show(pet.star);
  ui.txtAttrs.text = '基础属性';
  ui.attrs.show(curAttrs);
  ui.boxSkills.y = SKILLS_Y;
  showSkills(ui, skills[0], skills[1]);
  ui.petOwn.data = pet;
  set(ui.petLinked, { visible: linkPetBase !== null, data: linkPetBase });
  ui.imgAdd.visible = linkPetBase === null;
  ui.imgLink.gray = linkPetBase === null;
  ui.redLink.visible = getBitBool(redFlag, red.link);
}

export function drawSiming(ui: PetDetailUi, { data, skillList, costItems, redFlag }: PetDetailState) {
  const { id, faxiangLv } = data.petBase;
  const [cost] = costItems;
  const skill = cost ? skillList[faxiangLv] : skillList.at(-1);
  show(ui, SIMING_GROUND, '', ['boxSiming']);
  ui.txtName.text = '';
  const stage = font(cost ? faxiangLv + 1 : faxiangLv, '#1c1d1d', 30);
  ui.txtStage.html = skill ? getLang('【&nbsp;{1}&nbsp;阶激活 】', [stage]) : '';
  ui.txtStageSkill.html = skill?.desc ?? '';
  ui.boxSiming1.visible = !cost;
  ui.boxSiming2.visible = cost !== undefined;
  ui.boxRaise.visible = cost !== undefined;
  ui.imgTop.visible = !cost;
  ui.siming.setFaxiangLv(id, faxiangLv);
  ui.simingNow.setFaxiangLv(id, faxiangLv);
  ui.simingNext.setFaxiangLv(id, faxiangLv + 1);
  ui.redRaise.visible = getBitBool(redFlag, red.siming);
  showPieces(ui.gridRaise, ui.txtRaise, cost, ENOUGH);
}
