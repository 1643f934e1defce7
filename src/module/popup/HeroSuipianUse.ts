import { setListCenter } from '../../core/display/list';
import { panel, register, rows } from '../../core/screen';
import { txtNum } from '../../core/text';
import { BagModel } from '../../data/BagModel';
import { Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroSimple, ItemData } from '../../net/wire/records';
import { CountDialog } from './CountDialog';
import { HeroCell } from './HeroCell';
import { itemHead, showHead } from './itemHead';

const COMPOSE = 1;
/** Nobody makes more heroes at once. */
const MOST = 50;
const COLUMNS = 4;
/** There is room for two rows; one alone stands in the middle. */
const ONE_ROW_LOWER = 60;

/** The heroes that a fragment may become, and how many of them to make. */
export class HeroSuipianUse extends panel(
  {
    scene: 'ui/panel/popup/HeroSuipianUse.scene',
    controls: { ...itemHead, box: Node, txtTip: Label, list: rows(HeroCell) },
  },
  CountDialog,
) {
  private fragment: ItemData | undefined;
  private mode = 0;
  private heroes: readonly HeroSimple[] = [];
  private listTop = 0;

  /** An answer that comes while a fragment is shown changes nothing: the player confirms what he sees. */
  override open(fragment: ItemData, mode: number, heroes: readonly HeroSimple[]) {
    if (this.inStage() && !this.isCovered) return;
    this.fragment = fragment;
    this.mode = mode;
    this.heroes = [...heroes].sort((a, b) => a.sortid - b.sortid);
    super.open();
  }

  protected override init() {
    super.init();
    this.listTop = this.ui.list.y;
    this.ui.grid.showTip = false;
    this.ui.list.renderHandler = (cell: HeroCell) => cell.setData(cell.dataSource as HeroSimple);
  }

  protected override onShow() {
    const { fragment, heroes, ui } = this;
    if (!fragment) return;
    const owned = BagModel.getCountByID(fragment.id);
    const needed = fragment.suipian?.fullcnt;
    showHead(ui, fragment, needed ? `${txtNum(owned)}/${needed}` : owned, 574);
    ui.txtDes1.text = '英雄精魄';
    ui.txtDes2.html = '';
    ui.txtTip.text = heroes.length > 1 ? '随机获得下列英雄' : '';
    ui.list.array = heroes;
    ui.list.scrollValue = 0;
    ui.list.y = this.listTop + (heroes.length > COLUMNS ? 0 : ONE_ROW_LOWER);
    setListCenter(ui.list, ui.box.width / 2, COLUMNS);
    this.showUse(this.mode === COMPOSE);
    this.offer(Math.min(Math.floor(owned / (needed || 1)), MOST), fragment.id);
  }

  protected override confirm(count: number) {
    if (this.fragment) MsgSender.CG_SUIPIAN_HERO_USE(this.fragment.id, count);
  }

  private showUse(isShown: boolean) {
    const { box, numStep, btnBuy } = this.ui;
    numStep.visible = isShown;
    btnBuy.visible = isShown;
    box.height = isShown ? 802 : 680;
  }
}

register({ HeroSuipianUse });
