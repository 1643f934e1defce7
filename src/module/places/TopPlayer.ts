import { ActionName } from '../../core/actor/ActionName';
import { SpineActor } from '../../core/actor/SpineActor';
import { addLingshiObj } from '../../core/display/lingshi';
import { esc, font } from '../../core/text';
import { timers } from '../../engine/timers';
import type { BubbleInfo } from '../../net/wire/records';

const TALK_EVERY = 8000;
const TALK_FOR = 3000;

/** The player who leads the ranking, as the city shows it. */
export interface Leader {
  name: string;
  body: number;
  /** What stands beside it; 0 for nothing. */
  totem: number;
  bubbles: readonly BubbleInfo[];
}

/** The leader's statue come to life: it acts and says its lines in turn. */
export class TopPlayer extends SpineActor {
  private leader: Leader | undefined;
  private nextBubble = 0;

  constructor() {
    super();
    this.name = 'hero';
    this.autoClear = false;
    this.setPos(265, 1345).setScale(0.27);
    this.setWay(1);
  }

  /** Without a body there is nobody to show. */
  present(leader: Leader) {
    const { body, totem } = leader;
    this.leader = leader;
    addLingshiObj(this, body && totem, -0.3, 50, ActionName.STAND, false, 0);
    if (!body) {
      timers.clear(this, this.act);
      this.disable();
      return;
    }
    this.loadBody(body);
    this.play(ActionName.STAND);
    this.show();
    timers.loop(TALK_EVERY, this, this.act);
  }

  private act() {
    const { name, bubbles } = this.leader!;
    this.play(ActionName.SHOW, false);
    const bubble = bubbles[this.nextBubble % bubbles.length];
    if (!bubble) return;
    this.nextBubble = (this.nextBubble + 1) % bubbles.length;
    this.talk(`${font(esc(name), '#7E548A')}: ${esc(bubble.desc)}`, TALK_FOR, 1).setPos(50, -80);
  }
}
