import { getLang, hold, onceAtATime, panel, panels, register, rows, several } from '../../core/screen';
import { esc, font } from '../../core/text';
import { HeroData } from '../../data/HeroData';
import { set } from '../../engine/set';
import { HtmlText, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroSimple, IceswordHelpFriendInfo, ItemData } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { TabHost } from '../comp/tabs/TabHost';
import { IceSwordHelper } from './IceSwordHelper';

const [FRIENDS, OWN] = [0, 1];
const LEAST_STARS = 11;
const tabs = [
  { label: '道友助阵', query: () => MsgSender.CG_ICESWORD_HELP_FRIEND_QUERY() },
  { label: '助战道友', query: () => MsgSender.CG_ICESWORD_HELP_MY() },
];

/** Heroes of friends who help on the icy path, and the own one who helps them. */
export class IceSwordFriendPanel extends panel({
  scene: 'ui/panel/iceSword/IceSwordFriendPanel.scene',
  res: ['ui/com/iceSword.atlas', 'ui/cn/iceSword.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { tab: several(tabs.length, Tab), list: rows(IceSwordHelper), txtCount: Label, txtNote: HtmlText },
}) {
  private tabs!: TabHost<(typeof tabs)[number]>;
  private friends: readonly IceswordHelpFriendInfo[] = [];
  private borrowed: IceswordHelpFriendInfo | null = null;
  private leftCount = 0;
  private total = 0;
  private limit = 0;
  private lent: HeroSimple | null = null;
  private reward: ItemData | undefined;
  /** The tab whose answer is there. */
  private page = -1;

  GC_ICESWORD_HELP_FRIEND_LIST(friends: readonly IceswordHelpFriendInfo[]) {
    this.friends = friends;
  }

  GC_ICESWORD_HELP_FRIEND_QUERY(borrowed: IceswordHelpFriendInfo | null, total: number, left: number, limit: number) {
    this.borrowed = borrowed;
    this.total = total;
    this.leftCount = left;
    this.limit = limit;
    return this.turnTo(FRIENDS);
  }

  GC_ICESWORD_HELP_MY(lent: HeroSimple | null, reward: ItemData) {
    this.lent = lent;
    this.reward = reward;
    return this.turnTo(OWN);
  }

  GC_ICESWORD_HELP_MY_DO(heroUuid: string) {
    this.lent = HeroData.getHeroByUuid(heroUuid) ?? null;
  }

  protected override init() {
    const { tab, list, txtNote } = this.ui;
    set(txtNote, { fontSize: 22, color: '#747372', align: 'center' });
    this.tabs = new TabHost(tab, { rows: tabs, look: 'strip', onSelect: ({ query }) => this.ask(query) });
    list.renderHandler = (row: IceSwordHelper, _index, entry: IceswordHelpFriendInfo | HeroSimple) => {
      if ('ownUuid' in entry) this.drawFriend(row, entry);
      else this.drawOwn(row, entry);
    };
  }

  protected override onShow() {
    this.tabs.show(FRIENDS);
  }

  protected override draw() {
    const { ui, page, total, leftCount, lent } = this;
    const isMine = page === OWN;
    ui.list.array = page < 0 ? undefined : isMine ? this.ownHeroes : this.helpers;
    ui.txtCount.text = page < 0 ? '' : isMine ? `${lent ? 1 : 0}/1` : `${total - leftCount}/${total}`;
    const gain = getLang('成功助战好友可获得{1}', [esc(this.reward?.name ?? '')]);
    const limit = getLang('超出最高战力{1}的好友英雄不予显示', [font(`${this.limit}%`, '#508769')]);
    ui.txtNote.html = page < 0 ? '' : isMine ? gain : limit;
  }

  protected override onClose() {
    this.tabs.close();
    this.friends = [];
    this.lent = null;
    this.page = -1;
  }

  /** Whoever helps already comes first. */
  private get helpers() {
    const { borrowed, friends } = this;
    return borrowed ? [borrowed, ...friends.filter(({ ownUuid }) => ownUuid !== borrowed.ownUuid)] : friends;
  }

  private get ownHeroes() {
    return HeroData.getMyHeros().filter(({ star }) => star >= LEAST_STARS);
  }

  private ask(query: () => void) {
    this.page = -1;
    this.redraw();
    query();
  }

  /** An answer for a tab that the player has left changes nothing that he sees. */
  private turnTo(page: number) {
    if (!this.inStage() || this.tabs.index !== page) return 'not yet';
    this.page = page;
  }

  private drawFriend(row: IceSwordHelper, { hero, ownUuid, ownName }: IceswordHelpFriendInfo) {
    const isHelping = ownUuid === this.borrowed?.ownUuid;
    row.setData(hero, { owner: ownName, isHelping, disabled: !this.leftCount });
    const choose = (uuid: string) => () => MsgSender.CG_ICESWORD_HELP_FRIEND_DO(uuid);
    row.ui.btnMark.onClick = onceAtATime(this, choose(''), 'GC_ICESWORD_HELP_FRIEND_QUERY');
    row.ui.btnHelp.onClick = onceAtATime(this, choose(ownUuid), 'GC_ICESWORD_HELP_FRIEND_QUERY');
  }

  private drawOwn(row: IceSwordHelper, hero: HeroSimple) {
    row.setData(hero, { isHelping: hero.heroUuid === this.lent?.heroUuid, canLend: !this.lent });
    row.ui.btnMark.onClick = undefined;
    row.ui.btnHelp.onClick = onceAtATime(this, () => {
      panels.Alert.open(2, '确认后本轮将无法更改助战英雄', () => {
        MsgSender.CG_ICESWORD_HELP_MY_DO(hero.heroUuid);
        hold(this, 'GC_ICESWORD_HELP_MY_DO');
      });
    });
  }
}

register({ IceSwordFriendPanel });
