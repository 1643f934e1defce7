import type { Press } from '../input';
import { Node, type Size } from '../node';
import { set } from '../set';
import { Button } from './Button';
import type { Direction } from './ScrollArea';
import { type SelectHandler, Selection } from './Selection';
import { reachOf } from './span';

/** The looks that a group gives to each button it makes. */
const sharedLooks = [
  'skin',
  'stateNum',
  'sizeGrid',
  'labelSize',
  'labelFont',
  'labelColors',
  'labelStroke',
  'labelStrokeColor',
  'labelPadding',
] as const;

type SharedLooks = Pick<Button, (typeof sharedLooks)[number]>;

/** Setting a look here sets it on every button; each can still be given its own. */
export interface ButtonGroup extends SharedLooks {}

/**
 * Buttons of which one is selected; a tap selects. They are made from labels, or are the nodes that a scene puts into
 * the group, which stay where they lie. Emits 'change'.
 */
export abstract class ButtonGroup extends Node {
  static {
    for (const look of sharedLooks) {
      Object.defineProperty(ButtonGroup.prototype, look, {
        get(this: ButtonGroup) {
          return this.looks[look];
        },
        set(this: ButtonGroup, value: string | number) {
          this.setLook(look, value);
        },
      });
    }
  }

  private readonly looks: Partial<SharedLooks> = {};
  private readonly selection = new Selection(this, () => this.showSelection());
  private buttons: readonly Button[] = [];
  /** The nodes that came with a scene. */
  private given: readonly Node[] = [];
  private texts: readonly string[] = [];
  /** Where each button was put along the row. */
  private places: readonly number[] = [];
  private way: Direction = 'horizontal';
  private gap = 0;

  constructor() {
    super();
    this.on('click', (press: Press) => this.tap(press));
  }

  /** "装备,强化,分解", or a list. Buttons that are there already stay, with all that was changed on them. */
  get labels(): string {
    return this.texts.join(',');
  }
  set labels(labels: string | readonly string[]) {
    this.texts = typeof labels === 'string' ? labels.split(',').filter(Boolean) : labels;
    const former = this.buttons;
    this.buttons = this.texts.map((_, index) => former[index] ?? this.addButton());
    for (const button of former.slice(this.texts.length)) button.destroy();
    this.buttons.forEach((button, index) => {
      button.label = this.texts[index];
    });
    if (this.selectedIndex >= this.buttons.length) this.selection.index = -1;
    this.showSelection();
    this.lineUp();
  }

  /** What can be selected, by index; raising one above the others changes nothing here. */
  get items(): readonly Node[] {
    if (this.texts.length) return this.buttons;
    if (!this.given.length) this.given = this.children.slice();
    return this.given;
  }

  buttonAt(index: number): Button | undefined {
    const item = this.items[index];
    return item instanceof Button ? item : undefined;
  }

  get direction() {
    return this.way;
  }
  set direction(direction: Direction) {
    if (direction === this.way) return;
    this.way = direction;
    for (const button of this.buttons) button.setPos(0, 0);
    this.places = [];
    this.lineUp();
  }

  /** The room between the buttons. */
  get space() {
    return this.gap;
  }
  set space(space: number) {
    this.gap = space;
    this.lineUp();
  }

  get selectHandler() {
    return this.selection.handler;
  }
  set selectHandler(handler: SelectHandler | undefined) {
    this.selection.handler = handler;
  }

  /** -1 for none. */
  get selectedIndex() {
    return this.selection.index;
  }
  set selectedIndex(index: number) {
    this.selection.select(index);
  }

  selectSilently(index: number) {
    this.selection.selectSilently(index);
  }

  /** Runs the handler also for the button that is selected already. */
  forceSelect(index: number) {
    this.selection.force(index);
  }

  protected abstract createButton(): Button;

  protected override measure(): Size {
    return { width: reachOf(this.children, 'x'), height: reachOf(this.children, 'y') };
  }

  protected override onEnter() {
    if (!this.texts.length) for (const item of this.items) item.mouseEnabled ??= true;
    this.showSelection();
  }

  private addButton() {
    const button = this.addChild(this.createButton());
    set(button, this.looks);
    button.on('resize', this.lineUp, this);
    return button;
  }

  private setLook<Look extends keyof SharedLooks>(look: Look, value: SharedLooks[Look]) {
    this.looks[look] = value;
    for (const button of this.buttons) set(button, { [look]: value });
  }

  private showSelection() {
    this.items.forEach((item, index) => {
      if (item instanceof Button) item.selected = index === this.selectedIndex;
    });
  }

  /** One button after the other; one that was moved by hand keeps its shift. */
  private lineUp() {
    const axis = this.way === 'horizontal' ? 'x' : 'y';
    let place = 0;
    this.places = this.buttons.map((button, index) => {
      const start = place;
      button[axis] += start - (this.places[index] ?? 0);
      place += this.gap + (axis === 'x' ? button.width : button.height);
      return start;
    });
    this.contentChanged();
  }

  private tap(press: Press) {
    const index = this.items.findIndex((item) => item.contains(press.target));
    if (index >= 0) this.selectedIndex = index;
  }
}
