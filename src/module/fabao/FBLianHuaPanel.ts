import { Global } from '../../core/Global';
import { urlBg } from '../../core/Skins';
import { getLang, once, panel, register } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { AttrSet } from '../../data/AttrSet';
import { BagModel } from '../../data/BagModel';
import { Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { AttrPair } from '../../net/wire/records';
import { MaterialDialog } from './MaterialDialog';
import { countByID, refinable } from './materials';

const ROW_WIDTH = 647;
const GAP = 30;

/** Lets the player refine treasures of one quality. */
export class FBLianHuaPanel extends panel(
  {
    scene: 'ui/panel/fabao/FBLianHuaPanel.scene',
    res: ['ui/com/fabao.atlas'],
    name: 'fbLianHua',
    controls: {
      txtTitle: Label,
      imgFrame: Image,
      imgIcon: Image,
      txtAttr1: Label,
      txtAttr2: Label,
      txtAttr3: Label,
      txtAttr4: Label,
      imgEmpty: Node,
    },
  },
  MaterialDialog,
) {
  protected override readonly shortColor = '#9b4e41';
  private color = 0;
  private attrs: readonly AttrPair[] = [];

  GC_FABAO_LIANXIN_INPUT_QUERY(
    color: number,
    itemAttr: readonly AttrPair[],
    kuiLeiItemID: number,
    faBaoIDList: readonly number[],
    curCnt: number,
    maxCnt: number,
  ) {
    this.color = color;
    this.attrs = itemAttr;
    const candidates = refinable(BagModel.fabaos1, kuiLeiItemID, faBaoIDList);
    this.take({ candidates, chosen: [], need: maxCnt, done: curCnt });
  }

  protected override init() {
    super.init();
    once(this.ui.btnOK, () => this.refine(), 'GC_FABAO_LIANXIN_QUERY');
  }

  protected override draw() {
    super.draw();
    const { ui, color } = this;
    ui.txtTitle.text = getLang('每炼化一个{1}法宝可获得属性', [Global.fabaoName[color] ?? '']);
    ui.imgFrame.skin = urlBg(color);
    ui.imgIcon.skin = `ui/com/fabao/icon_fabao${color}.png`;
    ui.imgEmpty.visible = !this.offer.candidates.length;
    this.drawAttrs();
  }

  /** Side by side, in the middle of the dialog. */
  private drawAttrs() {
    const { txtAttr1, txtAttr2, txtAttr3, txtAttr4 } = this.ui;
    const labels = [txtAttr1, txtAttr2, txtAttr3, txtAttr4];
    labels.forEach((label, index) => {
      label.text = this.attrs[index] ? AttrSet.toString(this.attrs[index]) : '';
    });
    const shown = labels.slice(0, this.attrs.length);
    const width = shown.reduce((sum, { textWidth }) => sum + textWidth + GAP, -GAP);
    let x = (ROW_WIDTH - width) / 2;
    for (const label of shown) {
      label.x = x;
      x += label.textWidth + GAP;
    }
  }

  private refine() {
    const { chosen, candidates, need, done } = this.offer;
    if (done >= need) return FloatTip.add('材料已足够');
    if (!chosen.length) return FloatTip.add('未选择材料');
    const { ids, counts } = countByID(chosen.map((place) => candidates[place].id));
    MsgSender.CG_FABAO_LIANXIN_INPUT_DO(this.color, ids, counts);
  }
}

register({ FBLianHuaPanel });
