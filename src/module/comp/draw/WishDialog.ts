import { getLang, once, panel, rows } from '../../../core/screen';
import { BasePanel } from '../../../core/ui/BasePanel';
import { FloatTip } from '../../../core/ui/FloatTip';
import { onLongPress } from '../../../engine/input';
import { Button, HtmlText, type Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../grid/Grid';

/** How the player chooses what he wishes for, and what the server is told. */
export interface WishRules {
  /** Told to whoever has chosen too few; {1} is how many it takes. */
  lacks: string;
  /** Told to whoever wants more than that. Without it the new choice takes the place of the former one. */
  full?: string;
  /** The choice can be changed, but not taken back. */
  keepsOne?: boolean;
  /** The line that counts, in markup; else "1/1". */
  count?(chosen: number, most: number): string;
  /** Gets the places within the list, the first being 0, in the order of the choice. */
  send(places: readonly number[], offered: readonly ItemData[]): void;
  answer: keyof Messages;
  /** What a long press tells of a candidate; else its tip opens. */
  explain?(item: ItemData): void;
  /** In ms, how long that is. */
  holdMs?: number;
}

const HOLD_MS = 700;

/**
 * Lets the player choose among things that a draw can bring. A tap chooses or takes back, a long press tells more:
 *
 *     GC_LIUGEN_DRAW_SELECT_QUERY(id: number, items: readonly ItemData[]) {
 *       this.offer(items, items.flatMap((item, place) => (item.id === id ? place : [])));
 *     }
 *
 * Its scene is made with `wishDialog`. Cells other than item slots are drawn by an own `showEntry`.
 */
export abstract class WishDialog extends panel(
  { mask: 0.6, dialog: true, controls: { list: rows(Grid), txtCnt: HtmlText, btnOK: Button, btnCancel: Button } },
  BasePanel,
) {
  protected abstract readonly rules: WishRules;
  protected offered: readonly ItemData[] = [];
  private places: readonly number[] = [];
  private most = 1;
  /** The present press has told more about a thing: its release chooses nothing. */
  private wasHeld = false;

  /** Opens with these things, of which those at `places` are chosen. From then on the choice is the player's. */
  protected offer(offered: readonly ItemData[], places: readonly number[], most = 1) {
    if (this.isToldAgain) return;
    this.offered = offered;
    this.places = [...places];
    this.most = most;
  }

  /** What the player has chosen so far. */
  protected get chosen(): readonly ItemData[] {
    return this.places.map((place) => this.offered[place]);
  }

  protected showEntry(cell: Node, item: ItemData, isChosen: boolean) {
    const slot = cell as Grid;
    slot.showTip = false;
    slot.data = item;
    slot.marks = { select: isChosen };
  }

  protected override init() {
    const { list, btnOK, btnCancel } = this.ui;
    const { explain = Grid.onOpenTip, holdMs = HOLD_MS, answer } = this.rules;
    list.renderHandler = (cell, place, item) => {
      this.showEntry(cell, item as ItemData, this.places.includes(place));
      onLongPress(cell, holdMs, () => {
        this.wasHeld = true;
        explain(item as ItemData);
      });
    };
    list.mouseHandler = (kind, place) => {
      if (kind === 'down') this.wasHeld = false;
      else if (kind === 'click' && !this.wasHeld) this.tap(place);
    };
    once(btnOK, () => this.confirm(), answer);
    btnCancel.onClick = () => this.close();
  }

  protected override draw() {
    const { list, txtCnt } = this.ui;
    const { places, most, rules } = this;
    list.array = this.offered;
    list.refresh();
    txtCnt.html = rules.count?.(places.length, most) ?? `${places.length}/${most}`;
  }

  private tap(place: number) {
    const { places, most, rules } = this;
    if (places.includes(place)) {
      if (rules.keepsOne) return;
      this.places = places.filter((other) => other !== place);
    } else if (places.length < most) this.places = [...places, place];
    else if (rules.full) return FloatTip.add(rules.full);
    else this.places = [...places.slice(1), place];
    this.redraw();
  }

  private confirm() {
    const { places, most, rules, offered } = this;
    if (places.length && places.length === most) rules.send(places, offered);
    else FloatTip.add(getLang(rules.lacks, [most]));
  }
}
