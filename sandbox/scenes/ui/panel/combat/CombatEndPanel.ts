/*
 * Lays out the window shown after a fight: a title, one or more areas for the kind of result, the
 * rewards and the buttons. Each area is a box that starts hidden, and many of them cover the same
 * space as each other and the rewards, so code has to show only those that belong to the result at
 * hand. Shared builders draw heads, stamps, bars and text lines, and the left and right halves are
 * mirrored by hand-set positions. Code reaches most parts by var; parts that repeat inside a
 * numbered box use names.
 */
import { type Props, script } from '../../../../../src/engine/scene/builder';
import type { SceneEntry } from '../../../../../src/engine/scene/format';
import type { Label } from '../../../../../src/engine/text/Label';
import { box, brush, button, frame, html, image, label, list, pale, tappable, view } from '../../../frames';
import { healthHead } from '../../../heroes';
import { inOnePlace, upTo } from '../../../hints';
import { slot, slotRow } from '../../../items';

const outlined = { stroke: 3, strokeColor: '#2b1d14' } as const;
/**
 * It holds no font size, so spreading it after one leaves that size alone: txtHsh keeps its 44.
 */
const large = { font: brush, color: pale.title, ...outlined } as const;
const grid = '24,40,24,40';
/**
 * Counts from 1 because the number becomes part of a var, as in imgStar1; positions subtract 1 or
 * allow for it in their offset.
 */
const three = [1, 2, 3];

/** What one kind of result shows between the title and the rewards. */
const area = (name: string, y: number, width: number, height: number, ...content: SceneEntry[]) =>
  box({ var: name, y, width, height, centerX: 0, visible: false }, ...content);

/**
 * Returns the background and then the fill, to be spread into a box in that order. The props go to
 * both, which keeps them aligned, while only the fill has a var for code to resize.
 */
const bar = (name: string, width: number, props: Props = {}) => [
  image('ui/com/common/sjtj_progressbg_shuju.png', { width, height: 16, sizeGrid: '0,15,0,15', ...props }),
  image('ui/com/common/sjtj_progress_jiaxue.png', { var: name, width, height: 16, sizeGrid: '0,15,0,15', ...props }),
];

// Two players

const player = (name: string, x: number, y = 4, scale = 0.56) =>
  box({ var: name, runtime: 'module/comp/role/RoleHead', x, y, width: 160, height: 160, scaleX: scale, scaleY: scale });

/** Tells who has won; code puts it on his side. */
const stamp = (name: string, word: string, x: number, color: 'lv' | 'hong') =>
  box(
    { var: name, x, y: 4, width: 62, height: 62 },
    image(`ui/com/combatEnd/c_frame_s${color === 'lv' ? 'l' : 'b'}${color}di.png`, { width: 62, height: 62 }),
    label(word, { centerX: 0, centerY: 0, fontSize: 36, font: brush, color: '#fff3d6' }),
  );

/**
 * The text shrinks to fit 130, so a long name stays clear of the stamps. Props come last, so the
 * mirrored side can change the alignment.
 */
const line = (name: string, x: number, y: number, props: Props<Label> = {}) =>
  label('', { var: name, x, y, width: 130, height: 28, fontSize: 20, color: pale.text, fit: true, ...props });

/** The opponent's side is the player's in a mirror. */
const right = { align: 'right' } as const;

/**
 * Two grounds of 308 with a gap of 4 make up the 620 of the area. Inside this function, right is a
 * var name and hides the alignment constant of the same name.
 */
const grounds = (left: string, right: string, height = 98) => [
  image('ui/com/combatEnd/img_bg.png', { var: left, width: 308, height, sizeGrid: grid }),
  image('ui/com/combatEnd/img_bg.png', { var: right, x: 312, width: 308, height, sizeGrid: grid }),
];

/** Points or a rank, and how they have changed; code lines them up. */
const value = (caption: string, now: string, arrow: string, change: string, x: number) => [
  label('', { var: caption, x, y: 66, width: 54, height: 28, fit: true, fontSize: 20, color: pale.faint }),
  ...inOnePlace(
    upTo('88888', label('', { var: now, x: x + 58, y: 66, fontSize: 20, color: pale.title })),
    image('', { var: arrow, x: x + 122, y: 66, width: 22, height: 22 }),
    upTo('88', label('', { var: change, x: x + 146, y: 66, fontSize: 20, color: pale.text })),
  ),
];

/**
 * The text lines mirror each other: the left ones start at 102 and the right ones end at 388 + 130
 * = 518, which is 102 from the edge at 620. Both stamps are present from the start, at the inner
 * side of their player.
 */
