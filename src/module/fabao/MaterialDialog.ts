import { getLang, panel, rows } from '../../core/screen';
import { font, greenColor } from '../../core/text';
import { BasePanel } from '../../core/ui/BasePanel';
import { FloatTip } from '../../core/ui/FloatTip';
import { Button, HtmlText } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';

const ENOUGH = '材料已足够';

interface Offer {
  /** One entry for each piece. */
  candidates: readonly ItemData[];
  /** The places of what is chosen. */
  chosen: readonly number[];
  /** How many it takes in all, and how many of them are there already. */
  need: number;
  done?: number;
  /** Those that can't be used any more otherwise: they come first. */
  fulls?: readonly number[];
}

/** Lets the player choose pieces to give away, one by one or all at once. */
export abstract class MaterialDialog extends panel(
  { mask: 0.5, dialog: true, controls: { list: rows(Grid), txtCnt: HtmlText, btnAll: Button, btnOK: Button } },
  BasePanel,
) {
  protected offer: Required<Offer> = { candidates: [], chosen: [], need: 0, done: 0, fulls: [] };
  /** The colour of a count that is still too low. */
  protected abstract readonly shortColor: string;

  /** Told again, the same pieces stay chosen as long as there are the same to choose from. */
  protected take(offer: Offer) {
    const { candidates, chosen } = this.offer;
    this.offer = { done: 0, fulls: [], ...offer };
    const isSame = candidates.map(({ id }) => id).join() === offer.candidates.map(({ id }) => id).join();
    if (this.isToldAgain && isSame) this.offer.chosen = chosen;
  }

  protected override init() {
    const { list, btnAll } = this.ui;
    list.renderHandler = (cell, _index, place) => this.drawPiece(cell as Grid, place as number);
    btnAll.onClick = () => this.chooseAll();
  }

  protected override draw() {
    const { list, txtCnt } = this.ui;
    const { chosen, need, done } = this.offer;
    const count = chosen.length + done;
    list.array = this.inOrder();
    list.refresh();
    txtCnt.html = `${font(count, count < need ? this.shortColor : greenColor)}/${need}`;
  }

  /** The places of all pieces, as they are listed. */
  private inOrder() {
    const { candidates, fulls } = this.offer;
    const places = candidates.map((_, place) => place);
    const isFull = (place: number) => fulls.includes(candidates[place].id);
    return [...places.filter(isFull), ...places.filter((place) => !isFull(place))];
  }

  private drawPiece(slot: Grid, place: number) {
    const { candidates, chosen, fulls } = this.offer;
    const item = candidates[place];
    slot.showTip = false;
    slot.data = item;
    slot.marks = { text: fulls.includes(item.id) ? getLang('已满级') : '', select: chosen.includes(place) };
    slot.onClick = () => this.tap(place);
  }

  private tap(place: number) {
    const { chosen } = this.offer;
    if (chosen.includes(place)) this.choose(chosen.filter((other) => other !== place));
    else if (this.lacking > 0) this.choose([...chosen, place]);
    else FloatTip.add(ENOUGH);
  }

  private chooseAll() {
    const { chosen } = this.offer;
    if (this.lacking <= 0) return FloatTip.add(ENOUGH);
    const free = this.inOrder().filter((place) => !chosen.includes(place));
    this.choose([...chosen, ...free.slice(0, this.lacking)]);
  }

  private choose(chosen: readonly number[]) {
    this.offer.chosen = chosen;
    this.redraw();
  }

  /** How many more can be chosen. */
  private get lacking() {
    const { need, done, chosen } = this.offer;
    return need - done - chosen.length;
  }
}
