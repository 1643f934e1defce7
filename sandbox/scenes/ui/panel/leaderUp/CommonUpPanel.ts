/*
 * Lays out one result page that serves many kinds of upgrade. The list result holds the choices
 * for the picture or level at the top, and the list more holds the texts below; both are spread
 * into spMiddle together with the old and new level, the skills and the weapons. Positions inside
 * spMiddle count from its y of 740, which is why the upper parts have negative ones. Code picks
 * what an upgrade needs by showing, hiding and filling these parts through their var names.
 */
import type { SceneEntry } from '../../../../../src/engine/scene/format';
import { box, brush, html, image, label, pale, view } from '../../../frames';
import { attrLines, head } from '../../../heroes';
import { inOnePlace, upTo } from '../../../hints';

/** Everything about the middle of the result lies round this line. */
const MIDDLE = 360;

/**
 * The Skill module fills the box. The default y of 92 centres its 80 on the arrow of spSkill: 92 +
 * 40 and 110 + 22 both give 132. The star skills pass a y of their own.
 */
const skill = (name: string, x: number, y = 92) => {
  return box({ var: name, runtime: 'module/comp/skill/Skill', width: 80, height: 80, x, y });
};

/**
 * Called straight from map, which passes the name and then the index. A step of 152 leaves 36
 * between weapons, so three of them span 0 to 420 in boxShenbing, which is centred.
 */
const weapon = (name: string, index: number) => {
  return box({ var: name, runtime: 'module/assistan/shenbing/ShenbingGrid', width: 116, height: 148, x: index * 152 });
};

/**
 * Stands between an old and a new state; its 44 matters for centring, as x 338 puts its middle at
 * 360.
 */
const arrow = (x: number, y: number) => image('ui/com/common/cm_btn_jiantou_you.png', { x, y, width: 44, height: 44 });

/** A part of the result, as wide as the page, that shows only when there is something in it. */
const block = (name: string, y: number, ...content: SceneEntry[]) => {
  // Nothing shows until code sets visible through this name. The y counts from spMiddle, so -150
  // lies at 590 in the outer box.
  return box({ var: name, width: 720, y, visible: false }, ...content);
};

/**
 * The text fills exactly the gap between the two lines of a heading, which end at 270 and begin at
 * 450. Without as const, align would widen from 'center' to string.
 */
const headingLook = {
  x: 270,
  width: 180,
  align: 'center',
  fontSize: 26,
  color: '#f0d9a0',
  stroke: 3,
  strokeColor: '#3a2416',
} as const;

/** Says what stands below it, between two golden lines. */
const heading = (name: string, text: string, y = 0) => [
  image('ui/com/common/cm_line_tips.png', { x: 110, y: y + 12, width: 160, height: 8 }),
  image('ui/com/common/cm_line_tips.png', { x: 450, y: y + 12, width: 160, height: 8 }),
  label(text, { ...(name && { var: name }), ...headingLook, y }),
];

/**
 * Has no font size on purpose of use: each label that spreads it sets its own, from 48 for the
 * levels to 130 for the title. It is spread last, so its font, colour and stroke win over earlier
 * keys.
 */
const large = { font: brush, color: '#ffe9b0', stroke: 5, strokeColor: '#5a2f14' } as const;
/**
 * Shared by the old and the new level. Within spLv they span -71 to 59 and 210 to 340, which is
 * even about 134.5, the half of its width; with x 225.5 that puts the group's middle on 360.
 */
const level = { width: 130, height: 56, fontSize: 48, align: 'center', valign: 'middle', ...large } as const;

/** One of the heroes who assist, in a frame of 196. */
const helper = (index: number) => [
  box(
    { var: `spZhuZhen${index}`, x: index * 226, width: 196, height: 200 },
    label('', { var: `txtZhuZhen${index}`, y: 150, width: 196, align: 'center', color: pale.title }),
  ),
  head({ var: `zhuZhen${index}`, x: 33 + index * 226 }),
];

/**
 * The choices for the top of the page, all lying over one another. Those made by block start
 * hidden, but txtNowLv, heroStar, spRusheng and spZhuZhen do not, so code has to hide these when
 * another one is shown. In spZhuZhen the two helpers span 0 to 196 and 226 to 422, which fills its
 * width, and its x of 149 puts the middle on 360.
 */
