import { attach } from '../../../core/Attach';
import { Global } from '../../../core/Global';
import { ResCache, ResType } from '../../../core/ResCache';
import { tween, tweenChain, tweens } from '../../../engine/tweens';
import type { QingshiBuffer } from '../../../net/wire/records';
import type { BigBattleBuffItem } from './BigBattleBuffItem';
import { cardPlaces } from './waveRules';

const ROLL_MS = 300;
/** The chosen card rolls up later than the others. */
const SHINE_MS = 500;
const GLOW = { effect: 602043, x: 85, y: 258 };

const CARD_Y = 250;

/** The cards of the buffs on offer, and how they come and go. */
export class BuffCards {
  static readonly CHOICE_MS = SHINE_MS + ROLL_MS;
  static readonly FLIGHT_MS = 360;

  constructor(private readonly cards: readonly BigBattleBuffItem[]) {}

  /** Lets the light of a chosen card be there when it is needed. */
  static fetch() {
    ResCache.checkRes(Global.getSpineData(GLOW.effect), ResType.SPINE);
  }

  show(offers: readonly QingshiBuffer[]) {
    const places = cardPlaces[Math.min(offers.length, this.cards.length)];
    this.cards.forEach((card, slot) => {
      const buff = offers[slot];
      card.visible = buff !== undefined;
      if (!buff) return;
      card.setPos(places[slot], CARD_Y).setScale(1);
      card.ani = 1;
      card.setData(buff);
    });
  }

  /** One shines, and all roll up. */
  choose(chosen: number) {
    this.cards.forEach((card, slot) => {
      tween(card, { ani: 0 }, ROLL_MS, { delay: slot === chosen ? SHINE_MS : 0 });
    });
    attach(this.cards[chosen], 'glow', GLOW);
  }

  /** The chosen card flies to where the buffs of the run are. */
  flyAway(chosen: number) {
    this.rest();
    this.cards.forEach((card, slot) => {
      card.visible = slot === chosen;
    });
    const card = this.cards[chosen];
    card.ani = 1;
    const { x, y } = card;
    tweenChain(card, [
      { to: { x: x - 10, y: y - 10, scaleX: 1.1, scaleY: 1.1 }, ms: 160, ease: 'quadIn' },
      { to: { x: 1000, y: 600, scaleX: 0.2, scaleY: 0.2 }, ms: 200, ease: 'quadIn' },
    ]);
  }

  rest() {
    for (const card of this.cards) {
      tweens.stop(card);
      attach(card, 'glow', null);
    }
  }
}
