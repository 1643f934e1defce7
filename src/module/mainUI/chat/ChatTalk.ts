import { attach } from '../../../core/Attach';
import { getBitBool } from '../../../core/bits';
import { Global } from '../../../core/Global';
import { getLang } from '../../../core/LangManager';
import { once } from '../../../core/once';
import { urlClan, urlHead } from '../../../core/Skins';
import { numberToChinese, toClockDate, txtNum } from '../../../core/text';
import { all, controlsIn, type Ui } from '../../../core/ui/controls';
import { Button } from '../../../engine/controls/Button';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/node';
import { set } from '../../../engine/set';
import { HtmlText } from '../../../engine/text/HtmlText';
import { Label } from '../../../engine/text/Label';
import { type ChatMsg, HeroSimple, type RoleBase } from '../../../net/wire/records';
import { Grids } from '../../comp/grid/Grids';
import { HeroHead } from '../../comp/head/HeroHead';
import { RoleHead } from '../../comp/role/RoleHead';
import { ChatStore } from './ChatStore';
import { actionOf } from './chatActions';
import { type CardPart, LEADING, layOutTalk, type TalkLayout } from './chatCards';
import type { Card } from './chatMarkup';

const controls = {
  head: RoleHead,
  ...all(Label, 'txtVip', 'txtName', 'txtTime', 'txtTitle'),
  txtMsg: HtmlText,
  ...all(Image, 'imgBubble', 'imgCorner0', 'imgCorner1'),
  // What the kinds of records show
  ...all(Node, 'boxHero', 'boxWish', 'boxClan', 'boxHands', 'boxTeam', 'boxReport'),
  heroHead: HeroHead,
  ...all(Label, 'txtPower', 'txtTip', 'txtTeam', 'txtCount', 'txtTeamPower'),
  ...all(Button, 'btnJoin', 'btnFriend', 'btnWish'),
  grids: Grids,
  imgBar: Image,
  txtWish: Label,
  ...all(Image, 'imgFlag', 'imgPacket', 'imgHand', 'imgRecruit', 'imgHead1', 'imgHead2'),
  ...all(Label, 'txtReport', 'txtMark1', 'txtMark2', 'txtSide1', 'txtSide2', 'txtLv1', 'txtLv2'),
};

const parts = [
  'boxHero',
  'boxClan',
  'imgPacket',
  'boxHands',
  'boxTeam',
  'btnFriend',
  'boxReport',
  'imgRecruit',
] as const;

const WITHOUT_VIP = 3;
const JUST_NOW = 60;
/** However long a name is, it stays in the row. */
const NAME_WIDTH = 290;
const OWN_VIP_END = 416;
const BUBBLE_IDS = { from: 16501, to: 16508 };
const HANDS = ['bu', 'jiandao', 'shitou'];

const won = { text: '胜', color: '#f7dc80', stroke: 4, strokeColor: '#844338' };
const lost = { text: '败', color: '#e9e7dd', stroke: 4, strokeColor: '#4e6579' };

/** When something was said. */
export function sentAt(seconds: number) {
  return Date.now() / 1000 - seconds < JUST_NOW ? getLang('刚刚') : toClockDate(seconds, 2);
}

type Filler = (ui: Ui<typeof controls>, card: Card, isOwn: boolean) => void;

/** Fills the part that a kind of record shows. */
const fillers: { [Part in CardPart]?: Filler } = {
  boxHero({ heroHead, txtPower }, { heroID, icon, color, star, lv, camp, zhandouli }) {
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
  boxClan({ imgFlag, btnJoin }, { unionBannerID }, isOwn) {
    imgFlag.skin = urlClan(Number(unionBannerID));
    btnJoin.visible = !isOwn;
  },
  imgPacket({ imgPacket }, { redBagType }) {
    imgPacket.skin = `ui/com/chat/h_icon_hb${Number(redBagType) === 1 ? 'xy' : 'jp'}.png`;
  },
  boxHands({ imgHand, txtTip }, { choose, tip }) {
    imgHand.skin = `ui/com/chat/icon_${HANDS[Number(choose)] ?? HANDS[0]}.png`;
    txtTip.text = String(tip ?? '');
  },
  boxTeam({ txtTeam, txtCount, txtTeamPower }, { teamName, cnt, maxCnt, joinZdl }) {
    txtTeam.text = String(teamName ?? '');
    txtCount.text = `${Number(cnt)}/${Number(maxCnt)}`;
    txtTeamPower.text = txtNum(Number(joinZdl));
  },
  btnFriend({ btnFriend }, _card, isOwn) {
    btnFriend.visible = !isOwn;
  },
  boxReport(ui, card) {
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
      set(name, { text: String(who ?? ''), y: isTeam ? 68 : 107 });
      set(head, { visible: !isTeam, skin: isTeam ? '' : urlHead(Number(card[6 + side])) });
      set(lv, { visible: !isTeam, text: String(card[4 + side] ?? '') });
    });
  },
};

