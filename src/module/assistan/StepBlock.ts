import { AttrSet } from '../../data/AttrSet';
import { set } from '../../engine/set';
import { HtmlText, Image, Label, Node, type ScrollPanel } from '../../engine/ui';
import type { AttrPair } from '../../net/wire/records';

const WIDTH = 608;
const TOP = 59;
const ROW = 37;
const COLUMNS = [18, 322];
const PLAIN = '#5f5c56';

/** What one step brings, such as a star: a caption, and below it a text or attributes. */
export class StepBlock extends Node {
  private readonly ground: Image;
  private readonly caption: Label;

  constructor(caption: string, isReached: boolean) {
    super();
    this.ground = this.addChild(new Image(`ui/com/common/cm_bg_yulan_${isReached ? 1 : 2}.png`));
    this.ground.sizeGrid = '50,24,20,28';
    this.caption = this.addText(caption, 17, 10, PLAIN);
    this.end(0);
  }

  /** A word on a plate, behind the caption. */
  addTag(text: string, plate: string, width: number) {
    const tag = this.addChild(new Image(plate)).setSize(width, 29);
    tag.setPos(this.caption.x + this.caption.textWidth + 10, 8);
    const look = { align: 'center', valign: 'middle', fontSize: 20, fit: true } as const;
    set(tag.addChild(new Label()), look, { text, color: '#d9d8ce', width, height: 29 });
  }

  addDesc(html: string, color: string) {
    const look = { x: 18, y: TOP, width: 574, fontSize: 22, leading: 6 };
    const text = set(this.addChild(new HtmlText()), look, { color, html });
    this.end(text.contentHeight + 69);
    return text;
  }

  addAttrs(attrs: readonly AttrPair[]) {
    attrs.forEach(({ key, value }, index) => {
      const y = TOP + ROW * Math.floor(index / COLUMNS.length);
      const name = this.addText(`${AttrSet.getKey(key) ?? ''}+`, COLUMNS[index % COLUMNS.length], y, PLAIN);
      this.addText(AttrSet.getValue(key, value), name.x + name.textWidth, y, '#508769');
    });
    const rows = Math.ceil(attrs.length / COLUMNS.length);
    this.end(rows && TOP + ROW * (rows - 1) + 38);
  }

  private addText(text: string, x: number, y: number, color: string) {
    return set(this.addChild(new Label()), { text, x, y, color, fontSize: 22 });
  }

  private end(height: number) {
    this.setSize(WIDTH, Math.max(38, height));
    this.ground.setSize(this.width, this.height);
  }
}

/** Shows blocks one below the other, in place of those before. */
export function stackBlocks(area: ScrollPanel, blocks: readonly Node[], gap = 10) {
  for (const old of area.content.children.slice()) old.destroy();
  let y = 0;
  for (const block of blocks) {
    area.content.addChild(block).y = y;
    y += block.height + gap;
  }
  area.scrollValue = 0;
}
