import { countDown } from '../../../core/Countdown';
import { Global } from '../../../core/Global';
import { all, controlsIn, getLang, panel, register, rows } from '../../../core/screen';
import { getStamp } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import {
  HeroDetailInfo,
  type ItemData,
  type SevenDayTargetBox,
  SevenDayTargetDay,
  type SevenDayTargetFlags,
} from '../../../net/wire/records';
import { ChestBar } from '../../comp/feature/ChestBar';
import { RolePosition } from '../../comp/feature/RolePosition';
import { HubPage } from '../../comp/tabs/HubPage';
import { HubStrip } from '../../comp/tabs/HubStrip';
import { TargetItem } from './TargetItem';
import { rowsOf, type TargetRow } from './targetRows';

const DAYS = 7;
const STRETCH = 110.2;
/** Of a tab's name: plain, chosen. */
const tabColors = ['#6b4a2b', '#f3e3b4'] as const;
const dayParts = { txtDay: Label, imgLock: Node, imgSelect: Node, imgDone: Node, red: Node };
/** How a sub-tab stands. */
const [CALLING, FINISHED] = [1, 2];

/** Seven days of targets, each with packs beside them. All together bring points for larger rewards. */
export class SevenDayTargetPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/sevenDays/SevenDayTargetPanel.scene',
    controls: {
      ...all(Image, 'imgBg', 'imgCamp'),
      ...all(Label, 'txtTime', 'txtPoints', 'txtName', 'txtCamp'),
      tabList: rows({ txtName: Label }),
      list: rows(TargetItem),
      dayList: rows(dayParts),
      btnView: Button,
      position: RolePosition,
      boxes: ChestBar,
    },
  },
  HubPage,
) {
  private nowDay = 0;
  private points = 0;
  private end = -1;
  private boxes: readonly SevenDayTargetBox[] = [];
  private flags: readonly SevenDayTargetFlags[] = [];
  private bg = 0;
  private hero = new HeroDetailInfo();
  /** What came last; it may still be about another day than the chosen one. */
  private data = new SevenDayTargetDay();
  /** The news told of another day: the rows of the chosen one stay, but do nothing, until they have come anew. */
  private isOld = false;
  private dayIndex = 0;
  private listIndex = 0;
  private tabs!: HubStrip;

  GC_SEVENDAYTARGET_QUERY(
    nowDay: number,
    nowJifen: ItemData,
    leftTime: number,
    jifenList: readonly SevenDayTargetBox[],
    dayData: SevenDayTargetDay,
    showList: readonly SevenDayTargetFlags[],
    bg: number,
    hero: HeroDetailInfo,
  ) {
    this.nowDay = nowDay;
    this.points = nowJifen.cnt;
    this.end = leftTime ? getStamp(leftTime) : -1;
    this.boxes = jifenList;
    this.flags = showList;
    this.bg = bg;
    this.hero = hero;
    this.isOld = dayData.day !== this.dayIndex + 1;
    if (!this.isOld || !this.isAboutDay) this.data = dayData;
    if (this.isOld) this.askForDay();
  }

  GC_SEVENDAYTARGET_DAY_QUERY(day: SevenDayTargetDay) {
    if (day.day !== this.dayIndex + 1) return 'not yet';
    this.data = day;
    this.isOld = false;
  }

  /** A target may have been reached elsewhere. */
  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    const { ui } = this;
    this.tabs = new HubStrip(ui.tabList, { colors: tabColors });
    this.tabs.onPick = (index) => this.showTab(index);
    ui.dayList.renderHandler = (cell, index) => this.drawDay(cell, index);
    ui.dayList.mouseHandler = (kind, index) => kind === 'click' && this.chooseDay(index);
    ui.list.renderHandler = (item: TargetItem, _index, row: TargetRow) => item.show(row);
    ui.btnView.onClick = () => {
      const { id, lv } = this.hero.heroSimple;
      MsgSender.CG_HERO_VIEW(id, 0, lv);
    };
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, points, end, bg } = this;
    ui.imgBg.skin = `ui/cn/sevenDayTarget/${bg}.jpg`;
    ui.txtPoints.text = points;
    countDown(ui.txtTime, end, { text: '{1}后结束' });
    this.drawHero();
    const boxes = this.boxes.map(({ needJifen, state, items }) => ({ need: needJifen, state, items }));
    const look = { stretches: boxes.map(() => STRETCH), size: 74 };
    ui.boxes.show(points, boxes, look, {
      claim: (index) => MsgSender.CG_SEVENDAYTARGET_JIFEN_GET(this.boxes[index].id),
      answer: 'GC_SEVENDAYTARGET_QUERY',
    });
    ui.dayList.array = Array.from({ length: DAYS }, (_, index) => this.flags[index]);
    this.drawRows();
  }

  protected override onClose() {
    this.dayIndex = 0;
    this.listIndex = 0;
  }

  private get isAboutDay() {
    return this.data.day === this.dayIndex + 1;
  }

  private drawHero() {
    const { ui, hero } = this;
    const { name, camp } = hero.heroSimple;
    ui.position.data = hero.biaoQian;
    ui.txtName.text = name;
    ui.txtCamp.text = Global.campName[camp] ?? '';
    ui.imgCamp.skin = `ui/com/common/cm_type${camp}.png`;
  }

  /** Until the chosen day has come there are no rows: none of another day's. */
  private drawRows() {
    const { ui, data, listIndex, isAboutDay } = this;
    const tags = isAboutDay ? data.tags : [];
    const tabs = tags.map(({ tagName, state }, id) => {
      const name = state === FINISHED ? `${tagName} ✓` : tagName;
      return { id, name, red: state === CALLING ? 1 : 0, panelID: 0 };
    });
    ui.tabList.visible = tabs.length > 0;
    this.tabs.show(tabs, listIndex);
    const tag = tags[listIndex];
    ui.list.array = tag && rowsOf(tag);
    ui.list.mouseEnabled = !this.isOld;
  }

  private drawDay(cell: Node, index: number) {
    const { txtDay, imgLock, imgSelect, imgDone, red } = controlsIn(cell, dayParts);
    const flags = this.flags[index];
    const isChosen = index === this.dayIndex;
    set(txtDay, { text: getLang(`第${index + 1}日`), color: tabColors[isChosen ? 1 : 0] });
    imgLock.visible = index >= this.nowDay;
    imgSelect.visible = isChosen;
    imgDone.visible = flags?.isAllGet === 1;
    red.visible = flags?.isRed === 1;
  }

  private chooseDay(index: number) {
    if (index >= this.nowDay) return FloatTip.add(getLang('第{1}天开放', [index + 1]));
    if (index !== this.dayIndex) this.ui.list.scrollValue = 0;
    this.dayIndex = index;
    this.askForDay();
    this.redraw();
  }

  private askForDay() {
    MsgSender.CG_SEVENDAYTARGET_DAY_QUERY(this.dayIndex + 1);
  }

  private showTab(index: number) {
    this.listIndex = index;
    this.ui.list.scrollValue = 0;
    this.redraw();
  }
}

register({ SevenDayTargetPanel });