const duel = area(
  'spBattle',
  58,
  620,
  98,
  ...grounds('imgLdi', 'imgRdi'),
  player('roleHeadL', 8),
  player('roleHeadR', 522),
  line('txtName1', 102, 8),
  line('txtZhanli1', 102, 36),
  line('txtName2', 388, 8, right),
  line('txtZhanli2', 388, 36, right),
  stamp('iconWin', '胜', 236, 'lv'),
  stamp('iconLoss', '败', 321, 'hong'),
  ...value('txtJF1', 'txtJFL', 'scoreBgL', 'txtJFBL', 102),
  ...value('txtJF2', 'txtJFR', 'scoreBgR', 'txtJFBR', 350),
);

/**
 * Starts below the end of the duel at 58 + 98 = 156, so both can be shown together. Five boxes at
 * steps of 104 end at 416 + 84 = 500. The boxes and their empty mark images have neither var nor
 * name, so code can find them only by their order among the children; keep it when adding parts.
 */
const rounds = area(
  'spZhutian',
  180,
  500,
  84,
  ...[0, 1, 2, 3, 4].map((index) =>
    box(
      { x: index * 104, width: 84, height: 84 },
      image('ui/com/combatEnd/dzfs_di.png', { width: 84, height: 84, sizeGrid: grid }),
      label(String(index + 1), { centerX: 0, y: 18, fontSize: 40, stroke: 3 }),
      image('', { x: 46, y: 44, width: 40, height: 40 }),
    ),
  ),
);

/**
 * The grounds keep their default height of 98 and end there, which leaves room for the strip at
 * 118 with the stars and the record of wins.
 */
const clanDuel = area(
  'spClanBattle',
  58,
  620,
  170,
  ...grounds('imgClanDiL', 'imgClanDiR'),
  player('cbHead1', 8),
  player('cbHead2', 522),
  line('txtCBName1', 102, 22),
  line('txtCBZhanLi1', 102, 56),
  line('txtCBName2', 388, 22, right),
  line('txtCBZhanLi2', 388, 56, right),
  stamp('iconClanWin', '胜', 236, 'lv'),
  stamp('iconClanLoss', '败', 321, 'hong'),
  frame('strip', { y: 118, width: 620, height: 46 }),
  box({ var: 'spCBStar', x: 130, y: 126, width: 160, height: 34 }),
  upTo('3胜1负', label('', { var: 'txtCBZhanJi1', x: 400, y: 128, color: pale.title })),
);

/**
 * Three marks at 0, 50 and 100, each 44 wide, fill the 144 of boxHeroWarFail exactly; a fourth
 * would need a wider box.
 */
const streak = area(
  'spHerowar',
  58,
  620,
  98,
  frame('strip', { width: 620, height: 98 }),
  player('_headLeft', 8),
  player('_headRight', 522),
  line('txtLeftName', 102, 34),
  line('txtRightName', 388, 34, right),
  box(
    { var: 'boxHeroWarFail', x: 238, y: 14, width: 144, height: 44 },
    ...three.map((number) => image('', { var: `imgResult${number}`, x: 50 * (number - 1), width: 44, height: 44 })),
  ),
  upTo('战败3次则挑战结束', label('', { var: 'txtHerowar', centerX: 0, y: 70, color: pale.title })),
);

// Teams

const score = (name: string, x: number) =>
  image('ui/com/combatEnd/c_frame_slwenzidi.png', { var: name, x, y: 8, width: 310, height: 76, sizeGrid: grid });

/**
 * Spreads the plain image and gives it children. Both boxes use the same child names, so code has
 * to look a name up inside imgTeamHeadL or imgTeamHeadR, not in the whole window.
 */
const scoreBox = (name: string, x: number): SceneEntry => ({
  ...score(name, x),
  child: [
    label('', { name: 'txtName', x: 20, y: 10, width: 270, height: 28 }),
    label('积分', { name: 'txt1', x: 20, y: 42, width: 56, fit: true, fontSize: 20 }),
    upTo('88888', label('', { name: 'txtSorce', x: 82, y: 42, fontSize: 20, color: pale.title })),
    image('', { name: 'iconSorce', x: 160, y: 40, width: 26, height: 26 }),
    upTo('888', label('', { name: 'txtAdd', x: 192, y: 42, fontSize: 20, color: pale.text })),
  ],
});

/** What lies on the ground before the lines between the teams; this scene needs fewer places than there are. */
const unused = Array.from({ length: 6 }, () => box());

