import { attach } from '../../core/Attach';
import { countDown } from '../../core/Countdown';
import { all, getLang, panel, register } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { PanelId } from '../../core/tables/PanelId';
import { getStamp2 } from '../../core/text';
import { SubPanel } from '../../core/ui/BasePanel';
import { set } from '../../engine/set';
import { Button, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { JjcGodHonorInfo, JjcgodMobaiInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { PlayerStand } from '../comp/contest/PlayerStand';
import { renew } from '../comp/contest/renew';
import { JjcGodState } from './JjcGodState';

/** Behind the best. */
const GLORY = 602_061;

const FREE = 0;
const MATCHES = 2;

/** Where each phase leads. */
const links = [
  { label: '前往试道大会>', panelID: PanelId.PANEL_ID_1013 },
  { label: '前往竞猜>', panelID: PanelId.PANEL_ID_2235 },
  { label: '前往观赛>', panelID: PanelId.PANEL_ID_2234 },
];
const ownMatches = { label: '我的比赛>', panelID: PanelId.PANEL_ID_2237 };

const COLORS = { free: '#e0725f', busy: '#8fc99a', entered: '#f0d9a0' };

const rankName = (rank: number) => (rank ? getLang('第{1}名', [rank]) : getLang('未上榜'));

/** The best of the last contest, and how the player gets into the next one. */
export class JjcGodHonorPanel extends panel(
  {
    scene: 'ui/panel/jjcGod/JjcGodHonorPanel.scene',
    controls: {
      boxFx: Node,
      ...all(PlayerStand, 'stand1', 'stand2', 'stand3'),
      ...all(Label, 'txtState', 'txtLast', 'txtTime', 'txtCond', 'txtMine'),
      ...all(Button, 'btnLink', 'btnReward', 'btnTeam'),
    },
  },
  SubPanel,
) {
  private info: JjcGodHonorInfo | undefined;
  private end = -1;
  private usualSkin = '';

  GC_JJCGOD_HONOR_QUERY(info: JjcGodHonorInfo) {
    this.info = info;
    this.end = getStamp2(info.leftTime);
  }

  /** One of the players there has been worshipped. */
  GC_JJCGOD_MOBAI({ rank, beMobaiCnt, isMobai, isRed }: JjcgodMobaiInfo) {
    const praised = this.info?.topList[rank - 1];
    if (!praised) return 'not yet';
    set(praised, { beMobaiCnt, isMobai, isRed });
  }

  override onRefresh() {
    this.ask();
  }

  protected override init() {
    attach(this.ui.boxFx, 'glory', { effect: GLORY, x: 0, y: 0 });
    this.usualSkin = this.ui.btnLink.skin;
    this.ui.btnReward.onClick = () => MsgSender.CG_JJCGOD_REWARD_QUERY();
    this.ui.btnTeam.onClick = () => CombatManager.ready(CombatType.COMBAT_TYPE61, '', 1);
  }

  protected override draw() {
    const { ui, info } = this;
    if (!info) return;
    this.drawTop(info.topList);
    const { state, title, lastRank, histRank, needJjcRank, myJjcRank } = info;
    const isEntered = myJjcRank > 0 && myJjcRank <= needJjcRank;
    set(ui.txtState, { text: title, color: state === FREE ? COLORS.free : COLORS.busy });
    const best = histRank || getLang('未上榜');
    ui.txtLast.text = getLang('上届排名：') + getLang('{1}（历史最高：{2}）', [rankName(lastRank), best]);
    ui.txtCond.text = getLang('参赛条件：') + getLang('本服【试道大会】前64名自动参赛');
    const mine = isEntered ? '当前{1}，将自动参赛' : '当前{1}，未达到参赛条件';
    set(ui.txtMine, { text: getLang(mine, [rankName(myJjcRank)]), color: isEntered ? COLORS.entered : COLORS.free });
    countDown(ui.txtTime, this.end, { text: '剩余时间：{1}', onEnd: () => renew(JjcGodState.TABS, () => this.ask()) });
    const isFighter = state === MATCHES && isEntered;
    const { label, panelID } = isFighter ? ownMatches : (links[state] ?? links[FREE]);
    const skin = isFighter ? 'ui/com/common/cm_btn_lv2.png' : this.usualSkin;
    set(ui.btnLink, { label, skin, onClick: () => CombatManager.CG_PANEL_OPEN(panelID, '') });
  }

  private drawTop(top: readonly JjcgodMobaiInfo[]) {
    const { stand1, stand2, stand3 } = this.ui;
    [stand1, stand2, stand3].forEach((stand, index) => {
      const { roleBase, beMobaiCnt = 0, isMobai = 0, isRed = 0 } = top[index] ?? {};
      const place = index + 1;
      const like = {
        count: beMobaiCnt,
        isDone: isMobai === 1,
        hasRed: isRed === 1,
        send: () => isMobai !== 1 && MsgSender.CG_JJCGOD_MOBAI(place),
        answer: 'GC_JJCGOD_MOBAI',
      } as const;
      stand.show(roleBase, {
        place,
        lines: roleBase && [`${getLang('战力')}${roleBase.zhandouli}`],
        scale: index ? 0.4 : 0.6,
        queryType: JjcGodState.QUERY,
        like: index ? undefined : like,
      });
    });
  }

  private ask() {
    CombatManager.CG_PANEL_OPEN(PanelId.PANEL_ID_2233, '');
  }
}

register({ JjcGodHonorPanel });
