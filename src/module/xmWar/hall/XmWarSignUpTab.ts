import { attach } from '../../../core/Attach';
import { countDown } from '../../../core/Countdown';
import { setBarWidth } from '../../../core/display/bar';
import { Area, all, controlsIn, getLang, once, panel, panels, register, several } from '../../../core/screen';
import { BillboardType } from '../../../core/tables/BillboardType';
import { CombatType } from '../../../core/tables/CombatType';
import { PanelId } from '../../../core/tables/PanelId';
import { ShopId } from '../../../core/tables/ShopId';
import { font, toDateTwo2 } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { XmwarSignInfo } from '../../../net/wire/records';
import { renew } from '../../comp/contest/renew';
import { CLAIMED, claimMarks, OPEN } from '../../comp/feature/claims';
import { Grids } from '../../comp/grid/Grids';
import { PanelLinks } from '../../comp/PanelLinks';
import { clanControls } from '../clans';
import { XmWarSignUpInfoItem } from '../XmWarSignUpInfoItem';
import { showPlace } from './clanPlace';
import { isFinal, shownRounds, TABS, trackLength, XmWarHall } from './XmWarHall';

/** How far the war is. */
const [CLOSED, SIGN_UP, DEPLOYMENT, BATTLE, SETTLEMENT] = [0, 1, 2, 3, 4];
const stages = ['未开启', '报名阶段：', '布阵阶段：', '激战阶段：', '结算阶段：'];

const [GOOD, BAD] = ['#49765f', '#984c3f'];
const [RUNNING, OVER] = ['#82c4a4', '#cb6e62'];
const MEMBER = 3;
/** Clans ranked above this are in the last round. */
const NOT_QUALIFIED = 4;
const GROUP = 3;
const MAP_RED = 8;
const LINE_UP = 1;
const ROUND_REWARDS = 0;
const NOT_SENT = { skin: 'ui/cn/xmwar/Xxmzzb_tag_weipaiqian.png', x: 96, y: -16 };

const roundParts = {
  imgMark: Image,
  ...all(Label, 'txtRound', 'txtState'),
};

