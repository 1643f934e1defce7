import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, frame, image, label, list, pale, tappable, tickBox, view } from '../../../frames';
import { upTo } from '../../../hints';
import { sideButton } from '../../../rewards';

const sign = (name: string) => `ui/com/devil/btn_${name}.png`;

export const scene = view(
  box({ var: 'boxMap', left: 0, right: 0, top: 0, bottom: 0 }),
  frame('strip', { width: 560, height: 64, centerX: 0, y: 22 }),
  label('洪荒凶兽', { centerX: 0, y: 32, font: brush, fontSize: 40, color: pale.title }),
  box({ var: 'numAttempts', runtime: 'module/comp/item/ItemNum', width: 151, height: 39, x: 552, y: 100 }),
  label('每日0点重置', { x: 574, y: 144, fontSize: 18, color: pale.text, stroke: 3, strokeColor: '#231a2a' }),
  box(
    { var: 'boxBosses', x: 10, y: 96, width: 300, height: 306 },
    frame('tip', { width: 300, height: 306 }),
    label('荒原首领', { width: 300, y: 16, align: 'center', font: brush, fontSize: 26, color: pale.title }),
    list(
      { var: 'list', x: 5, y: 48, width: 290, height: 252, repeatX: 1 },
      box({ runtime: 'module/devil/DevilMainItem', width: 290, height: 84 }),
    ),
  ),
  element('Button', {
    ...{ var: 'btnFold', skin: 'ui/com/common/cm_btn_jiantou_zuo.png', x: 38, y: 126 },
    ...{ width: 44, height: 44, anchorX: 0.5, anchorY: 0.5 },
  }),
  sideButton('btnRule', '规则', 'ui/com/qingshi/btn_guize.png', { right: 18, y: 180 }),
  sideButton('btnLog', '击杀记录', sign('shu'), { right: 18, y: 280 }),
  sideButton('btnSkill', '妖术', sign('jineng'), { right: 30, bottom: 170 }),
  box(
    { var: 'boxCd', right: 30, bottom: 170, width: 68, height: 68, visible: false },
    image('ui/com/common/cm_select_wuping2.png', { width: 68, height: 68 }),
    upTo('88', label('', { var: 'txtCd', width: 68, y: 18, align: 'center', fontSize: 30, color: '#fff3d6' })),
  ),
  tickBox('ckbHide', '屏蔽其他玩家', {
    right: 24,
    bottom: 118,
    labelColors: pale.text,
    labelStroke: 3,
    labelStrokeColor: '#231a2a',
  }),
  box({ runtime: 'module/mainUI/chat/ChatQuickBtn', x: 110, bottom: 118 }),
  box({ var: 'miniChat', runtime: 'module/mainUI/chat/MiniChat', x: 110, bottom: 14, width: 480, height: 90 }),
  tappable({ var: 'btnBack', skin: 'ui/com/common/cm_btn_fanhui.png', width: 84, height: 84, left: 14, bottom: 14 }),
);
