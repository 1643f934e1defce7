import { set } from '../../engine/set';
import { Button, Image, List, Node } from '../../engine/ui';
import { Attempt } from '../../net/Attempt';
import { tabLooks } from '../comp/tabs/tabLooks';

const STEP = 152;
const WIDTH = 146;
const HEIGHT = 62;

interface Entry {
  name: string;
  /** 1 has a red dot. */
  red?: number;
}

function makeTab() {
  const tab = new Button();
  set(tab, { labelSize: 30, width: WIDTH, height: HEIGHT }).labelNode.fit = true;
  const dot = tab.addChild(new Image('ui/com/common/cm_icon_hongdian.png'));
  set(dot, { name: 'red', x: 120, y: 0 });
  return tab;
}

/**
 * Tabs side by side, as many as the server names; they scroll if there is no room for all. In a scene it needs a size:
 *
 *     tab.setData(boards);
 *     tab.selectFun = (index) => this.ask(boards[index]);
 *     tab.scrollIndex(1);
 */
export class BillboardTab extends Node {
  /** Runs when the player picks another tab. */
  selectFun: ((index: number) => void) | undefined;

  private readonly list = this.addChild(new List());
  private index = -1;
  private readonly attempt = new Attempt();

  constructor() {
    super();
    set(this.list, { direction: 'horizontal', repeatY: 1, spaceX: STEP - WIDTH });
    this.list.template = makeTab;
    this.list.renderHandler = (tab, index, entry) => this.drawTab(tab as Button, index, entry as Entry);
    this.list.mouseHandler = (kind, index) => kind === 'click' && this.pick(index);
  }

  setData(entries: readonly Entry[]) {
    this.list.array = entries;
  }

  /** -1 for none. */
  get selectIndex() {
    return this.index;
  }

  /** Highlights a tab without telling anybody. */
  set selected(index: number) {
    this.index = index;
    this.list.refresh();
  }

  /** The same, and brings it into view. */
  scrollIndex(index: number) {
    this.selected = index;
    this.list.scrollValue = Math.max(0, Math.min(index * STEP, this.list.scrollMax));
  }

  protected override onSized() {
    this.list.setSize(this.width, this.height);
  }

  private pick(index: number) {
    // Whoever has asked in vain for what it shows may ask once more.
    if (index === this.index && !this.attempt.isInVain()) return;
    this.attempt.begin();
    this.selected = index;
    this.selectFun?.(index);
  }

  private drawTab(tab: Button, index: number, { name, red }: Entry) {
    const { normal, selected } = tabLooks.row;
    const [labelColors, skin] = index === this.index ? selected : normal;
    set(tab, { labelColors, skin, label: name });
    const dot = tab.childByName('red');
    if (dot) dot.visible = red === 1;
  }
}
