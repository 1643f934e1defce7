import { countDown } from '../../../core/Countdown';
import { panels } from '../../../core/screen';
import type { Label, Node } from '../../../engine/ui';
import type { FigureView } from '../role/FigureView';

/** What every event tells of itself, as far as its page shows it. */
export interface ActivityHeader {
  readonly absID?: number;
  /** In seconds. */
  readonly leftTime?: number;
  /** Chooses its pictures. */
  readonly ad?: number;
  /** Who stands on the page; 0 for nobody. */
  readonly body?: number;
  /** Its rules; 0 for none. */
  readonly helpMiscID?: number;
  readonly title?: string;
}

/** The parts that show it: a scene has some of them. */
export interface HeaderParts {
  title?: Label;
  time?: Label;
  rules?: Node;
  figure?: FigureView;
}

export interface TimeLine {
  /** With {1} for the time that is left. */
  text?: string;
  /** What it says when the time is over. */
  over?: string;
  /** It stays as it was when the time is over. */
  stays?: boolean;
  format?: (seconds: number) => string;
  onEnd?: () => void;
  /** Some events keep their end to themselves. */
  isTold?: boolean;
}

/** Shows what an event tells of itself. Its time ends at `end`, a moment in ms; -1 is none. */
export function drawHeader(parts: HeaderParts, info: ActivityHeader, end: number, line?: TimeLine) {
  const { title, time, rules, figure } = parts;
  const { helpMiscID = 0, body = 0 } = info;
  if (title) title.text = info.title ?? '';
  if (time) countDown(time, line?.isTold === false ? -1 : end, { text: '剩余时间：{1}', ...line });
  if (rules) {
    rules.visible = helpMiscID !== 0;
    rules.onClick = () => panels.RulePanel.show(helpMiscID);
  }
  figure?.show(body ? { body, form: 'large' } : null);
}
