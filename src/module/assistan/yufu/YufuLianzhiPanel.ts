import { ActionName } from '../../../core/actor/ActionName';
import { addEff } from '../../../core/actor/effects';
import { getBitBool } from '../../../core/bits';
import { setCenter1 } from '../../../core/display/place';
import { Global } from '../../../core/Global';
import { urlIcon } from '../../../core/Skins';
import { all, Coming, getLang, once, panel, panels, register, rows, seeFirst } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { font } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, YufuLianzhiInfo } from '../../../net/wire/records';
import { Cost } from '../../comp/item/Cost';
import { ItemNum } from '../../comp/item/ItemNum';
import { PanelLinks } from '../../comp/PanelLinks';
import { showMoney } from '../showMoney';
import { ItemTipStack } from './ItemTipStack';
import { YufuItem } from './YufuItem';
import { YufuJieItem } from './YufuJieItem';
import { NONE } from './yufuRules';
import { yufuAtlases } from './yufuTabs';

/** The server chooses the stage. */
const ANY_STAGE = 0;
const EFFECT = { body: 601022, y: -35, scale: 1.4 };

/** Refines new yufu: of a stage, and for one of the three camps. */
export class YufuLianzhiPanel extends panel(
  {
    scene: 'ui/panel/assistan/yufu/YufuLianzhiPanel.scene',
    res: yufuAtlases,
    loading: true,
    controls: {
      num: ItemNum,
      list: rows(YufuJieItem),
      ...all(YufuItem, 'item1', 'item2', 'item3'),
      ...all(Label, 'txtCnt', 'txtPrice'),
      ...all(Node, 'boxCost', 'redCost', 'boxLeft'),
      imgCost: Image,
      txtLeft: HtmlText,
      btnRule: Button,
      btnDo: Button,
    },
  },
  SubPanel,
) {
  private info: YufuLianzhiInfo | undefined;
  /** Another stage, from 0 on. */
  private readonly coming = new Coming<number>();
  private chosen = NONE;

  /** It shows when the answer is there. */
  override open() {
    MsgSender.CG_YUFU_LIANZHI_QUERY(ANY_STAGE);
  }

  GC_YUFU_LIANZHI_QUERY(info: YufuLianzhiInfo) {
    // The player may have left for another tab meanwhile.
    if (!panels.YufuMainPanel.hosts(this)) return 'settled';
    this.info = info;
    if (this.chosen === NONE)
      this.chosen = Math.max(
        0,
        info.subList.findIndex(({ red }) => red === 1),
      );
  }

  GC_YUFU_LIANZHI_DO(stage: number, camp: number, yufu: ItemData) {
    const slot = this.slots[this.chosen];
    if (stage !== this.info?.star || camp !== this.offer?.camp) return;
    const [x, y] = [slot.width / 2, slot.height / 2 + EFFECT.y];
    addEff(slot, EFFECT.body, x, y, ActionName.ANIMATION, 1, EFFECT.scale);
    ItemTipStack.showItem([yufu]);
  }

  protected override init() {
    const { list, btnRule, btnDo } = this.ui;
    list.renderHandler = (cell, index) => {
      const { open = 0, red = 0 } = this.info ?? {};
      const stage = index + 1;
      const state = { stage, isOpen: getBitBool(open, stage), hasRed: getBitBool(red, stage) };
      (cell as YufuJieItem).show(state, index === this.stageIdx);
    };
    list.mouseHandler = (kind, index) => {
      if (kind === 'click') this.turnTo(index);
    };
    this.slots.forEach((slot, index) => {
      slot.onClick = () => {
        this.chosen = index;
        this.drawSlots();
      };
    });
    btnRule.onClick = PanelLinks.toRules(HelpType.HELP_TYPE161);
    once(btnDo, () => this.refine(), 'GC_YUFU_LIANZHI_DO');
    this.redrawOn(() => this.coming.what);
  }

  protected override draw() {
    const { info, stageIdx, ui } = this;
    if (!info) return;
    seeFirst(ui.btnDo, info);
    ui.list.array = Array.from({ length: info.maxStar });
    ui.list.scrollTo(Math.max(stageIdx - 1, 0));
    showMoney([ui.num], [info.showItem]);
    this.drawSlots();
    this.drawLeft(info.cnt);
  }

  protected override onClose() {
    this.chosen = NONE;
  }

  /** The selected stage, from 0 on. */
  private get stageIdx() {
    return this.coming.what ?? (this.info?.star ?? 1) - 1;
  }

  private turnTo(index: number) {
    this.coming.ask(index, () => MsgSender.CG_YUFU_LIANZHI_QUERY(index + 1));
  }

  /** Not while the player still sees the prices of another stage. */
  private refine() {
    const { offer, info, coming } = this;
    if (info && offer && coming.what === undefined) MsgSender.CG_YUFU_LIANZHI_DO(info.star, offer.camp);
  }

  private drawSlots() {
    this.slots.forEach((slot, index) => {
      slot.show(this.info?.subList[index], index === this.chosen);
    });
    this.drawCost();
  }

  private drawCost() {
    const { offer, ui } = this;
    ui.boxCost.visible = offer !== undefined;
    if (!offer) return;
    ui.txtCnt.font = Global.font2;
    ui.txtCnt.text = offer.cnt;
    ui.imgCost.skin = urlIcon(offer.item.icon);
    Cost.price(ui.txtPrice, offer.item, { enough: '#508769', short: '#cf6b59' });
    setCenter1(ui.boxCost.width, ui.imgCost, ui.txtPrice);
    ui.redCost.visible = offer.red === 1;
  }

  private drawLeft(count: number) {
    const { txtLeft, boxLeft } = this.ui;
    const color = count > 0 ? '#48765f' : '#cf6b59';
    const html = getLang('今日还可炼制{1}', [font(count, color)]) + font(getLang('次'), color);
    set(txtLeft, { fontSize: 22, color: '#747372' }, { html });
    txtLeft.x = (boxLeft.width - txtLeft.contentWidth) / 2;
  }

  private get offer() {
    return this.info?.subList[this.chosen];
  }

  private get slots() {
    const { item1, item2, item3 } = this.ui;
    return [item1, item2, item3];
  }
}

register({ YufuLianzhiPanel });
