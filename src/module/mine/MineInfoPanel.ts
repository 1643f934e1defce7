import { setBarWidth } from '../../core/display/bar';
import { urlItem } from '../../core/Skins';
import { all, getLang, panel, panels, register } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { toDateTwo2, txtNum } from '../../core/text';
import { RoleData } from '../../data/RoleData';
import { timers } from '../../engine/timers';
import { Button, HtmlText, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { MineDetailInfo, RobInfo } from '../../net/wire/records';
import { HeroTeam } from '../comp/head/HeroTeam';
import { PanelLinks } from '../comp/PanelLinks';
import { RoleHead } from '../comp/role/RoleHead';
import { beganAt, buyRob, countUp, ListType, placesText } from './mineRules';
import { SceneHomeReturn } from './SceneHomeReturn';

const OWN = 2;
const WIN_FURNACE = 1;
const BAR = 154;
const HOUR = 3600;
const COLORS = ['#508769', '#9b4e41', '#48765f'];

/** A furnace: its guards, or how the player's own refining goes. */
export class MineInfoPanel extends panel({
  scene: 'ui/panel/mine/MineInfoPanel.scene',
  res: ['ui/com/mine.atlas'],
  mask: 0.4,
  dialog: true,
  controls: {
    ...all(HtmlText, 'txtPlaces'),
    ...all(Label, 'txtPerMinute', 'txtLongest', 'txtMost', 'txtPower', 'txtRobbed', 'txtRobs', 'txtRobBuys'),
    ...all(Label, 'txtTime', 'txtGain'),
    ...all(Image, 'imgItem1', 'imgItem2', 'imgItem3', 'imgItem4', 'imgBar'),
    ...all(Node, 'boxGuard', 'boxOwn', 'txtElsewhere', 'redRob'),
    guards: HeroTeam,
    head: RoleHead,
    ...all(Button, 'btnFight', 'btnRob', 'btnBuy', 'btnRefiners'),
  },
}) {
  private info: MineDetailInfo | undefined;
  private since = 0;

  GC_MINE_INFO_QUERY(info: MineDetailInfo) {
    this.info = info;
    this.since = beganAt(info.ownerInfo?.nowTime ?? 0);
    const { MinePlayerListDialog } = panels;
    if (this.isToldAgain) return;
    if (MinePlayerListDialog.isOpen && MinePlayerListDialog.type === ListType.TO_CHALLENGE)
      MinePlayerListDialog.close();
  }

  GC_MINE_ROBCNCT_BUY(robInfo: RobInfo) {
    if (this.info?.ownerInfo) this.info.ownerInfo.robInfo = robInfo;
  }

  override onRefresh() {
    if (this.info) MsgSender.CG_MINE_TOUCH(this.info.mineID);
  }

  protected override init() {
    SceneHomeReturn.register(this);
    PanelLinks.bind(this.ui, {
      btnFight: () => this.fight(),
      btnRob: () => this.rob(),
      btnBuy: () => this.buy(),
      btnRefiners: () => this.ask(ListType.REFINERS),
    });
  }

  protected override draw() {
    const { ui, info } = this;
    if (!info) return;
    const { itemPer, maxTime } = info;
    ui.txtPlaces.html = placesText(info, COLORS);
    for (const image of [ui.imgItem1, ui.imgItem2, ui.imgItem3, ui.imgItem4]) image.skin = urlItem(itemPer.icon);
    ui.txtPerMinute.text = `+${itemPer.cnt}`;
    ui.txtLongest.text = getLang('最长占领{1}小时可获得：', [maxTime / HOUR]);
    ui.txtMost.text = `+${txtNum((maxTime / 60) * itemPer.cnt)}`;
    ui.boxGuard.visible = info.type !== OWN;
    ui.boxOwn.visible = info.type === OWN;
    timers.clearAll(this);
    if (info.type === OWN) this.drawOwn(info);
    else this.drawGuard(info);
  }

  protected override onClose() {
    timers.clearAll(this);
  }

  private drawGuard({ zhandouli, heroList, mineIDOwner }: MineDetailInfo) {
    const { ui } = this;
    ui.txtPower.text = txtNum(zhandouli);
    ui.guards.data = heroList;
    ui.txtElsewhere.visible = mineIDOwner !== 0;
  }

  private drawOwn({ ownerInfo, itemPer, maxTime }: MineDetailInfo) {
    const { ui } = this;
    ui.head.data = RoleData.data ?? null;
    if (!ownerInfo) return;
    const { leftRobCnt, leftRobBuyCnt } = ownerInfo.robInfo;
    ui.txtRobbed.text = txtNum(ownerInfo.beRobItemCnt);
    ui.txtRobs.text = leftRobCnt;
    ui.txtRobBuys.text = leftRobBuyCnt;
    ui.redRob.visible = leftRobCnt > 0;
    countUp(this, this.since, maxTime, (seconds) => {
      ui.txtTime.text = getLang('炼丹中：') + toDateTwo2(seconds);
      setBarWidth(ui.imgBar, maxTime ? (BAR * seconds) / maxTime : BAR);
      ui.txtGain.text = txtNum(Math.floor(seconds / 60) * itemPer.cnt);
    });
  }

  private fight() {
    panels.CombatReady.show(CombatType.COMBAT_TYPE35, `${WIN_FURNACE}|${this.info?.mineID}`, 0);
    this.close();
  }

  private rob() {
    if (this.info?.ownerInfo?.robInfo.leftRobCnt) this.ask(ListType.TO_ROB);
    else this.buy();
  }

  private buy() {
    const { ownerInfo } = this.info ?? {};
    if (ownerInfo) buyRob(ownerInfo.robInfo, this.ui.btnBuy);
  }

  private ask(type: number) {
    if (this.info) MsgSender.CG_MINE_ROLE_LIST(this.info.mineID, type);
  }
}

register({ MineInfoPanel });
