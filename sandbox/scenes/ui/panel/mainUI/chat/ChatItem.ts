/*
 * Lays out one chat entry that holds every form it can take: type0 is a plain line with a tag,
 * type1 another player's words and type2 the player's own. The last two come from talk, mirrored
 * by isOwn, so nearly all var names occur in both and code must look them up within the type in
 * use. Inside a type, a card, button or picture adds to the words. A card reaches down to 71 + 150
 * = 221, past the part's height of 130, so an entry with a card needs more room in the list.
 */
import type { SceneEntry } from '../../../../../../src/engine/scene/format';
import { box, brush, button, html, image, ink, label, part } from '../../../../frames';
import { head } from '../../../../heroes';
import { inOnePlace } from '../../../../hints';
import { slotRow } from '../../../../items';

/** What a player says; his own words lie further left, with his head on their right. */
function talk(isOwn: boolean) {
  // All cards share one place and start hidden, so code shows the one that fits the message. The x
  // keeps them clear of the head: own cards span 2 to 411 before a head at 424, the others 99 to
  // 508 after a head at 2.
  const card = (name: string, ...content: SceneEntry[]) =>
    box({ var: name, x: isOwn ? 2 : 99, y: 71, width: 409, height: 150, visible: false }, ...content);
  const small = { fontSize: 20, color: ink.text };
  // Builds one of the two sides of a report; the number ends each var, so side 2 gives imgHead2,
  // txtLv2, txtSide2 and txtMark2.
  const side = (number: 1 | 2) => {
    // Each side is 150 wide from this x, spanning 10 to 160 and 246 to 396. The head is centred on
    // it, as 44 + 31 = 75, while the marks have places of their own between the two heads.
    const x = number === 1 ? 10 : 246;
    return [
      image('', { var: `imgHead${number}`, x: x + 44, y: 42, width: 62, height: 62 }),
      label('', { var: `txtLv${number}`, x: x + 84, y: 84, fontSize: 18, color: '#fff3d6', stroke: 3 }),
      label('', { var: `txtSide${number}`, x, y: 107, width: 150, align: 'center', ...small }),
      label('', { var: `txtMark${number}`, x: number === 1 ? 156 : 216, y: 56, fontSize: 36 }),
    ];
  };
  // txtVip and txtName start at the same x of 108, so code has to move the name along when both
  // show. An own time is aligned right and ends at 412, just before the head. The bubble, its
  // corners and txtMsg have no size here and must be laid out to suit the message. txtTitle and
  // txtMsg stand outside the group of choices, so they can show together with a card.
  return box(
    { var: isOwn ? 'type2' : 'type1', width: 520, height: 130 },
    box({ var: 'head', runtime: 'module/comp/role/RoleHead', x: isOwn ? 424 : 2, y: 4, scaleX: 0.58, scaleY: 0.58 }),
    label('', { var: 'txtVip', x: 108, y: 10, fontSize: 20, color: '#b0803c' }),
    label('', { var: 'txtName', x: 108, y: 10, fontSize: 20, color: ink.title }),
    label('', {
      var: 'txtTime',
      x: isOwn ? 212 : 108,
      y: 40,
      width: 200,
      align: isOwn ? 'right' : 'left',
      fontSize: 17,
      color: ink.faint,
    }),
    image('', { var: 'imgBubble', x: 99, y: 71, sizeGrid: '18,20,18,20' }),
    image('', { var: 'imgCorner0' }),
    image('', { var: 'imgCorner1' }),
    ...inOnePlace(
      card(
        'boxHero',
        head({ var: 'heroHead', x: 14, y: 46, scaleX: 0.64, scaleY: 0.64 }),
        label('战力', { x: 116, width: 44, fit: true, y: 82, ...small }),
        label('', { var: 'txtPower', x: 164, y: 74, fontSize: 32, color: '#b0603c' }),
      ),
      card(
        'boxWish',
        slotRow('grids', 2, { x: 14, y: 56, scaleX: 0.68, scaleY: 0.68 }),
        image('ui/com/common/sjtj_progressbg_shuju.png', { x: 206, y: 56, width: 180, height: 18 }),
        image('ui/com/common/sjtj_progress_jiaxue.png', { var: 'imgBar', x: 206, y: 56, width: 180, height: 18 }),
        label('', { var: 'txtWish', x: 206, y: 100, width: 60, ...small }),
        button('btnWish', '援助', { x: 270, y: 86, width: 116, height: 48, labelSize: 24 }, { small: true }),
      ),
      card(
        'boxClan',
        image('', { var: 'imgFlag', x: 14, y: 22, width: 64, height: 96 }),
        button('btnJoin', '加入', { x: 292, y: 106, width: 104, height: 44, labelSize: 22 }, { small: true }),
      ),
      card(
        'boxHands',
        image('', { var: 'imgHand', x: isOwn ? 168 : 16, y: 30, width: 90, height: 90 }),
        label('', { var: 'txtTip', x: isOwn ? 280 : 130, y: 14, width: 112, ...small }),
      ),
      card(
        'boxTeam',
        label('', { var: 'txtTeam', x: 24, y: 14, width: 360, font: brush, fontSize: 28, color: ink.title }),
        label('队员', { x: 24, y: 62, ...small }),
        label('', { var: 'txtCount', x: 76, y: 62, ...small }),
        label('战力', { x: 24, width: 48, fit: true, y: 94, ...small }),
        label('', { var: 'txtTeamPower', x: 76, y: 94, ...small }),
      ),
      card(
        'boxReport',
        label('', {
          var: 'txtReport',
          y: 10,
          width: 406,
          align: 'center',
          font: brush,
          fontSize: 24,
          color: ink.title,
        }),
        ...side(1),
        ...side(2),
      ),
      button(
        'btnFriend',
        '加好友',
        { x: isOwn ? 288 : 385, y: 78, width: 112, height: 44, labelSize: 22 },
        { small: true },
      ),
      image('', { var: 'imgPacket', x: isOwn ? 14 : 414, y: 80, width: 80, height: 96 }),
      image('ui/com/chat/zzddhf_img_zhaomu.png', {
        var: 'imgRecruit',
        x: isOwn ? 14 : 111,
        y: 76,
        width: 48,
        height: 44,
      }),
    ),
    label('', { var: 'txtTitle', x: isOwn ? 73 : 169, y: 80, width: 230, font: brush, fontSize: 26, color: ink.title }),
    html({ var: 'txtMsg' }),
  );
}

/**
 * The three types start at the same corner, so code has to keep two of them hidden. Only type0 has
 * txtLabel and txtLine; the tag's text is fitted into 50 by 30 and the line starts to its right at
 * 82.
 */
export const scene = part(
  520,
  130,
  ...inOnePlace(
    box(
      { var: 'type0', width: 520, height: 80 },
      image('ui/com/chat/lt_frame_wz.png', { x: 8, y: 8, width: 62, height: 30 }),
      label('', {
        var: 'txtLabel',
        x: 14,
        y: 8,
        width: 50,
        height: 30,
        align: 'center',
        valign: 'middle',
        fit: true,
        fontSize: 20,
        color: '#fff3d6',
      }),
      html({ var: 'txtLine', x: 82, y: 10 }),
    ),
    talk(false),
    talk(true),
  ),
);