/** The first page of the hall: the stage of the war and what the player's clan can do in it. */
export class XmWarSignUpTab extends panel(
  {
    scene: 'ui/panel/jingji/xmwar/XmWarSignUpTab.scene',
    res: ['ui/com/xmwar.atlas', 'ui/cn/xmwar.atlas'],
    controls: {
      ...all(Node, 'boxTrack', 'boxSignUp', 'boxStanding', 'boxGroup', 'redMap'),
      boxClan: clanControls,
      boxRounds: several(3, Area, roundParts),
      ...all(Label, 'txtStage', 'txtFinal', 'txtNote', 'txtRank', 'txtRecord', 'txtQualified', 'txtBye'),
      ...all(XmWarSignUpInfoItem, 'clan1', 'clan2', 'clan3'),
      txtNeed: HtmlText,
      imgBar: Image,
      grids: Grids,
      ...all(Button, 'btnSign', 'btnGet', 'btnServers', 'btnBoard', 'btnMap', 'btnSend', 'btnFight'),
      ...all(Button, 'btnReward', 'btnRank', 'btnShop'),
    },
  },
  SubPanel,
) {
  protected override init() {
    const { ui } = this;
    once(ui.btnSign, () => MsgSender.CG_XMWAR_HALL_SIGN());
    once(ui.btnGet, () => MsgSender.CG_XMWAR_HALL_SIGN_GET());
    once(ui.btnServers, () => MsgSender.CG_XMWAR_HALL_SVR_INDEX_QUERY());
    once(ui.btnReward, () => MsgSender.CG_XMWAR_HALL_REWARD_QUERY(1, ROUND_REWARDS));
    for (const button of [ui.btnMap, ui.btnFight]) once(button, () => MsgSender.CG_XMWAR_MAP_QUERY());
    PanelLinks.bind(ui, {
      btnBoard: () => MsgSender.CG_BILLBOARD_QUERY(BillboardType.TYPE_XMWAR_UNION, 0, 0),
      btnRank: () => MsgSender.CG_BILLBOARD_QUERY(BillboardType.TYPE_XMWAR_CONTRIBUTE, 0, 0),
      btnShop: PanelLinks.toShop(ShopId.TYPE_GCLD),
      btnSend: () => panels.CombatReady.show(CombatType.COMBAT_TYPE70, '', LINE_UP),
    });
  }

  protected override draw() {
    const { ui } = this;
    const { state, signUp, standing, group, end } = XmWarHall;
    const isLast = isFinal(state);
    const words = state.state === SIGN_UP && isLast ? '公示阶段：' : (stages[state.state] ?? '');
    const onEnd = () => renew(TABS, () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2249, ''));
    countDown(ui.txtStage, end, { format: (seconds) => getLang(words) + toDateTwo2(seconds), over: words, onEnd });
    ui.boxTrack.visible = !isLast;
    const isOver = state.state === SETTLEMENT;
    const look = { text: isOver ? '已结束' : '进行中', color: isOver ? OVER : RUNNING };
    set(ui.txtFinal, { visible: isLast }, look);
    if (!isLast) this.drawTrack(state.curRound);
    ui.boxSignUp.visible = state.state === SIGN_UP && !isLast && signUp !== null;
    ui.boxStanding.visible = state.state === SIGN_UP && isLast && standing !== null;
    ui.boxGroup.visible = state.state > SIGN_UP && group !== null;
    if (ui.boxSignUp.visible) this.drawSignUp();
    if (ui.boxStanding.visible) this.drawStanding();
    if (group && state.state !== CLOSED) this.drawGroup(group, state.state);
  }

  private drawTrack(round: number) {
    setBarWidth(this.ui.imgBar, (trackLength(round) / 873) * this.ui.imgBar.width);
    this.ui.boxRounds.children.forEach((mark, index) => {
      const shown = shownRounds(round)[index];
      const { imgMark, txtRound, txtState } = controlsIn(mark, roundParts);
      imgMark.skin = `ui/com/xmwar/Xxmzzb_icon_biaoshi${shown > round ? 2 : 0}.png`;
      imgMark.setScale(shown === round ? 1 : 0.8);
      txtRound.text = getLang('第{1}轮', [shown]);
      const isOver = shown < round;
      set(txtState, { text: shown > round ? '' : isOver ? '已结束' : '进行中', color: isOver ? OVER : RUNNING });
    });
  }

  private drawSignUp() {
    const { ui } = this;
    const { isSign, isGetReward, rewards, curCnt, needCnt, post } = XmWarHall.signUp!;
    const hasSigned = isSign === 1;
    const count = font(`${curCnt}/${needCnt}`, curCnt >= needCnt ? GOOD : BAD, 26);
    ui.txtNeed.html = getLang('门派活跃成员≥{1}人，即可报名（{2}）', [needCnt, count]);
    ui.grids.marksOf = () => claimMarks(isGetReward === 1 ? CLAIMED : OPEN);
    ui.grids.data = rewards;
    ui.btnSign.visible = !hasSigned && (post === 1 || post === 2);
    ui.btnGet.visible = hasSigned && isGetReward !== 1;
    const note = hasSigned ? '门派报名成功' : post === MEMBER ? '仅掌门、长老可报名' : '';
    set(ui.txtNote, { text: note, color: hasSigned ? GOOD : BAD });
  }

  private drawStanding() {
    const { ui } = this;
    const { union, rank, zhanJi } = XmWarHall.standing!;
    const isQualified = rank < NOT_QUALIFIED;
    showPlace(ui.boxClan, union);
    ui.txtRank.text = getLang('门派排名：') + rank;
    ui.txtRecord.text = getLang('门派战绩：') + zhanJi;
    const text = isQualified ? '恭喜，已获得决战资格' : '未获得决战资格';
    set(ui.txtQualified, { text, color: isQualified ? GOOD : BAD });
  }

  private drawGroup({ union, signCnt, rank }: XmwarSignInfo, state: number) {
    const { ui } = this;
    const isFull = signCnt.length === GROUP;
    [ui.clan1, ui.clan2, ui.clan3].forEach((row, index) => {
      row.setData(union[index], signCnt[index], isFull);
      const place = isFull && state === SETTLEMENT ? (rank[index] ?? 0) : 0;
      const medal = place > 0 && place <= GROUP && { skin: `ui/cn/xmwar/Xxmzzb_rank${place}.png`, x: 568, y: 20 };
      attach(row, 'medal', medal);
    });
    ui.txtBye.visible = !isFull;
    ui.btnMap.visible = ui.btnSend.visible = isFull && state === DEPLOYMENT;
    ui.btnFight.visible = isFull && state === BATTLE;
    ui.redMap.visible = ui.btnMap.visible && (XmWarHall.reds & MAP_RED) !== 0;
    attach(ui.btnSend, 'notSent', XmWarHall.signUp?.showTeam === 1 && NOT_SENT);
  }
}

register({ XmWarSignUpTab });
