import { urlClan } from '../../../core/Skins';
import { timers } from '../../../engine/timers';
import { Image } from '../../../engine/ui';
import type { MmoObjInfo } from '../../../net/wire/records';
import { TalkBubble } from '../TalkBubble';
import { RoomMover } from './RoomMover';

const BADGE = { width: 22.4, height: 30.45 };
const GAP = 5;
const TALK_FOR = 3000;
/** From the feet up to what the player says. */
const TALK_Y = -150;
/** Further to the left a bubble would leave the map. */
const LEFT_EDGE = 340;
const FIGHT = 'fight';

/** Another player in the room. */
export class RoomPlayer extends RoomMover {
  private badge: Image | undefined;
  private speech: TalkBubble | undefined;

  override setData(data: MmoObjInfo) {
    super.setData(data);
    this.setName(data.name);
    this.placeName(data.args[0] ?? 0);
  }

  override disable() {
    super.disable();
    this.hush();
    this.badge?.destroy();
    this.badge = undefined;
  }

  /** Shows that the player is in a fight. */
  setFight() {
    this.addEffect(FIGHT, '$fight', -162).setScale(0.6);
  }

  clearFight() {
    this.removeEffect(FIGHT);
  }

  say(text: string) {
    this.speech ??= this.addChild(TalkBubble.pop());
    this.speech.show(text, this.x < LEFT_EDGE, TALK_Y);
    timers.once(TALK_FOR, this, this.hush);
  }

  private hush() {
    timers.clear(this, this.hush);
    if (this.speech) TalkBubble.push(this.speech);
    this.speech = undefined;
  }

  /** The name stands in the middle, behind the clan's badge if there is one. */
  private placeName(clan: number) {
    const label = this.txtName!;
    label.align = 'left';
    const [width, height] = [label.textWidth, label.y];
    this.badge ??= this.addChild(new Image()).setSize(BADGE.width, BADGE.height);
    this.badge.visible = clan !== 0;
    this.badge.skin = urlClan(clan);
    const left = clan ? -(BADGE.width + width + GAP) / 2 : -width / 2;
    this.badge.setPos(left, height);
    label.x = clan ? left + BADGE.width + GAP : left;
  }
}
