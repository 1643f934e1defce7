import { askOnce } from '../../core/askOnce';
import { Area, all, getLang, hold, once, panel, panels, register, several } from '../../core/screen';
import { esc } from '../../core/text';
import { SubPanel } from '../../core/ui/BasePanel';
import { FloatTip } from '../../core/ui/FloatTip';
import { BagModel } from '../../data/BagModel';
import { dropDown } from '../../engine/controls/dropDown';
import { set } from '../../engine/set';
import { Button, Image, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { GridList } from '../comp/grid/GridList';
import { TabExt } from '../comp/TabExt';
import {
  type Choice,
  COMMON,
  ceilings,
  chooseFirst,
  listsOf,
  MOST_STACKS,
  preciousIn,
  stillOwned,
  upTo,
} from './fenjieRules';
import { Returns } from './Returns';

const EQUIPMENT = 0;
const ADD = 1;
const REMOVE = 2;
/** From one returned item to the next. */
const STEP = 120;

/** What can be taken apart, by tab. No war banners have come into the game yet. */
const kinds = [
  {
    label: '装备',
    items: () => BagModel.equips,
    noneToChoose: '暂无可分解的装备',
    noneChosen: '请先选择需要分解的装备',
  },
  { label: '战旗', items: () => BagModel.zhanqis, noneToChoose: '暂无可选', noneChosen: '请放入可炼化战旗' },
];

/** The page of the forge where equipment is taken apart. */
export class StoveFenjie2 extends panel(
  {
    scene: 'ui/panel/stove/StoveFenjie2.scene',
    res: ['ui/com/stove.atlas', 'ui/cn/stove.atlas'],
    controls: {
      boxQuality: several(ceilings.length, Area, Button),
      ...all(Node, 'boxReturns', 'boxEmpty'),
      ...all(Button, 'btnQuality', 'btnOneKey', 'btnDo'),
      ...all(GridList, 'list', 'returns'),
      tab: TabExt,
      imgArrow: Image,
    },
  },
  SubPanel,
) {
  private kind = EQUIPMENT;
  /** Which entry of the menu tells the best quality that is shown. */
  private ceiling = 0;
  private choice: Choice = new Map();
  private readonly gain = new Returns();

  GC_FENJIE_ITEM_QUERY(op: number, id: number, count: number, returned: readonly ItemData[]) {
    if (op === REMOVE) this.gain.remove(id, returned);
    else if (this.choice.get(id) === count) this.gain.add(id, returned);
    this.redraw();
  }

  GC_FENJIE_ITEM_YJ_QUERY(returned: readonly ItemData[]) {
    this.gain.replace(returned);
    this.redraw();
  }

  GC_FENJIE_ITEMINDEX_QUERY(_op: number, _index: number, _count: number, returned: readonly ItemData[]) {
    this.gain.take(returned);
    this.redraw();
  }

  GC_FENJIE_ITEMINDEX_YJ_QUERY(returned: readonly ItemData[]) {
    this.GC_FENJIE_ITEM_YJ_QUERY(returned);
  }

  GC_FENJIE_ITEM_DO() {
    this.clear();
  }

  GC_HERO_LOCK() {
    if (this.inStage()) this.redraw();
  }

  refreshEquip() {
    this.ui.tab.selectedIndex = EQUIPMENT;
  }

  protected override init() {
    const { tab, list, returns, btnQuality, btnOneKey, btnDo } = this.ui;
    const labels = kinds.map(({ label }) => label);
    tab.setData(labels, (index) => this.begin(index));
    list.showTip = false;
    list.marksOf = ({ id, cnt }) => {
      const chosen = this.choice.get(id) ?? 0;
      return { select: chosen > 0, text: cnt - chosen || '' };
    };
    list.onTap = (item) => this.tap(item);
    returns.scroll = 'horizontal';
    btnQuality.onClick = () => this.openMenu();
    once(btnOneKey, () => this.chooseAll(), 'GC_FENJIE_ITEM_YJ_QUERY');
    once(btnDo, () => this.takeApart(), 'GC_FENJIE_ITEM_DO');
    this.redrawOn(() => BagModel.version);
  }

  protected override onShow() {
    this.ui.tab.selectedIndex = EQUIPMENT;
  }

  protected override draw() {
    const { ui } = this;
    const gain = this.gain.items;
    const { items } = this;
    this.choice = stillOwned(this.choice);
    ui.list.list.array = items;
    ui.boxEmpty.visible = !items.length;
    ui.btnQuality.visible = this.kind !== EQUIPMENT || BagModel.equips.length > 0;
    const entry = ui.boxQuality.children[this.ceiling] as Button;
    if (entry) set(ui.btnQuality, { label: entry.label, labelColors: entry.labelColors });
    ui.boxReturns.visible = gain.length > 0;
    const { list } = ui.returns;
    const width = Math.min(ui.boxReturns.width, STEP * gain.length * list.scaleX);
    set(list, { width: width / list.scaleX, x: (ui.boxReturns.width - width) / 2, array: gain });
  }

  protected override onClose() {
    this.clear();
  }

  private get items() {
    return upTo(kinds[this.kind].items(), ceilings[this.ceiling]);
  }

  private begin(kind: number) {
    this.kind = kind;
    this.ceiling = 0;
    this.clear();
  }

  /** Nothing is chosen any more. */
  private clear() {
    this.choice = new Map();
    this.gain.clear();
    this.ui.list.list.scrollValue = 0;
    this.redraw();
  }

  private openMenu() {
    const { boxQuality, imgArrow } = this.ui;
    const entries = boxQuality.children;
    // The lowest quality is that of banners.
    entries[ceilings.length - 1].visible = this.kind !== EQUIPMENT;
    imgArrow.scaleY = 1;
    dropDown(boxQuality, entries, {
      choose: (index) => {
        this.ceiling = index;
        // What goes out of sight is let go.
        const isSeen = new Set(this.items.map(({ id }) => id));
        for (const [id, count] of this.choice) if (!isSeen.has(id)) this.letGo(id, count);
        this.redraw();
      },
      closed: () => {
        imgArrow.scaleY = -1;
      },
    });
  }

  private tap(item: ItemData) {
    const { id, name, color } = item;
    const chosen = this.choice.get(id);
    if (chosen) {
      this.letGo(id, chosen);
    } else if (this.choice.size >= MOST_STACKS) {
      FloatTip.add('炼化数量已满');
    } else if (color > COMMON) {
      const question = "当前选中的装备<font color='#944232'>{1}</font>，价值珍贵，<br/>是否继续？";
      panels.Alert.open(2, getLang(question, [esc(name)]), () => this.askCount(item));
    } else this.askCount(item);
  }

  private letGo(id: number, count: number) {
    this.choose(id, 0);
    MsgSender.CG_FENJIE_ITEM_QUERY(REMOVE, id, count);
  }

  private askCount(item: ItemData) {
    panels.FenjieCntPanel.show(item, ({ id }, count) => {
      if (!this.inStage()) return;
      this.choose(id, count);
      MsgSender.CG_FENJIE_ITEM_QUERY(ADD, id, count);
    });
  }

  private choose(id: number, count: number) {
    const others = [...this.choice].filter(([other]) => other !== id);
    this.choice = new Map(count ? [...others, [id, count]] : others);
    this.redraw();
  }

  private chooseAll() {
    const choice = chooseFirst(this.items);
    if (!choice.size) {
      FloatTip.add(kinds[this.kind].noneToChoose);
      return;
    }
    const { ids, counts } = listsOf(choice);
    this.choice = choice;
    this.gain.expect(ids);
    MsgSender.CG_FENJIE_ITEM_YJ_QUERY(ids, counts);
    this.redraw();
  }

  private takeApart() {
    const { ids, counts } = listsOf(new Map([...stillOwned(this.choice)].sort(([a], [b]) => a - b)));
    const precious = preciousIn(ids);
    const send = () => {
      MsgSender.CG_FENJIE_ITEM_DO(ids, counts);
      hold(this.ui.btnDo, 'GC_FENJIE_ITEM_DO');
    };
    if (!ids.length) FloatTip.add(kinds[this.kind].noneChosen);
    else if (!precious) send();
    else askOnce('take precious things apart', getLang('当前选中的有{1}是否确认分解？', [precious]), send);
  }
}

register({ StoveFenjie2 });
