import { attach } from '../../core/Attach';
import { countDown } from '../../core/Countdown';
import { all, panel, panels, register, rows } from '../../core/screen';
import { CopyStyle } from '../../core/tables/CopyStyle';
import { getStamp } from '../../core/text';
import { set } from '../../engine/set';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { TowerKingInfo, type TowerKingTier } from '../../net/wire/records';
import { PanelLinks } from '../comp/PanelLinks';
import { HubStrip } from '../comp/tabs/HubStrip';
import { tabLooks } from '../comp/tabs/tabLooks';
import { lastReached, rewardsOf } from './passRules';
import { TowerKingItem } from './TowerKingItem';

const FOLDER = 'ui/com/zhanling/';
const { normal, selected } = tabLooks.row;
const colors = [normal[0], selected[0]] as const;
const UNLOCK = { effect: 603073 };
/** From one tier to the next. */
const STEP = 149;
/** A cloud lies behind so many tiers. */
const CLOUD_TIERS = 5;
const CLOUD = { y: 130, width: 179, height: 663 };
/** The middle of the lines from tier to tier. */
const LINE_X = 91;
/** The styles whose background begins higher up than the others. */
const HIGH_GROUNDS = [22, 23, 24];
/** The style of a pass that lies on a scroll. */
const SCROLL = 17;

