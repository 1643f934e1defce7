import { addEff } from '../../../core/actor/effects';
import { float } from '../../../core/display/float';
import { Global } from '../../../core/Global';
import { all, getLang, onceAtATime, panel, panels, register } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { SubPanel } from '../../../core/ui/BasePanel';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, YufuQianghuaInfo } from '../../../net/wire/records';
import { GridList } from '../../comp/grid/GridList';
import { ItemNum } from '../../comp/item/ItemNum';
import { PanelLinks } from '../../comp/PanelLinks';
import { showMoney } from '../showMoney';
import { showStrength, strengthControls } from './strengthView';
import { YufuGrid } from './YufuGrid';
import { YufuModel } from './YufuModel';
import { canEquip, canXilian, NONE } from './yufuRules';
import { YufuTab, yufuAtlases } from './yufuTabs';

const { STRENGTHEN, BAG, REFINE } = YufuTab;

const [ONE, TEN] = [1, 10];
const WORN = 1;
const PUT_EFFECT = 601021;

/** Where the way to the refining stands, beside the button that takes yufu apart or alone. */
const [BESIDE, ALONE] = [398, 264];

/** The yufu of the three camps: their strength or, under its own tab, what lies in the bag for them. */
export class YufuQianghuaPanel extends panel(
  {
    scene: 'ui/panel/assistan/yufu/YufuQianghuaPanel.scene',
    res: yufuAtlases,
    loading: true,
    controls: {
      ...all(ItemNum, 'num1', 'num2'),
      ...all(YufuGrid, 'camp1', 'camp2', 'camp3'),
      ...all(Node, 'boxWorn', 'boxEmpty', 'boxQianghua', 'boxBag', 'txtNone'),
      ...all(Image, 'imgColor', 'imgCamp'),
      imgIcon: Button,
      ...all(Label, 'txtPhase', 'txtName'),
      ...all(Button, 'btnRule', 'btnView', 'btnFenjie', 'btnLianzhi'),
      ...strengthControls,
      list: GridList,
    },
  },
  SubPanel,
) {
  /** Which of the camps is chosen. It stays the same from tab to tab. */
  place = 0;
  private mode: number = STRENGTHEN;

  override open(mode: number = STRENGTHEN) {
    this.mode = mode;
    super.open();
  }

  GC_YUFU_CAMP_CHANGE(kind: number) {
    if (kind === WORN) {
      const camp = this.camps[this.place];
      addEff(camp, PUT_EFFECT, camp.width / 2, camp.height / 2);
    }
    this.askForBag();
  }

  protected override init() {
    const { ui } = this;
    this.camps.forEach((camp, index) => {
      camp.onClick = () => this.choose(index);
    });
    // They spend the same: none may be pressed while another is at work.
    const raise = (times: number) =>
      onceAtATime(this, () => MsgSender.CG_YUFU_QIANGHUA_DO(this.camp, times), 'GC_YUFU_QIANGHUA_DO');
    const levelUp = raise(ONE);
    const toRefining = () => panels.YufuMainPanel.show(REFINE);
    const view = () => this.worn && panels.YufuTipPanel.show([this.worn], false);
    PanelLinks.bind(ui, {
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE160),
      btnUp1: raise(ONE),
      btnUp10: raise(TEN),
      btnSingle: () => (this.worn ? levelUp() : toRefining()),
      btnTianfu: () => panels.YufuAttrsPanel.show(this.camp),
      btnView: view,
      imgIcon: view,
      btnFenjie: () => panels.YufuFenjiePanel.show(this.camp),
      btnLianzhi: toRefining,
    });
    ui.list.showTip = false;
    ui.list.marksOf = (item) => ({ red: canEquip(this.worn, item) || canXilian(this.worn, item) });
    ui.list.onTap = (item) => this.compare(item);
    this.redrawOn(() => YufuModel.version);
  }

  protected override onShow() {
    float(this.ui.imgIcon, { y: 239, by: 5, speed: 2.4 });
    if (this.mode === BAG) panels.YufuTipPanel.prepare();
    this.askForBag();
  }

  protected override draw() {
    const { mode, place, info, ui } = this;
    const { list = [], showItem = [] } = YufuModel.getData() ?? {};
    showMoney([ui.num1, ui.num2], showItem);
    this.camps.forEach((camp, index) => {
      camp.show(list[index]?.yufuCamp, mode, index === place);
    });
    ui.boxQianghua.visible = mode === STRENGTHEN && info !== undefined;
    ui.boxBag.visible = mode === BAG;
    this.drawWorn(info);
    if (mode === BAG) this.drawBag();
    else if (info) showStrength(ui, info);
  }

  private choose(place: number) {
    this.place = place;
    this.askForBag();
    this.redraw();
  }

  /** Not while drawing: the answer draws. */
  private askForBag() {
    if (this.mode === BAG) MsgSender.CG_YUFU_BAG_LIST();
  }

  private compare(item: ItemData) {
    this.ui.list.selectedIndex = NONE;
    panels.YufuTipPanel.show(this.worn ? [this.worn, item] : [item]);
  }

  private drawWorn(info: YufuQianghuaInfo | undefined) {
    const { ui, worn } = this;
    ui.boxWorn.visible = worn !== null;
    ui.boxEmpty.visible = worn === null;
    if (!worn || !info) return;
    ui.imgColor.skin = `ui/cn/common/hero_color_a${worn.color}.png`;
    ui.imgIcon.skin = `res/image/com/assistan/yufu/icon/${worn.icon}.png`;
    ui.imgCamp.skin = `ui/com/common/cm_type${info.yufuCamp.camp}.png`;
    for (const text of [ui.txtPhase, ui.txtName]) text.font = Global.font2;
    ui.txtPhase.text = getLang('{1}阶 {2}级', [worn.yufu?.star ?? 0, info.lv]);
    ui.txtName.text = [...worn.name].slice(-3).join('');
  }

  private drawBag() {
    const { list, btnFenjie, btnLianzhi, txtNone } = this.ui;
    const items = YufuModel.getDatasByCamp(this.camp);
    list.list.array = items;
    btnFenjie.visible = items.length > 0;
    btnLianzhi.x = items.length ? BESIDE : ALONE;
    txtNone.visible = !items.length;
  }

  private get camps() {
    const { camp1, camp2, camp3 } = this.ui;
    return [camp1, camp2, camp3];
  }

  private get info() {
    return YufuModel.getData()?.list[this.place];
  }

  private get camp() {
    return this.info?.yufuCamp.camp ?? 0;
  }

  private get worn() {
    return this.info?.yufuCamp.item ?? null;
  }
}

register({ YufuQianghuaPanel });
