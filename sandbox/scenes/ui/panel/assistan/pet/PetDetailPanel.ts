/*
 * Lays out the detail page of a pet on a centred ground of 720 by 1680, with figure and name
 * above. Below them lies either the layer for levels and stars or the stages of the 司命. The first
 * layer stacks heading, attributes, skills, pieces or link, and then the next step. Local helpers
 * fix the sizes of repeated parts, and inOnePlace states which groups take the same area.
 * Currencies, tabs and the back button are placed against the view instead of the ground.
 */
import { element, type Props } from '../../../../../../src/engine/scene/builder';
import type { SceneEntry } from '../../../../../../src/engine/scene/format';
import { arrowRight, attrSteps, costLine, footTabs, homeButton, redDot, starStep } from '../../../../assistants';
import { brush, button, frame, html, image, ink, label, pale, tappable, view } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { slot } from '../../../../items';

// What lies in the middle counts from the top of a ground that is 1680 high; a phone shows at least 200 to 1480 of it.

const box = (name: string, props: Props, ...child: SceneEntry[]) => element('Box', { var: name, ...props }, ...child);

/**
 * Without a y it stands on the top edge of its parent, so boxSkills is exactly as high as the
 * icon.
 */
const skill = (name: string, x: number) =>
  element('Box', { var: name, runtime: 'module/comp/skill/Skill', width: 80, height: 80, x });

/**
 * At x 263 a width of 194 is centred in 720. The pair at 110 and 416 leaves 110 free on both sides
 * and 112 between for the arrow.
 */
const siming = (name: string, x: number, y: number) =>
  element('Box', { var: name, runtime: 'module/assistan/pet/shenwei/ShenweiSiming', width: 194, height: 245, x, y });

/**
 * At 20 and 310 in a box of 460, two of these leave a margin of 20 on either side.
 */
const pet = (name: string, x: number) =>
  element('Box', { var: name, runtime: 'module/assistan/pet/PetGrid', width: 130, height: 140, x });

/**
 * The three uses are 170 apart, from 206 to 546, which is the room a currency has before it meets
 * its neighbour.
 */
const currency = (name: string, x: number) =>
  element('Box', { var: name, runtime: 'module/comp/item/ItemNum', x, y: 18 });

/**
 * Props given by the caller replace the defaults, as they are spread last.
 */
const small = (name: string, text: string, props: Props) =>
  button(name, text, { width: 120, height: 46, labelSize: 22, ...props }, { small: true, color: 'green' });

/**
 * All three parts are centred on x + 55. An x of 0 therefore suits the 110 of boxPieces, and 145
 * gives 200, the middle of boxRaise.
 */
const slotWithCount = (grid: string, text: string, x: number) => [
  slot({ var: grid, x }),
  frame('field', { x: x - 10, y: 114, width: 130, height: 34 }),
  html({ var: text, x: x - 20, y: 118, width: 150, align: 'center', fontSize: 22, color: pale.text }),
];

/**
 * Returns a copy with the dot added as the last child, leaving the given entry unchanged; an entry
 * without children gets a list of one. As a child, the dot moves and hides with its button, and
 * its position counts from the button's corner.
 */
const withDot = (name: string, entry: SceneEntry): SceneEntry => {
  return { ...entry, child: [...(entry.child ?? []), redDot(name, { x: 184, y: -6 })] };
};

/**
 * The level is aligned right and ends at 320, so longer numbers grow away from the arrow at 342.
 * Stars take the place of the levels, and the two small buttons lie on exactly the same spot.
 */
const heading = [
  label('', { var: 'txtCaption', x: 60, y: 626, font: brush, fontSize: 30, color: ink.title }),
  ...inOnePlace(
    box(
      'boxLevel',
      { x: 210, y: 616, width: 300, height: 50 },
      label('', { var: 'txtLv', width: 110, y: 4, align: 'right', font: brush, fontSize: 38, color: ink.title }),
      arrowRight('imgLvArrow', { x: 132, y: 8 }),
      label('', { var: 'txtNextLv', x: 196, y: 4, font: brush, fontSize: 38, color: '#508769' }),
    ),
    starStep('stars', { x: 150, y: 622 }),
  ),
  ...inOnePlace(small('btnAttr', '属性', { x: 536, y: 620 }), small('btnSkillList', '技能', { x: 536, y: 620 })),
];

/**
 * boxBreak covers 880 to 1080, where boxSkills also lies from 895. The two would print over each
 * other if both were visible, so whatever shows one must hide the other.
 */
const attrs = [
  box(
    'boxAttrs',
    { x: 60, y: 676, width: 600, height: 200 },
    label('', { var: 'txtAttrs', y: 6, fontSize: 24, font: brush, color: ink.title }),
    attrSteps('attrs', { x: 20, y: 40, width: 560 }),
  ),
  box(
    'boxBreak',
    { x: 60, y: 880, width: 600, height: 200 },
    label('突破属性', { y: 6, fontSize: 24, font: brush, color: ink.title }),
    attrSteps('attrs2', { x: 20, y: 40, width: 560 }),
  ),
];

/** What the player can do for the next step, or why there is none. */
const steps = inOnePlace(
  [
    box(
      'boxCost',
      { x: 205, y: 1212, width: 310, height: 46 },
      frame('field', { width: 310, height: 46 }),
      costLine('cost', { x: 20, y: 5 }),
    ),
    withDot('redAction', button('btnAction', '升级', { x: 257, y: 1268 })),
  ],
  box(
    'boxMax',
    { x: 210, y: 1250, width: 300, height: 80 },
    frame('strip', { width: 300, height: 80 }),
    label('', {
      var: 'txtMax',
      width: 300,
      height: 80,
      align: 'center',
      valign: 'middle',
      font: brush,
      fontSize: 44,
      color: '#f4e9c7',
    }),
  ),
  box(
    'boxGoStar',
    { x: 160, y: 1218, width: 400, height: 130 },
    label('已达等级上限', { centerX: 0, fontSize: 24, color: '#9b4e41' }),
    button('btnGoStar', '前往升星', { x: 97, y: 50 }, { color: 'green' }),
  ),
);

