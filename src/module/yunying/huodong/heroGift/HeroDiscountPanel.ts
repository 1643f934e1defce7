import { all, panel, register } from '../../../../core/screen';
import { getStamp } from '../../../../core/text';
import { Button, Image, Label, Node } from '../../../../engine/ui';
import { AbsHeroGiftInfo } from '../../../../net/wire/records';
import { drawHeader } from '../../../comp/activity/header';
import { PriceButton } from '../../../comp/feature/PriceButton';
import { GridList } from '../../../comp/grid/GridList';
import { showCentred } from '../../../comp/grid/showCentred';
import { HeroHeadList } from '../../../comp/head/HeroHeadList';
import { FigureView } from '../../../comp/role/FigureView';

const BOUGHT = 1;

/** A pack for each of several heroes, which can be bought once. */
export class HeroDiscountPanel extends panel({
  scene: 'ui/panel/yunying/huodong/heroGift/HeroDiscountPanel.scene',
  full: true,
  loading: true,
  controls: {
    ...all(Label, 'txtTime', 'txtName'),
    imgCamp: Image,
    figure: FigureView,
    heads: HeroHeadList,
    items: GridList,
    price: PriceButton,
    imgBought: Node,
    btnBack: Button,
  },
}) {
  private info = new AbsHeroGiftInfo();
  private end = -1;
  private current = 0;

  GC_ABS_HERO_GIFT_QUERY(info: AbsHeroGiftInfo) {
    this.info = info;
    this.end = getStamp(info.leftTime);
    if (!info.list[this.current]) this.current = 0;
  }

  protected override init() {
    const { heads, btnBack } = this.ui;
    heads.scroll = 'horizontal';
    heads.marksOf = (_hero, index) => ({ glow: index === this.current });
    heads.onTap = (_hero, index) => {
      this.current = index;
      this.redraw();
    };
    btnBack.onClick = () => this.close();
  }

  protected override onShow() {
    this.current = 0;
  }

  protected override draw() {
    const { ui, info, end, current } = this;
    const pack = info.list.at(current);
    drawHeader({ time: ui.txtTime }, {}, end, { stays: true });
    ui.heads.dataSource = info.list.map(({ hero }) => hero);
    const { body = 0, camp = 0, name = '' } = pack?.hero ?? {};
    ui.figure.show(body ? { body, form: 'large' } : null);
    ui.imgCamp.skin = camp ? `ui/cn/common/cm_type${camp}.png` : '';
    ui.txtName.text = name;
    showCentred(ui.items, pack?.reward ?? []);
    ui.price.visible = pack !== undefined && pack.isBuy !== BOUGHT;
    ui.imgBought.visible = pack?.isBuy === BOUGHT;
    if (pack) ui.price.show({ buyItem: pack.buyItem });
  }
}

register({ HeroDiscountPanel });
