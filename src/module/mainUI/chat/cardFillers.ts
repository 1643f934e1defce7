import { setBarWidth } from '../../../core/display/bar';
import { Global } from '../../../core/Global';
import { urlClan, urlHead } from '../../../core/Skins';
import { all, controlsIn, getLang, once, seeFirst } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Image, Label, type Node } from '../../../engine/ui';
import { HeroSimple, type UnionWishInfo } from '../../../net/wire/records';
import { Grids } from '../../comp/grid/Grids';
import { HeroHead } from '../../comp/head/HeroHead';
import { assistWish } from './ClanWishes';
import type { CardPart } from './chatCards';
import type { Card } from './chatMarkup';

// What a row shows beside the text. Each card takes its own controls, and so is built when a record first shows it.

const HANDS = ['bu', 'jiandao', 'shitou'];
const WISH_BAR = 180;
/** Tells the server which screen asks. */
const HERE = 0;

const won = { text: '胜', color: '#f7dc80', stroke: 4, strokeColor: '#844338' };
const lost = { text: '败', color: '#e9e7dd', stroke: 4, strokeColor: '#4e6579' };

const reportControls = {
  ...all(Label, 'txtReport', 'txtMark1', 'txtMark2', 'txtSide1', 'txtSide2', 'txtLv1', 'txtLv2'),
  ...all(Image, 'imgHead1', 'imgHead2'),
};

const heroControls = { heroHead: HeroHead, txtPower: Label };
const wishControls = { grids: Grids, imgBar: Image, txtWish: Label, btnWish: Button };
const clanControls = { imgFlag: Image, btnJoin: Button };
const handControls = { imgHand: Image, txtTip: Label };
const teamControls = all(Label, 'txtTeam', 'txtCount', 'txtTeamPower');

/** The boxes of the cards. */
export const cardBoxes = {
  boxHero: heroControls,
  boxWish: wishControls,
  boxClan: clanControls,
  boxHands: handControls,
  boxTeam: teamControls,
  boxReport: reportControls,
};

/** What players name stays what it is, and within its place. */
const named = (name: unknown) => ({ raw: true, fit: true, text: String(name ?? '') });

type Filler = (part: Node, card: Card, isOwn: boolean) => void;

export const fillers: { readonly [Part in CardPart]?: Filler } = {
  boxHero(part, { heroID, icon, color, star, lv, camp, zhandouli }) {
    const { heroHead, txtPower } = controlsIn(part, heroControls);
    const [id, ...numbers] = [heroID, icon, color, star, lv, camp].map(Number);
    heroHead.data = Object.assign(new HeroSimple(id), {
      icon: numbers[0],
      color: numbers[1],
      star: numbers[2],
      lv: numbers[3],
      camp: numbers[4],
    });
    set(txtPower, { text: txtNum(Number(zhandouli)), font: Global.font2 });
  },
  boxClan(part, { unionBannerID }, isOwn) {
    const { imgFlag, btnJoin } = controlsIn(part, clanControls);
    imgFlag.skin = urlClan(Number(unionBannerID));
    // The whole card does what it says.
    set(btnJoin, { visible: !isOwn, mouseEnabled: false });
  },
  imgPacket(part, { redBagType }) {
    const { imgPacket } = controlsIn(part, { imgPacket: Image });
    imgPacket.skin = `ui/com/chat/h_icon_hb${Number(redBagType) === 1 ? 'xy' : 'jp'}.png`;
  },
  boxHands(part, { choose, tip }) {
    const { imgHand, txtTip } = controlsIn(part, handControls);
    imgHand.skin = `ui/com/chat/icon_${HANDS[Number(choose)] ?? HANDS[0]}.png`;
    set(txtTip, named(tip));
  },
  boxTeam(part, { teamName, cnt, maxCnt, joinZdl }) {
    const { txtTeam, txtCount, txtTeamPower } = controlsIn(part, teamControls);
    set(txtTeam, named(teamName));
    txtCount.text = `${Number(cnt)}/${Number(maxCnt)}`;
    txtTeamPower.text = txtNum(Number(joinZdl));
  },
  btnFriend(part, _card, isOwn) {
    set(part, { visible: !isOwn, mouseEnabled: false });
  },
  boxReport(part, card) {
    const ui = controlsIn(part, reportControls);
    const isTeam = Boolean(card.jjcTeamType);
    ui.txtReport.text = isTeam ? '【决战武神】战报' : getLang('【{1}】战报', [String(card[1] ?? '')]);
    const sides = [
      { mark: ui.txtMark1, name: ui.txtSide1, head: ui.imgHead1, lv: ui.txtLv1, who: isTeam ? card.leftName : card[2] },
      {
        mark: ui.txtMark2,
        name: ui.txtSide2,
        head: ui.imgHead2,
        lv: ui.txtLv2,
        who: isTeam ? card.rightName : card[3],
      },
    ];
    sides.forEach(({ mark, name, head, lv, who }, side) => {
      set(mark, { font: Global.font2 }, Boolean(card.isWin) === (side === 0) ? won : lost);
      set(name, named(who), { y: isTeam ? 68 : 107 });
      set(head, { visible: !isTeam, skin: isTeam ? '' : urlHead(Number(card[6 + side])) });
      set(lv, { visible: !isTeam, text: String(card[4 + side] ?? '') });
    });
  },
};

/** What a member of the clan wishes for, how far that is, and the way to help. */
export function fillWish(part: Node, { roleBaseSend, wishItems, curCnt, maxCnt }: UnionWishInfo, isOwn: boolean) {
  const { grids, imgBar, txtWish, btnWish } = controlsIn(part, wishControls);
  grids.data = wishItems;
  setBarWidth(imgBar, (WISH_BAR * curCnt) / maxCnt);
  txtWish.text = `${curCnt}/${maxCnt}`;
  set(btnWish, { visible: !isOwn, label: '援助', disabled: curCnt >= maxCnt });
  seeFirst(btnWish, curCnt);
  once(btnWish, () => assistWish(roleBaseSend.uuid, btnWish, HERE), 'GC_UNION_WISH_DONATE');
}
