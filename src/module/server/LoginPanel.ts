import { Global } from '../../core/Global';
import { SoundManager } from '../../core/SoundManager';
import { Area, all, Picture, panel, panels, register } from '../../core/screen';
import { ReportEvent } from '../../core/tables/ReportEvent';
import { FloatTip } from '../../core/ui/FloatTip';
import { TextInput } from '../../engine/text/TextInput';
import { timers } from '../../engine/timers';
import { Button, CheckBox, HtmlText, Image, Label, Node } from '../../engine/ui';
import { giveUp, isConnecting } from '../../net/socket';
import { ConnectHandler } from '../../session/ConnectHandler';
import { loadOthers, whenFeaturesReady } from '../../session/features';
import { PlatformData } from '../channel/PlatformData';
import { localAddress, refusalOf } from './entry';
import { doubtAddress, loadEssentials } from './essentials';
import { FirstNotice } from './FirstNotice';
import { ServerList } from './ServerList';
import { dropLogo, showScenery, slideIn } from './scenery';
import { bindSideButtons, showSideButtons, sideButtons } from './sideButtons';

const MUSIC = 10;
const ENTER_SOUND = 102;
const RETRY_MS = 3000;
/** The box with the enter button keeps at least this far off the lower edge. */
const LEAST_FOOT = 200;

