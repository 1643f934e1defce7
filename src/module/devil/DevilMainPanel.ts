import { attach } from '../../core/Attach';
import { countDown } from '../../core/Countdown';
import { Area, all, getLang, once, panel, register, rows } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { getStamp } from '../../core/text';
import { forgetAnswers } from '../../core/ui/askAgain';
import type { BasePanel } from '../../core/ui/BasePanel';
import { FloatTip } from '../../core/ui/FloatTip';
import { PanelManager } from '../../core/ui/PanelManager';
import { RoleData } from '../../data/RoleData';
import { frame } from '../../engine/frame';
import { loader } from '../../engine/loader';
import { Button, CheckBox, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { unansweredOf } from '../../net/requests';
import { ChatMsg, type DevilBossEntry, type DevilInfo, type MmoObjInfo } from '../../net/wire/records';
import { ItemNum } from '../comp/item/ItemNum';
import { PanelLinks } from '../comp/PanelLinks';
import { ChatStore } from '../mainUI/chat/ChatStore';
import type { ChatRecord } from '../mainUI/chat/chatMarkup';
import { MiniChat } from '../mainUI/chat/MiniChat';
import { MapGridData } from '../places/mmo/MapGridData';
import { MmoRoom, type RoomOwner } from '../places/mmo/MmoRoom';
import { PathFinder } from '../places/mmo/PathFinder';
import { RoomBoss } from '../places/mmo/RoomBoss';
import { RoomHero } from '../places/mmo/RoomHero';
import type { RoomMover } from '../places/mmo/RoomMover';
import { RoomPlayer } from '../places/mmo/RoomPlayer';
import { RoomUnit } from '../places/mmo/RoomUnit';
import { groundOf } from '../places/mmo/WalkGrid';
import { PanView } from '../places/PanView';
import { pave } from '../places/pave';
import { DevilMainItem } from './DevilMainItem';
import { RoomCamera } from './RoomCamera';
import { layTiles, ROOM_FILES, ROOM_GRID } from './roomGround';

const RULES = 605;
const ATTEMPT_ICON = 821;
const SCENERY = { effect: 'map_hh', x: 800, y: 360 };
const [PLAYER, BOSS] = [1, 3];
const FIGHTING = 4;

/** The wilderness of the demon bosses, which all players share. */
export class DevilMainPanel
  extends panel({
    scene: 'ui/panel/devil/DevilMainPanel.scene',
    res: [
      ...['ui/cn/devil.atlas', 'ui/com/devil.atlas', 'ui/com/chatQuick.atlas', 'ui/panel/devil/DevilBossBar.scene'],
      ...ROOM_FILES,
    ],
    name: 'devilPanel',
    full: true,
    mask: 1,
    loading: true,
    controls: {
      ...all(Node, 'boxBosses', 'boxCd'),
      boxMap: Area,
      list: rows(DevilMainItem),
      numAttempts: ItemNum,
      ckbHide: CheckBox,
      txtCd: Label,
      miniChat: MiniChat,
      ...all(Button, 'btnFold', 'btnSkill', 'btnLog', 'btnRule', 'btnBack'),
    },
  })
  implements RoomOwner
{
  private info: DevilInfo | undefined;
  private readonly bossObjDict = new Map<number, number>();
  private readonly mapData = new MapGridData();
  private readonly map = new PanView(0, 0);
  private readonly camera = new RoomCamera(this.map);
  /** When the skill is ready again, in ms; -1 if it is. */
  private stampSkill = -1;

  // What the server tells

  GC_DEVIL_QUERY(info: DevilInfo) {
    for (const boss of info.bossList) boss.reviveTime = getStamp(boss.reviveTime);
    this.info = info;
    MapGridData.nowCnt = info.nowCnt;
    if (this.isOpen) return;
    this.bossObjDict.clear();
    MmoRoom.start(this);
  }

  GC_DEVIL_BOSS_UPDATE(bossID: number, hpRate: number, reviveTime: number) {
    const boss = this.bossOf(bossID);
    if (!boss) return;
    boss.hpRate = hpRate;
    boss.reviveTime = getStamp(reviveTime);
    const unit = this.unitOf(bossID);
    if (unit instanceof RoomBoss) unit.setState(hpRate, boss.reviveTime);
  }

  GC_DEVIL_NOWCNT_UPDATE(nowCnt: number) {
    if (this.info) this.info.nowCnt = nowCnt;
    MapGridData.nowCnt = nowCnt;
  }

  GC_DEVIL_CD(seconds: number) {
    this.stampSkill = seconds > 0 ? getStamp(seconds) : -1;
  }

  /** Who asks for the room enters it anew. The server tells by itself what changes there, unless the line is down. */
  override askAgain() {}

  onReconnect() {
    // What the last connection has left without an answer is on its way again.
    if (!unansweredOf([PanelId.PANEL_ID_2201]).length) super.askAgain();
  }

  override arrive(...told: Parameters<BasePanel['arrive']>) {
    super.arrive(...told);
    // Until its view stands it hears of no new connection, and is asked for as any page.
    if (this.isReady) forgetAnswers(this);
  }

  // What the room asks and tells

  onCreateUnit(_stamp: number, data: MmoObjInfo, isSelf: boolean, isEntering: boolean) {
    if (data.type === BOSS) return this.makeBoss(data, isEntering);
    if (data.type !== PLAYER) return undefined;
    const unit = isSelf ? new RoomHero() : new RoomPlayer();
    unit.setData(data);
    // Whoever has been there before is told again after a lost connection.
    unit.visible = isSelf || isEntering || !this.ui.ckbHide.selected;
    return unit;
  }

  onStatusChange(stamp: number, unit: RoomMover, status: number) {
    if (!(unit instanceof RoomPlayer)) return;
    if (status !== FIGHTING) return unit.clearFight();
    unit.setFight();
    unit.stop(stamp);
  }

  onBodyChange(unit: RoomMover) {
    RoomUnit.addEff(unit, 'hit912', 0, -60);
  }

  onFrame() {
    this.camera.follow(MmoRoom.instance.hero, frame.now);
  }

  protected override init() {
    const { ui, map } = this;
    map.canDrag = false;
    ui.boxMap.addChild(map);
    const ground = map.addChild(new Node());
    const tiles = layTiles(ground);
    ground.on('click', ({ stageX, stageY }) => this.walkTo(stageX, stageY));
    loader.load(ROOM_GRID, (file) => {
      const grid = groundOf(file as Uint8Array | undefined);
      this.mapData.readSize(grid);
      PathFinder.init(grid);
      const { width, height } = this.mapData;
      map.setSize(width, height);
      pave(ground.setSize(width, height), width, height, tiles);
    });
    ui.miniChat.channelIndex = ChatStore.CHAT_UNION;
    ui.list.renderHandler = (row: DevilMainItem, index, boss: DevilBossEntry) => row.setData(boss, !index);
    ui.list.mouseHandler = (kind, index) => kind === 'click' && this.look(ui.list.array[index] as DevilBossEntry);
    ui.ckbHide.on('change', () => this.showOthers());
    PanelLinks.bind(ui, {
      btnFold: () => this.fold(ui.boxBosses.visible),
      btnLog: () => MsgSender.CG_DEVIL_LOG(),
      btnRule: PanelLinks.toRules(RULES),
      btnBack: () => this.close(),
    });
    once(ui.btnSkill, () => this.stampSkill < Date.now() && MsgSender.CG_DEVIL_SKILL_USE(), 'GC_DEVIL_CD');
  }

  protected override onShow() {
    forgetAnswers(this);
    const { ui, map } = this;
    const room = MmoRoom.instance;
    map.addChild(room);
    attach(map, 'scenery', SCENERY);
    room.onShow();
    this.camera.stay();
    this.stampSkill = -1;
    ui.ckbHide.selected = false;
    this.fold(false);
    ChatStore.on(this, this.hear);
  }

  protected override draw() {
    const { ui, info, stampSkill } = this;
    if (!info) return;
    ui.list.array = info.bossList;
    ui.numAttempts.setIcon(ATTEMPT_ICON);
    ui.numAttempts.setText(`${info.nowCnt}/${info.maxCnt}`);
    ui.numAttempts.redraw();
    ui.boxCd.visible = stampSkill > Date.now();
    const onEnd = () => {
      ui.boxCd.visible = false;
    };
    countDown(ui.txtCd, stampSkill, { format: (seconds) => String(seconds + 1), onEnd });
  }

  /** Whichever way the player leaves, the others see him go. */
  protected override onClose() {
    ChatStore.off(this, this.hear);
    attach(this.map, 'scenery', null);
    this.ui.miniChat.clear();
    MmoRoom.instance.close();
    if (!PanelManager.isClear) MsgSender.CG_MMO_LEAVE();
  }

  private bossOf(id: number) {
    return this.info?.bossList.find(({ bossID }) => bossID === id);
  }

  private unitOf(bossID: number) {
    return MmoRoom.instance.findObj(this.bossObjDict.get(bossID) ?? -1);
  }

  private makeBoss(data: MmoObjInfo, isEntering: boolean) {
    const unit = new RoomBoss();
    if (isEntering) RoomUnit.addEff(unit, 'fx0001', 0, 0);
    unit.setData(data);
    const boss = this.bossOf(data.args[0]);
    if (boss) unit.setBossData(boss);
    this.bossObjDict.set(data.args[0], data.objID);
    return unit;
  }

  private walkTo(stageX: number, stageY: number) {
    if (this.camera.isAway) return;
    const { x, y } = this.map.fromStage({ x: stageX, y: stageY });
    RoomHero.heroMove(x, y);
  }

  private look({ bossID, lv }: DevilBossEntry) {
    if ((RoleData.data?.lv ?? 0) < lv) return FloatTip.add(getLang('{1}等级方能挑战', [lv]));
    const unit = this.unitOf(bossID);
    if (unit) this.camera.visit(unit);
  }

  private fold(isFolded: boolean) {
    const { boxBosses, btnFold } = this.ui;
    boxBosses.visible = !isFolded;
    btnFold.scaleX = isFolded ? -1 : 1;
  }

  private showOthers() {
    const isShown = !this.ui.ckbHide.selected;
    for (const unit of MmoRoom.instance.objList) {
      if (unit instanceof RoomPlayer && unit !== MmoRoom.instance.hero) unit.visible = isShown;
    }
  }

  private readonly hear = (record: ChatRecord) => {
    if (record.channel !== ChatStore.CHAT_UNION) return;
    this.ui.miniChat.addChat(record);
    if (!(record instanceof ChatMsg) || record.isJson > 0) return;
    const unit = MmoRoom.instance.findObjByUuid(record.roleBaseSend.uuid);
    if (unit instanceof RoomPlayer) unit.say(record.msg);
  };
}

register({ DevilMainPanel });
