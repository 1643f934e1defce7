import { Global } from '../../core/Global';
import { SoundManager } from '../../core/SoundManager';
import { Area, all, once, panel, panels, register } from '../../core/screen';
import { ChannelId } from '../../core/tables/ChannelId';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { MenuTab } from '../../core/tables/MenuTab';
import { PanelId } from '../../core/tables/PanelId';
import { ReportEvent } from '../../core/tables/ReportEvent';
import { RoleSystemId } from '../../core/tables/RoleSystemId';
import { askToLoad } from '../../core/ui/askToLoad';
import { PanelManager } from '../../core/ui/PanelManager';
import { host } from '../../engine/host';
import { asPartOf } from '../../engine/presses';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { tween, tweenFrom } from '../../engine/tweens';
import { Button, Image, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { MainTaskInfo } from '../../net/wire/records';
import { PlatformData } from '../channel/PlatformData';
import { PanelLinks } from '../comp/PanelLinks';
import { RedDots } from '../comp/RedDots';
import { GuideManager } from '../guide/GuideManager';
import { ActivateEvent } from './ActivateEvent';
import { type Post, showPost } from './mailbox';
import { TaskDoor } from './task/TaskDoor';
import { IconColumns } from './Yunying/IconColumns';
import { YunyingManager } from './Yunying/YunyingManager';

const ALL_MAILS = 1;
const DAILY_TASKS = '2106';
/** Asks how much of the private talks is unread. */
const FOR_COUNT = 1;
/** Reported when the player first sees the city. */
const IN_CITY = 2;

/** The main screen: what lies over the city and leads to the rest of the game. */
export class TiangongPanel extends panel({
  scene: 'ui/panel/mainUI/Tiangong.scene',
  name: 'tianGongUI',
  res: [
    'ui/com/mainUI/menu.atlas',
    'ui/com/mainUI/tiangong.atlas',
    'ui/panel/mainUI/menu/HeadBar.scene',
    'ui/panel/mainUI/menu/MenuBar.scene',
    'ui/panel/mainUI/icon/YunyingIcon1.scene',
    'ui/panel/mainUI/icon/YunyingIcon2.scene',
  ],
  controls: {
    ...all(Button, 'btnKefu', 'btnChat', 'btnFriend', 'btnMail', 'btnTask', 'btnBag', 'btnYunying'),
    ...all(Image, 'redChat', 'redFriend', 'redMail', 'redTask', 'redBag', 'imgYyRed'),
    boxIcon1: Area,
    boxIcon2: Area,
    ...all(Node, 'boxTop'),
    taskBar: Area,
  },
}) {
  /** It carries the bottom menu. */
  readonly hasMenu = true;

  private icons!: IconColumns;
  private taskDoor!: TaskDoor;
  private tasks: readonly MainTaskInfo[] = [];
  private musics: readonly number[] = [];
  private hasChat = false;
  private hasService = false;
  private post: Post | undefined;
  private hasFadedIn = false;

  constructor() {
    super();
    this.mouseThrough = true;
  }

  /** What has come while the city was loading lies above it: what the server has shown, or a fight. */
  override open() {
    const isNew = !this.isOpen;
    super.open();
    if (!isNew || !this.isOpen) return;
    this.getParent().addChildAt(this, 0);
    PanelManager.setBottom(this);
  }

  /** Something for the player to see when he sees the main screen next, or now. The last one counts. */
  set popPanel(post: Post) {
    this.post = post;
    if (this.inStage() && !this.isCovered) this.checkPop();
  }

  setMusics(musics: readonly number[]) {
    this.musics = musics;
  }

  // The task of the main story

  showTask(tasks: readonly MainTaskInfo[]) {
    this.tasks = tasks;
    if (this.inStage()) this.drawTask();
  }

  /** Replaces the task of a line or, with null, takes it away. A line that isn't there stays away. */
  updateTask(mainType: number, task: MainTaskInfo | null) {
    const changed = task ? [task] : [];
    this.showTask(this.tasks.flatMap((old) => (old.mainType === mainType ? changed : [old])));
  }

  /** Brings in the task, as the opening story wants it. */
  tweenTask(done: () => void) {
    if (!this.inStage()) return done();
    const { taskBar } = this.ui;
    set(taskBar, { visible: true, x: -taskBar.width });
    tween(taskBar, { x: 0 }, 300, { done });
  }

  guideTask() {
    this.taskDoor.guideTask();
  }

  // Marks that only the server or another panel knows of

  addChat(isNew: boolean) {
    this.hasChat = isNew;
  }

  /** The player has looked at the chat, or has no part in it any more. */
  refreshRed(unread = 0) {
    this.hasChat = unread > 0;
  }

  /** Asks whether a friend has written while the line was down. */
  onReconnect() {
    MsgSender.CG_CHAT_PRIVATE_LIST(FOR_COUNT);
  }

  GC_KEFU_OPEN(isOffered: number) {
    this.hasService = isOffered !== 0;
  }

  /** Without it the player can only look at the city. */
  override onErr() {
    super.onErr();
    askToLoad(() => this.open());
  }

  override onRefresh() {
    this.showBars();
    // It is still about to be uncovered.
    timers.frames(1, this, this.checkPop);
  }

  protected override init() {
    const { ui } = this;
    PanelLinks.bind(ui, {
      btnKefu: askForHelp,
      btnChat: PanelLinks.toPanel(PanelId.PANEL_ID_1079),
      btnFriend: PanelLinks.toPanel(PanelId.PANEL_ID_1037),
      btnMail: () => MsgSender.CG_MAIL_QUERY(ALL_MAILS),
      btnBag: () => panels.BagPanel.open(),
    });
    once(ui.btnTask, PanelLinks.toPanel(PanelId.PANEL_ID_2900, DAILY_TASKS), 'GC_YUNYING_GROUP_LIST');
    RedDots.bind(ui.btnKefu, () => this.hasService);
    RedDots.bind(ui.redChat, () => this.hasChat);
    RedDots.bind(ui.redFriend, RoleSystemId.ROLE_SYS_ID_208);
    RedDots.bind(ui.redMail, RoleSystemId.ROLE_SYS_ID_210);
    RedDots.bind(ui.redTask, () => YunyingManager.getData(YunyingManager.ID103)?.red === 1);
    RedDots.bind(ui.redBag, RoleSystemId.ROLE_SYS_ID_104);
    this.icons = new IconColumns(ui);
    // Scenes name it as they like.
    const isDoor = (node: Node) => node instanceof TaskDoor;
    this.taskDoor = (ui.taskBar.children.find(isDoor) as TaskDoor | undefined) ?? ui.taskBar.addChild(new TaskDoor());
    if (Global.IS_TISHEN) this.hideForReview();
    PlatformData.cur.report(ReportEvent.enter_game);
    PlatformData.cur.report(ReportEvent.douyin_scene, IN_CITY);
  }

  protected override onShow() {
    this.drawTask();
    this.playMusic();
    this.showBars();
    this.fadeIn();
    this.checkPop();
    GuideManager.check(GuideEvent.CITY_ENTER);
    timers.frames(1, this, this.activate);
  }

  protected override onClose() {
    this.icons.clear();
  }

  private showBars() {
    panels.HeadBar.show(this);
    panels.MenuBar.show(MenuTab.TIANGONG, this);
  }

  private drawTask() {
    const { taskBar } = this.ui;
    const [task] = this.tasks;
    taskBar.visible = task !== undefined;
    if (task) this.taskDoor.setData(task);
  }

  private playMusic() {
    if (this.musics.length && PanelManager.isTop(this)) SoundManager.playMusicState(this.musics, SoundManager.CITY);
  }

  private checkPop() {
    const { post } = this;
    this.post = undefined;
    // Nobody's press leads to it: as part of an earlier one that the player has gone on from, it would never be shown.
    if (post) asPartOf(0, () => showPost(post));
  }

  private activate() {
    if (PanelManager.isTop(this) && !GuideManager.isLock()) ActivateEvent.activate();
  }

  /** Once, when the player is free to look about. */
  private fadeIn() {
    if (this.hasFadedIn || GuideManager.data) return;
    this.hasFadedIn = true;
    for (const part of [panels.HeadBar, this.ui.boxTop]) {
      tweenFrom(part, { y: part.y + 30 }, 820);
      tweenFrom(part, { alpha: 0 }, 2020);
    }
  }

  private hideForReview() {
    const { btnChat, btnFriend } = this.ui;
    btnChat.visible = Global.isCN && Global.GLOBAL_PF !== ChannelId.DOUYIN_BWK;
    btnFriend.visible = Global.isCN;
  }
}

/** The customer service of the channel, where it has its own. */
function askForHelp() {
  const { onSdkCustomerService } = host.global;
  if (PlatformData.isWxBwkgame() && typeof onSdkCustomerService === 'function') onSdkCustomerService();
  else MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2502, '');
}

register({ TiangongPanel });
