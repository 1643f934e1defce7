/*
 * Lays out the detail page of a 灵侍 on a centred ground of 720 by 1680, with the figure and the
 * name above a framed window. The window holds either the ordinary layer or the stages. The
 * ordinary layer keeps level, stars and attributes in place, while below them skills with their
 * next step take turns with the seals. Nested inOnePlace calls state which groups share an area,
 * so entries that may be seen together belong in the same layer. Tabs, currency and the back
 * button hang on the view itself, not on the ground.
 */
import { element, type Props } from '../../../../../../src/engine/scene/builder';
import type { SceneEntry } from '../../../../../../src/engine/scene/format';
import { arrowRight, attrSteps, costLine, footTabs, homeButton, redDot, starStep } from '../../../../assistants';
import { brush, button, frame, html, image, ink, label, pale, tappable, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { saintSkill, sealSlots, skill, stage } from '../../../../spirits';

// What lies in the middle counts from the top of a ground that is 1680 high; a phone shows at least 200 to 1480 of it.

const box = (name: string, props: Props, ...child: SceneEntry[]) =>
  element('Box', { ...(name && { var: name }), ...props }, ...child);

/** Holds one of several things that lie in one place. */
const layer = (...child: SceneEntry[]) => box('', { width: 720, height: 1680, mouseThrough: true }, ...child);

/**
 * The caller's props come after the defaults and win over them; btnPreview gives only x and y and
 * so keeps 110 by 46.
 */
const small = (name: string, text: string, props: Props) =>
  button(name, text, { width: 110, height: 46, labelSize: 22, ...props }, { small: true, color: 'green' });

/**
 * Each label starts 30 to the left of its skill, 0 against 30 and 156 against 186, so skill and
 * label must move together.
 */
const under = { width: 140, height: 26, align: 'center', fontSize: 20, fit: true } as const;

/**
 * Slot, field and count share the middle x + 55: the field runs from x - 10 for 130, the text from
 * x - 20 for 150. The result is an array to spread into a parent about 150 high, since the y
 * values are fixed.
 */
const slotWithCount = (grid: string, text: string, x: number) => [
  slot({ var: grid, x }),
  frame('field', { x: x - 10, y: 114, width: 130, height: 34 }),
  html({ var: text, x: x - 20, y: 118, width: 150, align: 'center', fontSize: 22, color: pale.text }),
];

/**
 * One picture serves both ways: btnPrev flips it with scaleX -1. Its x of 84 and the 636 of
 * btnNext lie equally far from the edges of 720, so the pair stays symmetrical.
 */
const arrow = (name: string, props: Props) =>
  tappable({ var: name, skin: 'ui/com/common/cm_btn_jiantou_you.png', y: 470, width: 60, height: 60, ...props });

/**
 * Stays outside the alternatives, so it shows with each of them. boxHead covers the two arrows,
 * which are added earlier, and needs mouseThrough to let taps reach them. At 42 pixels a character
 * in a width of 44, the wrapped name runs downward, one character to a line.
 */
const head = [
  box(
    'boxHead',
    { width: 720, height: 780, mouseThrough: true },
    label('', {
      ...{ var: 'txtName', x: 92, y: 290, width: 44, height: 270, wordWrap: true, fit: true },
      ...{ font: brush, fontSize: 42, color: '#f7ecd0', stroke: 4, strokeColor: '#3a2a1c' },
    }),
    element('Box', { var: 'position', runtime: 'module/comp/feature/RolePosition', x: 470, y: 738 }),
  ),
  stage('emblem', { x: 560, y: 280, scaleX: 0.75, scaleY: 0.75 }),
];

/**
 * btnSkillList ends at 850 and btnAttr starts at 856 in the same column, so a change to the height
 * or y of one affects the other.
 */
const heading = [
  box(
    'boxLevel',
    { x: 72, y: 802, width: 140, height: 52 },
    label('', { var: 'txtLv', font: brush, fontSize: 40, color: ink.title }),
    upTo('/200', label('', { var: 'txtMaxLv', x: 72, y: 14, fontSize: 24, color: ink.faint })),
  ),
  starStep('stars', { x: 150, y: 808 }),
  small('btnSkillList', '技能', { x: 546, y: 804 }),
];

/**
 * The Panel bounds the rows: four of 31 take 124 of its 142, and a fifth would already pass the
 * edge. btnAttr lies over the corner of boxAttrs and has to come after it to stay on top.
 */
const attrs = [
  box(
    'boxAttrs',
    { x: 72, y: 858, width: 576, height: 180 },
    label('', { var: 'txtAttrs', y: 6, fontSize: 24, font: brush, color: ink.title }),
    element('Panel', { x: 10, y: 38, width: 566, height: 142 }, attrSteps('attrs', { width: 560 }, { rowHeight: 31 })),
  ),
  small('btnAttr', '属性', { x: 546, y: 856 }),
];

/**
 * boxSkills ends at 340, and what follows starts at 342: either the text about the next step or
 * the saint skill, in the same spot.
 */
const skills = [
  box(
    'boxSkills',
    { x: 50, y: 1050, width: 290, height: 120 },
    skill('skill1', { x: 30 }),
    label('', { var: 'txtSkill', y: 88, ...under }),
    arrowRight('imgSkillArrow', { x: 124, y: 20 }),
    skill('skill2', { x: 186 }),
    label('', { var: 'txtRise', x: 156, y: 88, ...under }),
  ),
  ...inOnePlace(
    box(
      'boxNext',
      { x: 342, y: 1044, width: 314, height: 126 },
      frame('row', { width: 314, height: 126 }),
      html({ var: 'txtNext', x: 22, y: 16, width: 270, height: 96, fit: true, fontSize: 20 }),
    ),
    box(
      'boxSaintSkill',
      { x: 342, y: 1050, width: 140, height: 120 },
      saintSkill({ x: 30 }),
      label('', { var: 'txtSaintSkill', y: 88, ...under }),
    ),
  ),
];

/** What the player can do for the next step, or why there is none. */
const steps = inOnePlace(
  layer(
    ...inOnePlace(
      box('boxPieces', { x: 110, y: 1192, width: 110, height: 150 }, ...slotWithCount('gridPieces', 'txtPieces', 0)),
      box(
        'boxCost',
        { x: 205, y: 1196, width: 310, height: 46 },
        frame('field', { width: 310, height: 46 }),
        costLine('cost', { x: 20, y: 5 }),
      ),
    ),
    box(
      'boxAction',
      { x: 257, y: 1256, width: 206, height: 74 },
      button('btnAction', '升级', {}),
      redDot('redAction', { x: 184, y: -4 }),
    ),
  ),
  label('', { var: 'txtSaint', y: 1240, width: 720, align: 'center', fontSize: 24, color: '#9b4e41' }),
  box(
    'boxGoStar',
    { x: 160, y: 1206, width: 400, height: 130 },
    label('灵侍已达等级上限', { centerX: 0, fontSize: 24, color: '#9b4e41' }),
    button('btnGoStar', '前往升星', { x: 97, y: 48 }, { color: 'green' }),
  ),
  box(
    'boxMax',
    { x: 210, y: 1226, width: 300, height: 80 },
    frame('strip', { width: 300, height: 80 }),
    label('', {
      ...{ var: 'txtMax', width: 300, height: 80, align: 'center', valign: 'middle' },
      ...{ font: brush, fontSize: 44, color: '#f4e9c7' },
    }),
  ),
);

/**
 * imgLock comes after the slots so that it covers them, and its alpha of 0.8 lets them show
 * through. redCompose is a sibling of its button, not a child, so its x is the button's 340 plus
 * the 184 used for redPutOn.
 */
const seals = [
  box(
    'boxSeals',
    { x: 72, y: 1060, width: 576, height: 260 },
    ...sealSlots(54, 0, 132, 2),
    frame('tip', { var: 'imgLock', x: 40, y: -10, width: 270, height: 268, alpha: 0.8 }),
    button('btnCompose', '灵印合成', { x: 340, y: 0 }, { color: 'yellow' }),
    redDot('redCompose', { x: 524, y: -6 }),
  ),
  ...inOnePlace(
    box(
      'boxQuick',
      { x: 412, y: 1144, width: 206, height: 160 },
      button('btnPutOn', '快速穿戴', {}),
      redDot('redPutOn', { x: 184, y: -6 }),
      button('btnPutOff', '快速卸下', { y: 84 }, { color: 'green' }),
    ),
    box(
      'boxFollows',
      { x: 404, y: 1160, width: 222, height: 130 },
      label('激活所有圣品灵侍开启灵印槽位', {
        ...{ var: 'txtFollows', width: 222, height: 130, wordWrap: true },
        ...{ align: 'center', valign: 'middle', fontSize: 24, color: '#9b4e41' },
      }),
    ),
  ),
];

/**
 * The current stage stands 268 below the next one, and the arrow, turned by -90, points up from
 * one to the other. The lower right holds either the cost and button for raising or the notice
 * that the top is reached.
 */
const stages = box(
  'boxStage',
  { x: 30, y: 842, width: 660, height: 460 },
  ...inOnePlace(stage('stageNext', { x: 30 }), stage('stageNow', { x: 30, y: 268 })),
  arrowRight('imgStageArrow', { x: 96, y: 242, rotation: -90 }),
  label('', { var: 'txtStage', x: 240, y: 8, font: brush, fontSize: 30, color: ink.title }),
  small('btnPreview', '预览', { x: 530, y: 2 }),
  frame('row', { x: 230, y: 58, width: 410, height: 150 }),
  html({ var: 'txtStageSkill', x: 254, y: 76, width: 360, height: 116, fit: true, fontSize: 22 }),
  ...inOnePlace(
    box(
      'boxRaise',
      { x: 240, y: 236, width: 400, height: 150 },
      ...slotWithCount('gridRaise', 'txtRaise', 20),
      button('btnRaise', '进阶', { x: 180, y: 30 }),
      redDot('redRaise', { x: 366, y: 24 }),
    ),
    box(
      '',
      { x: 240, y: 270, width: 390, height: 80 },
      label('已达最高等阶', {
        ...{ var: 'txtTop', width: 390, height: 80, align: 'center', valign: 'middle' },
        ...{ font: brush, fontSize: 40, color: '#a0522d' },
      }),
    ),
  ),
);

/**
 * Background and inner box have the same size and centring, so positions in the box match the
 * picture; on a view 1280 high both start at -200. Order is depth: the figure comes before the
 * window, whose frame therefore covers its lower part. The last four entries are placed from the
 * view's own edges and stay in sight at other heights.
 */
export const scene = view(
  image('ui/com/assistan/lingshi/ls_bg_xiangqing.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  element(
    'Box',
    { width: 720, height: 1680, centerX: 0, centerY: 0, mouseThrough: true },
    element('Box', {
      var: 'figure',
      runtime: 'module/assistan/DetailFigure',
      x: 360,
      y: 770,
      scaleX: 1.7,
      scaleY: 1.7,
    }),
    arrow('btnPrev', { x: 84, scaleX: -1 }),
    arrow('btnNext', { x: 636 }),
    frame('window', { x: 8, y: 776, width: 704, height: 594 }),
    ...head,
    ...inOnePlace(layer(...heading, ...attrs, ...inOnePlace(layer(...skills, ...steps), layer(...seals))), stages),
  ),
  element('Box', { var: 'numEssence', runtime: 'module/comp/item/ItemNum', x: 546, y: 18 }),
  footTabs(['详情', '升星', '灵印']),
  homeButton,
  tappable({ var: 'btnBack', skin: 'ui/com/common/cm_btn_fanhui.png', width: 84, height: 84, left: 14, bottom: 14 }),
);
