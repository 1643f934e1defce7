import { attach } from '../../core/Attach';
import { Global } from '../../core/Global';
import { SoundManager } from '../../core/SoundManager';
import { Area, all, getLang, panel, panels, register } from '../../core/screen';
import { BillboardType } from '../../core/tables/BillboardType';
import { CombatType } from '../../core/tables/CombatType';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { HelpType } from '../../core/tables/HelpType';
import { PanelId } from '../../core/tables/PanelId';
import { timers } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { Button, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { PataInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { Grids } from '../comp/grid/Grids';
import { PanelLinks } from '../comp/PanelLinks';
import { GuideManager } from '../guide/GuideManager';
import { TowerStrip } from '../places/TowerStrip';
import { TowerClimb } from './TowerClimb';
import { TowerRankBox } from './TowerRankBox';
import { passOf } from './towerRules';

const MUSIC = 11;

/** Where the next floor is told of, and beyond the edge of the screen. */
const FLOOR_X = 339;
const FLOOR_AWAY = 720;
const SLIDE_MS = 200;
const QUICK_SLIDE_MS = 100;
/** The power ends so far from the edge. */
const POWER_MARGIN = 24;
/** By then the preparation covers the page, unless the server has refused the fight. */
const REFUSED_MS = 1500;

/** The server repeats it in its answer, which then opens nothing. */
const REFRESH = '1';

/** Behind the terrace and in front of it. Those with a name go while the heroes climb. */
const behind = [
  { name: 'glow', effect: 500506, x: 0, y: 1680 },
  { name: 'mist1', effect: 500508, x: 0, y: 1780 },
  { name: 'mist2', effect: 500508, x: 1440, y: 1260 },
];
const inFront = { name: 'mist3', effect: 500510, x: 0, y: 1800 };
const mists = ['mist1', 'mist2', 'mist3'];

/** The endless tower, floor by floor. */
export class PataPanel extends panel({
  scene: 'ui/panel/tower/PataPanel.scene',
  res: ['ui/com/tower.atlas'],
  name: 'towerPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    ...all(Area, 'boxTeam', 'boxTerrace'),
    ...all(Node, 'boxFloor', 'imgTop', 'redReward', 'redPass'),
    boxSky: Area,
    ...all(Label, 'txtFloor', 'lblPower', 'txtPower', 'txtHint'),
    items: Grids,
    rankBox: TowerRankBox,
    ...all(Button, 'btnFight', 'btnReward', 'btnPass', 'btnRule', 'btnBack'),
  },
}) {
  private info!: PataInfo;
  private climb!: TowerClimb;

  GC_PATA_QUERY(info: PataInfo) {
    this.info = info;
  }

  override onRefresh() {
    if (!this.climb.isRunning) this.slideFloorIn(QUICK_SLIDE_MS);
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1057, REFRESH);
  }

  /** By the preparation, or by where the player has gone meanwhile. */
  override onHide() {
    this.endClimb();
  }

  protected override init() {
    const { ui } = this;
    ui.boxSky.addChild(new TowerStrip()).x = 0;
    behind.forEach(({ name, ...effect }, above) => {
      attach(ui.boxTerrace, name, { ...effect, action: 'animation', above });
    });
    attach(ui.boxTerrace, inFront.name, { effect: inFront.effect, action: 'animation', x: inFront.x, y: inFront.y });
    const named = () => mists.map((name) => ui.boxTerrace.childByName(name)).filter((mist) => mist !== null);
    this.climb = new TowerClimb(ui.boxTerrace, ui.boxTeam, named);
    ui.btnPass.visible = !Global.IS_TISHEN;
    PanelLinks.bind(ui, {
      btnFight: () => this.fight(),
      btnReward: () => MsgSender.CG_PATA_SAODANG_QUERY(),
      btnPass: () => MsgSender.CG_TOWER_KING_QUERY(passOf(this.info.finishLv)),
      rankBox: PanelLinks.toBoard(BillboardType.TYPE_PATA),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE25),
      btnBack: () => this.close(),
    });
  }

  protected override onShow() {
    this.climb.stop();
    this.slideFloorIn(SLIDE_MS);
    SoundManager.playMusic(MUSIC);
    GuideManager.check(GuideEvent.PATA_OPEN);
  }

  protected override draw() {
    const { ui, info } = this;
    const { detailData: floor, finishLv } = info;
    ui.rankBox.showFloors(info.lastBoardItems, info.myRank, finishLv || (floor?.lv ?? 0));
    ui.redReward.visible = info.rewardRed === 1;
    ui.redPass.visible = info.kingRed === 1;
    ui.txtHint.text = info.nextDabiao > 0 ? getLang('还差{1}关', [info.nextDabiao]) : '';
    for (const part of [ui.boxFloor, ui.btnFight, ui.boxTeam]) part.visible = floor !== null;
    ui.imgTop.visible = floor === null;
    if (!floor) this.climb.stop();
    // Whoever climbs is drawn anew when he has come back from the fight.
    if (!this.climb.isRunning) this.climb.show(floor ? info.heroList : []);
    if (!floor) return;
    ui.txtFloor.text = getLang('第{1}层', [floor.lv]);
    ui.items.data = floor.items;
    ui.txtPower.text = floor.zhandouli;
    ui.txtPower.x = ui.boxFloor.width - POWER_MARGIN - ui.txtPower.textWidth;
    ui.lblPower.x = ui.txtPower.x - ui.lblPower.textWidth;
  }

  protected override onClose() {
    this.endClimb();
    this.climb.clear();
  }

  private slideFloorIn(ms: number) {
    const { boxFloor } = this.ui;
    boxFloor.x = FLOOR_AWAY;
    tween(boxFloor, { x: FLOOR_X }, ms, { replace: true });
  }

  private fight() {
    if (this.climb.isRunning) return;
    if (CombatManager.isPlaying) return CombatManager.tip();
    tween(this.ui.boxFloor, { x: FLOOR_AWAY }, QUICK_SLIDE_MS, { replace: true });
    this.climb.run(() => this.prepareFight());
  }

  private prepareFight() {
    panels.CombatReady.show(CombatType.COMBAT_TYPE33, String(this.info.detailData?.lv));
    timers.once(REFUSED_MS, this, this.stay);
  }

  /** No preparation has come: the player can try again. */
  private stay() {
    this.climb.stop();
    this.slideFloorIn(QUICK_SLIDE_MS);
  }

  /** The page is left on the way up: nobody climbs unseen. */
  private endClimb() {
    if (!this.climb.isRunning) return;
    timers.clear(this, this.stay);
    this.climb.stop();
    this.redraw();
  }
}

register({ PataPanel });
