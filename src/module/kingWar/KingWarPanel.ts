import { attach } from '../../core/Attach';
import { askOnce } from '../../core/askOnce';
import { getBitBool } from '../../core/bits';
import { countDown } from '../../core/Countdown';
import { setBarWidth } from '../../core/display/bar';
import { all, getLang, hold, once, panel, register, rows } from '../../core/screen';
import { BillboardType } from '../../core/tables/BillboardType';
import { CombatType } from '../../core/tables/CombatType';
import { HelpType } from '../../core/tables/HelpType';
import { PanelId } from '../../core/tables/PanelId';
import { ShopId } from '../../core/tables/ShopId';
import { clanOf, getStamp } from '../../core/text';
import { FloatTip } from '../../core/ui/FloatTip';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { KingBattleInfo, KingBattleTopInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { PlayerStand } from '../comp/contest/PlayerStand';
import { PanelLinks } from '../comp/PanelLinks';
import { RankRow } from '../comp/rank/RankRow';
import { BATTLE, CLOSED, divisionIcon, QUERY, standOf, stepsOf } from './kingWarRules';

/** The goods of each arena's shop. */
const shops = [ShopId.TYPE_LADDER, ShopId.TYPE_LADDER, ShopId.TYPE_SHENZUO, ShopId.TYPE_SHAHAI];

const BAR = 458;
const PODIUM = 3;
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 130, y: -8 };

const results = ['icon_cuo', 'icon_dui'];
/** What gives the buttons free that buy or fight. */
const ANSWERS = ['GC_KINGBATTLE_QUERY', 'GC_KINGBATTLE_MATCH', 'GC_KINGBATTLE_DO_SURE'] as const;

