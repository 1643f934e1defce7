import { rows, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, type Node } from '../../../engine/ui';
import type { HeroTujianInfo } from '../../../net/wire/records';
import { HeroCard } from '../../comp/card/HeroCard';
import { canAct } from './bookRules';

const COLUMNS = 3;
const CARD_HEIGHT = 366;
/** Below the cards. */
const MARGIN = 30;

/** The heroes of one quality in the book. It is as high as its cards. */
export class HeroBookItem extends widget({
  scene: 'ui/panel/hero/book/HeroBookItem.scene',
  controls: { imgTitle: Image, imgColor: Image, list: rows(HeroCard) },
}) {
  private quality = 0;
  private entries: readonly HeroTujianInfo[] = [];

  setTitle(quality: number) {
    this.quality = quality;
    this.redraw();
  }

  setData(entries: readonly HeroTujianInfo[]) {
    this.entries = entries;
    this.redraw();
  }

  /** Where the first card is that can be activated or raised; -1 without one. */
  getActItemY() {
    const index = this.entries.findIndex(canAct);
    const { list } = this.ui;
    return index < 0 ? -1 : list.y + Math.floor(index / COLUMNS) * (CARD_HEIGHT + list.spaceY);
  }

  protected override init() {
    const { list } = this.ui;
    list.repeatX = COLUMNS;
    list.renderHandler = (cell) => drawCard(cell as HeroCard);
  }

  protected override draw() {
    const { quality, entries, ui } = this;
    const rows = Math.ceil(entries.length / COLUMNS);
    for (const sign of [ui.imgTitle, ui.imgColor]) sign.visible = rows > 0;
    ui.imgTitle.skin = `ui/com/hero/yxlb_title_pinzhi${quality}.png`;
    ui.imgColor.skin = `ui/cn/common/hero_color_a${quality}.png`;
    ui.list.height = rows * CARD_HEIGHT + Math.max(0, rows - 1) * ui.list.spaceY;
    ui.list.array = entries;
    this.height = rows ? ui.list.y + ui.list.height + MARGIN : 0;
  }
}

function drawCard(card: Node & HeroCard) {
  const entry = card.dataSource as HeroTujianInfo;
  set(card, { isBookCard: true, hideLv: true, activeItem: entry.item, data: entry.hero, state: entry.state });
  card.setRed(canAct(entry));
}
