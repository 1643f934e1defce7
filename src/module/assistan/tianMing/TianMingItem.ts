import { attach } from '../../../core/Attach';
import { all, once, panels, widget } from '../../../core/screen';
import { BagModel } from '../../../data/BagModel';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, TianmingCombInfo } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { gainsOf } from './fateViews';

const OWNED = 0;
const WIDTH = 480;
const SHADE = { skin: 'ui/com/common/cm_mask9_tanchuangdi1.png', x: 4, y: 4, width: 102, height: 102 };

/** A combination of fates: what it takes, what it gives, and how many stars it has. */
export class TianMingItem extends widget({
  scene: 'ui/panel/assistan/tianMing/TianMingItem.scene',
  controls: {
    ...all(Grid, 'cost1', 'cost2', 'cost3', 'cost4'),
    ...all(Image, 'star1', 'star2', 'star3', 'star4'),
    imgFav: Button,
    ...all(Node, 'boxStars', 'imgFull', 'red'),
    ...all(Label, 'txtName', 'txtCaption'),
    txtAttrs: HtmlText,
    btnUp: Button,
    btnDetail: Button,
  },
}) {
  private groupID = 0;
  private combination: TianmingCombInfo | undefined;

  show(groupID: number, combination: TianmingCombInfo) {
    this.groupID = groupID;
    this.combination = combination;
    this.redraw();
  }

  protected override init() {
    const { imgFav, btnUp, btnDetail } = this.ui;
    const answers = ['GC_TIANMING_COMB_STAR_UP', 'GC_TIANMING_COMB_STAR_UP_BUY'] as const;
    once(btnUp, () => this.combination && MsgSender.CG_TIANMING_COMB_STAR_UP(this.combination.combID, OWNED), answers);
    const favour = () => {
      const { groupID, combination } = this;
      if (combination) MsgSender.CG_TIANMING_COMB_FAV(groupID, combination.combID, combination.isFav ? 0 : 1);
    };
    once(imgFav, favour, 'GC_TIANMING_COMB_FAV');
    btnDetail.onClick = () => {
      const { combID = 0, star = 0, isActive = 0 } = this.combination ?? {};
      panels.TianMingStarPanel.show(combID, star, isActive !== 0);
    };
  }

  protected override draw() {
    const { combination, ui } = this;
    if (!combination) return;
    const { name, star, isActive, isMax, isFav, cost, attrs, groupVal, state } = combination;
    ui.imgFav.gray = isFav === 0;
    ui.txtName.text = name;
    ui.boxStars.visible = isActive !== 0;
    [ui.star1, ui.star2, ui.star3, ui.star4].forEach((image, index, { length }) => {
      image.gray = index < length - star;
    });
    [ui.cost1, ui.cost2, ui.cost3, ui.cost4].forEach((slot, index) => {
      showCost(slot, cost[index], isMax !== 0);
    });
    ui.imgFull.visible = isMax !== 0;
    ui.txtCaption.text = isMax ? '满星属性' : isActive ? '当前属性' : '激活属性';
    ui.btnUp.visible = !isMax;
    ui.btnUp.label = isActive ? '升星' : '激活';
    ui.red.visible = !isMax && state > 0;
    set(ui.txtAttrs, { width: WIDTH, html: gainsOf(groupVal, attrs) });
  }
}

function showCost(slot: Grid, item: ItemData | undefined, isFull: boolean) {
  slot.visible = item !== undefined;
  if (!item) return;
  const isShort = BagModel.getCountByID(item.id) < item.cnt;
  set(slot, { showName: true, showBagNum: !isFull, bagNum2Color: isShort ? slot.redColor : slot.greColor });
  slot.data = item;
  if (isFull) slot.marks = { text: '' };
  attach(slot, 'shade', !isFull && isShort && SHADE);
}
