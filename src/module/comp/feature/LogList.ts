import { Global } from '../../../core/Global';
import { getLang, once } from '../../../core/screen';
import { toClockDate } from '../../../core/text';
import { noteEmpty } from '../../../core/ui/emptyLists';
import { RowList } from '../../../engine/controls/RowList';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import type { LogEntry } from '../../../net/wire/records';

export interface LogLine {
  /** Heads the lines in a row that share it, such as their day. */
  heading?: string;
  /** Stand small above the text. */
  time?: string;
  title?: string;
  /** Markup. What players wrote, or call themselves, goes through `esc`. */
  html: string;
  /** What it tells of was won or lost: a stamp. */
  hasWon?: boolean;
  replay?: () => void;
}

/** A line under its heading, if it has one of its own. */
interface Entry extends LogLine {
  above: string;
}

const INSET = 12;
const HEADING = 44;
const CAPTION = 26;
const GAP = 14;
const END = 76;
/** Beside a title. */
const TIME = 140;
/** A line with a stamp or a button is as high as that. */
const LEAST = 60;

const won = {
  skin: 'ui/com/clanBattle/icon_shengdi.png',
  word: { text: '胜', color: '#f7dc80', strokeColor: '#844338' },
};
const lost = {
  skin: 'ui/com/clanBattle/icon_baidi.png',
  word: { text: '败', color: '#e9e7dd', strokeColor: '#4e6579' },
};

class LogRow extends Node {
  private readonly bar = this.addChild(new Image('ui/com/clanWish/image_shijiandi.png'));
  private readonly heading = this.addText({ fontSize: 20, color: '#efe2c4', align: 'center' });
  private readonly time = this.addText({ fontSize: 18, color: '#8a8478', align: 'right' });
  private readonly title = this.addText({ fontSize: 18, color: '#6b4a2b' });
  private readonly text = this.addChild(set(new HtmlText(), { fontSize: 22, color: '#5f5c56', leading: 6 }));
  private readonly stamp = this.addChild(new Image());
  private readonly word = this.stamp.addChild(set(new Label(), { centerX: 0, centerY: 0, fontSize: 32, stroke: 4 }));
  private readonly replay = this.addChild(new Button('ui/com/combatDataStatice/sjtj_btn_huifang.png'));

  constructor(width: number) {
    super();
    this.width = width;
    set(this.bar, { sizeGrid: '0,60,0,60' }).setSize(width, HEADING - 10);
    set(this.heading, { y: 7, width });
    this.stamp.setSize(54, 54);
    this.replay.setSize(54, 54);
  }

  show({ above, time = '', title = '', html, hasWon, replay }: Entry) {
    const { width, text } = this;
    const top = above ? HEADING : 0;
    const hasCaption = Boolean(time || title);
    const ends = [hasWon === undefined ? undefined : this.stamp, replay && this.replay].filter((part) => part);
    const room = width - 2 * INSET - ends.length * END;
    set(this.bar, { visible: above !== '' });
    this.heading.text = above;
    const timeRoom = title && time ? TIME : 0;
    set(this.title, { text: title, x: INSET, y: top, width: room - timeRoom });
    set(this.time, { text: time, x: INSET + (timeRoom && room - TIME), y: top, width: timeRoom || room });
    this.time.align = title ? 'right' : 'left';
    set(text, { html, x: INSET, y: top + (hasCaption ? CAPTION : 0), width: room });
    const height = Math.max(text.y + text.contentHeight - top, ends.length ? LEAST : 0);
    this.stamp.visible = hasWon !== undefined;
    const { skin, word } = hasWon ? won : lost;
    this.stamp.skin = skin;
    set(this.word, { font: Global.font2 }, word);
    this.replay.visible = replay !== undefined;
    once(this.replay, () => replay?.());
    ends.forEach((part, index) => {
      part!.setPos(width - (ends.length - index) * END + END - 54 - INSET, top + (height - 54) / 2);
    });
    this.height = top + height + GAP;
  }

  private addText(look: Partial<Label>) {
    return this.addChild(set(new Label(), look, { fit: true }));
  }
}

/**
 * A log: lines of any length below each other, those of a day under its date. It fills a box of the scene:
 *
 *     this.log = new LogList(this.ui.boxLog); // in init
 *     this.log.lines = byDay(this.logs); // in draw
 */
export class LogList extends RowList<Entry> {
  constructor(box: Node) {
    const ruler = new LogRow(box.width);
    super({
      make: () => new LogRow(box.width),
      heightOf(entry) {
        ruler.show(entry);
        return ruler.height;
      },
      show: (row, entry) => (row as LogRow).show(entry),
    });
    set<LogList>(box.addChild(this), { left: 0, right: 0, top: 0, bottom: 0 });
  }

  /** A log that begins as before stays where it was read, any other begins at its first line. */
  set lines(lines: readonly LogLine[]) {
    const [first] = this.entries;
    if (first?.html !== lines[0]?.html || first?.time !== lines[0]?.time) this.scrollValue = 0;
    noteEmpty(this, !lines.length, '暂无记录');
    this.entries = lines.map((line, index) => {
      const { heading = '' } = line;
      return { ...line, above: heading === lines[index - 1]?.heading ? '' : heading };
    });
  }
}

/** What the server has logged: the hour before each line, the date above those of a day. */
export function byDay(logs: readonly LogEntry[]): LogLine[] {
  return logs.map(({ logMsg, time }) => {
    const date = new Date(time * 1000);
    const day = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
    return { heading: getLang('{1}年{2}月{3}日', day), html: `${toClockDate(time, 6)}，${logMsg}` };
  });
}
