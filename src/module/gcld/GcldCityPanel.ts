import { getBitBool } from '../../core/bits';
import { countDown } from '../../core/Countdown';
import { Refresh } from '../../core/Refresh';
import { all, getLang, once, panel, panels, register, seeFirst } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { esc, font, getStamp, toClockHMS } from '../../core/text';
import { AttrSet } from '../../data/AttrSet';
import { RoleData } from '../../data/RoleData';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { Button, HtmlText, Image, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { CityInfo, GcldCityDefendInfo, GcldCityInfo } from '../../net/wire/records';
import { PanelLinks } from '../comp/PanelLinks';
import { GcldCityItem } from './GcldCityItem';
import { GcldData } from './GcldData';
import { bindWarItems, showWarItems, warItemControls } from './warItems';

const GREEN = '#55a08c';
const ON_PAGE = 6;
const FIGHTING = 2;
/** The bits of what the player may do. */
const [ATTACK, DISPATCH, GARRISON] = [0, 1, 2];

/** A city of the war: what it brings, who defends it, and what the player can do there. */
export class GcldCityPanel extends panel({
  scene: 'ui/panel/gcld/GcldCityPanel.scene',
  res: ['ui/com/gcld.atlas', 'ui/cn/gcld.atlas'],
  full: true,
  mask: 1,
  loading: true,
  controls: {
    ...warItemControls,
    ...all(Label, 'txtTitle', 'txtOwner', 'txtState', 'txtPage'),
    ...all(HtmlText, 'txtBonus', 'txtIncome', 'txtSpecial'),
    ...all(GcldCityItem, 'slot1', 'slot2', 'slot3', 'slot4', 'slot5', 'slot6'),
    imgAct: Image,
    ...all(Button, 'btnAct', 'btnCall', 'btnLeft', 'btnRight', 'btnBack'),
  },
}) {
  id = 0;
  private city: GcldCityInfo | undefined;
  private endTime = -1;
  private nowPage = 1;
  private defenders: readonly GcldCityDefendInfo[] = [];
  private readonly news = new Refresh(this, () => this.id && MsgSender.CG_GCLD_CITY_QUERY(this.id));

  /** Asks for a city; the page opens with the answer. */
  show(id: number) {
    if (id !== this.id) this.nowPage = 1;
    this.id = id;
    MsgSender.CG_GCLD_CITY_QUERY(id);
  }

  GC_GCLD_CITY_QUERY(city: GcldCityInfo) {
    if (city.id !== this.id) return 'not yet';
    this.city = city;
    this.endTime = getBitBool(city.flag, FIGHTING) ? getStamp(city.leftTime) : -1;
    this.turn(0);
  }

  GC_GCLD_CITY_DEFEND(id: number, page: number, defenders: readonly GcldCityDefendInfo[]) {
    if (id !== this.id || page !== this.nowPage) return 'not yet';
    this.defenders = defenders;
  }

  GC_GCLD_CITY(cities: readonly CityInfo[]) {
    if (cities.some(({ id }) => id === this.id)) this.askLater();
  }

  /** Something has changed. */
  askLater() {
    if (this.isOpen) this.news.request();
  }

  override onRefresh() {
    this.news.request();
  }

  protected override init() {
    const { ui } = this;
    bindWarItems(ui);
    once(ui.btnAct, () => this.act());
    PanelLinks.bind(ui, {
      btnCall: () => panels.GcldCityCallPanel.show(ui.btnCall.label),
      btnLeft: () => this.turn(-1),
      btnRight: () => this.turn(1),
      btnBack: () => {
        this.close();
        MsgSender.CG_GCLD_QUERY();
      },
    });
  }

  protected override onShow() {
    MsgSender.CG_GCLD_ITEM();
  }

  protected override draw() {
    const { ui, city } = this;
    if (!city) return;
    const { buttonFlag, camp } = city;
    showWarItems(ui);
    ui.txtTitle.text = `${city.name}.Lv${GcldData.cityBaseDatas.get(city.id)?.lv ?? ''}`;
    ui.txtOwner.text = camp ? `【${getLang(GcldData.camps[camp] ?? '')}】` : '无';
    this.drawGains(city);
    this.drawState();
    ui.txtPage.text = `${this.nowPage}/${this.maxPage}`;
    ui.btnLeft.disabled = this.nowPage <= 1;
    ui.btnRight.disabled = this.nowPage >= this.maxPage;
    for (const [index, slot] of this.slots.entries()) slot.setData(this.defenders[index]);
    const isFriend = GcldData.isFriend(camp);
    ui.btnCall.disabled = !getBitBool(buttonFlag, DISPATCH);
    // Not the record itself: a city that is fought over is told anew all the time.
    seeFirst(ui.btnAct, [city.id, camp, isFriend, GcldData.myId].join());
    ui.btnCall.label = isFriend ? '调遣' : '派兵';
    ui.btnAct.disabled = !getBitBool(buttonFlag, isFriend ? GARRISON : ATTACK);
    ui.btnAct.label = isFriend ? '驻守' : '进攻';
    ui.imgAct.skin = `ui/com/gcld/icon_${isFriend ? 'zhushou' : 'jingong'}.png`;
  }

  protected override onClose() {
    timers.clearAll(this);
    this.nowPage = 1;
    this.defenders = [];
  }

  private get maxPage() {
    return Math.max(1, Math.ceil((this.city?.cnt ?? 0) / ON_PAGE));
  }

  private get slots() {
    const { slot1, slot2, slot3, slot4, slot5, slot6 } = this.ui;
    return [slot1, slot2, slot3, slot4, slot5, slot6];
  }

  private drawState() {
    const { txtState } = this.ui;
    const atPeace = () => set(txtState, { text: '和平', color: GREEN });
    txtState.color = '#d25b5b';
    countDown(txtState, this.endTime, { text: '交战中：{1}', format: toClockHMS, onEnd: atPeace });
    if (this.endTime <= Date.now()) atPeace();
  }

  private drawGains({ attr, items, itemCD, specItems: [special], specItemHour }: GcldCityInfo) {
    const { ui } = this;
    const green = (text: string | number) => font(text, GREEN);
    const bonus = attr.map((pair) => `${AttrSet.toString(pair)} `).join('');
    ui.txtBonus.html = bonus ? getLang('该城池所有玩家{1}', [green(bonus)]) : '';
    const [first, second] = items.map(({ cnt, name }) => green(cnt + esc(name)));
    ui.txtIncome.html = second
      ? getLang('占领每{1}分钟获得{2}和{3}', [green(Math.ceil(itemCD / 60)), first, second])
      : getLang('出生点没有城池收益');
    ui.txtSpecial.html = special
      ? getLang('占领在{1}点获得{2}x{3}', [green(specItemHour), green(esc(special.name)), green(special.cnt)])
      : getLang('无');
  }

  /** Goes on by so many pages, as far as there are any, and asks who is there. */
  private turn(pages: number) {
    this.nowPage = Math.max(1, Math.min(this.nowPage + pages, this.maxPage));
    MsgSender.CG_GCLD_CITY_DEFEND(this.id, this.nowPage);
    this.redraw();
  }

  private act() {
    const uuid = RoleData.data?.uuid ?? '';
    if (!this.city) return;
    if (!GcldData.isFriend(this.city.camp)) {
      return panels.CombatReady.show(CombatType.COMBAT_TYPE53, `${uuid}|${this.id}`);
    }
    MsgSender.CG_GCLD_DISPATCH(uuid, this.id);
    // The button waits until the city has told who is there now.
    MsgSender.CG_GCLD_CITY_QUERY(this.id);
  }
}

register({ GcldCityPanel });
