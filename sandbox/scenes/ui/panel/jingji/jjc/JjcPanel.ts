/*
 * Lays out an arena page from top to bottom: three standing places, a strip with the player's
 * figures and a reward bar, a list of opponents and a row of links. Small builders make the
 * repeated parts, and the bar's boxes and labels share one position formula so that they stay in
 * line. The opponent list is held by its top and bottom, so it takes up the change when the page
 * height differs.
 */
import { bar, box, button, frame, image, ink, label, list, page, pale, row, tickBox } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { roleHead, signButton } from '../../../../people';
import { sideButton } from '../../../../rewards';

/**
 * Sets the number of slots and of labels alike. Seven is what the 590 wide box holds: the last
 * label is centred on 110 + 75 * 6 = 560 and ends at 590.
 */
const BOXES = 7;
/**
 * Drawn size of a slot. The scale SLOT / 110 brings a slot of 110 down to this, and half of it is
 * taken from the x to centre the slot on its mark.
 */
const SLOT = 58;
/** Where each box stands on the bar. */
const boxX = (index: number) => 110 + 75 * index;

/**
 * The number becomes part of both var names, so place 1 gives spRole1 and btnDian1.
 */
const place = (number: number, x: number, y: number) =>
  box(
    { var: `spRole${number}`, x, y, width: 220, height: 392 },
    signButton(`btnDian${number}`, 'ui/com/jjc/s_btn_dianzanon.png', 54, { x: 170, y: 224, label: ' ' }),
  );

/**
 * Returns a caption and its value as two nodes to spread. A pair covers 162 in width: the one at
 * 40 ends at 202, just before the next at 204.
 */
const fact = (text: string, name: string, x: number) => [
  label(text, { x, y: 576, width: 54, fit: true, fontSize: 20, color: pale.faint }),
  upTo('88888888', label('', { var: name, x: x + 58, y: 573, width: 104, fit: true, fontSize: 24, color: '#f0d9a0' })),
];

/**
 * Holds the var name, the text and the picture name. The order sets the position from left to
 * right.
 */
const links = [
  ['btn0', '积分成就', 'mubiao'],
  ['btn1', '排行奖励', 'jiangli'],
  ['btn2', '兑换商店', 'shop'],
  ['btn3', '战报', 'zhandou'],
  ['btn4', '防守阵容', 'zhenrong'],
] as const;

/**
 * One cell of listTeam. The name ends at 418 and the power at 422, which keeps both clear of the
 * cost picture at 428; a wider field would run under it. txtScore and txtPower are also the names
 * of the player's own figures on the page, but here they belong to the cell.
 */
const opponent = row(
  680,
  98,
  roleHead('head', 84, { x: 16, y: 7 }),
  label('', { var: 'txtName', x: 112, y: 16, width: 306, height: 30, fontSize: 24, color: ink.title, fit: true }),
  label('积分', { x: 112, y: 54, fontSize: 20, color: ink.faint }),
  upTo('12860', label('', { var: 'txtScore', x: 158, y: 54, fontSize: 20 })),
  label('战力', { x: 256, y: 54, width: 54, fit: true, fontSize: 20, color: ink.faint }),
  upTo('88888888', label('', { var: 'txtPower', x: 314, y: 54, width: 108, fit: true, fontSize: 20 })),
  image('', { var: 'imgCost', x: 428, y: 32, width: 36, height: 36 }),
  upTo('20', label('', { var: 'txtCost', x: 468, y: 38, fontSize: 22 })),
  upTo('免费挑战', button('btnFight', '挑战', { x: 510, y: 20 }, { small: true })),
);

/**
 * The three places do not overlap: they cover 16 to 236, 250 to 470 and 484 to 704, with the first
 * raised by 36. The ticket line fits between the strip, which ends at 560 + 172 = 732, and the
 * list at 788. Links step by 110 from 168, so the fifth stands at 608, and the first link alone is
 * given 'imgRed'.
 */
export const scene = page(
  { title: '竞技场', back: 'btnClose', ground: 'ui/com/jjc/bg_jjc.jpg' },
  signButton('btnTip', 'ui/com/common/c_btn_wenhao.png', 56, { x: 646, y: 26 }),
  signButton('btnBang', 'ui/com/common/c_btn_paihang.png', 56, { x: 582, y: 26 }),
  label('赛季剩余', { x: 20, y: 30, fontSize: 18, color: pale.title, stroke: 3 }),
  label('', { var: 'txtSeason', x: 20, y: 56, width: 120, fontSize: 20, color: '#f0d9a0', stroke: 3 }),
  ...inOnePlace(place(2, 16, 156), place(1, 250, 120), place(3, 484, 156)),
  frame('tip', { x: 16, y: 560, width: 688, height: 172 }),
  ...fact('排名', 'txtRank', 40),
  ...fact('战力', 'txtPower', 204),
  ...fact('积分', 'txtScore', 372),
  tickBox('ckbSkip', '跳过战斗', { x: 548, y: 572, labelColors: pale.text }),
  label('挑战次数', { x: 40, y: 636, fontSize: 20, color: pale.faint }),
  label('', { var: 'txtFights', x: 40, y: 662, width: 80, fontSize: 26, color: pale.title }),
  box(
    { x: 100, y: 616, width: 590, height: 104 },
    ...bar('imgBar', { y: 66, width: 570 }),
    box(
      { var: 'grids', width: 590, height: 60 },
      ...Array.from({ length: BOXES }, (_, index) =>
        slot({ x: boxX(index) - SLOT / 2, y: 2, scaleX: SLOT / 110, scaleY: SLOT / 110 }),
      ),
    ),
    box(
      { var: 'labels', y: 82, width: 590, height: 20 },
      ...Array.from({ length: BOXES }, (_, index) =>
        upTo('100', label('', { x: boxX(index) - 30, width: 60, align: 'center', fontSize: 18, color: pale.text })),
      ),
    ),
  ),
  list({ var: 'listTeam', x: 20, width: 680, top: 788, bottom: 138, spaceY: 6 }, opponent),
  image('', { var: 'imgTicket', x: 28, y: 742, width: 38, height: 38 }),
  upTo('1.28万', label('', { var: 'txtTickets', x: 72, y: 748, width: 80, color: pale.title, stroke: 3 })),
  signButton('btnDIAdd', 'ui/com/common/cm_btn_jia.png', 38, { x: 156, y: 742 }),
  button('btnDIChange', '换一批', { x: 548, y: 732 }, { small: true, color: 'green' }),
  ...links.map(([name, text, picture], index) =>
    sideButton(
      name,
      text,
      `ui/com/jjc/btn_${picture}.png`,
      { x: 168 + 110 * index, bottom: 42 },
      index ? '' : 'imgRed',
    ),
  ),
);
