import { attach } from '../../core/Attach';
import { Global } from '../../core/Global';
import { all, once, panel, register } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { BagModel } from '../../data/BagModel';
import { ItemDescCache } from '../../data/ItemDescCache';
import { set } from '../../engine/set';
import { Button, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import type { Grid } from '../comp/grid/Grid';
import { GridList } from '../comp/grid/GridList';
import { byWorth } from './gearRules';
import { drawPiece, pieceParts } from './pieceView';

/** Who asks for the descriptions. */
const DESC_KEY = 2;

const BADGE = { skin: 'ui/cn/common/image_yizhuangbei.png', x: 0, y: 0 };

const looks = {
  wear: { label: '穿戴', skin: 'ui/com/common/cm_btn_cheng1.png' },
  replace: { label: '替换', skin: 'ui/com/common/cm_btn_lv1.png' },
  takeOff: { label: '卸下', skin: 'ui/com/common/cm_btn_hong1.png' },
};

/** Offers all that fits one place of the gear. */
export class EquipChangePanel extends panel({
  scene: 'ui/panel/hero/equip/EquipChangePanel.scene',
  res: ['ui/com/common/cm_frame_tanchuang2.png', 'ui/com/common.atlas', 'ui/cn/common.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(Node, 'boxEmpty', 'boxOne', 'boxBoth'),
    ...all(pieceParts, 'pieceOne', 'pieceWorn', 'pieceNew'),
    txtTitle: Label,
    list: GridList,
    btnDo: Button,
  },
}) {
  private place = 1;
  private worn: ItemData | undefined;
  private chosen: ItemData | undefined;

  /** `worn` is what the place has now. */
  override open(place: number, worn?: ItemData) {
    this.place = place;
    this.worn = worn;
    this.chosen = this.pieces[0];
    super.open();
  }

  protected override init() {
    const { list, btnDo } = this.ui;
    list.renderHandler = (cell) => this.drawRow(cell as Grid);
    list.onTap = (piece) => this.choose(piece);
    once(btnDo, () => this.act(), ['GC_ZHUZHAN_EQUIP_PUTON', 'GC_ZHUZHAN_EQUIP_PUTOFF']);
    this.redrawOn(() => BagModel.version);
  }

  protected override onShow() {
    const { txtTitle, list } = this.ui;
    txtTitle.text = Global.txtEquip[this.place - 1];
    list.list.scrollTo(0);
    if (this.chosen) this.choose(this.chosen);
  }

  protected override draw() {
    const { ui, worn, pieces } = this;
    // What is told anew of the bag comes in other records.
    const isChosen = (piece: ItemData) => piece.id === this.chosen?.id && (piece === worn) === (this.chosen === worn);
    const chosen = pieces.find(isChosen);
    this.chosen = chosen;
    const isComparing = worn !== undefined && chosen !== worn;
    ui.boxOne.visible = chosen !== undefined && !isComparing;
    ui.boxBoth.visible = isComparing;
    if (isComparing) drawPiece(ui.pieceWorn, worn);
    if (chosen) drawPiece(isComparing ? ui.pieceNew : ui.pieceOne, chosen);
    set(ui.btnDo, worn ? (isComparing ? looks.replace : looks.takeOff) : looks.wear);
    ui.list.data = pieces;
    ui.boxEmpty.visible = !pieces.length;
  }

  /** What the place has comes before all that fits it. */
  private get pieces() {
    const inBag = BagModel.getEquipsByPos(this.place).sort(byWorth);
    return this.worn ? [this.worn, ...inBag] : inBag;
  }

  /** Shows a piece at once, and again when its descriptions have come. */
  private choose(piece: ItemData) {
    this.chosen = piece;
    ItemDescCache.request(piece, DESC_KEY, () => this.inStage() && this.redraw());
  }

  private drawRow(slot: Grid) {
    const piece = slot.dataSource as ItemData;
    const { worn, chosen } = this;
    const powerOf = ({ equip }: ItemData) => equip?.zhandouli ?? 0;
    slot.showTip = false;
    slot.data = piece;
    slot.marks = { select: piece === chosen, red: worn !== undefined && powerOf(piece) > powerOf(worn) };
    attach(slot, 'worn', piece === worn && BADGE);
  }

  /** It closes with the answer. */
  private act() {
    const { worn, chosen, place } = this;
    if (!chosen) FloatTip.add('请选择装备');
    else if (chosen === worn) MsgSender.CG_ZHUZHAN_EQUIP_PUTOFF(place);
    else MsgSender.CG_ZHUZHAN_EQUIP_PUTON(chosen.id);
  }
}

register({ EquipChangePanel });
