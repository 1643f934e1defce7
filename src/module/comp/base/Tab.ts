import { Selection } from '../../../engine/controls/Selection';
import { Button, Image, Label, type Node } from '../../../engine/ui';
import { Attempt } from '../../../net/Attempt';
import { BaseComp } from './BaseComp';

interface Look {
  color: string;
  skin: string;
  stroke?: number;
}

/** Makes tabs of its owner's children, or of the nodes it is made with: one is selected, and looks like it. */
export class Tab extends BaseComp {
  /** In the `controls` of a page. */
  declare static readonly writeInstead: 'several(tabs.length, Tab)';

  /** Runs when another tab is selected, and with -1 when none is any more. */
  selectFun: ((index: number, button?: Node) => void) | undefined;

  /** May keep a press from selecting its tab. */
  allows: ((index: number) => boolean) | undefined;

  private normal: Look = { color: '#FFFFFF', skin: '' };
  private chosen: Look = { color: '#000000', skin: '' };
  private labelNames: readonly string[] = [];
  private selection!: Selection;
  private readonly attempt = new Attempt();

  constructor(private readonly given?: readonly Node[]) {
    super();
  }

  get tabs(): readonly Node[] {
    return this.given ?? this.owner.children;
  }

  override onAwake() {
    this.selection = new Selection(this.owner, () => this.redraw());
    this.selection.handler = (index) => this.tell(index);
    // Neither a tab nor none: a default counts only after a reset.
    this.selection.index = Number.NaN;
  }

  override onEnable() {
    this.tabs.forEach((child, index) => {
      child.on('click', () => this.onSelect(index), this);
    });
  }

  override onDisable() {
    for (const child of this.tabs) child.offAll(this);
  }

  /** The looks of the tabs. `labelNames` are the texts within a tab; without any it is the button's own label. */
  init(
    normalColor: string,
    selectColor: string,
    normalSkin: string,
    selectSkin: string,
    labelNames: readonly string[] | string = [],
    strokes: readonly number[] = [],
  ) {
    this.normal = { color: normalColor, skin: normalSkin, stroke: strokes[0] };
    this.chosen = { color: selectColor, skin: selectSkin, stroke: strokes[1] };
    this.labelNames = [labelNames].flat();
  }

  set labelFont(font: string) {
    for (const tab of this.tabs) {
      if (tab instanceof Button && !this.labelNames.length) tab.labelFont = font;
      for (const label of this.labelsOf(tab)) label.font = font;
    }
  }

  get selectedIndex() {
    return this.selection.index;
  }
  set selectedIndex(index: number) {
    this.selection.select(index);
  }

  /** Selects a tab without telling the panel. */
  set selected(index: number) {
    this.selection.selectSilently(index);
  }

  onSelect(index: number) {
    if (!(this.allows?.(index) ?? true)) return;
    // Whoever has asked in vain for what it shows may ask once more.
    if (index === this.selectedIndex && this.attempt.isInVain()) this.tell(index);
    else this.selectedIndex = index;
  }

  resetSelectIndex() {
    this.selected = -1;
  }

  /** Selects a tab without telling the panel, if none has been selected since the reset. */
  setDefaultIndex(index: number) {
    if (this.selectedIndex === -1) this.selected = index;
  }

  setBtnState(index: number, isSelected: boolean) {
    const tab = this.tabs[index];
    if (!tab) return undefined;
    const { color, skin, stroke } = isSelected ? this.chosen : this.normal;
    if (tab instanceof Button || tab instanceof Image) tab.skin = skin;
    if (tab instanceof Button && !this.labelNames.length) {
      tab.labelColors = color;
      if (stroke !== undefined) tab.labelStroke = stroke;
    }
    for (const label of this.labelsOf(tab)) {
      label.color = color;
      if (stroke !== undefined) label.stroke = stroke;
    }
    return tab;
  }

  private tell(index: number) {
    this.attempt.begin();
    this.selectFun?.(index, this.tabs[index]);
  }

  private labelsOf(tab: Node) {
    return this.labelNames.map((name) => tab.childByName(name)).filter((child) => child instanceof Label);
  }

  private redraw() {
    this.tabs.forEach((_tab, index) => {
      this.setBtnState(index, index === this.selectedIndex);
    });
  }
}
