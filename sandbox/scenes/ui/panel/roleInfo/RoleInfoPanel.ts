import { element } from '../../../../../src/engine/scene/builder';
import { redDot } from '../../../assistants';
import { box, brush, button, frame, html, image, ink, label, page, pale } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { roleHead, signButton } from '../../../people';

/** At the foot, beside the button that leads back. */
const foot = (place: number) => ({ x: 112 + 151 * place, y: 4 });
const small = { small: true } as const;
const bar = { width: 277, height: 18, sizeGrid: '0,15,0,15' };

const link = (name: string, text: string, y: number) =>
  element('Button', { var: name, label: text, labelSize: 20, labelColors: '#4f6c91', y, width: 180, height: 34 });

/** The figure stands between what is told on the left and on the right. */
export const scene = page(
  { back: 'btnBack' },
  box({
    ...{ var: 'lineUp', runtime: 'module/social/role/RoleLineUp' },
    ...{ centerX: 0, bottom: 100, width: 720, height: 560, scaleX: 0.92, scaleY: 0.92, mouseThrough: true },
  }),
  frame('strip', { width: 460, height: 48, centerX: 0, bottom: 534 }),
  label('', { var: 'txtLv', x: 196, bottom: 544, width: 90, height: 30, fontSize: 24, color: pale.title }),
  label('战力', { x: 306, bottom: 544, font: brush, fontSize: 26, color: pale.title }),
  upTo('3860000000', label('', { var: 'txtPower', x: 370, bottom: 544, width: 200, fontSize: 28, color: '#f0d9a0' })),
  ...inOnePlace(
    box(
      { var: 'boxExp', bottom: 505, centerX: 0, width: 277, height: 26 },
      image('ui/com/common/sjtj_progressbg_shuju.png', { y: 4, ...bar }),
      image('ui/com/common/sjtj_progress_jiaxue.png', { var: 'imgExp', y: 4, ...bar }),
      upTo(
        '100000000/100000000',
        label('', {
          ...{ var: 'txtExp', width: 277, height: 26, align: 'center', valign: 'middle' },
          ...{ fontSize: 16, color: '#fff3d6' },
        }),
      ),
    ),
    html({ var: 'txtExtra', bottom: 503, centerX: 0, width: 400, height: 28, align: 'center' }),
  ),

  frame('row', { x: 10, y: 10, width: 192, height: 322 }),
  roleHead('head', 146, { x: 33, y: 18 }),
  redDot('redHead', { x: 156, y: 22 }),
  button('btnHead', '更换', { x: 46, y: 166, width: 120 }, { ...small, color: 'green' }),
  box(
    { var: 'boxTitle', x: 10, y: 232, width: 192, height: 92 },
    label('暂无称号', { var: 'txtNoTitle', y: 32, width: 192, align: 'center', color: ink.faint }),
  ),

  frame('row', { x: 468, y: 10, width: 242, height: 186 }),
  label('', { var: 'txtName', fit: true, x: 484, y: 24, width: 166, height: 34, fontSize: 26, color: ink.title }),
  signButton('btnRename', 'ui/com/roleInfo/btn_gaiming.png', 40, { x: 658, y: 20 }),
  label('', { var: 'txtClan', fit: true, x: 484, y: 70, width: 212, height: 28 }),
  label('', { var: 'txtServer', fit: true, x: 484, y: 106, width: 212, height: 28 }),
  label('ID：', { x: 484, y: 144 }),
  label('', { var: 'txtAccount', fit: true, x: 524, y: 144, width: 130, height: 28 }),
  signButton('btnCopy', 'ui/com/roleInfo/btn_fuzhi.png', 40, { x: 658, y: 138 }),
  box(
    { var: 'boxPrivacy', x: 500, y: 204, width: 180, height: 72 },
    link('btnTerms', '用户协议', 0),
    link('btnPrivacy', '隐私政策', 38),
  ),

  ...inOnePlace(
    box(
      { var: 'boxOwn', bottom: 18, width: 720, height: 66, mouseThrough: true },
      button('btnSetting', '设置', foot(0), { ...small, color: 'green' }),
      ...inOnePlace(
        button('btnFeedback', '反馈', foot(1), { ...small, color: 'green' }),
        button('btnAccount', '帐户', foot(1), { ...small, color: 'green' }),
      ),
      button('btnQuestions', '问卷', foot(2), small),
      redDot('redQuestions', { x: 552, y: -4, visible: true }),
      button('btnLogout', '登出', foot(3), { ...small, color: 'red' }),
    ),
    box(
      { var: 'boxPlayer', bottom: 18, width: 720, height: 66, mouseThrough: true },
      ...inOnePlace(
        button('btnAdd', '添加', { x: 150, y: 4 }, small),
        button('btnChat', '私聊', { x: 150, y: 4 }, small),
      ),
      button('btnSpar', '切磋', { x: 330, y: 4 }, { ...small, color: 'green' }),
      button('btnBlock', '拉黑', { x: 510, y: 4 }, { ...small, color: 'grey' }),
    ),
  ),
);
