import { Area, all, once, panel, panels, register, rows, several } from '../../../core/screen';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Button, HtmlText, Image, Label, Node, ScrollPanel } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, MailInfo } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';
import { Tab } from '../../comp/base/Tab';
import { TabHost, type TabRow } from '../../comp/tabs/TabHost';
import { bindCommunity, community, hasCommunity, showCommunity } from './community';
import { MailRow } from './MailRow';
import { byDate, byState, hasRed, MAILS, NEWS, withoutDeleted } from './mailRules';

/** The last of the three pages of news. */
const COMMUNITY = 2;
/** A claimed mail is read again after so many ms, when the server has booked the gifts. */
const READ_AGAIN = 600;

interface MailTab extends TabRow {
  kind: number;
}

/** The player's mails, and the operator's news. */
export class MailPanel extends panel({
  scene: 'ui/panel/mail/MailPanel.scene',
  name: 'mailPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    tab: several(2, Tab),
    newsTab: several(3, Tab),
    list: rows(MailRow),
    ...all(Button, 'btnDelete', 'btnClaim', 'btnBack'),
    boxEmpty: Area,
    ...all(Node, 'boxNews'),
    txtEmpty: Label,
    imgBanner: Image,
    scroll: ScrollPanel,
    txtNews: HtmlText,
    ...community,
  },
}) {
  private tabs!: TabHost<MailTab>;
  private pages!: TabHost;
  /** The tab that is shown, as the server knows it. */
  private kind = MAILS;
  /** Nothing until the server has answered. */
  private entries: readonly MailInfo[] | undefined;
  private redFlag = 0;
  /** What the player has chosen to read. */
  private chosen = '';
  private news: { uuid: string; content: string; page: number } | undefined;
  private titles: readonly string[] = ['', '', ''];
  private isTold = false;

  GC_MAIL_QUERY(entries: readonly MailInfo[], redFlag: number) {
    const isNews = this.kind === NEWS;
    this.entries = isNews ? byState(entries) : byDate(entries);
    this.redFlag = redFlag;
    if (isNews && this.isReady) this.showNews(this.entries);
  }

  GC_MAIL_READ(uuid: string, title: string, content: string, redFlag: number, items: readonly ItemData[]) {
    const entry = this.entries?.find((mail) => mail.uuid === uuid);
    if (entry) entry.read = 1;
    this.redFlag = redFlag;
    if (!this.inStage()) return;
    if (entry && uuid === this.chosen) {
      if (this.kind === NEWS) this.news = { uuid, content, page: this.pages.index };
      else if (this.inSight) panels.MailDetailDialog.show(entry, { title, content, items });
      this.ui.scroll.scrollValue = 0;
    }
    this.redraw();
  }

  GC_MAIL_GET(uuid: string) {
    const entry = this.entries?.find((mail) => mail.uuid === uuid);
    if (entry) entry.get = 1;
    if (!this.inStage()) return;
    const readAgain = () => this.entries?.some((mail) => mail.uuid === uuid) && MsgSender.CG_MAIL_READ(uuid);
    timers.once(READ_AGAIN, this, readAgain, { key: `read ${uuid}` });
    this.redraw();
  }

  GC_MAIL_DEL(uuid: string) {
    this.entries = this.entries?.filter((mail) => mail.uuid !== uuid);
    this.redraw();
  }

  GC_MAIL_ALL_DEL(uuids: string) {
    if (this.kind !== MAILS || !this.entries) return;
    this.entries = withoutDeleted(this.entries, uuids);
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    const tab = (label: string, kind: number) => ({ label, kind, red: () => hasRed(this.redFlag, kind) });
    this.tabs = new TabHost(ui.tab, {
      rows: [tab('信件', MAILS), tab('资讯', NEWS)],
      look: 'row',
      onSelect: ({ kind }) => this.onTab(kind),
    });
    this.pages = new TabHost(ui.newsTab, {
      rows: [0, 1, 2].map((page) => ({ label: () => this.titles[page] ?? '' })),
      look: 'strip',
      onSelect: (_row, page) => this.readNews(page),
    });
    ui.list.renderHandler = (row: MailRow, _index, mail: MailInfo) => {
      row.show(mail);
      once(row, () => this.read(mail), 'GC_MAIL_READ');
    };
    once(ui.btnDelete, () => MsgSender.CG_MAIL_ALL_DEL(this.kind), 'GC_MAIL_ALL_DEL');
    once(ui.btnClaim, () => this.claimAll(), ['GC_MAIL_GET', 'GC_MAIL_QUERY']);
    set(ui.txtNews, { width: 650, fontSize: 24, color: '#53514b', leading: 14, wordWrap: true });
    ui.txtNews.on('link', (address) => PlatformData.cur.openWindow(address as string));
    bindCommunity(ui);
    ui.btnBack.onClick = () => this.close();
  }

  protected override onShow() {
    // The answer that has opened the panel has brought them.
    this.isTold = true;
    this.tabs.show();
    this.isTold = false;
  }

  protected override draw() {
    const { ui, entries, news } = this;
    const isNews = this.kind === NEWS;
    const mails = isNews ? [] : (entries ?? []);
    const isCommunity = isNews && news?.page === COMMUNITY;
    ui.list.array = mails;
    for (const part of [ui.list, ui.btnDelete, ui.btnClaim]) part.visible = mails.length > 0;
    ui.newsTab.owner.visible = isNews && entries !== undefined;
    ui.boxNews.visible = isNews && news !== undefined && !isCommunity;
    if (ui.boxNews.visible) this.drawNews();
    showCommunity(ui, isCommunity);
    ui.boxEmpty.visible = isNews ? isCommunity && !hasCommunity() : entries?.length === 0;
    ui.txtEmpty.text = isNews ? '当前没有资讯' : '当前没有信件';
    this.tabs.draw();
    this.pages.draw();
  }

  protected override onClose() {
    this.tabs.close();
    this.pages.close();
    this.kind = MAILS;
    this.chosen = '';
    this.news = undefined;
  }

  private drawNews() {
    const { entries = [], news, ui } = this;
    const entry = entries.find(({ uuid }) => uuid === news?.uuid) ?? entries[0];
    ui.imgBanner.skin = entry ? `ui/cn/mail/mail_ad${entry.ad}.png` : '';
    ui.txtNews.html = news?.content ?? '';
  }

  private onTab(kind: number) {
    this.kind = kind;
    if (!this.isTold) {
      this.entries = this.news = undefined;
      this.chosen = '';
      MsgSender.CG_MAIL_QUERY(kind);
    }
    this.ui.list.scrollValue = 0;
    this.redraw();
  }

  private read({ uuid }: MailInfo) {
    this.chosen = uuid;
    MsgSender.CG_MAIL_READ(uuid);
  }

  /** Each of the mails is read again then, and none of them is to open. */
  private claimAll() {
    this.chosen = '';
    MsgSender.CG_MAIL_ALL_GET();
  }

  /** Pages without a piece of news keep their names. */
  private showNews(entries: readonly MailInfo[]) {
    this.titles = this.titles.map((title, page) => entries[page]?.title ?? title);
    const isRead = entries.some(({ uuid }) => uuid === this.chosen);
    if (!(this.isToldAgain && isRead)) this.pages.show();
  }

  private readNews(page: number) {
    const entry = this.entries?.[page];
    if (entry) this.read(entry);
  }
}

register({ MailPanel });
