import { askOnce } from '../../../../core/askOnce';
import { lastIndexOf } from '../../../../core/lists';
import { urlHead } from '../../../../core/Skins';
import { all, getLang, hold, once, panel, panels, register, rows } from '../../../../core/screen';
import { BillboardType } from '../../../../core/tables/BillboardType';
import { CombatType } from '../../../../core/tables/CombatType';
import { HelpType } from '../../../../core/tables/HelpType';
import { font, redColor, txtNum } from '../../../../core/text';
import { FloatTip } from '../../../../core/ui/FloatTip';
import { set } from '../../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { BossBuffInfo, BossSpecInfo, DabiaoReward, SpringBossInfo } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import { Rail } from '../../../comp/feature/Rail';
import { PanelLinks } from '../../../comp/PanelLinks';
import { FigureView } from '../../../comp/role/FigureView';
import { GOAL_CLAIMED, SpringBossDabiaoItem } from './SpringBossDabiaoItem';

const OPEN = 1;
const OVER = 0;

/** How far the goals stand apart, and where the bar lies below them. */
const STEP = 352;
const RAIL = { y: 170, height: 18 };

/** How many of the goals, in their order, have been reached: the last one that has been counts. */
export const goalsReached = (goals: readonly { hurt: number }[], hurt: number) =>
  lastIndexOf(goals, (goal) => goal.hurt <= hurt) + 1;

