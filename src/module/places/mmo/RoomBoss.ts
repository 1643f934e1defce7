import { ActionName } from '../../../core/actor/ActionName';
import { getLang } from '../../../core/screen';
import { toDateTwo } from '../../../core/text/time';
import { NEVER_COVERED, PanelManager } from '../../../core/ui/PanelManager';
import { frame } from '../../../engine/frame';
import { timers } from '../../../engine/timers';
import { MsgSender } from '../../../net/MsgSender';
import type { DevilBossEntry, MmoObjInfo } from '../../../net/wire/records';
import { DevilBossBar } from './DevilBossBar';
import { MapGridData } from './MapGridData';
import { MmoRoom } from './MmoRoom';
import { RoomHero } from './RoomHero';
import { RoomMover } from './RoomMover';

/** The player can touch it from as far as this. */
const REACH = 250;
/** Whoever stands within this ellipse is shown the boss, */
const NEAR = { x: 150, y: 300 };
/** but not again within so many ms. */
const QUIET = 30_000;
const BAR_X = -198;
const NEVER = -1;

/** Whether nothing lies above the room: nobody who reads something else, or fights, is shown a boss. */
function isRoomOnTop() {
  const top = PanelManager.openList.filter(({ visible, name }) => visible && name !== NEVER_COVERED).at(-1);
  return !top || top.contains(MmoRoom.instance);
}

/** A demon boss, with its health above its head. */
export class RoomBoss extends RoomMover {
  /** When the player was last shown a boss without asking. A far moment in the future keeps it quiet. */
  static triggerStamp = Number.NEGATIVE_INFINITY;

  bossID = 0;
  /** When it comes back to life, in ms of the local clock. */
  private reviveTime = NEVER;
  private bar: DevilBossBar | undefined;

  constructor() {
    super();
    this.onClick = () => this.touch();
  }

  override setData(data: MmoObjInfo) {
    super.setData(data);
    this.setScale((data.args[1] ?? 100) / 100);
    this.bar ??= this.addChild(new DevilBossBar());
    this.bar.setPos(BAR_X, -data.height);
  }

  setBossData({ bossID, name, lv, hpRate, reviveTime }: DevilBossEntry) {
    this.bossID = bossID;
    this.bar?.setName(getLang('{1}（{2}级）', [name, lv]));
    this.setState(hpRate, reviveTime);
  }

  /** `health` is in percent. */
  setState(health: number, reviveTime: number) {
    this.bar?.setHealth(Math.max(0, health));
    timers.clear(this, this.countDown);
    if (health > 0) {
      this.bar?.setState(`${health}%`);
      if (this.action !== ActionName.STAND) this.play(ActionName.STAND);
      return;
    }
    this.reviveTime = reviveTime;
    timers.loop(1000, this, this.countDown, { now: true });
    if (this.action !== ActionName.DEAD) this.play(ActionName.DEAD, false, undefined, 0, 1, this.data?.args[2]);
  }

  override show(isAdd = false, endAlpha = 1) {
    super.show(isAdd, endAlpha);
    const halo = this.addEffect('halo', 'fx0053', 0);
    halo.setScale(2);
    this.setChildIndex(halo, 0);
  }

  override disable() {
    super.disable();
    timers.clear(this, this.countDown);
    this.bar?.destroy();
    this.bar = undefined;
  }

  override refresh(now: number) {
    super.refresh(now);
    const isQuiet = MapGridData.nowCnt <= 0 || frame.now - RoomBoss.triggerStamp <= QUIET;
    if (isQuiet || !this.isHeroNear() || !this.inSight || !isRoomOnTop()) return;
    RoomBoss.triggerStamp = frame.now;
    this.askDetail();
  }

  /** It stays down after its last action. */
  override onPlayEnd() {
    if (!this.isLoop) this.actionEndFun?.(this);
  }

  /** Shows the boss, if need be after a walk. Where no way leads near enough the figure doesn't set out again. */
  touch() {
    if (this.isInReach()) this.askDetail();
    else RoomHero.heroMove(this.x, this.y, this.objID, () => this.isInReach() && isRoomOnTop() && this.askDetail());
  }

  private isInReach() {
    const { hero } = MmoRoom.instance;
    return hero !== undefined && Math.hypot(hero.x - this.x, hero.y - this.y) <= REACH;
  }

  private askDetail() {
    MsgSender.CG_DEVIL_BOSS_DETAIL(this.bossID);
  }

  private isHeroNear() {
    const { hero } = MmoRoom.instance;
    return hero && ((hero.x - this.x) / NEAR.x) ** 2 + ((hero.y - this.y) / NEAR.y) ** 2 <= 1;
  }

  private countDown() {
    const left = this.reviveTime - Date.now();
    if (left > 0) {
      this.bar?.setState(getLang('{1}后复活', [toDateTwo(left)]));
      return;
    }
    this.reviveTime = NEVER;
    timers.clear(this, this.countDown);
  }
}
