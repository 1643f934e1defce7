import { set } from '../../../engine/set';
import { Button, Image, Label, type List, type Node } from '../../../engine/ui';

/** A tab that the server lists. */
export interface HubTab {
  /** Its activity; the tab stays the same as long as this does. */
  readonly id: number;
  readonly name: string;
  readonly red: number;
  /** The page that it shows. */
  readonly panelID: number;
}

export interface StripLook {
  /** The picture of a tab, by its page. */
  icon?: (panelID: number) => string;
  /** Only the selected tab has its picture. */
  isIconOfSelected?: boolean;
  /** The colours of the names, unselected and selected. */
  colors?: readonly [string, string];
  /** Their face; that of the scene unless set. */
  font?: string;
  /** How wide their outlines are. */
  strokes?: readonly [number, number];
  /** Other numbers than 1 are red dots as well. */
  hasAnyRed?: boolean;
}

/** What a tab needs in any case. */
export const hubTabParts = { txtName: Label };

/** What shows the tabs of a hub. */
export interface Strip {
  /** The player has pressed a tab. */
  onPick: (index: number) => void;
  /** -1 if none is selected. */
  show(tabs: readonly HubTab[], selected: number): void;
  bringIntoView?(index: number): void;
}

/**
 * As many tabs as there are in a list: a scene's list whose cells have what they need of `imgIcon`, `spSelect`,
 * `txtName` and `red`.
 */
export class HubStrip implements Strip {
  onPick = (_index: number) => {};
  private selected = -1;

  constructor(
    private readonly list: List,
    private readonly look: StripLook = {},
  ) {
    list.renderHandler = (cell, index, tab) => this.drawTab(cell, index, tab as HubTab);
    list.mouseHandler = (kind, index) => kind === 'click' && this.onPick(index);
  }

  show(tabs: readonly HubTab[], selected: number) {
    this.selected = selected;
    this.list.array = tabs;
  }

  /** Shows at once what has been pressed, where the rest comes with an answer. */
  select(index: number) {
    this.selected = index;
    this.list.refresh();
  }

  bringIntoView(index: number) {
    this.list.scrollTo(index);
  }

  private drawTab(cell: Node, index: number, { name, red, panelID }: HubTab) {
    const { icon, isIconOfSelected, colors, font, strokes, hasAnyRed } = this.look;
    const isSelected = index === this.selected;
    // The tutorial finds a tab by its page.
    cell.name = `tab${panelID}`;
    const [picture, mark, label, dot] = ['imgIcon', 'spSelect', 'txtName', 'red'].map((part) => cell.childByName(part));
    const skin = icon && (isSelected || !isIconOfSelected) ? icon(panelID) : '';
    if (picture instanceof Image) picture.skin = skin;
    // The picture of a button holds both looks of the tab.
    else if (icon && picture instanceof Button) set(picture, { skin, selected: isSelected });
    if (mark) mark.visible = isSelected;
    if (label instanceof Label) {
      label.text = name;
      label.fit = true;
      if (colors) label.color = colors[isSelected ? 1 : 0];
      if (font) label.font = font;
      if (strokes) label.stroke = strokes[isSelected ? 1 : 0];
    }
    if (dot) dot.visible = hasAnyRed ? red > 0 : red === 1;
  }
}
