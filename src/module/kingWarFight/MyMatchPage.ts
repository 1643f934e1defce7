import { attach } from '../../core/Attach';
import { getLang } from '../../core/LangManager';
import { panel, panels, register } from '../../core/panel';
import { CombatType } from '../../core/tables/CombatType';
import { endOfPhase } from '../../core/text';
import { SubPanel } from '../../core/ui/BasePanel';
import { all, controlsIn } from '../../core/ui/controls';
import { FloatTip } from '../../core/ui/FloatTip';
import { Button } from '../../engine/controls/Button';
import { List } from '../../engine/controls/List';
import { Node } from '../../engine/node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import { MsgSender } from '../../net/MsgSender';
import type { KingwarGodJingcaiInfo, KingwarZhuweiInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { PhaseBar } from '../comp/contest/PhaseBar';
import { RoleHead } from '../comp/role/RoleHead';
import { FightPair } from './FightPair';
import { KingWarFightHelper } from './KingWarFightHelper';

const { STATE_WAIT, STATE_PAIWEI64, STATE_END, ROUND_READY, ROUND_JINGCAI } = KingWarFightHelper;
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 126, y: -8 };

const cheerControls = { head: RoleHead, ...all(Label, 'txtName', 'txtRank', 'txtLayers', 'txtCnt'), btnCheer: Button };

const notices = {
  early: '本次巅峰赛尚未开启\n王者争霸常规赛前128名玩家将自动参与',
  ahead: '恭喜您晋级本轮比赛\n届时将为您匹配对手，请稍后...',
  out: '您未能晋级本轮比赛\n可前往参与助威和竞猜玩法，赢得珍贵道具奖励',
};

/** The player's own match, and whom his server cheers for. */
export class MyMatchPage extends panel(
  {
    scene: 'ui/panel/kingWarFight/MyMatchPage.scene',
    controls: {
      phase: PhaseBar,
      pair: FightPair,
      ...all(Node, 'boxNotice', 'boxCheer'),
      ...all(Label, 'txtNotice', 'txtOut'),
      list: List,
      ...all(Button, 'btnPreview', 'btnTeam', 'btnLog'),
    },
  },
  SubPanel,
) {
  private state = -1;
  private round = 0;
  private end = -1;
  private sides: readonly KingwarGodJingcaiInfo[] = [];
  private isIn = false;
  /** The stage in which the player went out; 0 for none. */
  private outAt = 0;
  private isWin = 0;
  private video: readonly [number, number] = [0, 0];

  private cheered: readonly KingwarZhuweiInfo[] = [];
  /** The list comes in parts. */
  private coming: KingwarZhuweiInfo[] = [];
  private most = 0;
  private cheeredUuid = '';

  GC_KINGWAR_GOD_MYMATCH_QUERY(
    state: number,
    leftTime: number,
    round: number,
    sides: readonly KingwarGodJingcaiInfo[],
    in32: number,
    end32: number,
    isWin: number,
    pairsIndex: number,
    pairsState: number,
  ) {
    this.state = state;
    KingWarFightHelper.state = state;
    this.round = round;
    this.end = endOfPhase(leftTime);
    this.sides = sides;
    this.isIn = in32 === 1;
    this.outAt = end32;
    this.isWin = isWin;
    this.video = [pairsState, pairsIndex];
  }

  GC_KINGWAR_ZHUWEI_QUERY(
    part: readonly KingwarZhuweiInfo[],
    isFirst: number,
    isLast: number,
    most: number,
    cheeredUuid: string,
  ) {
    this.most = most;
    this.cheeredUuid = cheeredUuid;
    this.coming = isFirst ? [...part] : [...this.coming, ...part];
    if (isLast) this.cheered = this.coming;
    return isLast === 1;
  }

  override onReconnect() {
    this.ask();
  }

  protected override init() {
    const { btnPreview, btnTeam, btnLog, list } = this.ui;
    btnPreview.onClick = () => panels.BuzhenDetailPanel.teamDetailData(this.sides);
    btnTeam.onClick = () => CombatManager.ready(CombatType.COMBAT_TYPE28, '', 1);
    btnLog.onClick = () => MsgSender.CG_KINGWAR_ZHUWEI_RECORD();
    list.renderHandler = (row, _index, info: KingwarZhuweiInfo) => this.drawCheered(row, info);
  }

  protected override onShow() {
    this.state = -1;
    this.cheered = [];
    this.ask();
  }

  protected override draw() {
    const { ui, state, round, sides, isIn, outAt } = this;
    const isKnown = state >= 0;
    const isFight = isKnown && state !== STATE_WAIT && isIn && sides.length > 0;
    for (const part of [ui.phase, ui.boxNotice]) part.visible = isKnown;
    ui.pair.visible = isFight;
    ui.boxNotice.visible = isKnown && !isFight;
    ui.boxCheer.visible = this.cheered.length > 0;
    ui.list.array = this.cheered;
    ui.btnPreview.visible = isFight;
    ui.btnTeam.visible = isKnown && isIn && (state === STATE_PAIWEI64 || round === ROUND_READY);
    ui.txtOut.text = isFight && outAt ? getLang('【您已止步{1}】', [KingWarFightHelper.getStateName(outAt)]) : '';
    if (!isKnown) return;
    ui.phase.show(this.title, this.end, { format: KingWarFightHelper.toClockHMS, onEnd: () => this.ask() });
    ui.txtNotice.text = state === STATE_WAIT ? notices.early : isIn ? notices.ahead : notices.out;
    const isOver = outAt > 0 || round === ROUND_JINGCAI;
    ui.pair.show({
      sides,
      loser: state === STATE_END ? (this.isWin === 1 ? 1 : 0) : undefined,
      isVersus: !outAt && round === ROUND_READY,
      video: isOver ? this.video : undefined,
    });
  }

  private get title() {
    const { state, round, isIn, sides } = this;
    if (state === STATE_WAIT) return getLang('距离开始');
    if (isIn && !sides.length) return KingWarFightHelper.getStateName(state);
    return KingWarFightHelper.getTitleName(state, round);
  }

  private drawCheered(row: Node, { role, rank, cnt, totalCnt }: KingwarZhuweiInfo) {
    const { head, txtName, txtRank, txtLayers, txtCnt, btnCheer } = controlsIn(row, cheerControls);
    head.queryType = KingWarFightHelper.QUERY;
    head.data = role;
    set(txtName, { raw: true, fit: true, text: role.name });
    txtRank.text = String(rank);
    txtLayers.text = `${Math.min(cnt, this.most)}/${this.most}`;
    txtCnt.text = `x${totalCnt}`;
    btnCheer.gray = this.cheeredUuid === role.uuid;
    attach(btnCheer, 'red', !this.cheeredUuid && RED);
    btnCheer.onClick = () => {
      if (this.cheeredUuid) FloatTip.add('今天已助威');
      else panels.KingWarFightZhuweiDialog.askFor(role.uuid);
    };
  }

  /** The list of those who are cheered for comes along. */
  ask() {
    MsgSender.CG_KINGWAR_GOD_MYMATCH_QUERY();
  }
}

register({ MyMatchPage });

declare module '../../core/panel' {
  interface Panels {
    MyMatchPage: MyMatchPage;
  }
}