/**
 * The add picture and the linked pet share the middle 375, from 318 + 57 and 310 + 65, so one
 * replaces the other without a shift. The dot comes after both to stay on top.
 */
const link = box(
  'boxLink',
  { x: 130, y: 1040, width: 460, height: 220 },
  pet('petOwn', 20),
  image('ui/com/hero/icon_lianjie.png', { var: 'imgLink', x: 200, y: 34, width: 60, height: 60 }),
  ...inOnePlace(
    image('ui/com/hero/grid_bg_add.png', { var: 'imgAdd', x: 318, y: 8, width: 114, height: 114 }),
    pet('petLinked', 310),
  ),
  redDot('redLink', { x: 424, y: -4 }),
  label('链接普通守护，共享其星级与技能', { centerX: 0, y: 156, fontSize: 22, color: ink.text }),
);

/**
 * Shows one 司命 in the centre, or the current and the next with an arrow between. Below the
 * description, the cost and button for raising give way to a notice at the top stage. The box is
 * as large as the ground, so its children use ground positions.
 */
const stages = box(
  'boxSiming',
  { width: 720, height: 1680 },
  ...inOnePlace(
    box('boxSiming1', { width: 720, height: 300, y: 640 }, siming('siming', 263, 0)),
    box(
      'boxSiming2',
      { width: 720, height: 300, y: 640 },
      siming('simingNow', 110, 0),
      arrowRight('', { x: 338, y: 100 }),
      siming('simingNext', 416, 0),
    ),
  ),
  frame('row', { x: 40, y: 920, width: 640, height: 210 }),
  html({ var: 'txtStage', x: 60, y: 934, width: 600, align: 'center', fontSize: 22, color: '#1c1d1d' }),
  html({
    var: 'txtStageSkill',
    x: 80,
    y: 984,
    width: 560,
    height: 134,
    fit: true,
    align: 'center',
    fontSize: 22,
    color: '#66635e',
    leading: 6,
  }),
  small('btnPreview', '司命预览', { x: 552, y: 932 }),
  ...inOnePlace(
    box(
      'boxRaise',
      { x: 160, y: 1140, width: 400, height: 234 },
      ...slotWithCount('gridRaise', 'txtRaise', 145),
      withDot('redRaise', button('btnRaise', '进阶', { x: 97, y: 160 })),
    ),
    box(
      'imgTop',
      { x: 210, y: 1220, width: 300, height: 80 },
      frame('strip', { width: 300, height: 80 }),
      label('已达最高阶', {
        width: 300,
        height: 80,
        align: 'center',
        valign: 'middle',
        font: brush,
        fontSize: 38,
        color: '#f4e9c7',
      }),
    ),
  ),
);

/**
 * The wrapper keeps a scale of 0.88 of its own, so a scale set on the figure multiplies with it
 * instead of replacing it. The name stands outside the alternatives and shows with both.
 * imgStarGround comes first in its layer because the later entries are drawn over it.
 */
export const scene = view(
  image('ui/com/assistan/pet/s_ys_bg.jpg', { var: 'imgGround', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  element(
    'Box',
    { width: 720, height: 1680, centerX: 0, centerY: 0, mouseThrough: true },
    // Below the currencies, however large the pet is.
    box(
      '',
      { x: 360, y: 580, scaleX: 0.88, scaleY: 0.88, mouseThrough: true },
      element('Box', { var: 'figure', runtime: 'module/assistan/DetailFigure' }),
    ),
    label('', {
      var: 'txtName',
      x: 44,
      y: 300,
      width: 44,
      height: 270,
      wordWrap: true,
      fit: true,
      font: brush,
      fontSize: 42,
      color: '#f7ecd0',
      stroke: 4,
      strokeColor: '#3a2a1c',
    }),
    ...inOnePlace(
      element(
        'Box',
        { width: 720, height: 1680, mouseThrough: true },
        frame('window', { var: 'imgStarGround', x: 8, y: 580, width: 704, height: 810 }),
        element('Box', { var: 'position', runtime: 'module/comp/feature/RolePosition', x: 470, y: 536 }),
        ...heading,
        ...attrs,
        box(
          'boxSkills',
          { x: 60, y: 895, width: 420, height: 80 },
          label('技能', { y: 24, fontSize: 24, font: brush, color: ink.title }),
          skill('skill1', 120),
          arrowRight('imgSkillArrow', { x: 228, y: 20 }),
          skill('skill2', 300),
        ),
        ...inOnePlace(
          box(
            'boxPieces',
            { x: 305, y: 1060, width: 110, height: 150 },
            ...slotWithCount('gridPieces', 'txtPieces', 0),
          ),
          link,
        ),
        ...steps,
        box(
          'boxDivine',
          { x: 600, y: 300, width: 90, height: 50 },
          frame('field', { width: 90, height: 50 }),
          label('神卫', {
            width: 90,
            height: 50,
            align: 'center',
            valign: 'middle',
            font: brush,
            fontSize: 30,
            color: pale.title,
          }),
        ),
      ),
      stages,
    ),
  ),
  currency('numFood', 206),
  currency('numFruit', 376),
  currency('numGold', 546),
  footTabs(['详情', '升星']),
  homeButton,
  tappable({ var: 'btnBack', skin: 'ui/com/common/cm_btn_fanhui.png', width: 84, height: 84, left: 14, bottom: 14 }),
);
