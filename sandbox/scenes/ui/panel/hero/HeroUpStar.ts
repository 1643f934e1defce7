/*
 * Builds the star-raising page of a hero in two parts. The top part holds the name bar, five
 * skills and the stage track, then either the next step (step) or the final state (max) in one
 * place. The bottom part offers three alternatives: costs with a button, a note that the stage is
 * active, or a note that level and stars follow the core hero. Pieces are built as constants first
 * and put together in scene at the end, so child order there decides what lies on top.
 */
import { element, script } from '../../../../../src/engine/scene/builder';
import type { SceneEntry } from '../../../../../src/engine/scene/format';
import { box, button, frame, image, ink, label, list, view } from '../../../frames';
import { attrLines } from '../../../heroes';
import { inOnePlace, upTo } from '../../../hints';
import { costRow } from '../../../items';

/**
 * Takes an object rather than a string so the caller picks the key: skillOld and skillNew pass
 * var, while the row of five passes name. The fixed properties come after the spread and win over
 * equal keys in it.
 */
const skill = (name: object, x: number, y = 0) =>
  box({ ...name, runtime: 'module/comp/skill/Skill', width: 80, height: 80, x, y });

const stars = (name: string, x: number, y: number) =>
  box({ var: name, runtime: 'module/comp/star/HeroStars', x, y, width: 240, height: 36 });

const arrow = (x: number, y: number) => image('ui/com/common/cm_btn_jiantou_you.png', { x, y, width: 36, height: 36 });

/**
 * The as const keeps the literal types 'center' and 'middle'; without it they would widen to
 * string when spread into label options.
 */
const middle = { align: 'center', valign: 'middle' } as const;

/**
 * Four nodes fill the list exactly: 4 × 106 + 3 × 8 = 448. The frame is 464 wide and starts 8
 * further left, which leaves 8 on both sides. Changing the node width or the spacing means
 * changing list and frame too.
 */
const stages = box(
  { var: 'boxStages', width: 720, top: 0, bottom: 0, mouseThrough: true },
  frame('tip', { x: 236, y: 494, width: 464, height: 138 }),
  list(
    { var: 'listStages', x: 244, y: 506, width: 448, height: 96, repeatX: 4, repeatY: 1, spaceX: 8 },
    box({ runtime: 'module/hero/starUp/StageNode', width: 106, height: 96 }),
  ),
  upTo('觉醒5星4阶', label('', { var: 'txtStage', x: 80, bottom: 572, width: 240, height: 26, ...middle })),
  upTo('觉醒5星5阶', label('', { var: 'txtNextStage', x: 400, bottom: 572, width: 240, height: 26, ...middle })),
  upTo(
    '四个阶段均激活后英雄升至觉醒5星',
    label('', { var: 'txtStageNote', x: 246, y: 602, width: 448, fontSize: 19, color: '#a39a88', align: 'center' }),
  ),
);

/**
 * Its bottom of 398 plus height 250 gives 648, the same top edge as max (100 + 548), so the two
 * line up when one takes the other's place. Within the row, stars end at 300, the arrow spans 322
 * to 358 and the next stars start at 380, a gap of 22 on both sides. The skill pair and txtNoSkill
 * are alternatives for the right-hand corner.
 */
const step = box(
  { var: 'boxStep', x: 20, width: 680, height: 250, bottom: 398, mouseThrough: true },
  stars('stars', 60, 12),
  arrow(322, 12),
  stars('nextStars', 380, 12),
  element('Panel', { x: 34, y: 86, width: 414, height: 136 }, attrLines('attrs', { width: 410 })),
  ...inOnePlace(
    box(
      { var: 'boxSkill', x: 456, y: 110, width: 208, height: 90 },
      skill({ var: 'skillOld' }, 0),
      arrow(86, 24),
      skill({ var: 'skillNew' }, 126),
    ),
    label('此次无技能提升', { var: 'txtNoSkill', x: 456, y: 140, width: 208, align: 'center', color: ink.faint }),
  ),
);

/**
 * Same size and bottom as the row frame in scene. The scale of 1.2 makes the stars 288 wide, so x
 * 196 puts their middle at 196 + 144 = 340, half of 680.
 */
const max = box(
  { var: 'boxMax', x: 20, width: 680, height: 548, bottom: 100, mouseThrough: true },
  box({
    var: 'maxStars',
    runtime: 'module/comp/star/HeroStars',
    x: 196,
    y: 20,
    width: 240,
    height: 36,
    scaleX: 1.2,
    scaleY: 1.2,
  }),
  label('已升至最高星级', { var: 'txtMax', y: 76, width: 680, fontSize: 26, align: 'center', color: ink.title }),
  element(
    'Panel',
    { var: 'attrPanel', x: 200, y: 124, width: 460, height: 400 },
    attrLines('allAttrs', { width: 460 }),
  ),
);

/**
 * An entry may be a node or an array, and an array counts as one alternative whose nodes belong
 * together. The first holds costs plus a second choice, either the price with btnUp or the level
 * strip, so costs stays outside that inner choice. It ends at -16 + 180 = 164, just above the
 * price at 166.
 */
const ways: (SceneEntry | SceneEntry[])[] = [
  [
    box({ var: 'costs', runtime: 'module/hero/starUp/HeroStarCostContainer', centerX: 0, y: -16, height: 180 }),
    ...inOnePlace(
      [
        costRow('cost', { centerX: 0, y: 166, width: 270 }),
        button('btnUp', '升星', { centerX: 0, y: 220, width: 206, height: 74 }),
      ],
      box(
        { var: 'boxLevel', width: 460, height: 60, centerX: 0, y: 216 },
        frame('strip', { left: 0, right: 0, height: 60 }),
        label('', { var: 'txtLevel', width: 460, height: 60, fontSize: 24, color: '#e8d6a4', ...middle }),
      ),
    ),
  ],
  box(
    { var: 'imgActive', width: 300, height: 80, centerX: 0, y: 100 },
    frame('strip', { left: 0, right: 0, height: 80 }),
    label('该阶段已激活', { width: 300, height: 80, fontSize: 30, color: '#9fd8a8', ...middle }),
  ),
  label('等级与星级随核心英雄变化', { var: 'txtLink', centerX: 0, y: 130, fontSize: 24, color: ink.text }),
];

/**
 * Skills stand 85 apart from x 0 to 340, so the fifth ends at 420, the box width. Scaled by 0.7
 * the row is 294 wide and ends at 250 + 294 = 544, clear of the name bar at 555. number starts at
 * 1 to match skill1 to skill5, hence the minus 1 in the x.
 */
export const scene = view(
  box(
    { var: 'boxTop', width: 720, top: 0, bottom: 0, centerX: 0, mouseThrough: true },
    frame('row', { x: 20, width: 680, height: 548, bottom: 100 }),
    image('ui/com/hero/yxpy_frame_jichuxinxi2.png', { x: 555, y: 84, width: 110, height: 400 }),
    box({ var: 'nameBar', runtime: 'module/comp/role/RoleNameBar', x: 555, y: 84 }),
    box(
      { var: 'skills', x: 250, y: 418, width: 420, height: 90, scaleX: 0.7, scaleY: 0.7 },
      ...[1, 2, 3, 4, 5].map((number) => skill({ name: `skill${number}` }, 85 * (number - 1), 5)),
      script('module/hero/prefab/HeroSkill'),
    ),
    stages,
    ...inOnePlace(step, max),
  ),
  box(
    { var: 'boxBottom', width: 720, height: 302, centerX: 0, bottom: 108, mouseThrough: true },
    ...inOnePlace(...ways),
  ),
);
