import { getBitBool } from '../../../core/bits';
import { all, once, panel, panels, register, rows } from '../../../core/screen';
import { esc, font } from '../../../core/text';
import { Button, HtmlText, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair, ItemData, LonghunPosInfo, LonghunSuitCnt } from '../../../net/wire/records';
import { ItemNum } from '../../comp/item/ItemNum';
import { showMoney } from '../showMoney';
import { DragonSoulBag } from './DragonSoulBag';
import { SoulPage } from './SoulPage';
import { attrLines, lineParts, showTextLines } from './textLines';

const MOST_LINES = 4;
/** From so many pieces on a suit has an effect. */
const EFFECTIVE = 2;

/** A slot's red dots by what can be done there. */
const CAN_WEAR = 1;

/** What the player wears, and what all of it adds up to. */
export class DragonSoulWearPanel extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulWearPanel.scene',
    controls: {
      ...all(ItemNum, 'num1', 'num2'),
      ...all(Button, 'btnPut', 'btnSuit'),
      ...all(Node, 'redUp', 'txtNoAttrs', 'txtNoSuitAttrs'),
      listSuits: rows(HtmlText),
      ...all(rows(lineParts), 'listAttrs', 'listSuitAttrs'),
    },
  },
  SoulPage,
) {
  private suits: readonly LonghunSuitCnt[] = [];
  private attrs: readonly AttrPair[] = [];
  private suitAttrs: readonly AttrPair[] = [];
  private money: readonly ItemData[] = [];

  GC_LONGHUN_QUERY(
    slots: readonly LonghunPosInfo[],
    suits: readonly LonghunSuitCnt[],
    attrs: readonly AttrPair[],
    suitAttrs: readonly AttrPair[],
    money: readonly ItemData[],
  ) {
    this.slots = slots;
    this.suits = suits;
    this.attrs = attrs;
    this.suitAttrs = suitAttrs;
    this.money = money;
    this.redraw();
  }

  /** The slots themselves come with the next query. */
  override GC_LONGHUN_POS_CHANGE({ pos }: LonghunPosInfo) {
    this.choose(pos);
    this.ui.board.setSelect(pos);
  }

  GC_LONGHUN_PUT(_unused: number, slot: number) {
    if (slot) this.ui.board.playEff(slot);
  }

  protected override choose(slot: number) {
    panels.DragonSoulMainPanel.curPos = slot;
  }

  protected override init() {
    super.init();
    const { board, btnPut, btnSuit, listSuits } = this.ui;
    board.canOpenChange = true;
    once(btnPut, () => MsgSender.CG_LONGHUN_PUT(DragonSoulBag.tabIdx, 0, 0), 'GC_LONGHUN_PUT');
    once(btnSuit, () => MsgSender.CG_LONGHUN_SUIT(), 'GC_LONGHUN_SUIT');
    listSuits.renderHandler = (cell, _index, { name, cnt, maxCnt }: LonghunSuitCnt) => {
      const count = font(cnt, cnt >= EFFECTIVE ? '#5aa67c' : '#dfded2', 22);
      (cell as HtmlText).html = `${esc(name)}:${count}/${maxCnt}`;
    };
  }

  protected override draw() {
    super.draw();
    const { slots, suits, attrs, suitAttrs, money, ui } = this;
    showMoney([ui.num1, ui.num2], money);
    ui.redUp.visible = slots.some(({ dot }) => getBitBool(dot, CAN_WEAR));
    showTextLines(ui.listAttrs, attrLines(attrs.slice(0, MOST_LINES)));
    showTextLines(ui.listSuitAttrs, attrLines(suitAttrs.slice(0, MOST_LINES)));
    ui.txtNoAttrs.visible = !attrs.length;
    ui.txtNoSuitAttrs.visible = !suitAttrs.length;
    ui.listSuits.array = suits.slice(0, MOST_LINES);
  }
}

register({ DragonSoulWearPanel });
