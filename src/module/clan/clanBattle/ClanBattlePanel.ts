import { attach } from '../../../core/Attach';
import { addEff } from '../../../core/actor/effects';
import { getBitBool } from '../../../core/bits';
import { countDown } from '../../../core/Countdown';
import { urlClan } from '../../../core/Skins';
import { all, controlsIn, getLang, panel, panels, register, rows } from '../../../core/screen';
import { ShopId } from '../../../core/tables/ShopId';
import { font, toClockHMS2, txtNum } from '../../../core/text';
import { RoleData } from '../../../data/RoleData';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import type { UnionWarTargetInfo, UnionWarTargetRole } from '../../../net/wire/records';
import { PanelLinks } from '../../comp/PanelLinks';
import { byPower, FIGHTING, OVER, recommended, viewOf } from './battleRules';
import { drawWarClan, warClanControls } from './drawWarClan';
import { drawWarMember, POINT_GONE, urlPoint, warMemberControls } from './drawWarMember';

const RULES = 232;
const LOST_POINT = 602013;
const POINT_MS = 200;
const SCROLL_MS = 300;

/** The war between two clans: who has drawn whom, who can be challenged, and how it stands. The server tells it in any order. */
export class ClanBattlePanel extends panel({
  scene: 'ui/panel/clan/clanBattle/ClanBattlePanel.scene',
  res: ['ui/com/clanBattle.atlas', 'ui/com/clan.atlas', 'ui/cn/clan.atlas'],
  name: 'clanBattlePanel',
  full: true,
  loading: true,
  controls: {
    ...all(Node, 'boxInfo', 'boxState', 'boxNote', 'boxLists', 'redBox', 'redGoals'),
    ...all(warClanControls, 'boxLeft', 'boxRight'),
    ...all(HtmlText, 'txtState', 'txtNote', 'txtAttempts'),
    ...all(Label, 'txtPower', 'txtTime', 'txtOwnName', 'txtOtherName', 'txtOwnStar', 'txtOtherStar'),
    ...all(Image, 'imgOwnFlag', 'imgOtherFlag'),
    ...all(rows(warMemberControls), 'listOwn', 'listOther'),
    ...all(Button, 'btnFight', 'btnMatch', 'btnBox', 'btnLog', 'btnGoals', 'btnShop', 'btnRank', 'btnRule'),
    ...all(Button, 'btnHome', 'btnBack'),
  },
}) {
  private war = { state: 0, subState: 0, members: 0, needed: 0 };
  private own: UnionWarTargetInfo | undefined;
  private other: UnionWarTargetInfo | undefined;
  private ownMembers: readonly UnionWarTargetRole[] = [];
  private otherMembers: readonly UnionWarTargetRole[] = [];
  private endTime = -1;
  private attempts = { left: 0, most: 0 };
  private reds = 0;
  /** The player looks at whom he can challenge. */
  private isChoosing = false;
  /** Points that the last fight has taken, to be shown once the page is seen. */
  private loss: { uuid: string; from: number; to: number } | undefined;

  GC_UNION_WAR_STATE(state: number, subState: number, members: number, needed: number) {
    this.war = { state, subState, members, needed };
  }

  GC_UNION_WAR_QUERY(
    own: UnionWarTargetInfo,
    other: UnionWarTargetInfo,
    leftTime: number,
    ...[left, most]: [left: number, most: number, ...unused: unknown[]]
  ) {
    this.own = own;
    this.other = other;
    this.ownMembers = byPower(own.list);
    this.otherMembers = byPower(other.list);
    this.endTime = Date.now() + leftTime * 1000;
    this.attempts = { left, most };
  }

  GC_UNION_WAR_DOT(reds: number) {
    this.reds = reds;
  }

  GC_UNION_WAR_FIGHT_END(...fields: Messages['GC_UNION_WAR_FIGHT_END']) {
    const [, clanStar, uuid, to, left] = fields;
    const member = this.otherMembers.find(({ roleBase }) => roleBase.uuid === uuid);
    if (member) {
      this.loss = { uuid, from: member.star, to };
      member.star = to;
    }
    if (this.other) this.other.star = clanStar;
    this.attempts.left = left;
  }

  protected override init() {
    const { ui } = this;
    attach(ui.btnFight, 'glow', { effect: 602012, above: 0 });
    ui.listOwn.renderHandler = (row, index, member: UnionWarTargetRole) => drawWarMember(row, member, index);
    ui.listOther.renderHandler = (row, index, member: UnionWarTargetRole) => {
      drawWarMember(row, member, index, index === this.recommended);
      row.onClick = () => this.challenge(member);
    };
    PanelLinks.bind(ui, {
      btnFight: () => this.choose(),
      btnMatch: () => MsgSender.CG_UNION_WAR_MATCH(),
      btnBox: () => MsgSender.CG_UNION_WAR_BOX(),
      btnLog: () => MsgSender.CG_UNION_WAR_ATKLOG(),
      btnGoals: () => panels.CBChengJiuPanel.open(),
      btnShop: PanelLinks.toShop(ShopId.TYPE_CLAN),
      btnRank: () => MsgSender.CG_UNION_WAR_RANK(),
      btnRule: PanelLinks.toRules(RULES),
      btnHome: PanelLinks.toHome(),
      btnBack: () => this.goBack(),
    });
  }

  protected override draw() {
    const { ui, war, own, other, attempts } = this;
    const view = viewOf(war);
    const isFight = Boolean(view.canFight && own && other);
    const isChoosing = this.isChoosing && isFight;
    ui.txtPower.text = txtNum(RoleData.data?.zhandouli ?? 0);
    ui.redGoals.visible = getBitBool(this.reds, 1);
    ui.redBox.visible = getBitBool(this.reds, 2);
    ui.boxInfo.visible = !isChoosing;
    ui.boxLists.visible = isChoosing;
    ui.boxState.visible = view.text !== undefined;
    ui.txtState.html = view.text ?? '';
    ui.boxNote.visible = view.note !== undefined;
    ui.txtNote.html = view.note ?? '';
    ui.btnMatch.visible = Boolean(view.hasMatches) && !isChoosing && (isFight || !view.canFight);
    ui.btnFight.visible = isFight && !isChoosing;
    const [left, right] = view.hasClans ? [own, other] : [];
    const results = war.state === OVER && own && other ? [own.star > other.star, other.star > own.star] : [];
    drawWarClan(ui.boxLeft, left, results[0]);
    drawWarClan(ui.boxRight, right, results[1]);
    const count = getLang('剩余次数：') + font(`${attempts.left}/${attempts.most}`, '#9b4e41');
    ui.txtAttempts.html = isFight ? count : '';
    const text = isFight && !isChoosing ? '挑战剩余时间：' : undefined;
    countDown(ui.txtTime, isFight ? this.endTime : -1, { text, format: toClockHMS2 });
    if (isChoosing && own && other) this.drawLists(own, other);
    this.showLoss();
  }

  protected override onClose() {
    timers.clearAll(this);
    this.isChoosing = false;
    this.loss = undefined;
  }

  private get recommended() {
    return recommended(this.otherMembers, RoleData.data?.zhandouli ?? 0, this.attempts.left);
  }

  private drawLists(own: UnionWarTargetInfo, other: UnionWarTargetInfo) {
    const { ui } = this;
    for (const [clan, flag, name, star] of [
      [own, ui.imgOwnFlag, ui.txtOwnName, ui.txtOwnStar],
      [other, ui.imgOtherFlag, ui.txtOtherName, ui.txtOtherStar],
    ] as const) {
      flag.skin = urlClan(clan.bannerID);
      set(name, { raw: true, fit: true, text: `[${clan.svrName}]${clan.name}` });
      star.text = clan.star;
    }
    ui.listOwn.array = this.ownMembers;
    ui.listOther.array = this.otherMembers;
  }

  /** Leads from the clans to their members: the player's own row, and the one whom he can best challenge. */
  private choose() {
    const { listOwn, listOther } = this.ui;
    this.isChoosing = true;
    this.redraw();
    const own = this.ownMembers.findIndex(({ roleBase }) => roleBase.uuid === RoleData.data?.uuid);
    listOwn.tweenTo(Math.max(0, own), SCROLL_MS);
    const scroll = () => listOther.tweenTo(Math.max(0, this.recommended - 1), SCROLL_MS);
    timers.once(250, this, scroll, { key: 'scroll' });
  }

  private goBack() {
    if (!this.ui.boxLists.visible) return this.close();
    this.isChoosing = false;
    this.redraw();
  }

  private challenge({ roleBase }: UnionWarTargetRole) {
    if (this.war.state === FIGHTING) panels.ClanBattleInfoPanel.open(roleBase.uuid, this.war.state);
  }

  /** The points that are gone burst, one after the other. */
  private showLoss() {
    const { loss } = this;
    this.loss = undefined;
    if (!loss || !this.ui.boxLists.visible) return;
    const index = this.otherMembers.findIndex(({ roleBase }) => roleBase.uuid === loss.uuid);
    const cell = this.ui.listOther.cellOf(index);
    if (!cell) return;
    const { star0, star1, star2 } = controlsIn(cell, warMemberControls);
    [star0, star1, star2].slice(loss.to, loss.from).forEach((point, order) => {
      point.skin = urlPoint(true);
      const burst = () => {
        // The war may have ended meanwhile; scrolled on, the row is another's.
        if (point.destroyed || (cell.dataSource as UnionWarTargetRole).roleBase.uuid !== loss.uuid) return;
        point.skin = urlPoint(false);
        addEff(point, LOST_POINT, POINT_GONE.x, POINT_GONE.y);
      };
      timers.once(POINT_MS * (order + 1), this, burst, { key: `point ${order}` });
    });
  }
}

register({ ClanBattlePanel });
