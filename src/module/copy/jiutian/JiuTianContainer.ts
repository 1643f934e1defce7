import { getAngle, getLen } from '../../../core/display/place';
import { set } from '../../../engine/set';
import { Image, Node } from '../../../engine/ui';
import type { MagicseaLevel } from '../../../net/wire/records';
import { JiuTianItem } from './JiuTianItem';

const LEVELS = 10;

/** A chapter of the star map: its levels, and the lines that join them. */
export class JiuTianContainer extends Node {
  /** Gets the level that the player touches. */
  onTap: ((item: JiuTianItem, level: MagicseaLevel) => void) | undefined;

  private levels: readonly MagicseaLevel[] = [];
  private readonly lines: Image[] = [];
  private readonly items: JiuTianItem[] = [];

  constructor() {
    super();
    // A line lies beneath both levels that it joins, and above those before.
    for (let slot = 0; slot < LEVELS; slot++) {
      if (slot < LEVELS - 1) this.lines.push(this.addChild(new Image()));
      const item = this.addChild(new JiuTianItem());
      item.slot = slot;
      item.onClick = () => this.levels[slot] && this.onTap?.(item, this.levels[slot]);
      this.items.push(item);
    }
  }

  setLevels(levels: readonly MagicseaLevel[]) {
    this.levels = levels;
    this.items.forEach((item, slot) => {
      item.visible = slot < levels.length;
      if (item.visible) item.setData(levels[slot]);
    });
    this.lines.forEach((line, index) => {
      line.visible = index + 1 < levels.length;
      if (line.visible) this.join(line, index);
    });
    const shown = this.items.slice(0, levels.length);
    const last = shown.at(-1);
    this.setSize(last ? last.x + last.width : 0, Math.max(0, ...shown.map(({ y, height }) => y + height)));
  }

  /** Marks one level, and no other; 0 marks none. */
  select(lv: number) {
    for (const item of this.items) item.setSelected(item.slot === lv - 1);
  }

  itemOf(lv: number): JiuTianItem | undefined {
    return this.items[lv - 1];
  }

  /** Stretches a line from one level to the next. */
  private join(line: Image, index: number) {
    const [from, to] = [this.items[index].joint, this.items[index + 1].joint];
    const isOpen = this.levels[index + 1].isOpen === 1;
    set(line, { skin: `ui/com/jiutian/jtxg_line_xingzuo${isOpen ? 0 : 1}.png`, sizeGrid: '0,10,0,10' });
    set(line, { width: getLen(from.x, from.y, to.x, to.y), rotation: getAngle(from.x, from.y, to.x, to.y) });
    line.setAnchor(0, 0.5).setPos(from.x, from.y);
  }
}
