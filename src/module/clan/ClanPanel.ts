import { attach } from '../../core/Attach';
import { Countdown } from '../../core/Countdown';
import { setRed } from '../../core/display/badges';
import { SoundManager } from '../../core/SoundManager';
import { Area, all, controlsIn, getLang, once, panel, panels, register } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { PanelId } from '../../core/tables/PanelId';
import { ShopId } from '../../core/tables/ShopId';
import { endOfPhase, toDateTwo2 } from '../../core/text';
import { RoleData } from '../../data/RoleData';
import { set } from '../../engine/set';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { UnionBubbleInfo, UnionGujianIconInfo, UnionXmwarStateInfo } from '../../net/wire/records';
import { PanelLinks } from '../comp/PanelLinks';
import { RedDots } from '../comp/RedDots';
import { GuideManager } from '../guide/GuideManager';
import { ELDER } from './clanRules';

const MUSIC = 5;
const RECRUIT = 24;

/** What can be done in the clan, by button: the role system that calls the player there, and the way. */
const activities = [
  { name: 'hall', system: 10016, open: () => MsgSender.CG_UNION_QUERY() },
  { name: 'boss', system: 10017, open: PanelLinks.toPanel(PanelId.PANEL_ID_1012) },
  { name: 'war', system: 10023, open: PanelLinks.toPanel(PanelId.PANEL_ID_2232), bubble: PanelId.PANEL_ID_2232 },
  { name: 'quiz', system: 10022, open: PanelLinks.toPanel(PanelId.PANEL_ID_1015) },
  { name: 'hunt', system: 10025, open: PanelLinks.toPanel(PanelId.PANEL_ID_2241), bubble: PanelId.PANEL_ID_2241 },
  { name: 'gifts', system: 10018, open: () => MsgSender.CG_UNION_WISH_QUERY(1) },
  { name: 'work', system: 10019, open: () => MsgSender.CG_UNION_LIVENESS_QUERY() },
] as const;
const YUFU = 10067;

/** Has no badge of its own here, only the dot. */
const PLAIN_STATE = 6;
const DOT = 1;

const goalControls = { imgIcon: Image, red: Node, txtLv: Label };

