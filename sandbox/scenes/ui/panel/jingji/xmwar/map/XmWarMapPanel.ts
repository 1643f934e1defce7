import { element } from '../../../../../../../src/engine/scene/builder';
import { box, brush, button, frame, image, label, pale, tappable, view } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { sideButton } from '../../../../../rewards';

const outline = { stroke: 3, strokeColor: '#231a2a' };
const small = { fontSize: 18, color: pale.text };
const score = (number: number) =>
  box(
    { var: `score${number}`, x: 18, y: 44 + (number - 1) * 50, width: 170, height: 48 },
    label('', { name: 'txtName', width: 130, ...small, color: pale.title }),
    upTo('888888(128/m)', label('', { name: 'txtScore', y: 24, width: 150, ...small, fit: true })),
    upTo('12', label('', { name: 'txtCount', x: 136, width: 30, align: 'right', ...small })),
  );

export const scene = view(
  image('ui/com/common/bg_page.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  box({ var: 'boxMap', left: 0, right: 0, top: 0, bottom: 0 }),
  frame('strip', { width: 560, height: 64, centerX: 0, y: 22 }),
  label('须弥之战', { centerX: 0, y: 32, font: brush, fontSize: 40, color: pale.title }),
  upTo(
    '激战阶段：23时59分',
    label('', {
      var: 'txtPhase',
      centerX: 0,
      y: 94,
      width: 316,
      align: 'center',
      fontSize: 24,
      color: '#55a77e',
      ...outline,
    }),
  ),
  box({ var: 'num', runtime: 'module/comp/item/ItemNum', x: 500, y: 134, width: 151, height: 39 }),
  upTo(
    '23时59分',
    label('', { var: 'txtWait', x: 500, y: 178, width: 180, fontSize: 18, color: '#58c488', ...outline }),
  ),
  box(
    { var: 'boxScores', y: 140, width: 200, height: 212 },
    frame('tip', { width: 200, height: 212 }),
    label('门派得分', { x: 18, y: 16, fontSize: 18, color: pale.faint }),
    ...[1, 2, 3].map(score),
  ),
  element('Button', {
    ...{ var: 'btnArrow', skin: 'ui/com/common/cm_btn_jiantou_you.png', width: 40, height: 56, x: 200, y: 200 },
  }),
  sideButton('btnRule', '规则', 'ui/com/qingshi/btn_guize.png', { right: 18, y: 230 }),
  sideButton('btnBoard', '排行榜', 'ui/com/gcld/btn_paihang.png', { right: 18, y: 330 }),
  sideButton('btnLog', '战绩簿', 'ui/com/gcld/btn_shu.png', { right: 18, y: 430 }),
  sideButton('btnMembers', '查看成员', 'ui/com/gcld/btn_qizi.png', { right: 18, y: 530 }),
  upTo('个人贡献：1288万', label('', { var: 'txtContribution', x: 120, bottom: 40, ...outline, color: pale.title })),
  button('btnDeploy', '前往布防', { right: 18, bottom: 24 }),
  tappable({ var: 'btnBack', skin: 'ui/com/common/cm_btn_fanhui.png', width: 84, height: 84, left: 14, bottom: 14 }),
);
