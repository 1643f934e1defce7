import { attach } from '../../core/Attach';
import { countDown } from '../../core/Countdown';
import { Refresh } from '../../core/Refresh';
import { all, getLang, once, panel, register, rows, seeFirst } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { getStamp } from '../../core/text';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { Button, CheckBox, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { ItemData, type XmwarCityInfo, type XmwarMemberInfo } from '../../net/wire/records';
import { ItemNum } from '../comp/item/ItemNum';
import { XmWarBfSelItem } from './XmWarBfSelItem';
import { revivals } from './XmWarBfSelPanel';
import { XmWarCityItem } from './XmWarCityItem';
import { showGarrison, stateEffect } from './XmWarMapItem';
import { showWarAttempts } from './XmWarMapPanel';
import {
  CAMP,
  cityPicture,
  DEPLOYMENT,
  FIGHTING,
  GUARDED,
  isGrey,
  isOwn,
  isTarget,
  sideColors,
  teamKey,
  thirdSide,
  XmWarState,
} from './XmWarState';

const kinds: Record<number, string> = { 0: '大本营', 1: '大城池', 2: '小城池', 10: '金矿' };

/** Nothing can be changed about the teams here. */
const isClosed = (city: XmwarCityInfo) =>
  city.lv === CAMP || (XmWarState.STATE !== DEPLOYMENT && isOwn(city) && city.state <= FIGHTING);

/** A city of the war and who defends it. */
export class XmWarCityPanel extends panel({
  scene: 'ui/panel/jingji/xmwar/map/XmWarCityPanel.scene',
  res: ['ui/com/xmwar.atlas', 'ui/cn/xmwar.atlas'],
  name: 'XmWarCityPanel',
  full: true,
  mask: 0.1,
  loading: true,
  controls: {
    num: ItemNum,
    ...all(Image, 'imgCity', 'imgBar1', 'imgBar2', 'imgFlag1', 'imgFlag2'),
    ...all(Label, 'txtTitle', 'txtOwner', 'txtKind', 'txtGain', 'txtTruce', 'txtBeaten1', 'txtBeaten2'),
    listSlots: rows(XmWarCityItem),
    listTeams: rows(XmWarBfSelItem),
    ...all(Node, 'boxEffect', 'boxFlags'),
    ckbSkip: CheckBox,
    ...all(Button, 'btnAll', 'btnBack'),
  },
}) {
  private city: XmwarCityInfo | undefined;
  private owner = '';
  private defenders: readonly XmwarMemberInfo[] = [];
  /** He skips fights. */
  isQuick = false;
  private item = new ItemData();
  private attempts = 0;
  private truceEnd = -1;
  private reviveEnds: ReadonlyMap<string, number> = new Map();
  private readonly news = new Refresh(this, () => this.city && MsgSender.CG_XMWAR_CITY_QUERY(this.city.id));

  /** A city of others that nobody defends any more is left at once. */
  GC_XMWAR_CITY_QUERY(
    city: XmwarCityInfo,
    owner: string,
    defenders: readonly XmwarMemberInfo[],
    _post: number,
    _myPos: number,
    isQuick: number,
    item: ItemData,
    attempts: number,
  ) {
    this.city = city;
    this.owner = owner;
    this.defenders = defenders;
    this.isQuick = isQuick === 1;
    this.item = item;
    this.attempts = attempts;
    this.truceEnd = getStamp(city.cd);
    this.reviveEnds = revivals(defenders);
    if (isOwn(city) || defenders.length) return;
    this.close();
    return 'settled';
  }

  /** Something has changed, or may have. */
  override onRefresh() {
    this.news.request();
  }

  protected override init() {
    const { ui } = this;
    ui.listSlots.renderHandler = (row: XmWarCityItem, _index, member: XmwarMemberInfo | null) =>
      this.city && row.setData(this.city, member ?? undefined);
    ui.listTeams.renderHandler = (row: XmWarBfSelItem, _index, member: XmwarMemberInfo) =>
      row.setData(member, this.reviveEnds.get(teamKey(member)) ?? -1);
    ui.ckbSkip.on('change', (isOn) => {
      this.isQuick = isOn;
      MsgSender.CG_COMBAT_QUICK(CombatType.COMBAT_TYPE69, Number(isOn));
      // An answer on its way still has the old choice.
      this.news.request();
    });
    once(ui.btnAll, () => this.city && MsgSender.CG_XMWAR_MEMBER_ON('', 0, this.city.id));
    ui.btnBack.onClick = () => this.close();
  }

  protected override draw() {
    const { ui, city, defenders } = this;
    if (!city) return;
    this.drawHead(city);
    showWarAttempts(ui.num, this.item, this.attempts);
    const canFight = isTarget(city);
    const isFixed = isClosed(city);
    ui.listTeams.visible = isFixed;
    ui.listSlots.visible = !isFixed;
    ui.listTeams.array = isFixed ? defenders : [];
    const free = isOwn(city) ? Math.max(0, city.maxCnt - defenders.length) : 0;
    ui.listSlots.array = isFixed ? [] : [...defenders, ...Array.from({ length: free }, () => null)];
    ui.btnAll.visible = !isFixed && !canFight;
    // A war tells of them anew all the time.
    seeFirst(ui.btnAll, [city.id, ...defenders.map(teamKey)].join());
    ui.btnAll.label = XmWarState.STATE === DEPLOYMENT ? '一键布防' : '一键驻守';
    ui.ckbSkip.visible = canFight && !isFixed;
    ui.ckbSkip.selected = this.isQuick;
    ui.boxFlags.visible = canFight && !isFixed;
    for (const [index, side] of [XmWarState.MYPOS, thirdSide(city.pos)].entries()) {
      [ui.imgFlag1, ui.imgFlag2][index].skin = `ui/com/xmwar/xxmzzs_icon_qizi${side}.png`;
      const text = String(defenders.filter(({ pos }) => pos === side).length);
      set([ui.txtBeaten1, ui.txtBeaten2][index], { text, stroke: 2, strokeColor: sideColors[side] });
    }
  }

  protected override onClose() {
    timers.clearAll(this);
  }

  private drawHead(city: XmwarCityInfo) {
    const { ui } = this;
    set(ui.imgCity, { skin: cityPicture(city), gray: isGrey(city) });
    ui.txtTitle.text = city.name;
    set(ui.txtOwner, { raw: true, fit: true, text: getLang('归属：') + this.owner });
    ui.txtKind.text = kinds[city.lv] ?? '';
    ui.txtGain.text = getLang('产出得分：{1}/分', [city.perJifen]);
    countDown(ui.txtTruce, this.truceEnd, { text: '免战:' });
    // Whoever is attacked looks at his guards.
    const state = isOwn(city) && city.state === FIGHTING ? GUARDED : city.state;
    const effect = city.lv === CAMP ? null : stateEffect({ ...city, state });
    attach(ui.boxEffect, 'state', effect && { ...effect, x: 0, y: effect.drop });
    showGarrison([ui.imgBar1, ui.imgBar2], city, (look) => `ui/com/xmwar/frame_${look}.png`);
  }
}

register({ XmWarCityPanel });
