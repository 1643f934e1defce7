import { ActionName } from '../../core/actor/ActionName';
import type { SpineActor } from '../../core/actor/SpineActor';
import { timers } from '../../engine/timers';
import type { Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { TalkMaincityConfig, TalkMaincityInfo, TalkMaincityNpc } from '../../net/wire/records';

/** One who does something along with some of its lines, by their number. */
const ACTOR = 8006;
const gestures: Record<number, string> = { 8006: ActionName.SHOW, 8007: ActionName.SHOW1 };

/** Lets the city's people speak. The server is asked for their lines time and again. */
export class CityTalk {
  config: TalkMaincityConfig | undefined;
  private lastQuery = 0;

  /** `layer` holds the bubbles, above everybody. */
  constructor(private readonly layer: Node) {}

  /** The next lines are asked for a while after this moment. */
  restart(now: number) {
    this.lastQuery = now;
  }

  /** Once a frame, as long as the player sees the city. */
  update(now: number) {
    if (!this.config || now - this.lastQuery <= this.config.queryTime) return;
    this.lastQuery = now;
    MsgSender.CG_TALK_MAINCITY_QUERY();
  }

  say(lines: readonly TalkMaincityInfo[], people: readonly SpineActor[]) {
    if (!this.config) return;
    const { npcList, period1, period2 } = this.config;
    for (const { content, npcConfigID } of lines) {
      const npc = npcList.find(({ configID }) => configID === npcConfigID);
      const speaker = npc && people.find(({ name }) => name === String(npc.npcID));
      const delay = Math.floor(period1 + Math.random() * (period2 - period1));
      if (speaker && delay) timers.once(delay, speaker, () => this.speak(speaker, npc, content));
    }
  }

  private speak(speaker: SpineActor, { configID, npcID, offsetX, offsetY, way }: TalkMaincityNpc, content: string) {
    const bubble = speaker.talk(content, this.config?.closeTime, way === 1 ? 1 : 0);
    bubble.setPos(bubble.x + offsetX, bubble.y + offsetY);
    bubble.reparent(this.layer);
    if (npcID === ACTOR && configID in gestures) speaker.play(gestures[configID], false);
  }
}
