import { redDot } from '../../../../assistants';
import { banner } from '../../../../clans';
import { timeLine } from '../../../../days';
import { bar, box, brush, button, frame, html, image, label, page, pale, tickBox } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { signButton } from '../../../../people';
import { sideButton } from '../../../../rewards';

const side = (name: string, x: number, flagX: number, textX: number, align: 'left' | 'right') => [
  frame('strip', { x, y: 96, width: 344, height: 92 }),
  banner(`img${name}Flag`, 56, { x: x + flagX, y: 104 }),
  label('', {
    var: `txt${name}Name`,
    x: x + textX,
    y: 108,
    width: 254,
    height: 28,
    align,
    color: pale.title,
    stroke: 3,
    strokeColor: '#2b211a',
  }),
  upTo(
    '总伤害：3860.25亿',
    label('', { var: `txt${name}Hurt`, x: x + textX, y: 146, width: 254, align, fontSize: 20, color: pale.text }),
  ),
  image('', { var: `img${name}Result`, x: x + flagX - 6, y: 190, width: 70, height: 70 }),
  label('', { var: `txt${name}Result`, x: x + flagX - 6, y: 200, width: 70, align: 'center', fontSize: 40, stroke: 4 }),
];

export const scene = page(
  { back: 'btnBack' },
  image('res/image/com/main/youli/map/hunt.jpg', { var: 'imgBg', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  frame('strip', { width: 560, height: 64, centerX: 0, y: 22 }),
  label('盘丝竞猎', { centerX: 0, y: 32, font: brush, fontSize: 40, color: pale.title }),
  ...side('Own', 12, 14, 78, 'left'),
  ...side('Other', 364, 274, 12, 'right'),
  timeLine(194, '下轮开启：23时59分'),
  box({ var: 'boss', runtime: 'module/comp/role/FigureView', x: 362, y: 663, scaleX: 0.6, scaleY: 0.6 }),
  box({ var: 'boxFigures', width: 720, height: 1280, mouseEnabled: false }),
  box({ var: 'boxTips', width: 720, height: 590, y: 690, mouseEnabled: false }),
  label('今日更换过门派，挑战伤害将不计入门派总伤害', {
    ...{ var: 'txtNew', centerX: 0, y: 242, fontSize: 20, color: '#ffd0b0', stroke: 3, strokeColor: '#2b211a' },
  }),
  signButton('btnWeak', 'ui/com/clanHunt/btn_jineng.png', 76, { x: 16, y: 290, label: '破绽' }),
  sideButton('btnMembers', '成员', 'ui/com/clanHunt/btn_chengyuan.png', { x: 636, y: 282 }),
  sideButton('btnLog', '记录', 'ui/com/clanHunt/btn_jilushu.png', { x: 636, y: 386 }),
  sideButton('btnRank', '排行', 'ui/com/clanHunt/btn_paihang.png', { x: 636, y: 490 }),
  sideButton('btnRule', '规则', 'ui/com/qingshi/btn_guize.png', { x: 636, y: 594 }),
  sideButton('btnReward', '奖励', 'ui/com/clanHunt/btn_libao.png', { x: 20, y: 420 }, 'redReward'),
  ...bar('imgHurt', { x: 14, y: 520, width: 108, height: 18 }),
  upTo(
    '386亿/3860亿',
    html({
      var: 'txtHurt',
      x: 8,
      y: 542,
      width: 200,
      fontSize: 18,
      color: '#964d29',
      stroke: 4,
      strokeColor: '#f0e2b9',
    }),
  ),
  tickBox('ckbSkip', '跳过战斗', { x: 14, y: 622, labelColors: '#4a2c18' }),
  tickBox('ckbTips', '关闭弹幕', { x: 14, y: 578, labelColors: '#4a2c18' }),
  button('btnFight', '挑战', { centerX: 40, bottom: 26 }),
  redDot('redFight', { x: 476, bottom: 82 }),
  ...inOnePlace(
    box(
      { var: 'boxWeak', x: 100, y: 270, width: 500, height: 190 },
      frame('tip', { width: 500, height: 190 }),
      upTo(
        '畏火（每天随机更换破绽）',
        label('', { var: 'txtWeak', x: 36, y: 26, width: 430, fontSize: 24, color: pale.title }),
      ),
      upTo(
        '受到火焰伤害时防御降低',
        html({ var: 'txtWeakDesc', x: 36, y: 70, width: 430, height: 100, color: '#bbb8ae' }),
      ),
    ),
  ),
);