/** The clan's courtyard, from where the ways lead to all that it does. */
export class ClanPanel extends panel({
  scene: 'ui/panel/clan/ClanPanel.scene',
  res: ['ui/com/clan.atlas', 'ui/com/clan/gujian.atlas'],
  name: 'clanPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    boxBg: Node,
    ...all(Button, 'btn_hall', 'btn_boss', 'btn_war', 'btn_quiz', 'btn_hunt', 'btn_gifts', 'btn_work', 'btnYufu'),
    ...all(Image, 'red_hall', 'red_boss', 'red_war', 'red_quiz', 'red_hunt', 'red_gifts', 'red_work', 'redYufu'),
    ...all(Node, 'bubble_war', 'bubble_hunt'),
    boxXmwar: Area,
    ...all(Label, 'txtBubble_war', 'txtBubble_hunt', 'txtXmwar'),
    ...all(goalControls, 'goal0', 'goal1', 'goal2', 'goal3', 'goal4'),
    redXmwar: Image,
    ...all(Button, 'btnShop', 'btnPaper', 'btnRecruit', 'btnBack'),
  },
}) {
  private bubbles: readonly UnionBubbleInfo[] = [];
  private goals: readonly UnionGujianIconInfo[] = [];
  private xmwar: UnionXmwarStateInfo | undefined;
  private readonly xmwarTime = new Countdown(this, {
    show: (line) => set(this.ui.txtXmwar, { text: line }),
    onEnd: () => MsgSender.CG_UNION_XMWAR_STATE(),
  });
  private xmwarEnd = -1;
  /** What played before. */
  private music: ReturnType<typeof SoundManager.saveMusic> | undefined;

  /** Asks the server, which sends whoever has no clan to the list of clans. */
  override open() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1008, '');
  }

  GC_UNION_ENTER(post: number) {
    RoleData.unionJob = post;
  }

  GC_UNION_BUBBLE(bubbles: readonly UnionBubbleInfo[]) {
    this.bubbles = bubbles;
  }

  GC_UNION_GUJIAN_ICON(goals: readonly UnionGujianIconInfo[]) {
    this.goals = goals;
  }

  GC_UNION_XMWAR_STATE(xmwar: UnionXmwarStateInfo) {
    this.xmwar = xmwar;
    this.xmwarEnd = endOfPhase(xmwar.leftTime, 1);
  }

  override onRefresh() {
    panels.HeadBar.show(this);
    MsgSender.CG_UNION_XMWAR_STATE();
  }

  protected override init() {
    const { ui } = this;
    const { width, height } = ui.boxBg;
    attach(ui.boxBg, 'light', { effect: 500102, x: width / 2, y: height });
    attach(ui.boxBg, 'mist', { effect: 500103, x: width / 2, y: height / 2 });
    for (const activity of activities) {
      const { name, system, open } = activity;
      const bubble = 'bubble' in activity ? activity.bubble : 0;
      ui[`btn_${name}`].onClick = open;
      RedDots.badge(ui[`red_${name}`], () => (this.bubbleOf(bubble) ? 0 : stateOf(system)));
    }
    RedDots.badge(ui.redYufu, () => stateOf(YUFU));
    [ui.goal0, ui.goal1, ui.goal2, ui.goal3, ui.goal4].forEach((button, place) => {
      button.onClick = () => this.goals[place] && panels.GujianPanel.show(place);
    });
    once(ui.btnPaper, () => MsgSender.CG_UNION_DAILY_LOG(), 'GC_UNION_DAILY_LOG');
    PanelLinks.bind(ui, {
      btnYufu: PanelLinks.toPanel(PanelId.PANEL_ID_1108),
      btnShop: PanelLinks.toShop(ShopId.TYPE_CLAN),
      btnRecruit: () => MsgSender.CG_CHAT_PAOMA(RECRUIT),
      boxXmwar: PanelLinks.toPanel(PanelId.PANEL_ID_2249),
      btnBack: () => this.close(),
    });
  }

  protected override onShow() {
    this.music = SoundManager.saveMusic();
    SoundManager.playMusic(MUSIC);
    panels.HeadBar.show(this);
    GuideManager.check(GuideEvent.CLAN_OPEN);
  }

  protected override draw() {
    const { ui, xmwar } = this;
    ui.btnRecruit.visible = RoleData.unionJob > 0 && RoleData.unionJob <= ELDER;
    for (const [box, text, panelID] of [
      [ui.bubble_war, ui.txtBubble_war, PanelId.PANEL_ID_2232],
      [ui.bubble_hunt, ui.txtBubble_hunt, PanelId.PANEL_ID_2241],
    ] as const) {
      text.text = this.bubbleOf(panelID);
      box.visible = text.text !== '';
    }
    [ui.goal0, ui.goal1, ui.goal2, ui.goal3, ui.goal4].forEach((button, place) => {
      drawGoal(button, this.goals[place]);
    });
    ui.boxXmwar.visible = xmwar !== undefined && xmwar.state !== 0;
    if (!xmwar?.state) return this.xmwarTime.stop();
    setRed(ui.redXmwar, xmwar.sysState);
    const { curRound, maxRound } = xmwar;
    this.xmwarTime.options.format = (seconds) =>
      curRound >= maxRound
        ? getLang('须弥决战剩余：{1}', [toDateTwo2(seconds)])
        : getLang('第{1}轮剩余：{2}', [curRound, toDateTwo2(seconds)]);
    this.xmwarTime.start(this.xmwarEnd);
  }

  protected override onClose() {
    panels.ClanListPanel.close();
    panels.ClanBuildPanel.close();
    this.xmwarTime.stop();
    this.xmwar = undefined;
    if (this.music) SoundManager.playRecordMusic(this.music);
  }

  private bubbleOf(panelID: number) {
    return this.bubbles.find((bubble) => bubble.panelID === panelID)?.str ?? '';
  }
}

/** The state whose badge a button has. */
function stateOf(system: number) {
  const state = RoleData.getRedIcon(system);
  return state === PLAIN_STATE ? DOT : state;
}

/** An objective: it is open, but to be seen only if there is one. */
function drawGoal(button: Node, goal: UnionGujianIconInfo | undefined) {
  button.visible = goal !== undefined;
  if (!goal) return;
  const { imgIcon, red, txtLv } = controlsIn(button, goalControls);
  imgIcon.skin = `res/image/com/clan/gujian/icon/${goal.icon}.png`;
  red.visible = goal.red !== 0;
  set(txtLv, { text: String(goal.lv), color: goal.lv > 0 ? '#e7d9af' : '#969696' });
}

register({ ClanPanel });