/** The progress pass of a mode: what is reached in it brings rewards, and more of them once that is paid for. */
export class TowerKingPanel extends panel({
  scene: 'ui/panel/tower/TowerKingPanel.scene',
  res: ['ui/com/zhanling.atlas'],
  full: true,
  loading: true,
  controls: {
    imgBg: Image,
    ...all(Label, 'txtTitle', 'txtDesc', 'txtNow', 'txtCount', 'txtTime', 'txtValue', 'txtName'),
    ...all(Button, 'btnHelp', 'btnBuy', 'btnBack', 'btnHome'),
    list: rows(TowerKingItem),
    tabList: rows({ txtName: Label }),
    imgLock: Node,
  },
}) {
  /** They come before the pass that they belong to, and are kept for the next one. */
  datas: readonly TowerKingTier[] | undefined;
  data = new TowerKingInfo();
  tabIndex = -1;
  /** Those of the pass that is shown: others may have come for one that is still on its way. */
  private tiers: readonly TowerKingTier[] = [];
  private end = -1;
  private isNew = true;
  private tabs!: HubStrip;
  /** What lies behind the tiers and scrolls with them. */
  private readonly underlay = new Node();

  GC_TOWER_KING_QUERY(info: TowerKingInfo) {
    if (!this.datas) return 'not yet';
    this.isNew ||= info.type !== this.data.type;
    this.data = info;
    this.tiers = this.datas;
    this.end = getStamp(info.leftTime);
    const tab = info.tabList.findIndex(({ type }) => type === info.type);
    if (tab >= 0) this.tabIndex = tab;
  }

  protected override init() {
    const { ui } = this;
    ui.list.content.addChildAt(this.underlay, 0);
    ui.list.renderHandler = (row: TowerKingItem, _index, tier: TowerKingTier) => {
      const { nowValue, buyInfo, type } = this.data;
      row.setData(tier, nowValue, buyInfo !== null, type);
    };
    ui.btnBuy.labelNode.fit = true;
    this.tabs = new HubStrip(ui.tabList, { colors });
    this.tabs.onPick = (index) => this.pickTab(index);
    PanelLinks.bind(ui, {
      btnHelp: () => panels.RulePanel.show(this.data.noticeID),
      btnBuy: () => this.unlock(),
      btnBack: () => this.close(),
      btnHome: PanelLinks.toHome(),
    });
  }

  protected override onShow() {
    this.isNew = true;
  }

  protected override draw() {
    const { ui, data, tiers, end } = this;
    this.drawHead();
    const isLocked = data.buyInfo !== null;
    ui.btnBuy.visible = isLocked;
    ui.imgLock.visible = isLocked;
    attach(ui.btnBuy, 'glow', isLocked && UNLOCK);
    countDown(ui.txtTime, end, { text: '剩余时间：{1}' });
    this.drawTabs();
    this.drawGround();
    ui.list.array = tiers;
    if (this.isNew) ui.list.scrollTo(lastReached(tiers, data.nowValue));
    this.isNew = false;
  }

  private drawHead() {
    const { ui, data } = this;
    const group = CopyStyle.groupOf(data.type);
    const { title, desc } = CopyStyle.styleTitlePos[group];
    // Its head holds the title, and it reaches beyond the lower edge of any phone.
    const edge = HIGH_GROUNDS.includes(group) ? -250 : -220;
    set(ui.imgBg, { skin: `${FOLDER}style_${group}_bg.jpg`, centerY: undefined, top: edge, bottom: edge });
    set(ui.txtTitle, { text: data.title, ...title });
    set(ui.txtDesc, { text: data.desc, ...desc });
    ui.btnHelp.visible = data.noticeID !== 0;
    ui.btnBuy.label = data.name;
    ui.txtName.text = data.name;
    ui.txtValue.text = data.valueName2;
    ui.txtNow.text = `${data.valueName1}：${data.nowValue}`;
    ui.txtCount.text = data.valueName3 && `${data.valueName3}：${data.value1}/${data.value1Max}`;
  }

  private drawTabs() {
    const { tabList } = this.data;
    this.ui.tabList.visible = tabList.length > 0;
    const tabs = tabList.map(({ type, tabName, isRed }) => ({ id: type, panelID: type, name: tabName, red: isRed }));
    this.tabs.show(tabs, this.tabIndex);
    if (this.isNew) this.tabs.bringIntoView(this.tabIndex);
  }

  private drawGround() {
    const { underlay, data, tiers } = this;
    for (const picture of underlay.children.slice()) picture.destroy();
    if (CopyStyle.groupOf(data.type) === SCROLL) this.lay('frame_juanzhoudi', 0, 0);
    const clouds = data.type === CopyStyle.TYPE_PATA ? Math.ceil(tiers.length / CLOUD_TIERS) : 0;
    for (let group = 0; group < clouds; group++) {
      this.lay('f_image_yun', 0, CLOUD.y + group * CLOUD.height).setSize(CLOUD.width, CLOUD.height);
    }
    this.drawLines();
  }

  /** From tier to tier, filled as far as the player has come. */
  private drawLines() {
    const { tiers } = this;
    const { type, nowValue } = this.data;
    const { lineY, rateHeight } = CopyStyle.getStyle(type);
    if (lineY === undefined) return;
    const style = `style_${CopyStyle.groupOf(type)}`;
    for (const [index, { value }] of tiers.slice(0, -1).entries()) {
      const y = lineY + index * STEP;
      this.lay(`${style}_line`, LINE_X, y).setAnchor(0.5, 0);
      if (!rateHeight || nowValue <= value) continue;
      const done = Math.min(1, (nowValue - value) / (tiers[index + 1].value - value));
      this.lay(`${style}_rate`, LINE_X, y).setAnchor(0.5, 0).height = rateHeight * done;
    }
  }

  private lay(name: string, x: number, y: number) {
    return this.underlay.addChild(new Image(`${FOLDER}${name}.png`)).setPos(x, y);
  }

  /** Its mark moves with the pass: nobody unlocks the former one under the name of the next. */
  private pickTab(index: number) {
    const { type } = this.data.tabList[index];
    if (!type) return;
    this.tabIndex = index;
    MsgSender.CG_TOWER_KING_QUERY(type);
  }

  private unlock() {
    const { type, buyInfo, name } = this.data;
    if (buyInfo) panels.TowerKingRewardPanel.show(type, buyInfo, rewardsOf(this.tiers), name);
  }
}

register({ TowerKingPanel });
