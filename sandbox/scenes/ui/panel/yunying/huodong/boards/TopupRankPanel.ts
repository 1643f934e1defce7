import { element } from '../../../../../../../src/engine/scene/builder';
import { boardTabs } from '../../../../../boards';
import { boardTiers, ownRank, ownTitle, ranking } from '../../../../../eventBoards';
import { box, brush, dialog, frame, image, ink, label, pale, tickBox, view } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { signButton } from '../../../../../people';

/** Texts in the sky of the landscape. */
const onPicture = { x: 44, color: ink.title } as const;
const column = { y: 424, fontSize: 20, color: pale.text } as const;

export const scene = view(
  dialog(
    { width: 660, height: 1200 },
    image('ui/com/huodong/callRank/kfkh_bg_huanlingpaihang.jpg', { x: 30, y: 30, width: 600, height: 376 }),
    upTo(
      '排行奖励',
      label('', { var: 'txtTitle', x: 40, y: 50, width: 220, font: brush, fontSize: 40, color: ink.title }),
    ),
    upTo('结算时间：23时59分', label('', { ...onPicture, var: 'txtTime', y: 108, width: 220, fontSize: 20 })),
    label('每日24：00结算，奖励邮件发送', {
      ...onPicture,
      y: 142,
      width: 154,
      wordWrap: true,
      leading: 4,
      fontSize: 18,
    }),
    box({ var: 'stand', runtime: 'module/comp/contest/PlayerStand', x: 220, y: -30, width: 220, height: 460 }),
    signButton('btnRules', 'ui/com/common/cm_btn_wenhao.png', 52, { x: 560, y: 44 }),
    frame('strip', { x: 30, y: 412, width: 600, height: 44 }),
    label('排名', { ...column, x: 96 }),
    upTo('充值额度', label('', { var: 'txtHead2', ...column, x: 180, width: 150 })),
    upTo('充值额度', label('', { var: 'txtHead3', ...column, x: 340, width: 230, align: 'right' })),
    box(
      { x: 10, width: 640, height: 1200, mouseThrough: true },
      ...inOnePlace(ranking({ y: 464, height: 460 }), boardTiers({ y: 464, height: 460 })),
      ownTitle(1006, { var: 'txtOwn' }),
      ...ownRank(1006),
    ),
    tickBox('ckbHide', '匿名上榜', { x: 470, y: 960, labelColors: ink.text }),
    boardTabs({ x: 120, y: 1112, width: 420 }),
    element('Button', {
      var: 'btnBack',
      skin: 'ui/com/common/cm_btn_fanhui.png',
      width: 72,
      height: 72,
      x: 34,
      y: 1106,
    }),
  ),
);
