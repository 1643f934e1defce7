import { all, once, panel, register, rows, several } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Button, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ChenghaoInfo, RoleBase, RoleHeadInfo } from '../../../net/wire/records';
import { showOnly } from '../../assistan/showOnly';
import { Tab } from '../../comp/base/Tab';
import { TabHost } from '../../comp/tabs/TabHost';
import { LookBubble } from './LookBubble';
import type { LookCell } from './LookCell';
import { LookFrame } from './LookFrame';
import { LookHead } from './LookHead';
import { LookPreview, previewControls } from './LookPreview';
import { LookTitle } from './LookTitle';
import { type LookKind, lookKinds, parts } from './lookKinds';
import { BUBBLE, FIGURE, HEAD, inOrder, type Look, lookOf, TITLE, titleOf, titlesInOrder } from './looks';

const SECOND = 1000;

/** How the player looks to others: his head, its frame, his figure with a spirit beside it, a title, a chat bubble. */
export class RoleHeadChangePanel extends panel({
  scene: 'ui/panel/roleInfo/RoleHeadChangePanel.scene',
  mask: 0.6,
  dialog: true,
  controls: {
    tab: several(lookKinds.length, Tab),
    figureTab: several(2, Tab),
    listHeads: rows(LookHead),
    listFrames: rows(LookFrame),
    listTitles: rows(LookTitle),
    listBubbles: rows(LookBubble),
    ...all(Node, 'boxHead', 'boxBubble', 'boxAttrs'),
    ...previewControls,
    btnOK: Button,
  },
}) {
  private tabs!: TabHost<LookKind>;
  private figureTabs!: TabHost;
  private preview!: LookPreview;

  private reds: readonly number[] = [];
  /** Nothing until the server has answered. */
  private looks: readonly Look[] | undefined;
  private worn = 0;
  private wornFollower = 0;
  private chosen: Look | undefined;
  /** The figure that the spirits are shown with, and the spirit beside it. */
  private figure = 0;
  private follower = 0;

  GC_ROLE_HEAD_QUERY(
    kind: number,
    infos: readonly RoleHeadInfo[],
    reds: readonly number[],
    worn: number,
    follower: number,
  ) {
    if (!this.isAbout(kind)) return;
    this.reds = reds;
    this.wornFollower = follower;
    this.showLooks(inOrder(infos.map((info) => lookOf(info, Date.now()))), worn);
  }

  GC_CHENGHAO_QUERY(titles: readonly ChenghaoInfo[], worn: number) {
    if (!this.isAbout(TITLE)) return;
    const looks = titles.map((info) => titleOf(info, Date.now()));
    this.showLooks(titlesInOrder(looks, worn), worn);
  }

  GC_ROLE_HEAD_SET(id: number, kind: number, { tuTengBody }: RoleBase) {
    if (!this.isAbout(kind)) return;
    const named = this.looks?.filter((entry) => entry.id === id) ?? [];
    const look = named.find(({ isFollower }) => isFollower === this.isFollowers) ?? named[0];
    if (look?.isFollower ?? this.isFollowers) this.wornFollower = id;
    else this.worn = id;
    if (kind === FIGURE && !tuTengBody) this.wornFollower = 0;
    this.follower = tuTengBody;
    if (kind === BUBBLE) this.chosen = look ?? this.chosen;
    this.redraw();
  }

  GC_ROLE_HEAD_UNSET(kind: number) {
    if (!this.isAbout(kind)) return;
    this.worn = 0;
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    const red = (kind: number) => () => this.reds[kind - 1] === 1;
    this.tabs = new TabHost(ui.tab, {
      rows: lookKinds.map((row) => ({ ...row, red: red(row.kind) })),
      look: 'strip',
      onSelect: ({ kind }) => this.onTab(kind),
    });
    this.figureTabs = new TabHost(ui.figureTab, {
      rows: [{ label: '形象' }, { label: '灵侍' }],
      look: 'strip',
      onSelect: () => this.chooseWorn(),
    });
    for (const list of [ui.listHeads, ui.listFrames, ui.listTitles, ui.listBubbles]) {
      list.renderHandler = (cell: LookCell, index, look: Look) => {
        const isWorn = look.id === (look.isFollower ? this.wornFollower : this.worn);
        cell.show(look, { isWorn, isChosen: look === this.chosen, isFirst: index === 0 });
      };
      list.mouseHandler = (event, index) => event === 'click' && this.choose(list.array[index] as Look);
    }
    this.preview = new LookPreview(ui, this, () => MsgSender.CG_ROLE_HEAD_QUERY(this.kind));
    once(ui.btnOK, () => this.wear(), ['GC_ROLE_HEAD_SET', 'GC_ROLE_HEAD_UNSET']);
  }

  protected override onShow() {
    this.reds = [];
    this.tabs.show();
  }

  protected override draw() {
    const { ui, looks, chosen } = this;
    const { list, shown } = this.tabs.row!;
    showOnly(ui, parts, looks ? shown : []);
    ui.figureTab.owner.visible = this.hasFollowers;
    ui[list].array = this.shownLooks;
    ui.btnOK.visible = looks !== undefined;
    set(ui.btnOK, this.button);
    this.tabs.draw();
    this.figureTabs.draw();
    if (!chosen) this.preview.clear();
    else this.preview.show(this.kind, chosen, this.figure, this.follower);
  }

  protected override onClose() {
    this.looks = this.chosen = undefined;
  }

  private get kind() {
    return this.tabs.row?.kind ?? HEAD;
  }

  private get isFollowers() {
    return this.hasFollowers && this.figureTabs.index === 1;
  }

  private get hasFollowers() {
    return this.kind === FIGURE && (this.looks?.some(({ isFollower }) => isFollower) ?? false);
  }

  private get shownLooks() {
    const { looks = [], isFollowers } = this;
    return looks.filter(({ isFollower }) => isFollower === isFollowers);
  }

  private get button() {
    const { chosen, worn, wornFollower } = this;
    const orange = 'ui/com/common/cm_btn_cheng1.png';
    if (this.kind === TITLE) return { label: chosen && chosen.id === worn ? '卸下' : '佩戴', skin: orange };
    if (!this.isFollowers) return { label: '更换', skin: orange };
    const isWorn = chosen?.id === wornFollower;
    return isWorn ? { label: '退下', skin: orange } : { label: '跟随', skin: 'ui/com/common/cm_btn_lv1.png' };
  }

  /** Whatever comes for a tab that is no longer shown is asked for again there. */
  private isAbout(kind: number) {
    return this.inStage() && kind === this.kind;
  }

  private onTab(kind: number) {
    this.looks = this.chosen = undefined;
    timers.clear(this, this.drawTimes);
    if (kind === BUBBLE) timers.loop(SECOND, this, this.drawTimes);
    MsgSender.CG_ROLE_HEAD_QUERY(kind);
    this.redraw();
  }

  private showLooks(looks: readonly Look[], worn: number) {
    this.looks = looks;
    this.worn = worn;
    const { chosen } = this;
    const isKept = ({ id, isFollower }: Look) => id === chosen?.id && isFollower === chosen.isFollower;
    const kept = this.isToldAgain && looks.find(isKept);
    if (kept) return this.choose(kept);
    this.figure = worn;
    if (this.kind === FIGURE) this.figureTabs.show(this.hasFollowers ? Math.max(0, this.figureTabs.index) : 0);
    else this.chooseWorn();
  }

  private chooseWorn() {
    const looks = this.shownLooks;
    const worn = this.isFollowers ? this.wornFollower : this.worn;
    this.ui[this.tabs.row!.list].scrollValue = 0;
    this.choose(looks.find(({ id }) => id === worn) ?? looks[0]);
  }

  private choose(look: Look | undefined) {
    this.chosen = look;
    if (look && this.kind === FIGURE && !look.isFollower) this.figure = look.id;
    this.follower = look?.isFollower ? look.id : this.wornFollower;
    this.redraw();
  }

  private drawTimes() {
    this.ui.listBubbles.refresh();
  }

  private wear() {
    const { chosen, kind, worn } = this;
    if (!chosen) return;
    if (kind === TITLE && chosen.id === worn) MsgSender.CG_ROLE_HEAD_UNSET(kind);
    else if (kind === TITLE || chosen.isOwned) MsgSender.CG_ROLE_HEAD_SET(chosen.id, kind);
    else FloatTip.add('形象未激活');
  }
}

register({ RoleHeadChangePanel });
