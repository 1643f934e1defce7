import { redDot } from '../../../../assistants';
import { bar, box, brush, button, frame, image, label, list, page, pale } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotRow } from '../../../../items';
import { signButton } from '../../../../people';
import { sideButton } from '../../../../rewards';

const bright = { color: '#fff3d6', stroke: 3, strokeColor: '#2b211a' };
const title = (name: string, text: string) =>
  box(
    { var: name, width: 560, height: 64, centerX: 0, y: 22 },
    frame('strip', { width: 560, height: 64 }),
    label(text, { centerX: 0, y: 10, fontSize: 40, font: brush, color: pale.title }),
  );

export const scene = page(
  { back: 'btnBack' },
  image('ui/com/clanBoss/m_mpsl_bg.jpg', { var: 'imgBg', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  ...inOnePlace(title('boxTitle1', '门派试炼'), title('boxTitle2', '心魔试炼')),
  box({ var: 'boxMarker', x: 112, y: 140, width: 96, height: 100, mouseEnabled: false }),
  list(
    { var: 'listLv', x: 112, y: 134, width: 496, height: 84, spaceX: 4, repeatY: 1, direction: 'horizontal' },
    box(
      { width: 96, height: 84 },
      image('', { name: 'imgBg', width: 96, height: 84 }),
      label('', { name: 'txtLv', y: 28, width: 96, align: 'center', fontSize: 26 }),
      image('', { name: 'imgMark', x: 66, y: 52, width: 28, height: 28 }),
    ),
  ),
  label('', { var: 'txtName', centerX: 0, y: 236, width: 400, align: 'center', fontSize: 34, font: brush, ...bright }),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 800 }),
  image('ui/cn/tower/img_dacheng.png', { var: 'imgPassed', centerX: 0, y: 540, scaleX: 1.6, scaleY: 1.6 }),
  ...bar('imgHp', { x: 148, y: 836, width: 423, height: 26 }),
  upTo('99.99%', label('', { var: 'txtHp', x: 148, y: 836, width: 423, align: 'center', ...bright, fontSize: 20 })),
  frame('tip', { x: 40, y: 880, width: 640, height: 130 }),
  label('击杀奖励', { x: 78, y: 894, fontSize: 20, color: pale.title }),
  slotRow('grids', 5, { x: 200, y: 918, scaleX: 0.76, scaleY: 0.76 }),
  box(
    { var: 'boxAttempts', x: 210, y: 1024, width: 300, height: 44 },
    frame('field', { width: 240, height: 44 }),
    label('挑战次数', { x: 18, y: 10, color: pale.text }),
    label('', { var: 'txtCnt', x: 122, y: 10, width: 100, color: pale.title }),
    signButton('btnAdd', 'ui/com/common/cm_btn_jia.png', 44, { x: 246 }),
  ),
  button('btnQuick', '快速挑战', { x: 130, y: 1080 }, { color: 'green' }),
  button('btnFight', '挑战', { x: 384, y: 1080 }),
  redDot('redFight', { x: 566, y: 1074 }),
  sideButton('btnReward', '击杀奖励', 'ui/com/clanBoss/btn_jiangli.png', { x: 20, y: 240 }, 'redReward'),
  sideButton('btnRank', '排行', 'ui/com/clanBoss/btn_paihang.png', { x: 20, y: 350 }),
  sideButton('btnRule', '规则', 'ui/com/qingshi/btn_guize.png', { x: 632, y: 240 }),
  sideButton('btnTips', '弹幕', 'ui/com/clanBoss/btn_xiaoxi.png', { x: 632, y: 350 }),
  box({ var: 'boxTips', y: 320, width: 720, height: 360, mouseEnabled: false }),
);
