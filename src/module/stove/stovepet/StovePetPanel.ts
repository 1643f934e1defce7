import { all, getLang, once, panel, panels, register } from '../../../core/screen';
import { font } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { FloatTip } from '../../../core/ui/FloatTip';
import { BagModel } from '../../../data/BagModel';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Button, HtmlText, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { GridList } from '../../comp/grid/GridList';
import { ItemNum } from '../../comp/item/ItemNum';
import { NumberStepper } from '../../comp/numberStepper/NumberStepper';
import { fragmentsOf, kindOf, LINGGEN, LINGSHI, PET } from './fragmentKinds';

const PRECIOUS = 7;
/** Where the list begins, from the upper edge of the picture behind it. */
const LIST_TOP = 780;

/** The server counts the kinds from 1. */
const onWire = (mode: number) => mode - 1;

/** The page of the furnace that turns fragments into materials. */
export class StovePetPanel extends panel(
  {
    scene: 'ui/panel/stove/stovepet/StovePetPanel.scene',
    res: ['ui/com/stove.atlas', 'ui/cn/stove.atlas'],
    controls: {
      ...all(Node, 'boxBg', 'boxList', 'boxEmpty', 'boxAsk', 'boxTarget'),
      ...all(Label, 'txtTalk', 'txtTitle'),
      ...all(Grid, 'target', 'gain'),
      txtAsk: HtmlText,
      num: ItemNum,
      numStep: NumberStepper,
      list: GridList,
      btnDo: Button,
    },
  },
  SubPanel,
) {
  static readonly PET = PET;
  static readonly LINGSHI = LINGSHI;
  static readonly LINGGEN = LINGGEN;

  private mode = PET;
  private chosen: ItemData | undefined;
  /** What one piece of it gives, once the server has told. */
  private result: ItemData | undefined;

  show(mode: number) {
    this.mode = mode;
    this.forget();
    this.open();
  }

  GC_PET_SUIPIAN_FENJIE_QUERY(_kind: number, id: number, result: ItemData) {
    if (!this.inStage() || id !== this.chosen?.id) return;
    this.result = result;
    this.redraw();
  }

  GC_PET_SUIPIN_FENJIE_DO(kind: number) {
    if (this.inStage() && kind === onWire(this.mode)) this.show(this.mode);
  }

  override onResize() {
    super.onResize();
    // The picture takes its place first.
    timers.frames(1, this, this.placeList);
  }

  protected override init() {
    const { list, target, num, numStep, txtAsk, btnDo } = this.ui;
    set(txtAsk, { width: 148, fontSize: 24, color: '#90753E', leading: 4 });
    num.iconTipShow = true;
    list.showTip = false;
    list.marksOf = ({ id }) => ({ select: id === this.chosen?.id });
    list.onTap = (item) => this.tap(item);
    target.showTip = false;
    numStep.change = () => this.drawResult();
    once(btnDo, () => this.refine(), 'GC_PET_SUIPIN_FENJIE_DO');
    this.redrawOn(() => BagModel.version);
  }

  protected override onShow() {
    this.ui.list.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, mode } = this;
    const kind = kindOf(mode);
    const fragments = fragmentsOf(mode);
    if (this.chosen && !fragments.some(({ id }) => id === this.chosen?.id)) this.forget();
    const { chosen } = this;
    ui.num.data = kind.currency;
    ui.txtTalk.text = kind.talk;
    ui.txtTitle.text = kind.title;
    ui.txtAsk.html = getLang(kind.ask, [font(getLang(kind.verb), '#438D67')]);
    ui.btnDo.label = kind.verb;
    ui.list.list.array = fragments;
    ui.boxEmpty.visible = !fragments.length;
    ui.boxAsk.visible = !chosen;
    ui.boxTarget.visible = chosen !== undefined;
    if (!chosen) return;
    ui.target.data = chosen;
    ui.target.setBottomText('');
    this.limitCount(chosen.cnt);
    this.drawResult();
  }

  private tap(item: ItemData) {
    if (item.id === this.chosen?.id) return;
    if (item.color < PRECIOUS) {
      this.choose(item);
      return;
    }
    const name = getLang(kindOf(this.mode).name);
    panels.Alert.open(2, getLang('当前选中的{1}碎片比较珍贵，是否确认选择', [name]), () => this.choose(item));
  }

  private choose(item: ItemData) {
    this.forget();
    this.chosen = item;
    this.ui.numStep.setMaxCount(item.cnt);
    this.ui.numStep.setCount(1);
    MsgSender.CG_PET_SUIPIAN_FENJIE_QUERY(onWire(this.mode), item.id);
    this.redraw();
  }

  private forget() {
    this.chosen = undefined;
    this.result = undefined;
  }

  /** The player may have got or spent some meanwhile. */
  private limitCount(most: number) {
    const { numStep } = this.ui;
    if (numStep.getMaxCount() === most) return;
    const count = Math.min(numStep.getCount(), most);
    numStep.setMaxCount(most);
    numStep.setCount(count);
  }

  private drawResult() {
    const { gain, numStep } = this.ui;
    gain.data = this.result ?? null;
    if (this.result) gain.setCnt(this.result.cnt * numStep.getCount());
  }

  private refine() {
    const count = this.ui.numStep.getCount();
    if (this.chosen && count) MsgSender.CG_PET_SUIPIAN_FENJIE_DO(onWire(this.mode), this.chosen.id, count);
    else FloatTip.add(kindOf(this.mode).none);
  }

  private placeList() {
    this.ui.boxList.top = this.ui.boxBg.y + LIST_TOP;
  }
}

register({ StovePetPanel });
