import { countDown } from '../../../core/Countdown';
import { all, controlsIn, getLang, panel, register, rows } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { endOfPhase } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { tween, tweens } from '../../../engine/tweens';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type {
  SanjietopBoardEntry,
  SanjietopMymatchInfo,
  SanjietopRecordInfo,
  SanjietopState,
  SanjietopStateInfo,
  SanjietopTeamInfo,
} from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { showPlayer } from '../../combat/end/duels';
import { DuelRow } from '../../comp/contest/DuelRow';
import { PetRow } from '../../comp/contest/PetRow';
import { HeroTeam } from '../../comp/head/HeroTeam';
import { RankRow } from '../../comp/rank/RankRow';
import { RoleHead } from '../../comp/role/RoleHead';
import { fightDuel } from './duels';
import { BATTLE, campIcon, roundNames, timeText, zoneFrame, zoneOf } from './zones';

const STAMP_MS = 300;

const fighter = { head: RoleHead, team: HeroTeam, pets: PetRow, ...all(Label, 'txtRank', 'txtName', 'txtPower') };

const rankRow = ({ rank, roleBase, jiFen }: SanjietopBoardEntry) => ({
  rank,
  role: roleBase,
  value: jiFen,
  title: '积分',
});

/** The player's own matches: at first for points, then against one opponent after the other. */
export class SanjieTopTab1_3 extends panel(
  {
    scene: 'ui/panel/jingji/sanjieTop/SanjieTopTab1_3.scene',
    controls: {
      ...all(Image, 'imgZone', 'imgCamp'),
      own: RankRow,
      ...all(Node, 'boxSelect', 'boxFights', 'boxOut', 'boxCd'),
      ...all(fighter, 'boxLeft', 'boxRight'),
      ...all(Label, 'txtZone', 'txtPhase', 'txtCd', 'txtScore', 'txtRound', 'txtStamp', 'txtDone', 'txtOut'),
      listBoard: rows(RankRow),
      listFights: rows(DuelRow),
      ...all(Button, 'btnTeam', 'btnRecord', 'btnReward'),
    },
  },
  SubPanel,
) {
  private state: SanjietopStateInfo | undefined;
  private end = -1;
  private outState: SanjietopState | null = null;
  private text = '';
  private match: SanjietopMymatchInfo | null = null;
  private camp = 0;
  private fights: readonly SanjietopRecordInfo[] = [];
  /** The part of a match that the player has been told of. */
  private toldRound = 0;

  GC_SANJIETOP_MYMATCH_QUERY(
    state: SanjietopStateInfo,
    outState: SanjietopState | null,
    text: string,
    match: SanjietopMymatchInfo | null,
    camp: number,
    fights: readonly SanjietopRecordInfo[],
  ) {
    this.state = state;
    this.end = endOfPhase(state.leftTime, 1);
    this.outState = outState;
    this.text = text;
    this.match = match;
    this.camp = camp;
    this.fights = fights;
  }

  protected override init() {
    const { btnTeam, btnRecord, btnReward, listBoard, listFights, own } = this.ui;
    btnTeam.onClick = () => CombatManager.ready(CombatType.COMBAT_TYPE62, '', 1);
    btnRecord.onClick = () => MsgSender.CG_SANJIETOP_RECORD();
    btnReward.onClick = () => MsgSender.CG_SANJIETOP_RANK_REWARD();
    own.isOwn = true;
    listBoard.renderHandler = (row: RankRow, _index, entry: SanjietopBoardEntry) => row.show(rankRow(entry));
    listFights.renderHandler = (row: DuelRow, _index, fight: SanjietopRecordInfo) => row.show(fightDuel(fight));
  }

  protected override onShow() {
    this.state = undefined;
    this.ask();
  }

  protected override onClose() {
    tweens.stop(this.ui.txtStamp);
  }

  protected override draw() {
    const { ui, state, match, outState, camp } = this;
    const isFight = state !== undefined && !match;
    ui.boxSelect.visible = match !== null && state !== undefined;
    ui.boxFights.visible = isFight;
    ui.boxOut.visible = isFight && outState !== null;
    ui.btnTeam.visible = isFight && !outState && state.round !== BATTLE;
    for (const button of [ui.btnRecord, ui.btnReward]) button.visible = ui.boxSelect.visible;
    if (!state) return;
    ui.imgZone.skin = zoneFrame(camp);
    ui.imgCamp.skin = campIcon(camp);
    ui.txtZone.text = zoneOf(camp).name + state.state.stateName;
    const phase = getLang(roundNames[state.round] ?? '');
    countDown(ui.txtPhase, this.end, { text: `${phase}：{1}`, format: timeText, onEnd: () => this.ask() });
    if (match) return this.drawSelection(match, state.round);
    ui.listFights.array = [...this.fights].reverse();
    const { stateName = '' } = outState ?? {};
    ui.txtOut.text = getLang('很遗憾，您已止步于[{3}]!', [stateName, this.text, stateName]);
  }

  /** The bouts for points, from which eight of each zone go on. */
  private drawSelection({ teamInfo, board, myRank, myScore, nowRound, maxRound }: SanjietopMymatchInfo, round: number) {
    const { ui } = this;
    const isOut = this.outState !== null;
    drawFighter(ui.boxLeft, teamInfo[0]);
    drawFighter(ui.boxRight, teamInfo[1]);
    ui.listBoard.array = board;
    ui.own.show({ ...rankRow(myRank), hasOwnBadge: true });
    ui.txtScore.text = getLang('我的战绩：{1}胜{2}负', [myScore[0] ?? 0, myScore[1] ?? 0]);
    ui.txtRound.text = getLang('第{1}/{2}轮', [nowRound, maxRound]);
    ui.txtDone.visible = isOut;
    ui.boxCd.visible = !isOut;
    countDown(ui.txtCd, this.end, { format: String });
    if (isOut) ui.txtStamp.text = '';
    else if (round !== this.toldRound) this.stamp(round);
  }

  private stamp(round: number) {
    const { txtStamp } = this.ui;
    this.toldRound = round;
    txtStamp.text = round === BATTLE ? '战斗' : '准备';
    txtStamp.setScale(0.5);
    tween(txtStamp, { scaleX: 1, scaleY: 1 }, STAMP_MS, { ease: 'backOut' });
  }

  private ask() {
    MsgSender.CG_SANJIETOP_TAB1_QUERY();
  }
}

function drawFighter(box: Node, info: SanjietopTeamInfo | undefined) {
  box.visible = info !== undefined;
  if (!info) return;
  const ui = controlsIn(box, fighter);
  showPlayer(info.roleBase, ui.head, ui.txtName, ui.txtPower);
  ui.txtRank.text = getLang('第{1}名', [info.xuanBaRank]);
  ui.team.data = info.teamList[0]?.heroList.map(({ hero }) => hero) ?? [];
  ui.pets.show(info.pets);
}

register({ SanjieTopTab1_3 });