/**
 * The list shows three rows of 103, 309 in all. The lines at 180 and 283 lie on the feet of the
 * first two rows, which end at 191 and 294. The order of the children matters: two score boxes,
 * the list and six empty boxes put the lines at positions 9 and 10, counted from 0, so dropping an
 * empty box would shift them.
 */
const teams = area('spTeam', -128, 680, 400, {
  ...image('ui/com/combatEnd/c_frame_slduildi.png', { var: 'imgTeamDi', width: 680, height: 400, sizeGrid: grid }),
  child: [
    scoreBox('imgTeamHeadL', 20),
    scoreBox('imgTeamHeadR', 350),
    list(
      { var: 'listTeam', x: 55, y: 88, width: 570, height: 309 },
      box({ runtime: 'module/combat/CombatEndTeamItem', width: 570, height: 103 }),
    ),
    ...unused,
    ...[0, 1].map((index) =>
      image('ui/com/combatEnd/c_line_slxian.png', { x: 130, y: 180 + 103 * index, width: 420, height: 12, alpha: 0.6 }),
    ),
  ],
});

/**
 * The number gives both var and place: imgHeart1Xm starts at 238, and imgHeart5Xm at 430 ends at
 * 470, within the ground that ends at 520.
 */
const hearts = [1, 2, 3, 4, 5];

/**
 * The side goes into every var, and the colour picks the stamp's picture: 'lv' gives
 * c_frame_sllvdi and 'hong' gives c_frame_sbhongdi. The head is 160 * 0.56, about 90, so an inset
 * of 7 centres it on its ground of 104.
 */
const cityPlayer = (side: 'Left' | 'Right', color: 'lv' | 'hong', stampX: number, textX: number, headX: number) => [
  image('ui/com/combatEnd/img_bg.png', {
    var: `img${side}HeadXm`,
    x: headX,
    y: 14,
    width: 104,
    height: 104,
    sizeGrid: grid,
  }),
  player(`head${side}Xm`, headX + 7, 21),
  upTo('[S9999]', line(`txt${side}ServerXm`, textX, 18, side === 'Right' ? right : {})),
  line(`txt${side}NameXm`, textX, 50, side === 'Right' ? right : {}),
  line(`txt${side}ZdlXm`, textX, 82, side === 'Right' ? right : {}),
  image(`ui/cn/common/c_frame_s${color === 'lv' ? 'l' : 'b'}${color}di.png`, {
    var: `img${side}WinXm`,
    x: stampX,
    y: 36,
    width: 60,
    height: 60,
  }),
];

/**
 * The sides mirror each other: the left ground starts at 6, and the right one ends at 510 + 104 =
 * 614, 6 from the edge. The texts likewise keep 118 from either edge.
 */
const city = area(
  'spXmWar',
  60,
  620,
  210,
  frame('strip', { width: 620, height: 132 }),
  ...cityPlayer('Left', 'lv', 240, 118, 6),
  ...cityPlayer('Right', 'hong', 308, 372, 510),
  image('ui/com/combatEnd/m_frame_dzjfhdi.png', {
    var: 'imgHeartBgXm',
    x: 100,
    y: 146,
    width: 420,
    height: 56,
    sizeGrid: grid,
  }),
  upTo('疲劳值:', label('', { var: 'txtHeartTitleXm', x: 136, y: 162, color: pale.title })),
  ...hearts.map((number) =>
    image('', { var: `imgHeart${number}Xm`, x: 190 + 48 * number, y: 154, width: 40, height: 40 }),
  ),
);

// Stages

const experience = area(
  'spJulingExp',
  62,
  420,
  40,
  upTo('100级', label('', { var: 'txtRoleLv', y: 6, color: pale.title })),
  ...bar('imgExp', 241, { x: 90, y: 12 }),
  upTo(
    '888/8.88万',
    label('', {
      var: 'txtRoleExp',
      x: 90,
      y: 8,
      width: 241,
      align: 'center',
      fontSize: 18,
      color: '#ffffff',
      ...outlined,
    }),
  ),
);

/**
 * One box of the gathering row. The outer var carries the number while the inner names repeat, so
 * code can fill the three boxes with the same steps. They start at 0, 214 and 428, and the last
 * ends at 632, the width of the area.
 */
const gathered = (number: number) =>
  box(
    { var: `juling${number}`, x: 214 * (number - 1), width: 204, height: 96 },
    frame('strip', { width: 204, height: 96 }),
    image('', { name: 'icon', x: 8, y: 14, width: 68, height: 68 }),
    label('', { name: 'name', x: 84, y: 8, width: 108, height: 26, fontSize: 18, color: pale.title, fit: true }),
    label('', { name: 'cnt', x: 84, y: 36, fontSize: 18, color: pale.text }),
    upTo('888/10分钟', label('', { name: 'new', x: 84, y: 62, fontSize: 18, color: '#8fc99a' })),
  );