/** What one player has said, with his head beside it: on the left for others, on the right for the player's own. */
export class ChatTalk {
  readonly ui: Ui<typeof controls>;

  constructor(
    private readonly box: Node,
    private readonly isOwn: boolean,
  ) {
    this.ui = controlsIn(box, controls);
    const { txtMsg, txtName, txtTeam, txtTip, txtTitle, txtSide1, txtSide2, btnJoin, btnFriend } = this.ui;
    set(txtMsg, { raw: true, leading: LEADING, mouseEnabled: false });
    for (const label of [txtName, txtTeam, txtTip, txtTitle, txtSide1, txtSide2]) set(label, { raw: true, fit: true });
    txtName.width = NAME_WIDTH;
    // The whole card does what they say.
    for (const button of [btnJoin, btnFriend]) button.mouseEnabled = false;
  }

  /** Shows a record and returns how high that is. */
  show(record: ChatMsg) {
    const { ui, isOwn } = this;
    const layout = layOutTalk(record, isOwn);
    const { card, part, title, text, frame, kind } = layout;
    const isWorld = record.channel === ChatStore.CHAT_PUBLIC;
    this.showSender(record.roleBaseSend, record.vipLv, record.sendTime, isWorld ? record.svrName : '');
    this.showOnly(part);
    if (part) fillers[part]?.(ui, card!, isOwn);
    set(ui.txtMsg, text);
    set(ui.txtTitle, { ...title, text: getLang(title.text) });
    this.showFrame(frame);
    ui.imgBubble.visible =
      card !== null || kind === 'plain' || !(isOwn && record.isJson === ChatStore.CHAT_JSON_TYPE_1);
    if (kind === 'plain') this.showBubble(record.roleBaseSend.chatBubble, frame);
    this.onTap(actionOf(record, card));
    return layout.height;
  }

  /** The head, and in a line VIP level, name and title. */
  showSender(role: RoleBase, vipLv: number, time: number, server?: string) {
    const { head, txtVip, txtName, txtTime } = this.ui;
    head.data = role;
    const hasVip = vipLv > 0 && !getBitBool(role.systemSet, WITHOUT_VIP);
    txtVip.text = hasVip ? `[${getLang('仙班{1}级', [numberToChinese(vipLv)])}]` : '';
    txtName.text = server === undefined ? role.name : `${server} ${role.name}`;
    txtTime.text = sentAt(time);
    if (this.isOwn) {
      txtVip.x = OWN_VIP_END - txtVip.textWidth;
      txtName.x = txtVip.x - txtName.textWidth;
    } else {
      txtName.x = txtVip.x + txtVip.textWidth;
    }
    const x = this.isOwn ? txtName.x - 72 : txtName.x + txtName.textWidth + 70;
    attach(this.box, 'title', role.chenghaoIcon && { effect: role.chenghaoIcon, scale: 0.58, x, y: txtName.y + 8 });
  }

  showFrame({ skin, x, width, height }: TalkLayout['frame']) {
    const { imgBubble, imgCorner0, imgCorner1 } = this.ui;
    set(imgBubble, { skin, x, visible: true }).setSize(width, height);
    imgCorner0.visible = false;
    imgCorner1.visible = false;
  }

  showOnly(part?: CardPart | 'boxWish') {
    for (const name of [...parts, 'boxWish'] as const) this.ui[name].visible = name === part;
  }

  /** A second tap in haste does nothing more. */
  onTap(act: (() => void) | undefined) {
    const { imgBubble } = this.ui;
    if (act) once(imgBubble, act);
    else imgBubble.onClick = undefined;
  }

  /** The bubble that the sender has chosen, with its ornaments. Those without one have the plain frame. */
  private showBubble(id: number, { x, width, height }: TalkLayout['frame']) {
    if (id < BUBBLE_IDS.from || id > BUBBLE_IDS.to) return;
    const { imgBubble, imgCorner0, imgCorner1 } = this.ui;
    const path = `res/image/com/chat/small/${id}`;
    imgBubble.skin = `${path}.png`;
    set(imgCorner0, { skin: `${path}_0.png`, visible: true, x: x - 8, y: imgBubble.y - 8 });
    set(imgCorner1, { skin: `${path}_1.png`, visible: true });
    imgCorner1.setAnchor(1).setPos(x + width + 8, imgBubble.y + height + 8);
  }
}