/** The first screen: the player chooses a server, agrees to the terms and enters. */
export class LoginPanel extends panel({
  scene: 'ui/panel/login/LoginPanel.scene',
  res: ['ui/com/login.atlas'],
  name: 'login',
  layer: 'top',
  mask: 1,
  full: true,
  stays: true,
  controls: {
    ...all(Node, 'boxSide', 'boxLogin', 'boxLocal', 'boxEnter', 'boxAgree'),
    boxServer: Area,
    ...all(Label, 'txtVersion', 'txtStatus', 'txtServer', 'txtWait'),
    imgLogo: Picture,
    ...all(Image, 'imgBg'),
    ...all(TextInput, 'inputAddress', 'inputAccount'),
    ...all(HtmlText, 'txtAgree', 'txtTips'),
    ...all(Button, 'btnEnter', 'btnChannel'),
    ...sideButtons,
    ckbAgree: CheckBox,
  },
}) {
  /** Lets the player log in at the channel, where he does so in a window of its own. */
  sdkLogin: (() => void) | undefined;

  /** Nobody enters before they are there. */
  private essentials: Promise<unknown> | undefined;
  private hasServers = false;
  /** Whose servers it has asked for. */
  private player = '';
  /** Whoever comes back from the game decides for himself. */
  private hasEntered = false;
  private hasShownNotice = false;
  private readonly firstNotice = new FirstNotice();

  /** Asks for the servers, once it is known whose they are. */
  showServerInfo() {
    Global.GLOBAL_SDK_LOGIN = 0;
    if (!this.inStage()) return;
    this.ui.btnChannel.visible = false;
    if (Global.isLocal) return;
    this.player = Global.ACCOUNT;
    this.wait('正在加载...');
    ServerList.query((isThere) => this.onServers(isThere));
  }

  /** Tells that the channel's login is being confirmed, in place of the button that asks for it. */
  showCheck(isOn: boolean) {
    if (!this.inStage() || !Global.GLOBAL_SDK_LOGIN) return;
    this.ui.txtWait.text = isOn ? '正在验证帐号...' : '';
    this.ui.btnChannel.visible = !isOn;
  }

  playAudio() {
    if (Global.GLOBAL_LOGIN_MUSIC === 1) SoundManager.playMusic(MUSIC);
  }

  /** Makes a server the one to enter. */
  setData(server: ServerList | undefined) {
    ServerList.setCurData(server);
    this.showServer();
  }

  /** What the player has come for, as the channel tells: 1 enters at once, 2 shows a first taste of the game. */
  readonly platformLoginFun = (purpose: string | number) => {
    if (this.hasEntered) return;
    if (Number(purpose) === 2) void this.showTaste();
    if (Number(purpose) !== 1) return;
    this.essentials = undefined;
    this.hasShownNotice = true;
    this.ui.ckbAgree.selected = true;
    panels.ServerNoticePanel.close();
    this.enterGame();
  };

  /** It belongs to the game, which may still be on its way. */
  private async showTaste() {
    const isThere = await whenFeaturesReady().then(
      () => true,
      () => false,
    );
    if (!isThere || !this.isOpen) return;
    panels.DouYinMiniPanel.open();
    loadOthers();
  }

  override open() {
    if (!this.isReady) this.firstNotice.loading();
    super.open();
  }

  /** Nothing lies behind this screen: a player whose line was down gets it all the same. */
  override onErr() {
    super.onErr();
    this.firstNotice.failed();
    doubtAddress();
    timers.once(RETRY_MS, this, () => this.open());
  }

  protected override init() {
    const { ui } = this;
    ui.txtServer.fit = true;
    ui.imgLogo.on('loaded', () => dropLogo(ui.imgLogo));
    bindSideButtons(ui);
    ui.boxServer.onClick = () => this.chooseServer();
    ui.btnEnter.onClick = () => this.press();
    ui.btnChannel.onClick = () => this.loginAtChannel();
    ui.txtAgree.on('link', (kind) => panels.ReadMePanel.getText(kind as 'user' | 'private'));
    ui.txtTips.on('link', (address) => PlatformData.cur.openWindow(address as string));
  }

  protected override onShow() {
    const { ui } = this;
    this.firstNotice.end();
    panels.ServerNoticePanel.loginOnShow = true;
    ui.txtVersion.text = Global.GLOBAL_VERSION + Global.MY_VERSION;
    ui.imgLogo.skin = '';
    this.showLogo();
    // Whoever enters sees it next.
    panels.SceneLoading.prepare();
    this.essentials = loadEssentials();
    const everything = Promise.all([this.essentials, whenFeaturesReady()]);
    // Who stays here that long has room for all of it.
    everything.then(() => this.hasEntered || loadOthers()).catch(() => {});
    if (showScenery(ui.imgBg, ui.imgLogo, everything, () => this.hasEntered)) slideIn(ui);
    showSideButtons(ui);
    this.showWayIn();
    PlatformData.cur.onLoginShow();
    if (Global.FIRST_OPEN_TIME * 1000 > Date.now()) panels.OpenServerTip.open();
    if (PlatformData.checkMusic()) this.playAudio();
    if (Global.IS_OPENMINIGAME) whenFeaturesReady().then(() => this.playOffline());
    this.emit('shown');
  }

  protected override onClose() {
    panels.ServerNoticePanel.loginOnShow = false;
  }

  /** Builds under review show a game in place of the login. */
  private playOffline() {
    this.close();
    panels.MiniGamePanel.open();
    loadOthers();
  }

  private showLogo() {
    this.ui.imgLogo.skin = Global.GLOBAL_LOGO ? `res/image/com/logo/${Global.GLOBAL_LOGO}.png` : '';
  }

  /** Developers type an address, some channels have a login of their own, all others go on to the servers. */
  private showWayIn() {
    const { boxServer, boxLocal, boxAgree, btnChannel } = this.ui;
    boxServer.visible = false;
    boxAgree.visible = false;
    boxLocal.visible = Global.isLocal;
    btnChannel.visible = Global.GLOBAL_SDK_LOGIN !== 0;
    this.wait();
    if (btnChannel.visible) this.ui.btnEnter.visible = false;
    else this.showServerInfo();
  }

  private onServers(isThere: boolean) {
    // Where a game takes its place, nobody enters meanwhile.
    if (!this.inStage() || Global.IS_OPENMINIGAME) return;
    this.hasServers = isThere;
    this.ui.btnEnter.label = isThere ? '进入游戏' : '重新加载';
    this.wait();
    if (isThere) this.showServer();
    else FloatTip.add('服务器列表加载失败，请检查网络');
  }

  /** The chosen server, and with it what the operator wants of this screen. */
  private showServer() {
    const { ui } = this;
    const server = ServerList.curServerData;
    const color = server ? ServerList.getStateColor(server) : '#ffffff';
    ui.boxServer.visible = true;
    ui.txtStatus.text = server ? ServerList.getStateName(server) : '';
    ui.txtStatus.color = color;
    // The ground is dark: all marks but the white ones need their pale rim.
    ui.txtStatus.stroke = color === '#ffffff' ? 0 : 3;
    ui.txtServer.text = server?.serverName ?? '请选择服务器';
    this.showLogo();
    ui.txtTips.html = Global.GLOBAL_SERVER_TIPS;
    ui.boxLogin.bottom = Math.max(LEAST_FOOT, ui.txtTips.contentHeight + 8);
    showSideButtons(ui);
    if (server && Global.GLOBAL_DIRECT_ENTER && !this.hasEntered) {
      this.enterGame();
      return;
    }
    this.askForConsent();
    this.showNoticeOnce();
    PlatformData.cur.report(ReportEvent.douyin_scene, 1, this.platformLoginFun);
  }

  private chooseServer() {
    // What he pays goes to the server that he has chosen last: he must not get into the former one meanwhile.
    if (isConnecting) {
      giveUp();
      this.wait();
    }
    panels.ServerSelectPanel.callback = (server) => this.setData(server);
    panels.ServerSelectPanel.open();
  }

  /** The operator's modes: 0 asks for nothing, 2 takes the consent for given, 1 and 4 ask in a dialog as well. */
  private askForConsent() {
    const { boxAgree, ckbAgree } = this.ui;
    const mode = Global.GLOBAL_PRIVATE_POLICY;
    boxAgree.visible = mode > 0;
    ckbAgree.selected = mode === 2;
    if (mode !== 1 && mode !== 4) return;
    panels.ReadMePanel.onAgreeCallbak = () => {
      ckbAgree.selected = true;
    };
    panels.ReadMePanel.open();
  }

  private showNoticeOnce() {
    if (this.hasShownNotice || !Global.GLOBAL_NOTICE || !Global.GLOBAL_SHOW_NOTICE) return;
    this.hasShownNotice = true;
    panels.ServerNoticePanel.show();
  }

  // Entering

  private press() {
    if (this.hasServers || Global.isLocal) this.enterGame();
    else this.showServerInfo();
  }

  private async enterGame() {
    const { ckbAgree, inputAddress, inputAccount } = this.ui;
    const refusal = refusalOf(ServerList.curServerData, ckbAgree.selected);
    if (refusal) {
      FloatTip.add(refusal);
      return;
    }
    this.hasEntered = true;
    this.wait('登录中...');
    const { player } = this;
    // An app shell may bring somebody else meanwhile, who chooses for himself.
    const isWanted = () => player === this.player;
    await this.essentials;
    if (Global.isLocal) {
      Global.IP = localAddress(inputAddress.text);
      Global.ACCOUNT = inputAccount.text;
    }
    await ConnectHandler.connect(() => isWanted() && !panels.ServerSelectPanel.isOpen);
    if (!isWanted()) return;
    if (isConnecting) this.onConnecting();
    else this.wait();
  }

  private onConnecting() {
    if (!Global.isLocal) PlatformData.cur.report(ReportEvent.connect_start);
    this.playEnterSound();
  }

  private loginAtChannel() {
    this.sdkLogin?.();
    this.playEnterSound();
  }

  private playEnterSound() {
    if (Global.GLOBAL_LOGIN_AUDIO === 1) SoundManager.playSound(ENTER_SOUND);
  }

  /** Shows what is going on in place of the button; without a text the button is back. */
  private wait(text = '') {
    this.ui.txtWait.text = text;
    this.ui.btnEnter.visible = !text;
  }
}

register({ LoginPanel });
