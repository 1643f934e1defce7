import { Global } from '../../core/Global';
import { PanelId } from '../../core/tables/PanelId';
import { ReportEvent } from '../../core/tables/ReportEvent';
import { host } from '../../engine/host';
import { set } from '../../engine/set';
import { stage } from '../../engine/stage';
import { Image, Label } from '../../engine/ui';
import { YunyingManager } from '../mainUI/Yunying/YunyingManager';
import { checkShare } from './checkShare';
import { DragButton } from './DragButton';
import { miniGameSdk } from './MiniGameSdkHelper';
import { offered } from './offered';
import { PlatformData } from './PlatformData';
import { PlatformMini } from './PlatformMini';
import { VideoButton } from './VideoButton';

const RUNTIME = 'tt';
/** The way into the game from the feed, as the host numbers it. */
const FROM_FEED = '3041';
/** What `douyin_scene` is reported with at the login; anything else comes from the game itself. */
const AT_LOGIN = 1;
const SERVICE_SKIN = 'client/com/common/btn_kefu.png';

const ofRuntime = (name: string) => offered(name, host.global[RUNTIME]);

function removeIcon(panelID: number) {
  for (const icon of YunyingManager.datas) if (icon.panelID === panelID) YunyingManager.GC_YUNYING_DEL(icon.id);
}

/** Douyin. */
export class PlatformDouyin extends PlatformMini {
  constructor() {
    super(RUNTIME);
  }

  /** Nobody is sent to a side bar that his app doesn't have. */
  static checkSidebarScene() {
    const remove = () => removeIcon(PanelId.PANEL_ID_2032);
    const checkScene = ofRuntime('checkScene');
    if (checkScene)
      checkScene({ scene: 'sidebar', success: ({ isExist }: { isExist: boolean }) => isExist || remove() });
    else remove();
  }

  static checkFeedSubscribe() {
    if (!ofRuntime('checkFeedSubscribeStatus')) removeIcon(PanelId.PANEL_ID_2033);
  }

  override sendShare2Php() {
    checkShare(this.runtime, Global.GLOBAL_PF);
  }
}

export class PlatformDouyinBwk extends PlatformDouyin {
  protected override readonly sdk = miniGameSdk();
  private hasReportedScene = false;

  override init() {
    const video = new VideoButton((content) => this.offered('shareAppMessage')?.(content));
    const service = new DragButton(48, 66, () => offered('customerService')?.());
    service.addChild(new Image(SERVICE_SKIN)).setSize(48, 48);
    set(service.addChild(new Label('客服')), { fontSize: 18, stroke: 2, strokeColor: '#232330', centerX: 0, y: 47 });
    // Where neither the login screen nor the city has buttons of its own.
    stage.addChild(video).setPos(0, stage.height - 340);
    stage.addChild(service).setPos(116, stage.height - 700);
  }

  override report(event: ReportEvent, ...details: unknown[]) {
    super.report(event);
    if (event === ReportEvent.share_game) this.sendShare2Php();
    if (event === ReportEvent.douyin_scene) this.reportScene(...details);
  }

  override onYunyingList() {
    PlatformDouyin.checkSidebarScene();
    PlatformDouyin.checkFeedSubscribe();
  }

  private reportScene(place?: unknown, enter?: unknown) {
    if (place === AT_LOGIN) {
      const { scene, query } = PlatformData.showRes ?? {};
      const isFromFeed = String(scene ?? '').includes(FROM_FEED) && query;
      if (isFromFeed && typeof enter === 'function') enter(query.feed_game_channel);
    } else if (!this.hasReportedScene) {
      this.hasReportedScene = true;
      offered('onReportScene')?.();
    }
  }
}
