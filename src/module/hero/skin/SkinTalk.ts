import { timers } from '../../../engine/timers';
import type { Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { HeroTalk } from '../HeroTalk';

const FIRST_MS = 1500;
const PAUSE_MS = 12_000;

/** What the figure of a skin says, now and then. */
export class SkinTalk {
  private readonly bubble = new HeroTalk();
  private lastTalkId = 0;
  private skinID = 0;

  constructor(place: Node) {
    place.addChild(this.bubble);
  }

  /** Another skin has come, or the same one again. */
  start(skinID: number) {
    this.skinID = skinID;
    this.askIn(FIRST_MS);
  }

  ask() {
    if (this.skinID) MsgSender.CG_TALK_HERO_QUERY(this.skinID, 0, this.lastTalkId);
  }

  /** What heroes say comes here, too. */
  answer(id: number, talkId: number, text: string, soundID: number) {
    if (id !== this.skinID) return;
    this.lastTalkId = talkId;
    this.bubble.say(text, soundID);
    this.askIn(PAUSE_MS);
  }

  stop() {
    timers.clearAll(this);
    this.bubble.hush();
    this.lastTalkId = 0;
    this.skinID = 0;
  }

  private askIn(ms: number) {
    timers.once(ms, this, this.ask);
  }
}