/** The boss of a festival: what he is like, who hurts him most, and what that brings. */
export class SpringBossPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/springBoss/SpringBossPanel.scene',
    controls: {
      ...all(Label, 'txtTitle', 'txtTime', 'txtBoss', 'txtMost', 'txtRank', 'txtHurt', 'txtTop', 'txtTopHurt'),
      ...all(Button, 'btnFight', 'btnQuick', 'btnReward', 'btnBoard', 'btnRules'),
      ...all(Image, 'imgSpec', 'imgBuff'),
      ...all(Node, 'boxTrait', 'boxCnt', 'redFight', 'imgOver'),
      ...all(HtmlText, 'txtTrait', 'txtCnt'),
      figure: FigureView,
      list: rows(SpringBossDabiaoItem),
    },
  },
  ActivityPage<SpringBossInfo>,
) {
  protected override readonly endless = -1;
  private readonly rail = new Rail();
  /** The trait whose text shows. */
  private trait: 'bossSpec' | 'bossBuff' | undefined;

  GC_SPRING_BOSS_QUERY(info: SpringBossInfo) {
    return this.take(info);
  }

  GC_SPRING_BOSS_FIGHT_INFO(bossSpec: BossSpecInfo | null, bossBuff: BossBuffInfo | null) {
    this.change({ bossSpec, bossBuff });
  }

  GC_SPRING_BOSS_FIGHT_QUICK(curCnt: number) {
    this.change({ curCnt });
  }

  GC_SPRING_BOSS_GET_FIGHT_REWARD(curCnt: number) {
    this.change({ curCnt });
  }

  GC_SPRING_BOSS_DABIAO_QUERY(dabiaoList: DabiaoReward[]) {
    this.change({ dabiaoList });
  }

  GC_SPRING_BOSS_DABIAO_GET(id: number) {
    const goals = this.info?.dabiaoList.map((goal) => (goal.id === id ? { ...goal, state: GOAL_CLAIMED } : goal));
    this.change({ dabiaoList: goals });
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    const { ui } = this;
    PanelLinks.bind(ui, {
      btnBoard: PanelLinks.toBoard(BillboardType.TYPE_SPRINGBOSS),
      btnRules: PanelLinks.toRules(HelpType.HELP_TYPE752),
    });
    ui.btnFight.label = '挑战';
    once(ui.btnFight, () => panels.CombatReady.show(CombatType.COMBAT_TYPE60, '', 0));
    once(ui.btnQuick, () => this.sweep(), 'GC_SPRING_BOSS_FIGHT_QUICK');
    once(ui.btnReward, () => MsgSender.CG_SPRING_BOSS_FIGHT_REWARD(), 'GC_SPRING_BOSS_FIGHT_REWARD');
    this.onClick = ({ target }) => {
      const pressed = target === ui.imgSpec ? 'bossSpec' : target === ui.imgBuff ? 'bossBuff' : undefined;
      this.trait = pressed === this.trait ? undefined : pressed;
      this.drawTraits();
    };
    for (const head of [ui.imgSpec, ui.imgBuff]) head.mouseEnabled = true;
    ui.list.renderHandler = (row: SpringBossDabiaoItem, _index, goal: DabiaoReward) => row.show(goal);
    this.rail.y = RAIL.y;
    ui.list.content.addChild(this.rail);
  }

  protected override onShow() {
    this.trait = undefined;
    const { dabiaoList, myRank } = this.info;
    this.ui.list.array = dabiaoList;
    this.ui.list.scrollTo(Math.max(0, goalsReached(dabiaoList, myRank.hurt) - 1));
  }

  protected override draw() {
    const { ui, info, end } = this;
    const { boss, myRank, boardList, maxHurt, curCnt, maxCnt, name } = info;
    const [top] = boardList;
    const isOver = info.state === OVER || (end !== -1 && end <= Date.now());
    const canFight = info.state === OPEN && !isOver;
    this.drawHeader({ time: ui.txtTime }, { over: '本期试炼已结束', onEnd: () => this.redraw() });
    ui.figure.show({ body: boss.body });
    ui.txtTitle.text = name;
    ui.txtBoss.text = boss.name;
    ui.txtMost.text = txtNum(maxHurt);
    ui.txtRank.text = myRank.rank || getLang('未上榜');
    ui.txtHurt.text = txtNum(myRank.hurt);
    set(ui.txtTop, { raw: true, fit: true, text: top?.name ?? getLang('虚位以待') });
    ui.txtTopHurt.text = top ? txtNum(top.hurt) : '';
    ui.txtCnt.html = `${curCnt ? curCnt : font(curCnt, redColor)}/${maxCnt}`;
    ui.redFight.visible = canFight && curCnt > 0;
    for (const part of [ui.btnFight, ui.btnQuick, ui.boxCnt]) part.visible = canFight;
    ui.imgOver.visible = isOver;
    this.drawTraits();
    this.drawGoals();
  }

  private change(news: Partial<SpringBossInfo>) {
    if (this.info) Object.assign(this.info, news);
  }

  private drawTraits() {
    const { ui, info, trait } = this;
    const { bossSpec, bossBuff } = info;
    ui.imgSpec.visible = bossSpec !== null;
    ui.imgBuff.visible = bossBuff !== null;
    if (bossSpec) ui.imgSpec.skin = urlHead(bossSpec.icon);
    if (bossBuff) ui.imgBuff.skin = urlHead(bossBuff.hero.icon);
    const text = trait && info[trait]?.tip;
    ui.boxTrait.visible = Boolean(text);
    ui.txtTrait.html = text ? text.replaceAll('|', '<br/>') : '';
  }

  private drawGoals() {
    const { rail, ui, info } = this;
    const { dabiaoList, myRank, maxHurt } = info;
    ui.list.array = dabiaoList;
    rail.setSize(STEP * dabiaoList.length, RAIL.height);
    rail.show(maxHurt ? STEP * goalsReached(dabiaoList, myRank.hurt) : 0);
  }

  private sweep() {
    const { curCnt, maxHurt } = this.info;
    if (!curCnt) return FloatTip.add('挑战奖励次数已用完');
    if (!maxHurt) return FloatTip.add('需要先进行挑战');
    const question = getLang(' 是否使用本期最高伤害进行扫荡？<br/>本期最高伤害：{1}', [font(maxHurt, redColor)]);
    askOnce('sweep the spring boss', question, () => {
      MsgSender.CG_SPRING_BOSS_FIGHT_QUICK();
      hold(this.ui.btnQuick, 'GC_SPRING_BOSS_FIGHT_QUICK');
    });
  }
}

register({ SpringBossPanel });