const result = [
  upTo(
    '灵根十二阶',
    label('', {
      var: 'txtNowLv',
      width: 720,
      height: 130,
      y: -158,
      fontSize: 120,
      align: 'center',
      valign: 'middle',
      ...large,
    }),
  ),
  box({ var: 'heroStar', runtime: 'module/comp/star/HeroStars', x: 198, y: -126, scaleX: 1.8, scaleY: 1.8 }),
  block('spJinjie', -150, image('', { var: 'imgJinjie', centerX: 0, width: 120, height: 120 })),
  box(
    { var: 'spRusheng', x: MIDDLE - 190, y: -140, width: 380, height: 100 },
    image('ui/com/common/image_herostar6.png', { centerX: 0, centerY: 0, scaleX: 2, scaleY: 2 }),
    label('', { var: 'txtWsMaxLv', centerX: -48, centerY: 0, fontSize: 72, ...large }),
  ),
  block(
    'spFaxiang',
    -150,
    image('', { var: 'imgFaxiang', x: MIDDLE, y: 44, anchorX: 0.5, anchorY: 0.5 }),
    label('', { var: 'txtFX', centerX: 0, y: 70, height: 60, valign: 'middle' }),
  ),
  block('spLianHua', -96, image('ui/com/leaderUp/icon_lianhua.png', { centerX: 0, width: 84, height: 84 })),
  block('skinEquip', -180, head({ var: 'skinGrid1', x: 180 }), arrow(338, 48), head({ var: 'skinGrid2', x: 410 })),
  box({ var: 'spZhuZhen', x: 149, y: -190, width: 422, height: 200 }, ...[0, 1].flatMap(helper)),
];

/**
 * The choices for the text under the result, each a hidden block with its own heading. spAttr and
 * spDesc start at y 0, where spLv stands too, so an upgrade that shows both needs them moved down.
 */
const more = [
  block('spAttr', 0, ...heading('titleAttr', '属性提升'), attrLines('attr', { x: 140, y: 46 }, true)),
  block('spDesc', 0, ...heading('titleDesc', '技能提升'), html({ var: 'txtDesc', x: 98.5, y: 50, width: 523 })),
  block(
    'spZhuZhenAttr',
    40,
    ...heading('', '属性提升'),
    ...['气血', '攻击', '物防', '法防'].map((text, index) => {
      // Two columns 230 apart and rows of 40: index 3 gives x 127 + 230 = 357 and y 56 + 40 = 96.
      // The values below follow the same order, so a caption moved here must have its value moved
      // as well.
      const place = { x: 127 + 230 * (index % 2), y: 56 + 40 * Math.floor(index / 2), width: 108 };
      return label(text, { ...place, align: 'right', fit: true, color: pale.text });
    }),
    box(
      { var: 'zhuZhenAttr', x: 249, y: 56 },
      ...[0, 1, 2, 3].map((index) => {
        // The same grid without the offsets, because zhuZhenAttr already stands at 249, 56; a
        // value thus begins 14 after its caption ends at 235. These labels have neither var nor
        // name, so their order among the children is what tells them apart.
        return label('', { x: 230 * (index % 2), y: 40 * Math.floor(index / 2), color: '#75e1a5' });
      }),
    ),
  ),
];

/**
 * The background starts 50 above the box to make up for centerY 50, so it still reaches the top of
 * a page 1680 high. In spMiddle both x and pivotX are MIDDLE: children keep coordinates from 0 to
 * 720, while any scaling goes round the middle line instead of the left edge.
 */
export const scene = view(
  box(
    { var: 'box', width: 720, height: 1680, centerX: 0, centerY: 50 },
    image('ui/com/leaderUp/bg.jpg', { y: -50, width: 720, height: 1730, alpha: 0.45 }),
    image('ui/com/leaderUp/img_cloud.png', {
      var: 'cloud',
      x: MIDDLE,
      y: 560,
      width: 720,
      height: 300,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
    upTo(
      '突破成功',
      label('', { var: 'txtTitle', x: MIDDLE, y: 480, anchorX: 0.5, anchorY: 0.5, fontSize: 130, ...large }),
    ),
    box(
      { var: 'title1', width: 720, height: 44, y: 546 },
      image('ui/com/common/f_frame_tishikuang.png', { sizeGrid: '8,120,8,120', centerX: 0, width: 420, height: 44 }),
      label('', { var: 'txt1', centerX: 0, height: 44, valign: 'middle', fontSize: 26, color: pale.title }),
    ),
    box(
      { var: 'spMiddle', width: 720, pivotX: MIDDLE, x: MIDDLE, y: 740 },
      ...inOnePlace(...result),
      box(
        { var: 'spLv', x: 225.5, width: 269, height: 56 },
        label('', { var: 'txtLvPre', x: -71, ...level }),
        arrow(112, 6),
        label('', { var: 'txtLvNext', x: 210, ...level }),
      ),
      ...inOnePlace(...more),
      block(
        'spSkill',
        300,
        ...heading('titleSkill', '技能提升', 46),
        skill('skillOld', 210),
        arrow(338, 110),
        skill('skillNew', 430),
      ),
      block('spST', 320, skill('starSkill1', 180, 40), skill('starSkill2', 320, 40), skill('starSkill3', 460, 40)),
      box(
        { var: 'spShenbing', width: 720, y: 200, visible: false },
        label('', { var: 'txtShenbingLv', centerX: 0, color: pale.title }),
        box(
          { var: 'boxShenbing', height: 148, centerX: 0, y: 44 },
          ...['shenbing1', 'shenbing2', 'shenbing3'].map(weapon),
        ),
      ),
    ),
    box({ var: 'spOther', width: 720, height: 30, y: 1370 }, label('点击空白处关闭', { centerX: 0, color: '#a6b18f' })),
  ),
);
