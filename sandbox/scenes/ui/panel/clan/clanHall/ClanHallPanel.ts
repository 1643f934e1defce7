import { element } from '../../../../../../src/engine/scene/builder';
import { banner } from '../../../../clans';
import { bar, button, frame, ink, label, list, page, tickBox } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { nobody, signButton } from '../../../../people';
import { windowTabs } from '../../../../rewards';

const row = element('Box', { runtime: 'module/clan/clanHall/ClanMemberRow', width: 632, height: 112 });
const area = { centerX: 0, width: 632, spaceY: 8, repeatX: 1 } as const;
const box = { left: 0, right: 0, top: 404, bottom: 118, mouseThrough: true, visible: false };

export const scene = page(
  { title: '门派大厅', back: 'btnBack' },
  frame('window', { x: 16, y: 98, width: 688, height: 240 }),
  frame('quietRow', { x: 46, y: 128, width: 130, height: 160 }),
  banner('imgFlag', 96, { x: 63, y: 148 }),
  label('', { var: 'txtName', x: 196, y: 134, width: 220, height: 36, fontSize: 30, color: ink.title }),
  label('', { var: 'txtLv', x: 424, y: 140, width: 76 }),
  label('', { var: 'txtLeader', x: 196, y: 180, width: 250, height: 28 }),
  label('总战力：', { x: 196, y: 216 }),
  label('', { var: 'txtPower', x: 280, y: 216, width: 160 }),
  ...bar('imgExp', { x: 196, y: 262, width: 331, height: 22 }),
  upTo(
    '12800/36000',
    label('', {
      var: 'txtExp',
      x: 196,
      y: 262,
      width: 331,
      align: 'center',
      fontSize: 18,
      color: '#fff3d6',
      stroke: 3,
      strokeColor: '#2b211a',
    }),
  ),
  signButton('btnRename', 'ui/com/clanHall/btn_gaiming.png', 60, { x: 510, y: 128 }),
  signButton('btnRank', 'ui/com/clanHall/btn_paihang.png', 60, { x: 576, y: 128 }),
  signButton('btnRule', 'ui/com/common/cm_btn_wenhao.png', 60, { x: 626, y: 196 }),
  button('btnLeave', '退出', { x: 548, y: 262, width: 120, height: 52 }, { small: true, color: 'grey' }),
  windowTabs('tab', ['信息', '日志', '申请'], { x: 30, y: 344, width: 176 }),
  frame('window', { left: 0, right: 0, top: 392, bottom: 108 }),
  ...inOnePlace(
    element(
      'Box',
      { var: 'boxMembers', ...box },
      label('', { var: 'txtCount', x: 56, y: 24, color: ink.title }),
      label('今日/历史贡献', { x: 330, y: 24, width: 150, align: 'center', fontSize: 20, color: ink.faint }),
      list({ var: 'listMembers', ...area, top: 58, bottom: 34 }, row),
    ),
    element('Box', { var: 'boxLog', ...box, left: 50, right: 50, top: 428, bottom: 150 }),
    element(
      'Box',
      { var: 'boxApply', ...box },
      label('', { var: 'txtCount2', x: 56, y: 24, color: ink.title }),
      label('加入等级：', { x: 380, y: 24 }),
      label('', { var: 'txtNeed', x: 486, y: 24 }),
      signButton('btnSet', 'ui/com/common/cm_btn_shezhi.png', 52, { x: 606, y: 12 }),
      label('加入门派：', { x: 56, y: 74 }),
      tickBox('ckbFree', '无需申请', { x: 180, y: 66 }),
      tickBox('ckbAsk', '需要申请', { x: 400, y: 66 }),
      ...inOnePlace(list({ var: 'listApply', ...area, top: 118, bottom: 34 }, row), nobody('暂无申请', { top: 280 })),
    ),
  ),
  ...inOnePlace(
    element(
      'Box',
      { var: 'boxManage', left: 0, right: 0, top: 0, bottom: 0, visible: false },
      element(
        'Box',
        { var: 'boxMenu', x: 470, y: 500, width: 220, height: 222 },
        frame('tip', { left: 0, right: 0, top: 0, bottom: 0 }),
        button('btnLeader', '转让掌门', { x: 25, y: 10, width: 170 }, { small: true }),
        button('btnElder', '任命长老', { x: 25, y: 81, width: 170 }, { small: true, color: 'green' }),
        button('btnExpel', '逐出门派', { x: 25, y: 152, width: 170 }, { small: true, color: 'red' }),
      ),
    ),
  ),
);
