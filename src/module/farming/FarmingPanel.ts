import { attach } from '../../core/Attach';
import { enter } from '../../core/Entrance';
import { SoundManager } from '../../core/SoundManager';
import { Area, all, getLang, onceAtATime, panel, panels, register } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { HelpType } from '../../core/tables/HelpType';
import { PanelId } from '../../core/tables/PanelId';
import { getStamp, toDateTwo } from '../../core/text';
import { timers } from '../../engine/timers';
import { Button, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData, ShoucaiInfo } from '../../net/wire/records';
import { PanelLinks } from '../comp/PanelLinks';
import { FigureView } from '../comp/role/FigureView';
import { GuideManager } from '../guide/GuideManager';
import { FarmingItem, isRipe } from './FarmingItem';

const KEEPER = 6201;
const SOUND = 265;
const WIND = { effect: 505002 };
const MIST = { effect: 505003 };
/** They stand so far above the lower edge of the background. */
const FOOT = 40;
/** In ms. What is harvested is seen to leave its plots first. */
const HARVEST_MS = 1000;
const names = [
  ...(['item1', 'item2', 'item3', 'item4', 'item5', 'item6'] as const),
  ...(['item7', 'item8', 'item9', 'item10', 'item11', 'item12'] as const),
] as const;

/** The garden, in which something grows by itself. */
export class FarmingPanel extends panel({
  scene: 'ui/panel/farming/FarmingPanel.scene',
  name: 'farming',
  full: true,
  loading: true,
  controls: {
    ...all(FarmingItem, ...names),
    ...all(Node, 'boxField', 'redGet'),
    boxPrivilege: Area,
    ...all(Button, 'btnGet', 'btnDraw', 'btnRule', 'btnBack'),
    txtPrivilege: Label,
    figure: FigureView,
  },
}) {
  private plots: readonly ShoucaiInfo[] = [];
  private growingID = 0;
  private total = 0;
  private growthEnd = -1;
  private hasPrivilege = false;
  private privilegeEnd = -1;
  private isHarvesting = false;

  GC_SHOUCAI_QUERY(
    plots: readonly ShoucaiInfo[],
    showID: number,
    curTime: number,
    totalTime: number,
    isShowTq: number,
    tequanLeftTime: number,
  ) {
    this.plots = plots;
    this.growingID = showID;
    this.total = totalTime;
    this.growthEnd = totalTime === curTime ? -1 : getStamp(totalTime - curTime);
    this.hasPrivilege = isShowTq === 1;
    this.privilegeEnd = tequanLeftTime ? getStamp(tequanLeftTime) : -1;
  }

  GC_SHOUCAI_GET(items: readonly ItemData[]) {
    this.isHarvesting = true;
    this.shownPlots.forEach(([item, plot]) => {
      if (isRipe(plot) && plot.id !== this.growingID) item.playGet();
    });
    timers.once(HARVEST_MS, this, () => this.endHarvest(items), { key: 'harvest' });
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1081, '');
  }

  protected override init() {
    const { ui } = this;
    ui.figure.show({ body: KEEPER });
    const place = { x: ui.boxField.width / 2, y: ui.boxField.height - FOOT, above: 0 };
    attach(ui.boxField, 'wind', { ...WIND, ...place });
    attach(ui.boxField, 'mist', { ...MIST, ...place });
    const harvest = onceAtATime(ui.btnGet, () => this.isHarvesting || MsgSender.CG_SHOUCAI_GET(), 'GC_SHOUCAI_GET');
    for (const name of names) ui[name].harvest = harvest;
    ui.btnGet.onClick = () => {
      harvest();
      GuideManager.check(GuideEvent.FARM_GET);
    };
    PanelLinks.bind(ui, {
      btnDraw: PanelLinks.toPanel(PanelId.PANEL_ID_1004),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE719),
      boxPrivilege: () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2000, '2017|2016'),
      btnBack: () => this.close(),
    });
  }

  protected override onShow() {
    SoundManager.playSound(SOUND);
    timers.loop(1000, this, this.count);
    GuideManager.check(GuideEvent.FARM_OPEN);
  }

  protected override draw() {
    // What has come meanwhile shows when the harvest is in.
    if (this.isHarvesting) return;
    const { ui, plots } = this;
    names.forEach((name, index) => {
      ui[name].visible = plots[index] !== undefined;
    });
    let ripe = 0;
    for (const [item, plot] of this.shownPlots) {
      item.setData(plot);
      if (!isRipe(plot)) continue;
      enter(item, { alpha: 0, scale: 0.5 }, { wait: 50 + 50 * ripe++, ms: 100, alpha: 1, scale: 1, ease: 'backOut' });
    }
    ui.redGet.visible = ripe > 0;
    ui.boxPrivilege.visible = this.hasPrivilege;
    this.count();
  }

  protected override onClose() {
    this.isHarvesting = false;
    GuideManager.check(GuideEvent.FARM_CLOSE);
  }

  private get shownPlots() {
    const { ui, plots } = this;
    return names.slice(0, plots.length).map((name, index) => [ui[name], plots[index]] as const);
  }

  private endHarvest(items: readonly ItemData[]) {
    this.isHarvesting = false;
    panels.CommonRewardPanel.show(items);
    this.redraw();
  }

  private count() {
    const { ui, growingID, growthEnd, total, privilegeEnd } = this;
    const growing = this.isHarvesting ? undefined : this.shownPlots.find(([, { id }]) => id === growingID);
    growing?.[0].onTimer(growthEnd, total);
    const left = privilegeEnd - Date.now();
    const isActive = privilegeEnd !== -1;
    ui.txtPrivilege.underline = !isActive;
    ui.txtPrivilege.text = isActive ? (left > 0 ? getLang('剩余{1}', [toDateTwo(left)]) : '') : '前往激活';
  }
}

register({ FarmingPanel });
