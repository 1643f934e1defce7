import { Area, getLang, once, panel, register, rows } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { dropDown } from '../../../engine/controls/dropDown';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { FriendData } from '../../../net/wire/records';
import { CHOICE, FriendRow } from './FriendRow';
import { Friends } from './Friends';
import { daysAway, deleteOrder, joinIds } from './friendRules';

/** For how many days somebody must have been away to be listed. */
const filters = [
  { label: '全部', days: 0 },
  { label: '离线30天以上', days: 30 },
  { label: '离线7天以上', days: 7 },
  { label: '离线3天以上', days: 3 },
  { label: '离线1天以上', days: 1 },
];
const MOST_AT_ONCE = 10;

const uuidOf = ({ roleBase }: FriendData) => roleBase.uuid;

/** Parts with many friends at once, those who have not been seen for longest in front. */
export class FriendDelPanel extends panel({
  scene: 'ui/panel/friend/FriendDelPanel.scene',
  res: ['ui/com/server.atlas', 'ui/com/friend.atlas', 'ui/com/stove.atlas'],
  mask: 0.6,
  dialog: true,
  controls: {
    list: rows(FriendRow),
    boxEmpty: Node,
    txtChosen: Label,
    btnFilter: Button,
    boxFilter: Area,
    btnQuick: Button,
    btnDel: Button,
  },
}) {
  private chosen = new Set<string>();
  private filter = 0;

  protected override init() {
    const { list, btnFilter, btnQuick, btnDel } = this.ui;
    list.renderHandler = (row: FriendRow, _index, friend: FriendData) =>
      row.show(friend, CHOICE, this.chosen.has(uuidOf(friend)));
    list.mouseHandler = (kind, index) => kind === 'click' && this.toggle(list.array[index] as FriendData);
    btnFilter.onClick = () => this.openFilters();
    btnQuick.onClick = () => this.choose(this.shown.slice(0, MOST_AT_ONCE).map(uuidOf));
    once(btnDel, () => this.part(), 'GC_FRIEND_DEL_NOTIFY');
    this.redrawOn(() => Friends.version);
  }

  protected override onShow() {
    this.setFilter(0);
  }

  protected override draw() {
    const { list, boxEmpty, txtChosen, btnFilter } = this.ui;
    const { shown } = this;
    this.chosen = new Set(shown.map(uuidOf).filter((uuid) => this.chosen.has(uuid)));
    list.array = shown;
    boxEmpty.visible = !shown.length;
    txtChosen.text = getLang('已选择：{1}', [this.chosen.size]);
    btnFilter.label = filters[this.filter].label;
  }

  private get shown() {
    const { days } = filters[this.filter];
    return Friends.friends.filter((friend) => daysAway(friend) >= days).sort(deleteOrder);
  }

  private setFilter(index: number) {
    this.filter = index;
    this.ui.list.scrollValue = 0;
    this.choose([]);
  }

  private choose(uuids: readonly string[]) {
    this.chosen = new Set(uuids);
    this.redraw();
  }

  private toggle(friend: FriendData) {
    const uuid = uuidOf(friend);
    const others = [...this.chosen].filter((other) => other !== uuid);
    this.choose(this.chosen.has(uuid) ? others : [...others, uuid]);
  }

  private openFilters() {
    const { boxFilter } = this.ui;
    boxFilter.children.forEach((entry, index) => {
      if (entry instanceof Button) entry.label = filters[index]?.label ?? '';
    });
    dropDown(boxFilter, boxFilter.children, { choose: (index) => this.setFilter(index) });
  }

  private part() {
    if (!this.chosen.size) return FloatTip.add('还未选择仙友');
    for (const uuids of joinIds([...this.chosen])) MsgSender.CG_FRIEND_DEL(uuids);
    this.choose([]);
  }
}

register({ FriendDelPanel });
