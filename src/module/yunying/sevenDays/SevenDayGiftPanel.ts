import { countDown } from '../../../core/Countdown';
import { all, getLang, panel, register, rows } from '../../../core/screen';
import { getStamp } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { SevenDayGiftInfo, SevenDayGiftPage } from '../../../net/wire/records';
import { forMoney, PriceButton } from '../../comp/feature/PriceButton';
import { Grids } from '../../comp/grid/Grids';
import { FigureView } from '../../comp/role/FigureView';
import { HubPage } from '../../comp/tabs/HubPage';
import { HubStrip, type StripLook } from '../../comp/tabs/HubStrip';
import { SevenDayItem } from './SevenDayItem';
import { BOUGHT, colorsOf, ON_SALE, openSeries, presentEntry, type Series } from './series';

const TITLES = 'res/image/cn/huodong/sevenDayGift/';
const FOLDER = 'res/image/com/huodong/sevenDayGift/';
/** No series is open. */
const nothing = new SevenDayGiftPage();

/** A pack for each of seven days, in one or several series. */
export class SevenDayGiftPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/sevenDays/SevenDayGiftPanel.scene',
    controls: {
      ...all(Image, 'imgBg', 'imgTitle'),
      ...all(Button, 'btnLeft', 'btnRight'),
      ...all(Label, 'txtTitle', 'txtTime'),
      ...all(SevenDayItem, 'day1', 'day2', 'day3', 'day4', 'day5', 'day6', 'day7'),
      boxTabs: Node,
      tabList: rows({ txtName: Label }),
      figure: FigureView,
      items: Grids,
      price: PriceButton,
    },
  },
  HubPage,
) {
  private info = new SevenDayGiftInfo();
  private series: readonly Series[] = [];
  private ends = new Map<Series['page'], number>();
  private chosen = 0;
  private day = 0;
  private tabs!: HubStrip;
  private readonly tabLook: StripLook = { icon: (icon) => `${FOLDER}btn/${icon}.png` };

  GC_SEVENDAYGIFT_QUERY(info: SevenDayGiftInfo) {
    this.info = info;
    this.series = openSeries(info);
    this.ends = new Map(info.data.map((page) => [page, getStamp(page.leftTime)]));
    // The one that was shown may have ended.
    this.chosen = Math.max(0, Math.min(this.chosen, this.series.length - 1));
  }

  protected override init() {
    const { ui } = this;
    this.tabs = new HubStrip(ui.tabList, this.tabLook);
    this.tabs.onPick = (index) => this.showSeries(index);
    ui.btnLeft.onClick = () => this.showDay(this.day - 1);
    ui.btnRight.onClick = () => this.showDay(this.day + 1);
    this.days.forEach((item, index) => {
      item.onClick = () => this.showDay(index);
    });
  }

  protected override onShow() {
    this.showSeries(this.series.length - 1);
  }

  protected override draw() {
    const { ui, series, chosen, info } = this;
    const page = series[chosen]?.page ?? nothing;
    const tabs = series.map(({ tag }, id) => ({ id, name: tag?.tagName ?? '', red: 0, panelID: tag?.icon ?? 0 }));
    const [plain, selected = plain] = info.tabColors.split(',');
    this.tabLook.colors = plain ? [plain, selected] : undefined;
    this.tabs.show(tabs, chosen);
    ui.boxTabs.visible = series.length > 1;
    const { bg, body } = page;
    ui.imgBg.skin = `${TITLES}${bg}.jpg`;
    ui.imgTitle.skin = `${TITLES}font/${bg}.png`;
    for (const arrow of [ui.btnLeft, ui.btnRight]) arrow.skin = `${FOLDER}left/${bg}.png`;
    ui.figure.show(body ? { body } : null);
    this.drawDays(page);
    const [, color] = colorsOf(info.color);
    const [, stroke] = colorsOf(info.stroke);
    for (const text of [ui.txtTitle, ui.txtTime]) if (color) text.color = color;
    set(ui.txtTitle, { stroke: stroke ? 2 : 0, strokeColor: stroke ?? '#000000' });
    set(ui.txtTime, { stroke: stroke ? 3 : 0, strokeColor: stroke ?? '#000000' });
    countDown(ui.txtTime, this.ends.get(page) ?? -1, { text: '{1}后结束' });
  }

  private get days() {
    const { day1, day2, day3, day4, day5, day6, day7 } = this.ui;
    return [day1, day2, day3, day4, day5, day6, day7];
  }

  private showSeries(index: number) {
    this.chosen = Math.max(0, index);
    this.day = presentEntry(this.series[this.chosen]?.page.list ?? [], this.info.today);
    this.redraw();
  }

  private showDay(index: number) {
    if (!this.series[this.chosen]?.page.list[index]) return;
    this.day = index;
    this.redraw();
  }

  private drawDays({ list, starType }: Series['page']) {
    const { ui, day, info } = this;
    const [color] = colorsOf(info.color);
    const [stroke] = colorsOf(info.stroke);
    this.days.forEach((item, index) => {
      const entry = list[index];
      item.visible = entry !== undefined;
      if (!entry) return;
      item.setColor(color);
      item.setStroke(stroke);
      item.setData(entry, index + 1, starType);
      item.setSelected(index === day);
    });
    const entry = list[day];
    ui.txtTitle.text = entry ? getLang('开服第{1}天购买', [entry.day]) : '';
    ui.items.data = entry?.items ?? [];
    ui.price.visible = entry !== undefined && entry.state >= ON_SALE;
    if (!entry) return;
    const bought = entry.state === BOUGHT ? 1 : 0;
    ui.price.show({ buyItem: entry.buyItem, bought, most: 1 }, { ...forMoney, stamp: '已购买' });
  }
}

register({ SevenDayGiftPanel });
