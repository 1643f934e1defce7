import { Global } from '../../core/Global';
import { parseJson, textOf } from '../../core/json';
import { Picture, panel, register } from '../../core/screen';
import { ReportEvent } from '../../core/tables/ReportEvent';
import { FloatTip } from '../../core/ui/FloatTip';
import { TabStrip } from '../../engine/controls/TabStrip';
import { tweenChain } from '../../engine/tweens';
import { HtmlText, Node, ScrollPanel } from '../../engine/ui';
import { PlatformData } from '../channel/PlatformData';
import { fetchText, showText } from './operatorText';

interface Notice {
  name?: string;
  /** Markup. */
  content?: string;
  icon?: string;
}

/** The operator's news, a tab each. */
export class ServerNoticePanel extends panel({
  scene: 'ui/panel/server/ServerNoticePanel.scene',
  res: ['ui/com/common.atlas', 'ui/com/server.atlas'],
  layer: 'top',
  mask: 0.7,
  dialog: true,
  controls: { box: Node, tab: TabStrip, img: Picture, area: ScrollPanel, txt: HtmlText },
}) {
  /** The login screen shows; no news come up elsewhere. */
  loginOnShow = false;

  private notices: readonly Notice[] = [];

  async show() {
    const text = await fetchText(Global.getGlobalNoticeQuery());
    const notices = parseJson(text);
    if (text !== undefined && !Array.isArray(notices))
      console.warn(`No list of notices comes from ${Global.GLOBAL_NOTICE_QUERY}`);
    if (!Array.isArray(notices) || !this.loginOnShow) return;
    this.notices = notices.filter((notice) => notice && typeof notice === 'object');
    if (this.notices.length) this.open();
    else FloatTip.add('暂无公告');
  }

  protected override init() {
    this.ui.tab.selectHandler = (index) => this.showNotice(this.notices[index]);
    this.ui.txt.on('link', (address) => PlatformData.cur.openWindow(address as string));
  }

  protected override onShow() {
    const { box, tab } = this.ui;
    if (!this.loginOnShow) {
      this.close();
      return;
    }
    tab.labels = this.notices.map(({ name }) => textOf(name));
    tab.forceSelect(0);
    box.setScale(0.88).alpha = 0.3;
    tweenChain(
      box,
      [
        { to: { scaleX: 1.02, scaleY: 1.02, alpha: 0.8 }, ms: 150 },
        { to: { scaleX: 1, scaleY: 1, alpha: 1 }, ms: 100 },
      ],
      { replace: true },
    );
  }

  protected override onClose() {
    PlatformData.cur.report(ReportEvent.notice_close);
  }

  private showNotice(notice: Notice | undefined) {
    this.ui.img.skin = notice?.icon ? `res/image/cn/server/${notice.icon}.png` : '';
    showText(this.ui.txt, this.ui.area, String(notice?.content ?? ''));
  }
}

register({ ServerNoticePanel });
