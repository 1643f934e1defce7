import { addEff } from '../../../core/actor/effects';
import { SoundManager } from '../../../core/SoundManager';
import { timers } from '../../../engine/timers';
import { Node } from '../../../engine/ui';
import type { FanpaiGameInfo } from '../../../net/wire/records';
import { FanpaiBubble } from './FanpaiBubble';

const MATCH = 602121;
const MATCH_SOUND = 63101;
/** In ms: a card turns, a wrong pair is looked at, and a right one floats away. */
const [TURN, LOOK, AWAY] = [500, 700, 1500];

/** The cards, and what becomes of those that are turned. Of a new deal it shows nothing before the last move has ended. */
export class FanpaiBoard extends Node {
  private readonly bubbles = new Map<number, FanpaiBubble>();
  private cards: readonly FanpaiGameInfo[] = [];
  private dealt: readonly FanpaiGameInfo[] = [];

  /** A move is being shown: nothing can be turned. */
  get isMoving() {
    return timers.has(this, 'move');
  }

  show(cards: readonly FanpaiGameInfo[]) {
    this.dealt = cards;
    if (!this.isMoving && cards !== this.cards) this.deal();
  }

  clear() {
    timers.clearAll(this);
    for (const bubble of this.bubbles.values()) bubble.release();
    this.bubbles.clear();
    this.cards = [];
  }

  /** Shows a search: the first card of a pair, or the second one and what that brings. */
  turn(first: number, second: number, isMatch: boolean) {
    const pair = [first, second].filter(Boolean);
    this.set([second || first], true);
    if (!second) return this.later(TURN, () => this.end());
    this.set(pair, true);
    if (isMatch) this.later(TURN, () => this.takeAway(pair));
    else this.later(LOOK, () => this.hide(pair));
  }

  private deal() {
    this.clear();
    this.cards = this.dealt;
    for (const card of this.cards) {
      if (card.isMatch) continue;
      const bubble = this.addChild(FanpaiBubble.take(card));
      bubble.onClick = () => !this.isMoving && !card.isShow && this.emit('card', card.index);
      this.bubbles.set(card.index, bubble);
    }
  }

  private takeAway(pair: readonly number[]) {
    for (const card of this.cardsOf(pair)) card.isMatch = 1;
    for (const bubble of this.bubblesOf(pair)) {
      bubble.floatAway();
      addEff(this, MATCH, bubble.x + bubble.width / 2, bubble.y + bubble.height / 2);
    }
    SoundManager.playSound(MATCH_SOUND);
    this.later(AWAY, () => {
      for (const bubble of this.bubblesOf(pair)) bubble.release();
      for (const index of pair) this.bubbles.delete(index);
      this.end();
    });
  }

  private hide(pair: readonly number[]) {
    this.set(pair, false);
    this.later(TURN, () => this.end());
  }

  private end() {
    if (this.dealt !== this.cards) this.deal();
  }

  /** One whose index is not on the board is left out. */
  private set(indices: readonly number[], isUp: boolean) {
    for (const card of this.cardsOf(indices)) {
      if (card.isShow !== Number(isUp)) this.bubbles.get(card.index)?.turn(isUp);
      card.isShow = Number(isUp);
    }
  }

  private cardsOf(indices: readonly number[]) {
    return this.cards.filter(({ index }) => indices.includes(index));
  }

  private bubblesOf(indices: readonly number[]) {
    return indices.flatMap((index) => this.bubbles.get(index) ?? []);
  }

  private later(ms: number, next: () => void) {
    timers.once(ms, this, next, { key: 'move' });
  }
}
