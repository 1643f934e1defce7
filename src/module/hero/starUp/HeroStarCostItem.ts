import { Global } from '../../../core/Global';
import { getLang, widget } from '../../../core/screen';
import { font, txtNum } from '../../../core/text';
import { HtmlText, Image, Label } from '../../../engine/ui';
import { type HeroMaterialCond, ItemData } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { HeroHead } from '../../comp/head/HeroHead';
import { OF_CAMP, THIS_HERO } from './materials';

const ENOUGH = '#508769';
const SHORT = '#9b4e41';

/** The portrait of nobody in particular. */
function anybody(star: number) {
  if (star > 10) return 705;
  return star === 4 ? 702 : star === 5 ? 703 : 704;
}

function nameOf({ type, name, camp, star }: HeroMaterialCond) {
  if (type === THIS_HERO) return getLang('{1}星{2}', [star, name]);
  if (type === OF_CAMP) return (Global.campName[camp] ?? '') + getLang('{1}星英雄', [star]);
  return getLang('任意{1}星英雄', [star]);
}

/** One thing that a growth step takes: so many of an item, or of the heroes that meet a condition. */
export class HeroStarCostItem extends widget({
  scene: 'ui/panel/hero/starUp/HeroStarCostItem.scene',
  controls: { head: HeroHead, grid: Grid, txtName: Label, txtCnt: HtmlText, red: Image },
}) {
  private cond: HeroMaterialCond | ItemData | undefined;
  private count = 0;
  private hasRed = false;
  private color: string | undefined;

  setCond(cond: HeroMaterialCond | ItemData) {
    this.cond = cond;
    this.count = 0;
    this.hasRed = false;
    this.redraw();
  }

  /** How many there are of it. */
  setCnt(count: number) {
    this.count = count;
    this.redraw();
  }

  setRed(hasRed: boolean) {
    this.hasRed = hasRed;
    this.redraw();
  }

  setTextColor(color: string) {
    this.color = color;
    this.redraw();
  }

  protected override init() {
    // The row hears the taps.
    this.ui.grid.showTip = false;
    this.ui.txtName.fit = true;
  }

  protected override draw() {
    const { cond, count, color, ui } = this;
    if (!cond) return;
    const isItem = cond instanceof ItemData;
    ui.grid.visible = isItem;
    ui.head.visible = !isItem;
    if (isItem) this.drawItem(cond);
    else this.drawHead(cond);
    ui.txtCnt.html = `${font(txtNum(count), count < cond.cnt ? SHORT : ENOUGH)}/${txtNum(cond.cnt)}`;
    if (color) {
      ui.txtName.color = color;
      ui.txtCnt.color = color;
    }
    ui.red.visible = this.hasRed;
  }

  private drawItem(item: ItemData) {
    this.ui.grid.data = item;
    this.ui.grid.setBottomText('');
    this.ui.txtName.text = item.name;
  }

  private drawHead(cond: HeroMaterialCond) {
    const { type, icon, camp, star } = cond;
    const { head, txtName } = this.ui;
    head.data = null;
    head.setStar(star);
    head.setIcon(type === THIS_HERO ? icon : anybody(star));
    head.setCamp(type === THIS_HERO || type === OF_CAMP ? camp : 0);
    txtName.text = nameOf(cond);
  }
}
