import { getBitBool } from '../../../core/bits';
import { urlItem } from '../../../core/Skins';
import { all, getLang, once, panel, panels, register, several } from '../../../core/screen';
import { esc } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { BagModel } from '../../../data/BagModel';
import { timers } from '../../../engine/timers';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { ItemConst } from '../../../net/ItemConst';
import { MsgSender } from '../../../net/MsgSender';
import type { HechengInfo, ItemData } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { Grid } from '../../comp/grid/Grid';
import { GridList } from '../../comp/grid/GridList';
import { Cost } from '../../comp/item/Cost';
import { NumberStepper } from '../../comp/numberStepper/NumberStepper';
import { TabHost } from '../../comp/tabs/TabHost';

/** The result is looked forward to. */
const WAIT_MS = 520;
const KINDS = [1, 2, 3, 4];

/** What a seal is made of, and how many of these the player has. */
function materialOf({ itemData: [, material], cnt }: HechengInfo) {
  const owned = material ? BagModel.getCountByID(material.id) : 0;
  return { material, owned, isEnough: owned >= cnt };
}

/** Makes better seals of plainer ones. */
export class LingshiEquipTobeing extends panel({
  scene: 'ui/panel/assistan/lingshi/LingshiEquipTobeing.scene',
  res: ['ui/com/assistan/lingshi.atlas'],
  name: 'lingshiEquipTobeing',
  mask: 0.5,
  dialog: true,
  controls: {
    tab: several(KINDS.length, Tab),
    list: GridList,
    boxDetail: Node,
    ...all(Grid, 'gridMaterial', 'gridProduct'),
    ...all(Label, 'txtOwned', 'txtCost'),
    numStep: NumberStepper,
    imgCost: Image,
    ...all(Button, 'btnDo', 'btnQuick'),
  },
}) {
  /** Whoever opens it says for which spirit. */
  tuTengID = 0;
  private equipType = 1;
  private equipList: readonly HechengInfo[] = [];
  private redBits = 0;
  private equipSeleIndex = 0;
  private nowCnt = 1;
  private tabs!: TabHost;

  GC_TUTENG_HECHENG_QUERY(equipType: number, equipList: readonly HechengInfo[], redBits: number) {
    this.equipType = equipType;
    // What makes nothing is no recipe.
    this.equipList = equipList.filter(({ itemData }) => itemData.length);
    this.redBits = redBits;
    if (this.isToldAgain) return;
    this.equipSeleIndex = 0;
    this.nowCnt = 1;
    if (this.isReady) this.ui.list.list.scrollValue = 0;
  }

  GC_TUTENG_HECHENG_DO(item: ItemData) {
    this.celebrate([item]);
  }

  GC_TUTENG_HECHENG_QUICK_DO(items: readonly ItemData[]) {
    this.celebrate(items);
  }

  protected override init() {
    const { tab, list, gridMaterial, gridProduct, numStep, imgCost, btnDo, btnQuick } = this.ui;
    const rows = KINDS.map((kind) => ({
      ask: () => MsgSender.CG_TUTENG_HECHENG_QUERY(kind),
      red: () => getBitBool(this.redBits, kind),
    }));
    this.tabs = new TabHost(tab, { rows, look: 'strip' });
    list.showTip = false;
    list.marksOf = (seal, index) => ({
      select: index === this.equipSeleIndex,
      red: materialOf(this.equipList[index]).isEnough,
      text: countText(BagModel.getCountByID(seal.id)),
    });
    list.onTap = (_seal, index) => this.select(index);
    gridMaterial.marks = {};
    gridProduct.marks = {};
    numStep.change = (count) => this.showCost(count);
    imgCost.skin = urlItem(ItemConst.ID_JINBI);
    once(btnDo, () => this.compose(), 'GC_TUTENG_HECHENG_DO');
    btnQuick.onClick = () => {
      panels.LingshiEquipQuickDialog.tuTengID = this.tuTengID;
      MsgSender.CG_TUTENG_HECHENG_QUICK_QUERY(this.equipType);
    };
    this.redrawOn(() => BagModel.version);
  }

  protected override draw() {
    const { list } = this.ui;
    this.tabs.show(this.equipType - 1);
    list.data = this.equipList.map(({ itemData: [product] }) => product);
    this.drawRecipe(this.recipe);
  }

  private select(index: number) {
    this.equipSeleIndex = index;
    this.nowCnt = 1;
    this.ui.list.refresh();
    this.drawRecipe(this.recipe);
  }

  private get recipe(): HechengInfo | undefined {
    return this.equipList[this.equipSeleIndex];
  }

  private drawRecipe(recipe: HechengInfo | undefined) {
    const { boxDetail, gridMaterial, gridProduct, txtOwned, numStep } = this.ui;
    boxDetail.visible = recipe !== undefined;
    if (!recipe) return;
    const { nowCnt } = this;
    const { material, owned, isEnough } = materialOf(recipe);
    gridProduct.data = recipe.itemData[0];
    gridProduct.marks = { gray: !isEnough, text: '' };
    gridMaterial.data = material ?? null;
    gridMaterial.marks = { text: '' };
    txtOwned.text = `${owned}/${recipe.cnt}`;
    numStep.setMaxCount(Math.max(1, Math.floor(owned / recipe.cnt)));
    numStep.setCount(Math.min(nowCnt, numStep.getMaxCount()));
  }

  private showCost(count: number) {
    this.nowCnt = count;
    const cnt = count * (this.recipe?.price ?? 0);
    Cost.price(this.ui.txtCost, { id: ItemConst.ID_JINBI, cnt }, { enough: '#ffe488', short: '#9b4e41' });
  }

  private compose() {
    const { recipe } = this;
    if (!recipe) return;
    const { material, isEnough } = materialOf(recipe);
    if (isEnough) MsgSender.CG_TUTENG_HECHENG_DO(this.tuTengID, recipe.itemData[0].id, this.nowCnt);
    else FloatTip.add(getLang('您的{1}不足', [esc(material?.name ?? '')]));
  }

  /**
   * What was won is shown in any case; only who still looks on gets to see what can be made now. Nothing else is made
   * before.
   */
  private celebrate(items: readonly ItemData[]) {
    const button = this.ui?.btnDo;
    if (button) button.mouseEnabled = false;
    timers.once(WAIT_MS, {}, () => {
      if (button) button.mouseEnabled = true;
      if (this.inStage()) MsgSender.CG_TUTENG_HECHENG_QUERY(this.equipType);
      panels.CommonRewardPanel.show(items);
    });
  }
}

const countText = (count: number) => (count > 1 ? count : '');

register({ LingshiEquipTobeing });
