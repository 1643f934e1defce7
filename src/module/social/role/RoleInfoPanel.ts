import { attach } from '../../../core/Attach';
import { ActionName } from '../../../core/actor/ActionName';
import { copy } from '../../../core/clipboard';
import { setBarWidth } from '../../../core/display/bar';
import { Global } from '../../../core/Global';
import { all, getLang, panel, register } from '../../../core/screen';
import { RoleSystemId } from '../../../core/tables/RoleSystemId';
import { esc, font } from '../../../core/text';
import { RoleData } from '../../../data/RoleData';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { type HeroSimple, type PetFightPos, RoleBase, type RolePlayerInfo } from '../../../net/wire/records';
import { RedDots } from '../../comp/RedDots';
import { RoleHead } from '../../comp/role/RoleHead';
import { bindOwnButtons, ownButtons, showOwnButtons } from './ownButtons';
import { bindPlayerButtons, playerButtons } from './playerButtons';
import { clanOf, copiedText, noLineUp, type OwnLineUp, ownProfile, type Profile, profileOf } from './profile';
import { RoleLineUp } from './RoleLineUp';

/** Where the player was asked about, as the server repeats it. */
const GARRISON = 8;
const WITHOUT_BUTTONS = 9;

const EXP_WIDTH = 277;
/** Whoever has chosen no head. */
const PLAIN_HEAD = 100;

/** Who a player is, and who fights for him: the player himself, or anybody whose head he has tapped. */
export class RoleInfoPanel extends panel({
  scene: 'ui/panel/roleInfo/RoleInfoPanel.scene',
  res: ['ui/com/roleInfo.atlas'],
  name: 'roleInfo',
  mask: 0.6,
  full: true,
  controls: {
    head: RoleHead,
    imgExp: Image,
    txtExtra: HtmlText,
    lineUp: RoleLineUp,
    ...all(Label, 'txtName', 'txtLv', 'txtClan', 'txtServer', 'txtAccount', 'txtPower', 'txtExp', 'txtNoTitle'),
    ...all(Node, 'boxExp', 'boxTitle', 'boxOwn', 'boxPlayer', 'redHead'),
    ...ownButtons,
    ...playerButtons,
    btnBack: Button,
  },
}) {
  /** Nothing while the player looks at himself. */
  private info: RolePlayerInfo | undefined;
  private own: OwnLineUp = noLineUp;

  myHeroShow() {
    this.info = undefined;
    this.open();
  }

  playHeroShow(info: RolePlayerInfo) {
    this.info = info;
    if (!this.isOpen) return this.open();
    this.comeForward();
    this.redraw();
  }

  GC_ROLE_COMBATHERO_QUERY(
    heroes: readonly HeroSimple[],
    ranks: readonly number[],
    pets: readonly PetFightPos[],
    account: string,
    helpers: readonly HeroSimple[],
  ) {
    this.own = { heroes, ranks, pets, account, helpers };
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    for (const text of [ui.txtName, ui.txtClan, ui.txtServer, ui.txtAccount]) set(text, { raw: true, fit: true });
    set(ui.txtExtra, { width: 400, fontSize: 20, color: '#646671' });
    this.redrawOn(() => RoleData.state);
    bindOwnButtons(ui, () => copy(copiedText(this.profile, Global.isCN)));
    bindPlayerButtons(ui, () => this.info);
    ui.head.onHeadFun = () => this.info || ui.btnHead.emit('click');
    ui.btnBack.onClick = () => this.close();
    RedDots.bind(ui.redHead, () => !this.info && RoleData.checkRed(RoleSystemId.ROLE_SYS_ID_201));
  }

  protected override onShow() {
    if (!this.info) MsgSender.CG_ROLE_COMBATHERO_QUERY();
  }

  protected override draw() {
    const { ui, info, profile } = this;
    const { role, server, account } = profile;
    this.drawHead(role);
    ui.txtName.text = role.name;
    ui.txtClan.text = getLang('门派：') + clanOf(profile);
    ui.txtServer.text = getLang('区服：') + server;
    ui.txtAccount.text = account;
    ui.txtPower.text = role.zhandouli;
    ui.txtLv.text = getLang('{1}级', [role.lv]);
    ui.boxExp.visible = !info;
    if (!info) this.drawExp();
    ui.txtExtra.html = info?.type === GARRISON ? getLang('驻守疲劳：{1}', [font(esc(info.exParams), '#307b66')]) : '';
    ui.boxOwn.visible = !info;
    ui.boxPlayer.visible = info !== undefined && info.type !== WITHOUT_BUTTONS;
    ui.btnAdd.visible = info?.param === 0;
    ui.btnChat.visible = info?.param === 1;
    showOwnButtons(ui, !info);
    ui.lineUp.show(profile, info?.type ?? 0);
  }

  private get profile(): Profile {
    return this.info ? profileOf(this.info) : ownProfile(this.own);
  }

  private drawHead(role: RoleBase) {
    const { head, boxTitle, txtNoTitle } = this.ui;
    // The level is written beside it.
    head.data = set(new RoleBase(), role, { lv: 0, head: role.head || PLAIN_HEAD });
    const { chenghaoIcon: effect } = role;
    attach(boxTitle, 'title', effect && { effect, action: ActionName.ANIMATION, x: 96, y: 46, scale: 1.1 });
    txtNoTitle.visible = !effect;
  }

  private drawExp() {
    const { txtExp, imgExp } = this.ui;
    const { exp, maxExp } = RoleData;
    txtExp.text = maxExp ? `${exp}/${maxExp}` : '已满级';
    setBarWidth(imgExp, maxExp ? (exp / maxExp) * EXP_WIDTH : 1);
  }
}

register({ RoleInfoPanel });
