import { attach } from '../../core/Attach';
import { countDown } from '../../core/Countdown';
import { Area, all, follow, getLang, once, panel, panels, register } from '../../core/screen';
import { BillboardType } from '../../core/tables/BillboardType';
import { HelpType } from '../../core/tables/HelpType';
import { ShopId } from '../../core/tables/ShopId';
import { endOfPhase, getStamp, toClockHMS } from '../../core/text';
import { PanelManager } from '../../core/ui/PanelManager';
import { BlackList } from '../../data/BlackList';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { Button, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { CityConfInfo, GcldEnterInfo, ItemData } from '../../net/wire/records';
import { PanelLinks } from '../comp/PanelLinks';
import { ChatStore } from '../mainUI/chat/ChatStore';
import type { ChatRecord } from '../mainUI/chat/chatMarkup';
import { MiniChat } from '../mainUI/chat/MiniChat';
import { PointLayer } from '../places/PointLayer';
import { TileMapView } from '../places/TileMapView';
import { buyRest } from '../popup/buyGoods';
import { GcldData } from './GcldData';
import { GcldMainItem } from './GcldMainItem';
import { GcldRoads } from './GcldRoads';
import { askForWar, bindWarItems, showWarItems, warItemControls } from './warItems';

const MAP = 10002;
const PASS = 1;
const SCENERY = { effect: 'map_zl' };
/** What the travelling merchant's state says. */
const [THERE, TOMORROW, OVER] = [1, 2, 3];
const absences: Record<number, string> = { [TOMORROW]: '次日再来', [OVER]: '本轮活动结束' };

/** The map of the war for the cities. */
export class GcldMainPanel extends panel({
  scene: 'ui/panel/gcld/GcldMainPanel.scene',
  res: ['ui/com/gcld.atlas', 'ui/cn/gcld.atlas'],
  name: 'GcldMainPanel',
  full: true,
  mask: 1,
  loading: true,
  controls: {
    ...warItemControls,
    ...all(Node, 'boxScenery', 'redPass', 'redOneKey'),
    boxMap: Area,
    ...all(Label, 'txtTime', 'txtShop'),
    miniChat: MiniChat,
    ...all(Button, 'btnBack', 'btnRule', 'btnPass', 'btnShop', 'btnMap', 'btnReward', 'btnBoard', 'btnBuff'),
    ...all(Button, 'btnMerchant', 'btnLog', 'btnOneKey'),
  },
}) {
  private leftTime = -1;
  private shopTime = -1;
  /** When all can be collected at once again, in ms; 0 is now, -1 not at all. */
  private oneTime = 0;
  private red = 0;
  /** The camp has been told, but not to the player. */
  private openCampPanel = false;
  private readonly tiles = TileMapView.getInstance();
  private readonly roads = new GcldRoads();
  private readonly cities = new PointLayer<CityConfInfo, GcldMainItem>({
    key: ({ id }) => id,
    make: (city) => {
      const item = new GcldMainItem();
      item.onClick = () => {
        item.press();
        panels.GcldCityPanel.show(city.id);
      };
      return item;
    },
    draw: (item, city) => item.setData(city, GcldData.cityListDatas.get(city.id)),
  });

  GC_GCLD_ENTER({ leftTime, isShop, shopLeftTime }: GcldEnterInfo) {
    this.leftTime = getStamp(leftTime);
    this.shopTime = isShop === THERE ? endOfPhase(shopLeftTime, 1) : -1;
  }

  GC_GCLD_FLAG_RED(red: number) {
    this.red = red;
  }

  GC_GCLD_ONEKEY_LEFTTIME(seconds: number) {
    this.oneTime = seconds > 0 ? getStamp(seconds) : seconds;
  }

  GC_GCLD_CAMP_CONFIRM() {
    this.openCampPanel = true;
  }

  /** Also for the page of a city. */
  GC_GCLD_ITEM_QUERY(left: number, item: ItemData, price: number) {
    buyRest(item, price, left, (count) => MsgSender.CG_GCLD_ITEM_BUY(item.id, count), '已达到今天最高兑换次数');
  }

  override onRefresh() {
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    bindWarItems(ui);
    const links = {
      btnBack: () => this.close(),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE724),
      btnPass: () => MsgSender.CG_GCLD_FLAG_QUERY(PASS),
      btnShop: PanelLinks.toShop(ShopId.TYPE_GCLD),
      btnMap: () => panels.GcldMapPanel.open(),
      btnReward: () => MsgSender.CG_GCLD_BOARD_REWARD_QUERY(),
      btnBoard: PanelLinks.toBoard(BillboardType.TYPE_GCLD1),
      btnBuff: () => MsgSender.CG_GCLD_CAMP_BUFF(),
      btnMerchant: () => MsgSender.CG_GCLD_SHOP_QUERY(),
      btnLog: () => panels.GcldLogPanel.open(),
    };
    PanelLinks.bind(ui, links);
    // The talk begins anew with each showing, too.
    follow(
      this,
      () => BlackList.version,
      () => ui.miniChat.clear(),
    );
    once(ui.btnOneKey, () => MsgSender.CG_GCLD_ONE_KEY(), 'GC_GCLD_ONEKEY_LEFTTIME');
  }

  protected override onShow() {
    attach(this.ui.boxScenery, 'scenery', SCENERY);
    ChatStore.on(this, this.hear);
  }

  protected override draw() {
    const { ui, tiles, cities, roads } = this;
    const { source, cityBaseDatas, myId } = GcldData;
    const home = cityBaseDatas.get(myId);
    const isNew = tiles.moveInto(ui.boxMap, MAP, [roads.roads, cities, roads.marks]);
    if (isNew && home) tiles.lookAt(home);
    // The player's own city lies above the others.
    cities.show([...cityBaseDatas.values()].filter((city) => city !== home).concat(home ?? []));
    roads.draw();
    showWarItems(ui);
    countDown(ui.txtTime, this.leftTime, { text: '剩余时间：{1}' });
    this.drawMerchant(source?.isShop ?? 0);
    this.drawOneKey();
    ui.redPass.visible = this.red === 1;
    if (!this.openCampPanel) return;
    this.openCampPanel = false;
    panels.GcldCampPanel.open();
  }

  protected override onClose() {
    ChatStore.off(this, this.hear);
    attach(this.ui.boxScenery, 'scenery', null);
    timers.clearAll(this);
    this.cities.clear();
    this.roads.clear();
    this.tiles.moveOutOf(this.ui.boxMap);
    if (!PanelManager.isClear) MsgSender.CG_GCLD_LEAVE();
  }

  private drawMerchant(state: number) {
    const { txtShop } = this.ui;
    const isThere = state === THERE;
    countDown(txtShop, isThere ? this.shopTime : -1, { format: toClockHMS, onEnd: askForWar });
    set(txtShop, { color: isThere ? '#65b6b5' : '#d05d5a' });
    if (!isThere) txtShop.text = absences[state] ?? getLang('{1}点出现', [state]);
  }

  private drawOneKey() {
    const { btnOneKey, redOneKey } = this.ui;
    const wait = this.oneTime > 0 ? this.oneTime - Date.now() : 0;
    const isReady = this.oneTime !== -1 && wait <= 0;
    btnOneKey.disabled = !isReady;
    redOneKey.visible = isReady;
    timers.clear(this, this.drawOneKey);
    if (wait > 0) timers.once(wait, this, this.drawOneKey);
  }

  private readonly hear = (record: ChatRecord) => this.ui.miniChat.addChat(record);
}

register({ GcldMainPanel });