/** The season: where the player stands, and the way to his next match. */
export class KingWarPanel extends panel({
  scene: 'ui/panel/kingWar/KingWarPanel.scene',
  res: ['ui/com/kingWar.atlas', 'ui/cn/kingWar.atlas'],
  full: true,
  controls: {
    ...all(PlayerStand, 'stand1', 'stand2', 'stand3'),
    ...all(Label, 'txtTime', 'txtRank', 'txtLv', 'txtArena', 'txtScore', 'txtNext', 'txtCnt', 'txtBuyCnt'),
    ...all(Image, 'imgLv', 'imgBar', 'imgResult1', 'imgResult2', 'imgResult3'),
    ...all(Image, 'imgStep1', 'imgStep2', 'imgStep3', 'imgStep4', 'imgStep5'),
    ...all(Node, 'boxScore', 'boxPromotion'),
    list: rows(RankRow),
    ...all(Button, 'btnMatch', 'btnBuy', 'btnTeam', 'btnLog', 'btnReward', 'btnRank', 'btnShop', 'btnRule', 'btnBack'),
  },
}) {
  private info: KingBattleInfo | undefined;
  private end = -1;

  GC_KINGBATTLE_QUERY(info: KingBattleInfo) {
    this.info = info;
    this.end = getStamp(info.leftTime);
  }

  /** The server asks whether the player wants to buy the challenge that he lacks. */
  GC_KINGBATTLE_DO_SURE() {
    if (this.inStage()) this.askToBuy(this.ui.btnMatch, () => MsgSender.CG_KINGBATTLE_DO_SURE());
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1021, '');
  }

  protected override init() {
    this.ui.list.renderHandler = (row: RankRow, index, { roleBase, lvName }: KingBattleTopInfo) => {
      const { name, server } = clanOf(roleBase.name);
      row.show({ rank: index + PODIUM + 1, role: roleBase, queryType: QUERY, name, server, value: lvName });
    };
    once(this.ui.btnMatch, () => this.match(), ANSWERS);
    once(this.ui.btnBuy, () => this.buy(), ANSWERS);
    PanelLinks.bind(this.ui, {
      btnTeam: () => CombatManager.ready(CombatType.COMBAT_TYPE15, '', 1),
      btnLog: () => MsgSender.CG_KINGBATTLE_LOGS(),
      btnReward: () => MsgSender.CG_KINGBATTLE_REWARD_QUERY(1),
      btnRank: PanelLinks.toBoard(BillboardType.TYPE_KINGBATTLE),
      btnShop: () => PanelLinks.toShop(shops[this.info?.groupID ?? 0] ?? shops[0])(),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE113),
      btnBack: () => this.close(),
    });
  }

  protected override draw() {
    const { ui, info } = this;
    if (!info) return;
    const { state, rank, topList, groupName, tiliCnt, tiliLeftBuyCnt, redflag } = info;
    countDown(ui.txtTime, state === BATTLE ? this.end : -1, { text: '战斗阶段：' });
    if (state === CLOSED) ui.txtTime.text = '赛季未开启';
    ui.txtRank.text = rank ? getLang('我的排名：{1}', [rank]) : getLang('我的排名：无');
    ui.txtArena.text = groupName;
    ui.txtCnt.text = String(tiliCnt);
    ui.txtBuyCnt.text = getLang('剩余购买次数：{1}次', [tiliLeftBuyCnt]);
    attach(ui.btnReward, 'red', getBitBool(redflag, 1) && RED);
    for (const [index, stand] of [ui.stand1, ui.stand2, ui.stand3].entries()) {
      const { roleBase, lvName = '' } = topList[index] ?? {};
      const figure = { form: 'large' } as const;
      stand.show(roleBase, { place: index + 1, lines: [lvName], scale: 0.3, figure, queryType: QUERY });
    }
    ui.list.array = topList.slice(PODIUM);
    this.drawDivision(info);
  }

  private drawDivision(info: KingBattleInfo) {
    const { ui } = this;
    const { lvIcon, lvName, lvNameNext, score, maxScore, upgradeResults } = info;
    const stand = standOf(info);
    ui.imgLv.skin = divisionIcon(lvIcon);
    ui.txtLv.text = lvName;
    ui.boxScore.visible = stand !== 'promotion';
    ui.boxPromotion.visible = stand === 'promotion';
    const isTop = stand === 'top';
    ui.txtScore.text = isTop ? '' : `${score}/${maxScore}`;
    ui.txtNext.text = isTop ? getLang('已达最高段位') : getLang('下一阶：') + lvNameNext;
    setBarWidth(ui.imgBar, isTop ? BAR : (BAR * score) / maxScore);
    for (const [index, image] of [ui.imgResult1, ui.imgResult2, ui.imgResult3].entries()) {
      image.skin = `ui/com/kingWar/${results[upgradeResults[index]] ?? 'bg_duicuo'}.png`;
    }
    const steps = stepsOf(info);
    for (const [index, image] of [ui.imgStep1, ui.imgStep2, ui.imgStep3, ui.imgStep4, ui.imgStep5].entries()) {
      image.visible = steps[index] !== undefined;
      image.skin = `ui/com/kingWar/icon_jieduan${steps[index] ? '' : '2'}.png`;
    }
  }

  private match() {
    const { tiliCnt = 0, tiliLeftBuyCnt = 0 } = this.info ?? {};
    if (tiliCnt <= 0 && tiliLeftBuyCnt <= 0) FloatTip.add('剩余次数不足');
    else CombatManager.CG_KINGBATTLE_MATCH();
  }

  private buy() {
    const { tiliLeftBuyCnt = 0 } = this.info ?? {};
    if (tiliLeftBuyCnt <= 0) FloatTip.add('剩余次数不足');
    else this.askToBuy(this.ui.btnBuy, () => MsgSender.CG_KINGBATTLE_TILI_BUY());
  }

  /** The button that has led to the question waits for what comes of it. */
  private askToBuy(button: Button, send: () => void) {
    const question = getLang('是否花{1}仙玉购买1次挑战次数', [this.info?.tiliCost ?? 0]);
    const buy = () => {
      send();
      hold(button, ANSWERS);
    };
    askOnce('king battle', question, buy, { countsNo: true });
  }
}

register({ KingWarPanel });
