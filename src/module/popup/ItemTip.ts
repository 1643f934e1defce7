import { urlTip } from '../../core/Skins';
import { Area, all, getLang, panel, register } from '../../core/screen';
import { ItemDescCache } from '../../data/ItemDescCache';
import { set } from '../../engine/set';
import { tween } from '../../engine/tweens';
import { Button, HtmlText, Image, Label, Node, ScrollPanel } from '../../engine/ui';
import { type Request, requestsOf, withdraw } from '../../net/requests';
import type { AttrPair, ItemData } from '../../net/wire/records';
import { ScaleButton } from '../comp/base/ScaleButton';
import { Grid } from '../comp/grid/Grid';
import { type AttrRow, showAttrs, showTitle } from '../comp/item/attrRows';
import { actionsFor, type ItemAction, STAYS } from './itemActions';

/** How tall the text may be. */
const LEAST_HEIGHT = 140;
const MOST_HEIGHT = 370;
const BUTTON_ROW = 72;
const GAP = 10;

/** Where the tip stands, and where it goes to leave room for what shows below it. */
const REST_Y = 314;
const RAISED_Y = 200;
const HIGHEST_Y = 100;
const RISE_MS = 200;

/** Who asks for the descriptions. */
const DESC_KEY = 1;

/** Explains one item, and offers what can be done with it. */
export class ItemTip extends panel({
  scene: 'ui/panel/popup/ItemTip.scene',
  rises: 'always',
  mask: 0.7,
  dialog: true,
  controls: {
    box: Node,
    bg: Image,
    grid: Grid,
    attrSp: ScrollPanel,
    container: Area,
    txtInfo: HtmlText,
    ...all(Label, 'txtName', 'txtType', 'txtZDL', 'txtBase', 'txtRandom'),
    ...all(Label, 'txtB1', 'txtB2', 'txtB3', 'txtB4', 'txtBV1', 'txtBV2', 'txtBV3', 'txtBV4'),
    ...all(Label, 'txtR1', 'txtR2', 'txtR3', 'txtR4', 'txtR5', 'txtRV1', 'txtRV2', 'txtRV3', 'txtRV4', 'txtRV5'),
    ...all(Button, 'btn1', 'btn2', 'btn3'),
  },
}) {
  private item: ItemData | undefined;
  private isBag = false;
  /** What it has asked to show below itself. */
  private asked: readonly Request[] = [];

  /** In the bag the tip offers all that can be done with the item. */
  override open(item: ItemData, isBag = false, onClose: (() => void) | null = null) {
    this.item = item;
    this.isBag = isBag;
    this.closeCallback = onClose ?? undefined;
    super.open();
  }

  /** For an item that a hero wears. */
  open2(_hero: unknown, _heroEquips: unknown, item: ItemData, isBag = false, onClose: (() => void) | null = null) {
    this.open(item, isBag, onClose);
  }

  /** Whether it explains this very item now. */
  isAbout(id: number) {
    return this.inStage() && this.item?.id === id;
  }

  // The answers to a wish for details: they show below the tip.

  GC_PET_MAX_PREVIEW() {
    this.riseTo(RAISED_Y);
  }
  GC_TUTENG_DETAIL_QUERY() {
    this.riseTo(RAISED_Y);
  }
  GC_LINGGEN_VIEW_QUERY() {
    this.riseTo(RAISED_Y);
  }
  GC_HERO_SKIN_VIEW_QUERY() {
    this.riseTo(HIGHEST_Y);
  }

  protected override init() {
    const { grid, txtInfo, btn1, btn2, btn3 } = this.ui;
    grid.isTip = true;
    grid.showTip = false;
    // Their pictures may come later.
    for (const button of [btn1, btn2, btn3]) button.setAnchor(0.5, 0);
    set(txtInfo, { fontSize: 22, color: '#868583', leading: 2, lineHeight: 25 });
    for (const [name] of this.extraRows) name.fontSize = 22;
  }

  protected override onShow() {
    withdraw(this.asked);
    this.ui.box.y = REST_Y;
    if (this.item) ItemDescCache.request(this.item, DESC_KEY, (item) => this.inStage() && this.drawItem(item));
  }

  protected override onClose() {
    withdraw(this.asked);
  }

  private drawItem(item: ItemData) {
    const { box, bg, grid, txtName, txtType, attrSp, container } = this.ui;
    grid.data = item;
    bg.skin = urlTip(item.color);
    txtName.text = item.name;
    txtType.text = item.desc1;
    for (const part of container.children) part.visible = false;
    const end = this.drawInfo(item, this.drawValues(item));
    container.height = end + GAP;
    attrSp.height = Math.max(LEAST_HEIGHT, Math.min(end, MOST_HEIGHT));
    attrSp.scrollValue = 0;
    const foot = attrSp.y + attrSp.height + GAP;
    box.height = this.drawButtons(item, foot) ? foot + BUTTON_ROW + GAP : foot;
  }

  /** What wearing it gives. Each step tells where it ends. */
  private drawValues({ equip, longhun, shouhun }: ItemData) {
    const { ui } = this;
    const worn = equip ?? longhun ?? shouhun;
    ui.txtZDL.visible = worn !== null;
    if (!worn) return 0;
    ui.txtZDL.text = getLang('战力：') + worn.zhandouli;
    const attrs = 'attr' in worn ? worn.attr : worn.attrs;
    if (!attrs.length) return 0;
    const end = this.drawBase(attrs);
    if (equip?.extraAttr.length)
      return showAttrs(this.extraRows, equip.extraAttr, showTitle(ui.txtRandom, end, '附加属性'));
    return longhun ? showTitle(ui.txtR1, showTitle(ui.txtRandom, end, '淬魂属性'), '5条随机淬魂属性') : end;
  }

  private drawBase(attrs: readonly AttrPair[]) {
    const { ui } = this;
    const rows: AttrRow[] = [
      [ui.txtB1, ui.txtBV1],
      [ui.txtB2, ui.txtBV2],
      [ui.txtB3, ui.txtBV3],
      [ui.txtB4, ui.txtBV4],
    ];
    return showAttrs(rows, attrs, showTitle(ui.txtBase, 0));
  }

  private get extraRows(): AttrRow[] {
    const { ui } = this;
    return [
      [ui.txtR1, ui.txtRV1],
      [ui.txtR2, ui.txtRV2],
      [ui.txtR3, ui.txtRV3],
      [ui.txtR4, ui.txtRV4],
      [ui.txtR5, ui.txtRV5],
    ];
  }

  private drawInfo({ desc2 }: ItemData, y: number) {
    const { txtInfo, attrSp } = this.ui;
    if (!desc2) return y;
    txtInfo.visible = true;
    txtInfo.width = attrSp.width - 2 * txtInfo.x;
    txtInfo.html = desc2;
    txtInfo.y = y + 5;
    return y + txtInfo.contentHeight + 15;
  }

  /** Puts each button into the middle of its share of the row. */
  private drawButtons(item: ItemData, y: number) {
    const { btn1, btn2, btn3, box } = this.ui;
    const actions = actionsFor(item, this.isBag);
    [btn1, btn2, btn3].forEach((button, index) => {
      const action = actions[index];
      button.visible = action !== undefined;
      if (!action) return;
      button.label = action.label(item);
      button.onClick = () => this.run(action, item);
      button.setPos(buttonX(index, actions.length, box.width), y);
      button.getComponent(ScaleButton)?.onEnable();
    });
    return actions.length > 0;
  }

  private run(action: ItemAction, item: ItemData) {
    let next: unknown;
    const asked = requestsOf(() => {
      next = action.run(item);
    });
    if (next === STAYS) this.asked = asked;
    else this.close();
  }

  private riseTo(y: number) {
    if (this.inStage()) tween(this.ui.box, { y }, RISE_MS, { replace: true });
  }
}

/** The middle of a button. Two stand a little closer to each other than to the edges. */
function buttonX(index: number, count: number, width: number) {
  const middle = (width * (index + 0.5)) / count;
  if (count !== 2) return middle;
  return index ? middle - 20 : middle + 20;
}

register({ ItemTip });
