/*
 * Lays out one ranking page: the first place on top with its bubble and reward button, then column
 * titles, the list and the player's own row. The list rows and boxMine both take their columns
 * from boardLine, which keeps them aligned. The page title starts empty and is set through
 * txtTitle.
 */
import { redDot } from '../../../assistants';
import { boardLine, boardTabs } from '../../../boards';
import { box, frame, ink, label, list, page, pale } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { nobody, signButton } from '../../../people';

/**
 * boxFx comes first and takes no mouse input, so effects stay behind the page and block no button.
 * The sizes given for top and for the list cell, 254 by 290 and 640 by 96, repeat those in
 * BillboardTopItem and BillboardItem and must change with them. boxMine reaches 200 above the
 * bottom, so the list stops at 208.
 */
export const scene = page(
  { title: '', titleName: 'txtTitle', back: 'btnBack' },
  box({ var: 'boxFx', width: 720, height: 1280, mouseEnabled: false }),
  signButton('btnHelp', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 644, y: 24 }),
  box({ var: 'top', runtime: 'module/billboard/BillboardTopItem', x: 233, y: 178, width: 254, height: 290 }),
  signButton('btnReward', 'ui/com/billboard/btn_jiangli.png', 84, { label: '奖励', x: 604, y: 146 }),
  redDot('redReward', { x: 668, y: 142 }),
  box(
    { var: 'boxBubble', x: 500, y: 262, width: 204, height: 116 },
    frame('row', { width: 204, height: 116 }),
    label('', { var: 'txtBubble', x: 14, y: 12, width: 176, height: 62, wordWrap: true, fit: true, fontSize: 20 }),
    label('点击修改', { x: 14, y: 84, width: 176, align: 'right', fontSize: 18, color: ink.faint }),
  ),
  label('每天22点排行榜第1可激活专属聊天气泡', {
    ...{ var: 'txtNote', x: 20, y: 330, width: 206, height: 92, wordWrap: true, fit: true },
    ...{ fontSize: 20, color: ink.text },
  }),
  frame('strip', { width: 660, height: 42, centerX: 0, y: 466 }),
  label('', { var: 'txtTitle1', x: 150, y: 474, width: 260, height: 28, fit: true, color: pale.title }),
  label('', { var: 'txtTitle2', x: 420, y: 474, width: 200, height: 28, fit: true, align: 'right', color: pale.title }),
  ...inOnePlace(
    list(
      { var: 'list', centerX: 0, width: 640, top: 514, bottom: 208, spaceY: 6, repeatX: 1 },
      box({ runtime: 'module/billboard/BillboardItem', width: 640, height: 96 }),
    ),
    nobody('你行你上', { top: 580, var: 'imgEmpty' }),
  ),
  box(
    { var: 'boxMine', centerX: 0, width: 640, height: 96, bottom: 104 },
    frame('tip', { width: 640, height: 96 }),
    ...boardLine(pale.title, '#f0d9a0'),
  ),
  boardTabs({ left: 108, right: 12, bottom: 22 }),
);
