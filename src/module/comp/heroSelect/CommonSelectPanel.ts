import { getLang, panel, register, rows } from '../../../core/screen';
import { font, redColor } from '../../../core/text';
import { noteEmpty, staySilent } from '../../../core/ui/emptyLists';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Button, HtmlText, Node } from '../../../engine/ui';
import { HeroSimple } from '../../../net/wire/records';
import { askToUnlock } from './askToUnlock';
import { CommonSelectItem, type Selectable } from './CommonSelectItem';

const TEXT = '#65686f';
const FULL = '#0f6a64';
const HEIGHT = 700;

/** Written as methods, so that a caller may name the kind of his entries. */
interface Handlers {
  /** Gets the places of what is chosen. */
  onOK(places: readonly number[], list: readonly Selectable[]): void;
  onRender(row: CommonSelectItem, place: number): void;
  /** Whether a tap selects at once. A caller who asks the player first calls `setSelectedIndex` after his yes. */
  checkSelectFn(row: CommonSelectItem, place: number): boolean;
}

/**
 * Lets the player choose heroes and items. Limits and hooks are set before `show`, and hold for that showing:
 *
 *     picker.setMaxSelectNum(3);
 *     picker.show(offered, [], (places, list) => this.take(places.map((place) => list[place])));
 */
export class CommonSelectPanel extends panel({
  scene: 'ui/panel/comp/heroSelect/CommonSelectPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: { box: Node, list: rows(CommonSelectItem), txtCnt: HtmlText, txtDesc: HtmlText, btnOK: Button },
}) {
  onRender: Handlers['onRender'] | undefined;
  checkSelectFn: Handlers['checkSelectFn'] | undefined;

  private entries: readonly Selectable[] = [];
  private places: readonly number[] = [];
  private onOK: Handlers['onOK'] | undefined;
  private desc = '';
  private most = 1;
  private boxHeight = HEIGHT;

  /** Offers a list, of which the entries at these places are chosen already. `desc` is markup. */
  show(list: readonly Selectable[], places: readonly number[], onOK: Handlers['onOK'], desc = '') {
    this.entries = [...list];
    this.places = [...places];
    this.onOK = onOK;
    this.desc = desc;
    this.open();
  }

  setMaxSelectNum(most: number) {
    this.most = most;
    this.redraw();
  }

  setHeight(height: number) {
    this.boxHeight = height;
    this.redraw();
  }

  /** Selects an entry, in place of the other one where there can be only one. */
  setSelectedIndex(place: number) {
    if (!this.entries[place] || this.places.includes(place)) return;
    this.places = this.most === 1 ? [place] : [...this.places, place];
    this.redraw();
  }

  GC_HERO_LOCK({ heroUuid, isLock }: HeroSimple) {
    for (const entry of this.entries) {
      if (entry instanceof HeroSimple && entry.heroUuid === heroUuid) entry.isLock = isLock;
    }
    this.redraw();
  }

  protected override init() {
    const { list, btnOK, txtCnt, txtDesc } = this.ui;
    staySilent(list);
    set(txtCnt, { fontSize: 26, color: TEXT });
    set(txtDesc, { fontSize: 22, color: TEXT });
    list.renderHandler = (cell, place, entry) => {
      const row = cell as CommonSelectItem;
      row.setData(entry as Selectable);
      row.setSelected(this.places.includes(place));
      this.onRender?.(row, place);
    };
    list.mouseHandler = (kind, place) => {
      if (kind === 'click') this.tap(list.cellOf(place) as CommonSelectItem, place);
    };
    btnOK.onClick = () => {
      this.onOK?.(this.places, this.entries);
      this.close();
    };
  }

  protected override draw() {
    const { box, list, txtCnt, txtDesc } = this.ui;
    const { places, most } = this;
    box.height = this.boxHeight;
    list.array = this.entries;
    const count = font(`${places.length}/${most}`, places.length === most ? FULL : redColor);
    txtCnt.html = most ? getLang('已选择：{1}', [count]) : '';
    txtDesc.html = this.desc;
    noteEmpty(list, !this.entries.length, '暂无可选');
  }

  protected override onClose() {
    const { list } = this.ui;
    list.scrollValue = 0;
    list.array = [];
    this.entries = [];
    this.places = [];
    this.desc = '';
    this.most = 1;
    this.boxHeight = HEIGHT;
    this.onOK = undefined;
    this.onRender = undefined;
    this.checkSelectFn = undefined;
  }

  private tap(row: CommonSelectItem, place: number) {
    const { places, most } = this;
    const entry = this.entries[place];
    if (row.getLink()) FloatTip.add('不能选择链接英雄');
    else if (entry instanceof HeroSimple && entry.isLock) askToUnlock(entry);
    else if (places.includes(place)) {
      this.places = places.filter((other) => other !== place);
      this.redraw();
    } else if (most !== 1 && places.length >= most) FloatTip.add('数量已达上限，请确认选择');
    else if (this.checkSelectFn?.(row, place) ?? true) this.setSelectedIndex(place);
  }
}

register({ CommonSelectPanel });