/**
 * Begins at 112, below the end of the experience bar at 62 + 40 = 102, so the two can appear
 * together.
 */
const gathering = area(
  'spJuling',
  112,
  632,
  150,
  frame('strip', { centerX: 0, width: 320, height: 36 }),
  label('挂机收益提升', { centerX: 0, y: 5, color: pale.title }),
  box({ y: 44, width: 632, height: 96 }, ...three.map(gathered)),
);

/**
 * The stars are anchored at their middle, so scaling one leaves it in place. That is why their y
 * differs from the text's: star 1 has its centre at 18 and spans 3 to 33, while its text starts at
 * 5.
 */
const stars = area(
  'spStar',
  58,
  620,
  98,
  ...three.flatMap((number) => [
    image('ui/com/combatEnd/slsb_icon_xingxing1.png', {
      var: `imgStar${number}`,
      x: 130,
      y: 32 * number - 14,
      width: 30,
      height: 30,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
    upTo('战斗在六十秒内结束', label('', { var: `txtStar${number}`, x: 160, y: 32 * number - 27 })),
  ]),
);

/**
 * Six heads at steps of 130 make 780, which is too wide for the area; the scale of 0.68 brings the
 * row to about 530 by 99, inside 620 by 102. The script sits on heroTeam beside the heads it works
 * with.
 */
const health = area(
  'spHeadBlood',
  56,
  620,
  102,
  box(
    { var: 'heroTeam', width: 780, height: 146, scaleX: 0.68, scaleY: 0.68 },
    ...[0, 1, 2, 3, 4, 5].map((index) => healthHead({ x: 130 * index })),
    script('module/comp/head/HeroTeamBlood'),
  ),
);

/**
 * Returns a slot and its caption for one goal, to be spread. Captions are 80 wide at steps of 80,
 * so they touch without overlapping: 170, 250 and 330.
 */
const goal = (number: number) => [
  slot({ var: `gridWave${number}`, x: 97 + 80 * number, y: 92, scaleX: 0.6, scaleY: 0.6 }),
  upTo(
    '还差88波',
    label('', { var: `txtWaveGoal${number}`, x: 90 + 80 * number, y: 184, width: 80, align: 'center', fontSize: 18 }),
  ),
];

/**
 * The lower bar runs from 130 to 371, and each third of it, about 80, ends under the middle of a
 * goal, at 210, 290 and 370. Moving the goals or changing the bar's width breaks that match. It is
 * listed after the goals and so lies above them.
 */
const waves = area(
  'spQingshi',
  58,
  500,
  210,
  image('ui/com/combatEnd/slsb_line_shouhuo.png', { var: 'imgWaveLine1', centerX: 0, width: 460, height: 26 }),
  label('通关波数', { var: 'txtWaveTitle', x: 56, y: 2, fontSize: 20 }),
  upTo('88/88波', html({ var: 'htmlWaves', x: 330, y: 0, width: 120, fontSize: 20, align: 'right' })),
  ...bar('imgWaves', 396, { x: 52, y: 34 }),
  image('ui/com/combatEnd/slsb_line_shouhuo.png', { var: 'imgWaveLine2', centerX: 0, y: 60, width: 460, height: 26 }),
  upTo('通关3/6/9波可获得以下奖励', label('', { var: 'txtWaveGoals', centerX: 0, y: 62, fontSize: 20 })),
  ...three.flatMap(goal),
  ...bar('imgWaveGoals', 241, { x: 130, y: 164 }),
);

/**
 * The number fits itself into 222 by 52 and ends at 484, just before the tag at 490, however many
 * digits it has. The tag, the last-hit line and the hunt label are not hidden on their own, so
 * they appear with the area unless code hides them.
 */
const damage = area(
  'spSH',
  58,
  620,
  96,
  frame('strip', { width: 620, height: 96 }),
  label('本次伤害', { x: 100, y: 20, width: 150, fit: true, align: 'right', color: pale.text }),
  upTo(
    '8888888888',
    label('', {
      var: 'txtHsh',
      x: 262,
      y: 4,
      width: 222,
      height: 52,
      valign: 'middle',
      fit: 'whole',
      fontSize: 44,
      ...large,
    }),
  ),
  upTo('恭喜你给予九婴最后一击', label('', { var: 'txtBsh', centerX: 0, y: 60, color: pale.text })),
  box(
    { var: 'spPutMax', x: 490, y: 8, width: 120, height: 40 },
    image('ui/com/common/cm_tag_hong.png', { width: 120, height: 40 }),
    upTo('计入统计', label('', { name: 'txt', centerX: 0, centerY: 0, fontSize: 22, color: '#fff3d6', font: brush })),
  ),
  label('门派狩猎', { var: 'txtClanHunt', x: 490, y: 60, fontSize: 20, color: '#8fc99a' }),
);

// What all have

const rewards = box(
  { var: 'spReward', y: 160, width: 720, height: 172 },
  image('ui/com/combatEnd/slsb_line_shouhuo.png', { var: 'imgRewardTitle', centerX: 0, width: 420, height: 30 }),
  label('获得奖励', { var: 'txtRewardTitle', centerX: 0, y: 3 }),
  upTo('每日前2次挑战才可获得挑战奖励', html({ var: 'htmlRewardDes', y: 34, width: 720, align: 'center' })),
  slotRow('reward', 12, { y: 62, centerX: 0 }),
);

/**
 * Takes the same top as the rewards, 160, so it stands in their place when shown.
 */
const title = box(
  { var: 'spChenghao', y: 160, width: 515, height: 180, centerX: 0, visible: false },
  frame('row', { y: 132, width: 515, height: 46 }),
  html({ var: 'txtTitleAttr1', y: 140, width: 200 }),
  html({ var: 'txtTitleAttr2', x: 290, y: 140, width: 200 }),
);

/**
 * Offers three ways to grow stronger after a loss. The buttons are 170 wide with gaps of 15, from
 * 50 to 590, which leaves 50 at either side.
 */
const defeat = box(
  { var: 'spFail', y: 240, width: 640, height: 130, centerX: 0, visible: false },
  frame('strip', { centerX: 0, width: 420, height: 40 }),
  label('提升实力，再战一场', { centerX: 0, y: 7, color: pale.title }),
  button('btnCall', '招募英雄', { x: 50, y: 56, width: 170, height: 58 }, { small: true, color: 'green' }),
  button('btnHeroUp', '培养英雄', { x: 235, y: 56, width: 170, height: 58 }, { small: true, color: 'green' }),
  button('btnEquip', '锻造装备', { x: 420, y: 56, width: 170, height: 58 }, { small: true, color: 'green' }),
);

const LEFT = 147;
/**
 * The two columns are 220 apart, which limits how wide a button in the left one may be.
 */
const RIGHT = 367;

/**
 * The upper row starts hidden. In the lower row btnBackTo and btnNextCopy have the same place, so
 * only one of them should be visible; btnNextCopy has a smaller label to leave room for a
 * countdown behind its words.
 */
const buttons = box(
  { var: 'boxBottom', y: 376, width: 720, height: 174 },
  button('btnClose2', '再次挑战', { x: LEFT, visible: false }, { color: 'green' }),
  button('btnConfirm', '领取奖励', { x: RIGHT, visible: false }),
  button('btnClose', '离开', { x: LEFT, y: 90 }, { color: 'green' }),
  ...inOnePlace(
    button('btnBackTo', '返回玩法', { x: RIGHT, y: 90 }),
    upTo('下一关(10秒)', button('btnNextCopy', '下一关', { x: RIGHT, y: 90, labelSize: 27, visible: false })),
  ),
);

/** The picture is higher than any phone; its middle is that of the screen. */
export const scene = view(
  box(
    { name: 'boxScreen', width: 720, height: 1680, centerX: 0, centerY: 0 },
    image('ui/com/combatEnd/bg1.jpg', {
      var: 'bg',
      x: 360,
      y: 840,
      width: 720,
      height: 1680,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
    box(
      { var: 'boxContent', y: 920, width: 720, height: 560 },
      box(
        { var: 'spTitle', y: -16, width: 720, height: 72 },
        image('ui/com/combatEnd/slsb_frame_guan0.png', {
          var: 'imgTitle',
          centerX: 0,
          width: 414,
          height: 72,
          sizeGrid: grid,
        }),
        html({ var: 'txtTitle', centerX: 0, centerY: 0, fontSize: 32, font: brush }),
      ),
      ...inOnePlace(
        [experience, gathering],
        stars,
        health,
        waves,
        damage,
        [duel, rounds],
        clanDuel,
        streak,
        teams,
        city,
        rewards,
        title,
        defeat,
      ),
      buttons,
      tappable({
        var: 'btnOverview',
        skin: 'ui/com/combatEnd/slsb_icon_shuju2.png',
        right: 14,
        y: 468,
        width: 72,
        height: 72,
      }),
    ),
  ),
);
