import { timers } from '../../../engine/timers';
import type { TalkInfo } from '../../../net/wire/records';
import type { RoleActor } from '../RoleActor';

const LINE_MS = 1500;
const OWN_SIDE = 1;

type Find = (heroID: number, side: number) => RoleActor | undefined;
type Line = readonly [heroID: number, side: number, text: string];

/** A hero speaks, another one answers, and the first has the last word. Somebody who isn't there ends it. */
export function converse({ id, id2, side2, content1, content2, content3 }: TalkInfo, find: Find) {
  const lines: Line[] = [
    [id, OWN_SIDE, content1],
    [id2, side2 || OWN_SIDE, content2],
    [id, OWN_SIDE, content3],
  ];
  say(lines, find);
}

function say([line, ...rest]: readonly Line[], find: Find) {
  const [heroID, side, text] = line ?? [0, 0, ''];
  const speaker = heroID && text ? find(heroID, side) : undefined;
  if (!speaker) return;
  speaker.talk(text, LINE_MS);
  timers.once(LINE_MS, speaker, () => say(rest, find), { key: 'answer' });
}
