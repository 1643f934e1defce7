import { countDown } from '../../../core/Countdown';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';

const WIDTH = 480;
const HEIGHT = 76;
const TITLE_Y = 8;
const TITLE_ALONE_Y = 22;
const TIME_Y = 44;

interface Options {
  /** Writes the time, given in seconds; as its two largest units unless set. */
  format?: (seconds: number) => string;
  /** The line below the title, with {1} for the time. */
  text?: string;
  /** The phase is over: the page asks anew. Runs once for each end. */
  onEnd?: () => void;
}

/**
 * The phase that a contest is in, and how long it lasts. Turn the seconds of a message into a moment when it comes,
 * `getStamp2(leftTime)`: 0 seconds are no end.
 *
 *     this.ui.phase.show(`${stateName}-竞猜阶段`, this.endTime, { onEnd: () => MsgSender.CG_SANJIETOP_JINGCAI_QUERY() });
 */
export class PhaseBar extends Node {
  private readonly title = this.addLabel({ fontSize: 28, color: '#e8d6a4', y: TITLE_Y });
  private readonly time = this.addLabel({ fontSize: 20, color: '#d8d0bd', y: TIME_Y });

  constructor() {
    super();
    const ground = this.addChildAt(new Image('client/com/common/f_frame_tishikuang.png'), 0);
    set(ground, { sizeGrid: '8,120,8,120', left: 0, right: 0, top: 0, bottom: 0 });
    this.setSize(WIDTH, HEIGHT);
  }

  /** `end` is a moment in ms, -1 for none. */
  show(title: string, end = -1, { text = '剩余时间：{1}', format, onEnd }: Options = {}) {
    set(this.title, { text: title, y: end === -1 ? TITLE_ALONE_Y : TITLE_Y });
    countDown(this.time, end, { text, format, onEnd });
  }

  private addLabel(look: Partial<Label>) {
    return this.addChild(set(new Label(), { left: 20, right: 20, align: 'center', fit: true }, look));
  }
}
