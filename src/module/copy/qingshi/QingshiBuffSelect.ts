import { all, getLang, panel, register } from '../../../core/screen';
import { PanelManager } from '../../../core/ui/PanelManager';
import { frame } from '../../../engine/frame';
import { timers } from '../../../engine/timers';
import { Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSimple, QingshiBuffer } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { HeroHeadListBlood } from '../../comp/head/HeroHeadListBlood';
import { BigBattleBuffItem } from './BigBattleBuffItem';
import { BuffCards } from './BuffCards';

/** Whoever hasn't chosen by then gets the first offer. */
const CHOICE_MS = 20_000;

const HEAD = { width: 104, gap: 15, margin: 5 };

/** After so long without an answer the choice is sent again, a few times. */
const ANSWER_MS = 5000;
const MOST_REPEATS = 3;

/**
 * `choosing`: nothing is sent yet. `chosen`: the cards roll up. `sent`: the server has the choice. `leaving`: it has
 * agreed, and the next wave is due.
 */
type Step = 'idle' | 'choosing' | 'chosen' | 'sent' | 'leaving';

/**
 * The choice of a buff between two waves of enemies. The run goes on with the server's answer, whether the player has
 * chosen here, has let the time pass, has left, or lets the fights play in the background.
 */
export class QingshiBuffSelect extends panel({
  scene: 'ui/panel/copy/qingshi/QingshiBuffSelect.scene',
  res: ['ui/com/qingshi.atlas'],
  mask: 0.5,
  controls: {
    box: Node,
    boxRest: Node,
    ...all(BigBattleBuffItem, 'buff1', 'buff2', 'buff3'),
    heads: HeroHeadListBlood,
    txtTime: Label,
  },
}) {
  /** What follows the wave that plays: -1 nothing, 1 the next one, 2 this choice. Whoever goes on with it resets it. */
  qstate = 0;

  private objID = 0;
  private curCnt = 0;
  private offers: readonly QingshiBuffer[] = [];
  private heroes: readonly HeroSimple[] = [];
  private bufferID = 0;
  private slot = 0;
  private step: Step = 'idle';
  private stamp = 0;
  private cards!: BuffCards;
  /** The wait for the answer outlasts the panel. */
  private readonly wait = {};

  GC_QINGSHI_BUFFER_SELECT_LIST(
    objID: number,
    curCnt: number,
    qstate: number,
    offers: readonly QingshiBuffer[],
    heroes: readonly HeroSimple[],
  ) {
    this.forget();
    this.objID = objID;
    this.curCnt = curCnt;
    this.qstate = qstate;
    this.offers = offers;
    this.heroes = heroes;
    this.bufferID = offers[0]?.bufferID ?? 0;
    if (!this.isOpen) return this.fetch();
    this.step = 'choosing';
    if (!this.bufferID) this.finish();
    else if (this.isReady) {
      this.begin();
      this.redraw();
    }
  }

  GC_QINGSHI_BUFFER_SELECT() {
    if (this.step !== 'sent') return;
    timers.clearAll(this.wait);
    if (this.inStage()) this.flyAway();
    else this.goOn();
  }

  /** The wave is over. */
  show() {
    this.step = 'choosing';
    if (!this.bufferID) this.goOn();
    else if (CombatManager.backstage) this.send();
    else {
      // Also of a panel that never came to show.
      this.closeCallback = () => this.afterClose();
      this.open();
    }
  }

  protected override init() {
    const { buff1, buff2, buff3 } = this.ui;
    const cards = [buff1, buff2, buff3];
    this.cards = new BuffCards(cards);
    cards.forEach((card, slot) => {
      card.onClick = () => this.choose(slot);
    });
  }

  protected override onShow() {
    this.begin();
  }

  protected override draw() {
    const { ui, heroes } = this;
    ui.boxRest.visible = true;
    this.cards.show(this.offers);
    const { width, gap, margin } = HEAD;
    const { owner } = ui.heads;
    owner.x = ui.box.width / 2 - (heroes.length * width) / 2 - ((heroes.length - 1) * gap) / 2 + margin;
    ui.heads.dataSource = heroes;
  }

  protected override onClose() {
    this.rest();
  }

  /** The wave still plays: what follows it is there when it ends. */
  private fetch() {
    if (!this.bufferID || CombatManager.backstage) return;
    this.prepare();
    BuffCards.fetch();
  }

  private begin() {
    this.rest();
    this.step = 'choosing';
    this.slot = 0;
    this.stamp = frame.now + CHOICE_MS;
    timers.everyFrames(1, this, this.countDown, { now: true });
  }

  private countDown() {
    const left = Math.max(0, Math.ceil((this.stamp - frame.now) / 1000));
    this.ui.txtTime.text = getLang('{1}秒后自动选择增益', [left]);
    if (left > 0) return;
    timers.clear(this, this.countDown);
    this.send();
  }

  private choose(slot: number) {
    if (this.step !== 'choosing') return;
    this.step = 'chosen';
    this.slot = slot;
    this.bufferID = this.offers[slot].bufferID;
    timers.clear(this, this.countDown);
    this.cards.choose(slot);
    timers.once(BuffCards.CHOICE_MS, this, this.send);
  }

  private send() {
    const { step, objID, curCnt, bufferID } = this;
    if ((step !== 'choosing' && step !== 'chosen') || !bufferID) return;
    this.step = 'sent';
    const say = () => MsgSender.CG_QINGSHI_BUFFER_SELECT(objID, curCnt, bufferID);
    say();
    let repeats = 0;
    const repeat = () => {
      // What is said without a connection is kept for the next one.
      if (!MsgSender.isConnect) return;
      if (++repeats <= MOST_REPEATS) say();
      // Whatever has become of the buff, the run doesn't hang on it.
      else this.GC_QINGSHI_BUFFER_SELECT();
    };
    timers.loop(ANSWER_MS, this.wait, repeat, { key: 'answer' });
  }

  private flyAway() {
    this.step = 'leaving';
    this.rest();
    this.ui.boxRest.visible = false;
    this.cards.flyAway(this.slot);
    timers.once(BuffCards.FLIGHT_MS, this, this.finish);
  }

  private finish() {
    this.step = 'leaving';
    this.close();
  }

  protected override onDestroy() {
    timers.clearAll(this.wait);
  }

  /** Whoever has closed it, the run goes on. Only a new login ends it, and hears nothing of the former one. */
  private afterClose() {
    if (PanelManager.isClear) this.forget();
    else if (this.step === 'leaving') this.goOn();
    else {
      // The player has gone elsewhere, and the waves don't call him back.
      if (this.isReady) {
        CombatManager.hidden();
        CombatManager.backstage = true;
      }
      this.send();
    }
  }

  private goOn() {
    this.step = 'idle';
    this.qstate = -1;
    CombatManager.nextWave();
  }

  /** Nothing moves any more. */
  private rest() {
    timers.clearAll(this);
    this.cards.rest();
  }

  private forget() {
    timers.clearAll(this.wait);
    this.step = 'idle';
    this.qstate = -1;
    this.offers = [];
    this.heroes = [];
    this.bufferID = 0;
    this.slot = 0;
  }
}

register({ QingshiBuffSelect });
