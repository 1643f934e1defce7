import { all, getLang, hold, panel, panels, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { getStamp, getStamp2 } from '../../core/text';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { Image, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { JjcGodJingcaiInfo, JjcGodTeamInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { type BetFight, type BetStage, BettingPage, shareOf } from '../comp/contest/BettingPage';
import { renew } from '../comp/contest/renew';
import { ChatStore } from '../mainUI/chat/ChatStore';
import { JjcGodState } from './JjcGodState';

/** The phase of the contest in which fights can be bet on. */
const MATCHES = 2;
/** The part of a match in which bets are taken. */
const BETTING = 2;

const refusals: Record<number, string> = {
  1: '准备阶段不可押注，上仙请等待片刻',
  3: '战斗阶段不可押注，上仙请等待片刻',
};

const BAR = 338;
/** In ms. The record of a fight may take a moment longer than the bets. */
const RECORD_AFTER = 1000;

const sideOf = ({ roleBase, heroList, pets, backup }: JjcGodTeamInfo) => ({
  role: roleBase,
  lineUp: { heroes: heroList.map(({ px, py, heroSimple }) => ({ px, py, hero: heroSimple })), pets, helpers: backup },
});

/** Bets on the fight that is next, for as many coins as the player likes. */
export class JjcGodGuessInGamePage extends panel(
  {
    scene: 'ui/panel/jjcGod/JjcGodGuessInGamePage.scene',
    controls: { imgBar2: Image, ...all(Label, 'txtShare1', 'txtShare2') },
  },
  BettingPage,
) {
  protected override readonly queryType = JjcGodState.QUERY;
  protected override readonly betAnswer = 'GC_JJCGOD_JINGCAI_QUERY';
  private info: JjcGodJingcaiInfo | undefined;
  private end = -1;
  private opensAt = -1;
  /** The bets have just ended while the player looked on: he sees the fight. */
  private isGoBattle = false;

  GC_JJCGOD_JINGCAI_QUERY(info: JjcGodJingcaiInfo) {
    this.info = info;
    this.end = getStamp2(info.leftTime, 2);
    this.opensAt = getStamp(info.leftTime2);
    // Who has gone elsewhere isn't called to the fight when he comes back.
    this.isGoBattle &&= this.inSight;
  }

  /** Stakes coins on a side. Nothing answers that: the page is asked for anew. */
  stake(uuid: string, count: number) {
    MsgSender.CG_JJCGOD_JINGCAI_DO(uuid, count);
    this.ask();
    hold(this.ui.btnBet1, this.betAnswer);
  }

  protected override draw() {
    super.draw();
    // What right guesses bring can be looked up at any time.
    this.ui.btnRecord.visible = true;
    const { refusal, fight } = this.stage ?? {};
    panels.JjcGodGuessBetPanel.keepTo(refusal || fight?.backed ? undefined : this.info);
    if (this.isGoBattle) this.goToBattle();
  }

  protected override onClose() {
    this.isGoBattle = false;
    timers.clearAll(this);
  }

  protected override get stage(): BetStage | undefined {
    const { info, end, opensAt } = this;
    if (!info) return undefined;
    const { state, matchState, title, videoUuid } = info;
    return {
      title: title || (JjcGodState.phases[state] ?? ''),
      end,
      refusal: refusals[matchState],
      isLive: videoUuid !== '',
      hasRed: matchState === BETTING,
      fight: state === MATCHES ? fightOf(info) : undefined,
      opensAt,
      channel: ChatStore.CHAT_JJCGOD,
    };
  }

  protected override drawSplit(counts: readonly number[]) {
    const { imgBar, imgBar2, txtShare1, txtShare2 } = this.ui;
    const share = shareOf(counts);
    const percent = Math.round(100 * share);
    set(imgBar, { width: BAR * share });
    set(imgBar2, { width: BAR * (1 - share), x: imgBar.x + BAR * share });
    txtShare1.text = `${getLang('支持率：')}${percent}%`;
    txtShare2.text = `${getLang('支持率：')}${100 - percent}%`;
  }

  protected override ask() {
    CombatManager.CG_PANEL_OPEN(PanelId.PANEL_ID_2236, '');
  }

  protected override phaseOver() {
    renew(JjcGodState.TABS, () => {
      this.isGoBattle = this.info?.matchState === BETTING;
      this.ask();
    });
  }

  protected override bet(side: number) {
    if (this.info) panels.JjcGodGuessBetPanel.show(this.info, side);
  }

  protected override watch() {
    if (this.info) CombatManager.CG_COMBAT_VIDEO_REPEAT(this.info.videoUuid, 0);
  }

  protected override askRecord() {
    MsgSender.CG_JJCGOD_DABIAO_QUERY();
  }

  private askLater() {
    renew(JjcGodState.TABS, () => this.ask());
  }

  /** Once, and only for somebody who still looks on and watches no other fight. */
  private goToBattle() {
    this.isGoBattle = false;
    if (!this.inSight || CombatManager.isPlaying) return;
    if (this.info?.videoUuid) this.watch();
    else timers.once(RECORD_AFTER, this, this.askLater);
  }
}

function fightOf({ teamInfos, cntList, jingCaiIndex, jingCaiItem }: JjcGodJingcaiInfo): BetFight | undefined {
  if (!teamInfos.length) return undefined;
  const held = { item: jingCaiItem, caption: '我的车迟宝钱：', times: '' };
  return { sides: teamInfos.map(sideOf), backed: jingCaiIndex, counts: cntList, ...held };
}

register({ JjcGodGuessInGamePage });
