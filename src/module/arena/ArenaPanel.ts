import { countDown } from '../../core/Countdown';
import { Area, all, getLang, hold, once, panel, panels, register } from '../../core/screen';
import { BillboardType } from '../../core/tables/BillboardType';
import { CombatType } from '../../core/tables/CombatType';
import { PanelId } from '../../core/tables/PanelId';
import { ShopId } from '../../core/tables/ShopId';
import { getStamp2 } from '../../core/text';
import { FloatTip } from '../../core/ui/FloatTip';
import { Button, CheckBox, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { JjcLadderInfo, type JjcLadderRole } from '../../net/wire/records';
import { challenge } from '../comp/contest/challenge';
import { showSkip } from '../comp/contest/showSkip';
import { PanelLinks } from '../comp/PanelLinks';
import { ArenaRankItem } from './ArenaRankItem';

const { COMBAT_TYPE41 } = CombatType;
const DEFENCE = 1;
const YES_NO = 2;
const RULES = 714;
/** Tells the server where a player was tapped. */
const QUERY_TYPE = 7;
/** The smaller figures stand one above the other. */
const OPPONENT_SCALE = 0.42;

/** The ladder: five opponents, each above the one before, and on another page the first three. */
export class ArenaPanel extends panel({
  scene: 'ui/panel/arena/ArenaPanel.scene',
  res: ['ui/com/arena.atlas', 'ui/cn/arena.atlas'],
  name: 'arenaPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    spTop: Area,
    ...all(Node, 'spTarget'),
    ...all(Area, 'spRight', 'spLeft'),
    ...all(ArenaRankItem, 'itemTarget1', 'itemTarget2', 'itemTarget3', 'itemTarget4', 'itemTarget5'),
    ...all(Button, 'btnSweep', 'btnReward', 'btnShop', 'btnReport', 'btnFormation', 'btnRank'),
    ...all(Button, 'btnTanhao', 'btnChange', 'btnCost', 'btnClose'),
    ...all(Label, 'txtTime', 'txtMyRank', 'txtMyZhanli', 'txtCnt', 'txtBuyCnt'),
    btnSkip: CheckBox,
  },
}) {
  private info = new JjcLadderInfo();
  private endTime = -1;
  /** Other opponents can't be asked for before this moment, whether the page is open or not. */
  private freshFrom = 0;
  /** What the scene says of the time. */
  private usualTime = '';

  GC_JJC_LADDER_QUERY(info: JjcLadderInfo) {
    info.targetList.sort((one, other) => other.rank - one.rank);
    this.info = info;
    this.endTime = getStamp2(info.leftTime);
  }

  GC_JJC_LADDER_BUYCNT(leftCnt: number, leftBuyCnt: number, buyCost: number) {
    const { info } = this;
    info.leftCnt = leftCnt;
    info.leftBuyCnt = leftBuyCnt;
    info.buyCost = buyCost;
  }

  GC_JJC_LADDER_MOBAI(leftMobaiCnt: number, topList: JjcLadderRole[]) {
    this.info.leftMobaiCnt = leftMobaiCnt;
    this.info.topList = topList;
  }

  GC_JJC_LADDER_SET_QUICK(isQuick: number) {
    this.info.isQuick = isQuick;
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2223, '');
  }

  protected override init() {
    const { ui } = this;
    this.usualTime = ui.txtTime.text;
    once(ui.btnSweep, () => MsgSender.CG_JJC_LADDER_SAODANG(), 'GC_JJC_LADDER_QUERY');
    once(ui.btnChange, () => this.refreshTargets(), 'GC_JJC_LADDER_QUERY');
    once(ui.btnReport, () => MsgSender.CG_JJC_LADDER_LOGS());
    once(ui.btnCost, () => this.askToBuy(), 'GC_JJC_LADDER_BUYCNT');
    PanelLinks.bind(ui, {
      btnReward: () => panels.ArenaRewardPanel.open(),
      btnShop: PanelLinks.toShop(ShopId.TYPE_LADDER),
      btnFormation: () => panels.CombatReady.show(COMBAT_TYPE41, '', DEFENCE),
      btnRank: PanelLinks.toBoard(BillboardType.TYPE_JJCLADDER),
      btnTanhao: PanelLinks.toRules(RULES),
      btnClose: () => this.close(),
      spRight: () => this.turn(true),
      spLeft: () => this.turn(false),
    });
  }

  protected override onShow() {
    this.turn(false);
  }

  protected override draw() {
    const { ui, info, endTime } = this;
    const { itemTarget1, itemTarget2, itemTarget3, itemTarget4, itemTarget5 } = ui;
    ui.txtMyRank.text = info.myRank ? getLang('第{1}名', [info.myRank]) : getLang('未上榜');
    ui.txtMyZhanli.text = info.myZhandouli;
    ui.txtCnt.text = info.leftCnt;
    ui.txtBuyCnt.text = info.leftBuyCnt;
    ui.btnSweep.visible = info.saodang === 1;
    for (const [index, item] of [itemTarget1, itemTarget2, itemTarget3, itemTarget4, itemTarget5].entries()) {
      item.setData(info.targetList[index], info.myZhandouli, {
        scale: OPPONENT_SCALE,
        onTap: ({ uuid }) => challenge(ui.spTarget, COMBAT_TYPE41, uuid, info.isQuick === 1),
        answer: 'GC_COMBAT_READY',
      });
    }
    this.showLeaders();
    const { usualTime: over } = this;
    countDown(ui.txtTime, endTime, { text: '剩余时间：{1}', over, onEnd: () => this.onRefresh() });
    if (endTime === -1) ui.txtTime.text = over;
    showSkip(ui.btnSkip, {
      isOn: info.isQuick === 1,
      refusal: info.quickTip,
      send: (isOn) => MsgSender.CG_JJC_LADDER_SET_QUICK(Number(isOn)),
      answer: 'GC_JJC_LADDER_SET_QUICK',
    });
  }

  private showLeaders() {
    const { spTop, spRight } = this.ui;
    const { topList } = this.info;
    spTop.children.forEach((item, index) => {
      const entry = topList[index];
      const { beMobaiCnt: count = 0, isMobai = 0, rank = 0 } = entry ?? {};
      const send = () => MsgSender.CG_JJC_LADDER_MOBAI(rank);
      const like = { count, isDone: isMobai === 1, send, answer: 'GC_JJC_LADDER_MOBAI' } as const;
      if (item instanceof ArenaRankItem) item.setData(entry, Number.POSITIVE_INFINITY, { queryType: QUERY_TYPE, like });
    });
    const red = spRight.childByName('red');
    if (red) red.visible = topList.some(({ isMobai }) => !isMobai);
  }

  /** To the first three, or back to the opponents. */
  private turn(isTop: boolean) {
    const { spTarget, spTop, spLeft, spRight, btnChange } = this.ui;
    for (const part of [spTop, spLeft]) part.visible = isTop;
    for (const part of [spTarget, spRight, btnChange]) part.visible = !isTop;
  }

  private refreshTargets() {
    const left = this.freshFrom - Date.now();
    if (left > 0) return FloatTip.add(getLang('请{1}秒后再刷新', [Math.ceil(left / 1000)]));
    this.freshFrom = Date.now() + this.info.refreshCD * 1000;
    MsgSender.CG_JJC_LADDER_REFRESH();
  }

  private askToBuy() {
    const question = getLang('是否花费{1}仙玉购买云梦令', [this.info.buyCost]);
    panels.Alert.open(YES_NO, question, () => {
      MsgSender.CG_JJC_LADDER_BUYCNT();
      hold(this.ui.btnCost, 'GC_JJC_LADDER_BUYCNT');
    });
  }
}

register({ ArenaPanel });
