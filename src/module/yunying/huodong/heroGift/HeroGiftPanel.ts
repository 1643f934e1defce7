import { attach } from '../../../../core/Attach';
import { Global } from '../../../../core/Global';
import { ResCache, ResType } from '../../../../core/ResCache';
import { urlFigure } from '../../../../core/Skins';
import { all, panel, register, rows } from '../../../../core/screen';
import { getStamp } from '../../../../core/text';
import { timers } from '../../../../engine/timers';
import { Button, Image, Label, Node } from '../../../../engine/ui';
import { DrawHeroGiftInfo, type HeroSimple } from '../../../../net/wire/records';
import { drawHeader } from '../../../comp/activity/header';
import { PriceButton } from '../../../comp/feature/PriceButton';
import { GridList } from '../../../comp/grid/GridList';
import { showCentred } from '../../../comp/grid/showCentred';
import { HeroHead } from '../../../comp/head/HeroHead';
import { FigureView } from '../../../comp/role/FigureView';

const BOUGHT = 1;
const GLOW = { effect: 600002, scale: 1.2 };
/** In ms, between two heroes. */
const PAUSE = 500;

/** A pack for the heroes of an event, who present themselves one after the other. */
export class HeroGiftPanel extends panel({
  scene: 'ui/panel/yunying/huodong/heroGift/HeroGiftPanel.scene',
  full: true,
  loading: true,
  controls: {
    ...all(Label, 'txtTime', 'txtName'),
    imgCamp: Image,
    figure: FigureView,
    heads: rows(HeroHead),
    items: GridList,
    price: PriceButton,
    imgBought: Node,
    btnBack: Button,
  },
}) {
  private info = new DrawHeroGiftInfo();
  private end = -1;
  private current = 0;

  GC_ABS_DRAW_HERO_GIFT_QUERY(info: DrawHeroGiftInfo) {
    this.info = info;
    this.end = getStamp(info.leftTime);
  }

  protected override init() {
    const { heads, btnBack } = this.ui;
    heads.renderHandler = (head: HeroHead, index, hero: HeroSimple) => {
      head.data = hero;
      attach(head, 'glow', index === this.current && GLOW);
    };
    btnBack.onClick = () => this.close();
  }

  protected override onShow() {
    this.ui.heads.array = this.heroes;
    this.present(0);
  }

  protected override draw() {
    const { ui, info, end } = this;
    drawHeader({ time: ui.txtTime }, {}, end, { stays: true });
    ui.heads.array = this.heroes;
    showCentred(ui.items, info.reward);
    ui.price.visible = info.isBuy !== BOUGHT;
    ui.imgBought.visible = info.isBuy === BOUGHT;
    ui.price.show({ buyItem: info.buyItem });
  }

  protected override onClose() {
    timers.clear(this, this.goOn);
  }

  private get heroes() {
    return this.info.list.map(({ hero }) => hero);
  }

  private present(index: number) {
    const { ui, heroes } = this;
    const { body = 0, camp = 0, name = '' } = heroes[index] ?? {};
    this.current = index;
    ui.heads.refresh();
    ui.heads.scrollTo(index);
    ui.imgCamp.skin = camp ? `ui/cn/common/cm_type${camp}.png` : '';
    ui.txtName.text = name;
    ui.figure.show(body ? { body, form: 'large' } : null);
    if (body) ui.figure.play('show', () => this.isOpen && timers.once(PAUSE, this, this.goOn));
    // Whoever comes next is there at once.
    const following = heroes[this.next]?.body;
    if (following) ResCache.checkRes(Global.getSpineData(urlFigure(following)), ResType.SPINE);
  }

  private get next() {
    return (this.current + 1) % Math.max(1, this.heroes.length);
  }

  private goOn() {
    this.present(this.next);
  }
}

register({ HeroGiftPanel });
